import { Component } from '#engine/Component';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { ShopBox, ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { text } from '#frame/language/text';
import { tell } from '#frame/screens/notices';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { percent } from '#frame/util/percent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { GameItemManager } from '#items/GameItemManager';
import { prop_box_info } from '#tables/prop_box_info';
import { BOX_ANIMATIONS } from './BoxStand';

const QUALITIES = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** The odds of a box at each of its levels, up to the one that comes next. */
export class UIBoxProbability extends Component.links({
  bg: ButtonExt,
  title: Label,
  boxBg: Sprite,
  boxImage: Puppet,
  boxLevel: Label,
  left: ButtonExt,
  right: ButtonExt,
  /** For each quality, the poorest first. */
  qualityBgGroup: [Sprite] as const,
  qualityNameGroup: [Label] as const,
  probabilityGroup: [Label] as const,
}) {
  private box = ShopBox.Weapon;
  private level = 1;

  UpdateItem(box: ShopBox): void {
    this.box = box;
    this.title.text = text(`UIBoxProbability_n_${box}`);
    this.boxBg.picture = `${Const.Texture_ShoppingMall}wqbx_bg_${box}`;
    this.boxImage.play(BOX_ANIMATIONS[box].waits, { loop: true });
    this.show(this.ownLevel);
  }

  override start(): void {
    this.bg.onClick(() => vell.gui.remove(UIID.UIBoxProbability));
    this.left.onClick(() => this.OnClickLeft());
    this.right.onClick(() => this.OnClickRight());
  }

  OnClickLeft(): void {
    if (this.level <= 1) tell('UIBoxProbability_n_3');
    else this.show(this.level - 1);
  }

  OnClickRight(): void {
    if (this.level >= this.topLevel) tell('UIBoxProbability_n_4');
    else if (this.level > this.ownLevel) tell('UIBoxProbability_n_5');
    else this.show(this.level + 1);
  }

  private show(level: number): void {
    this.level = level;
    const odds = prop_box_info.getAll().find(({ Type, Level }) => Type === this.box && Level === level)!;
    this.boxLevel.text = `Lv.${level}`;
    this.left.node.grey = level <= 1;
    this.right.node.grey = level >= this.topLevel;
    QUALITIES.forEach((quality, i) => {
      this.qualityBgGroup[i].picture = `${Const.Texture_Common_quality}ty_pzd_${quality}`;
      this.qualityNameGroup[i].text = GameItemManager.instance.GetQualityName(quality);
      this.probabilityGroup[i].text = percent(odds[`Type_${quality}`]);
    });
  }

  private get ownLevel(): number {
    return ShoppingMallDataManager.getInstance().boxLevel(this.box)!.Level;
  }

  private get topLevel(): number {
    return ShoppingMallDataManager.getInstance().GetMaxBoxLevel(this.box);
  }
}
