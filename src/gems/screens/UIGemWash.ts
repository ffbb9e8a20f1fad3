import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { RichText } from '#engine/visuals/RichText';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { flash } from '#frame/widgets/flash';
import { BagGrid } from '#gear/screens/BagGrid';
import { GemDataManager } from '#gems/GemDataManager';
import { GemWashing } from '#gems/GemWashing';
import { HeroPopup } from '#hero/screens/HeroPopup';
import { held } from '#items/props';
import { costWords } from '#items/wallet/amountWords';
import { GemAwardItem } from './GemAwardItem';
import { WashItem } from './WashItem';

const PLACES = 20;

/** The washing table of the jeweller: a good gem becomes one of another kind, if the player likes it. */
export class UIGemWash extends HeroPopup.links({
  finishGem: GemAwardItem,
  washFather: Node,
  /** Before and after. */
  washGroup: [WashItem] as const,
  consume: RichText,
  putIn: ButtonExt,
  wash: ButtonExt,
  retain: ButtonExt,
  replace: ButtonExt,
  levelUpEffect: Puppet,
  bag: BagGrid,
}) {
  protected readonly screen = UIID.UIGemWash;
  private readonly table = new GemWashing();

  override onLoad(): void {
    this.on(GameEvent.Event_GemChange, () => this.refresh());
    this.on(GameEvent.Event_PropChange, () => this.refresh());
  }

  override onEnable(): void {
    this.levelUpEffect.node.active = false;
    this.table.clear();
    this.bag.scrollTo(0);
    this.refresh();
  }

  override start(): void {
    super.start();
    const { table } = this;
    this.putIn.onClick(() => table.putInBest());
    this.wash.onClick(() => table.wash() && this.shine());
    this.replace.onClick(() => table.replace() && this.shine());
    this.retain.onClick(() => {
      table.retain();
      this.refresh();
    });
    this.finishGem.setShowInfoAction(() => table.takeBack());
  }

  override Hide(): void {
    super.Hide();
    this.table.clear();
  }

  private refresh(): void {
    const { table } = this;
    const { washGem } = GemDataManager.getInstance().Data;
    const { result } = table;
    this.finishGem.UpdateItem(result ?? washGem, false, false);
    this.washFather.active = washGem !== null;
    const [before, after] = this.washGroup;
    before.UpdateItem(washGem, false);
    after.UpdateItem(result, true);
    this.putIn.node.active = !washGem;
    this.wash.node.active = !!washGem && !result;
    this.retain.node.active = this.replace.node.active = result !== null;
    this.consume.text = costWords(held(PropId.WashStone), 1, 'dark');
    this.bag.show(table.choice, PLACES, (cell: GemAwardItem, gem) => {
      cell.UpdateItem(gem, false, false);
      cell.setShowInfoAction(() => gem && table.putIn(gem));
    });
  }

  private shine(): void {
    this.refresh();
    vell.audio.playEffect(`${Const.Audios}level`);
    flash(this.levelUpEffect, 'shengli');
  }
}
