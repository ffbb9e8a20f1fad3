import { ProgressBar } from '#engine/controls/ProgressBar';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { ShopBox, ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { GameComponent } from '#frame/GameComponent';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Spray } from '#frame/widgets/Spray';
import { OpenBoxItem } from './OpenBoxItem';
import type { UIShoppingMall } from './UIShoppingMall';

/** Seconds until the lid springs open, and until it is heard that something has come to light. */
const LID = 0.4;
const SOUND = 0.8;

/** What the figure of the boxes plays for each. */
export const BOX_ANIMATIONS = {
  [ShopBox.Weapon]: { waits: 'box2_1', opens: 'box2_2' },
  [ShopBox.Spell]: { waits: 'box1_1', opens: 'box1_2' },
};

/** One of the two great boxes on show: how far it has grown, its odds, and the ways to open it. */
export class BoxStand extends GameComponent.links({
  anim: Puppet,
  spray: Spray,
  level: Label,
  scheduleBar: ProgressBar,
  scheduleLabel: Label,
  issue: ButtonExt,
  buttons: [OpenBoxItem] as const,
}) {
  box = ShopBox.Weapon;
  shop!: UIShoppingMall;

  /** What opens boxes can be bought and spent elsewhere meanwhile. */
  override onLoad(): void {
    for (const event of [GameEvent.Event_PropChange, GameEvent.Event_DiamondChanage]) {
      this.on(event, () => this.refresh());
    }
  }

  refresh(): void {
    for (const button of this.buttons) button.SetData(this.box, this.shop);
    const books = ShoppingMallDataManager.getInstance();
    const { Level, Level_Exp } = books.boxLevel(this.box)!;
    const exp = books.boxExp(this.box);
    const isGrown = Level >= books.GetMaxBoxLevel(this.box);
    this.level.text = `Lv${Level}`;
    this.scheduleBar.value = isGrown ? 1 : exp / Level_Exp;
    this.scheduleLabel.text = isGrown ? 'MAX' : `${exp}/${Level_Exp}`;
  }

  wait(): void {
    this.anim.play(BOX_ANIMATIONS[this.box].waits, { loop: true });
  }

  springOpen(): void {
    this.anim.play(BOX_ANIMATIONS[this.box].opens);
    this.scheduleOnce(() => this.spray.burst(), LID);
    this.scheduleOnce(() => vell.audio.playEffect(`${Const.Audios}box`), SOUND);
  }
}
