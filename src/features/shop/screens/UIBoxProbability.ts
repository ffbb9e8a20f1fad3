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
  private shopBoxType = ShopBox.Weapon;
  /** The level that is shown. */
  private selectIndex = 1;

  UpdateItem(box: ShopBox): void {
    this.shopBoxType = box;
    this.title.text = text(`UIBoxProbability_n_${box}`);
    this.boxBg.picture = `${Const.Texture_ShoppingMall}wqbx_bg_${box}`;
    this.boxImage.play(BOX_ANIMATIONS[box].waits, { loop: true });
    this.select(this.ownLevel);
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
    this.left.onClick(() => this.OnClickLeft());
    this.right.onClick(() => this.OnClickRight());
  }

  OnClickLeft(): void {
    if (this.selectIndex <= 1) tell('UIBoxProbability_n_3');
    else this.select(this.selectIndex - 1);
  }

  OnClickRight(): void {
    if (this.selectIndex >= this.topLevel) tell('UIBoxProbability_n_4');
    else if (this.selectIndex > this.ownLevel) tell('UIBoxProbability_n_5');
    else this.select(this.selectIndex + 1);
  }

  Hide(): void {
    vell.gui.remove(UIID.UIBoxProbability);
  }

  static GetProbability(row: prop_box_info, quality: number): number {
    return row[`Type_${quality as 1}`] ?? 0;
  }

  RefreshBoxLevelData(level: number): void {
    const odds = prop_box_info.getAll().find(({ Type, Level }) => Type === this.shopBoxType && Level === level)!;
    this.boxLevel.text = `Lv.${level}`;
    QUALITIES.forEach((quality, i) => {
      this.qualityBgGroup[i].picture = `${Const.Texture_Common_quality}ty_pzd_${quality}`;
      this.qualityNameGroup[i].text = GameItemManager.instance.GetQualityName(quality);
      this.probabilityGroup[i].text = percent(UIBoxProbability.GetProbability(odds, quality));
    });
  }

  RefreshButtonState(): void {
    this.left.node.grey = this.selectIndex <= 1;
    this.right.node.grey = this.selectIndex >= this.topLevel;
  }

  private select(level: number): void {
    this.selectIndex = level;
    this.RefreshBoxLevelData(level);
    this.RefreshButtonState();
  }

  private get ownLevel(): number {
    return ShoppingMallDataManager.getInstance().boxLevel(this.shopBoxType)!.Level;
  }

  private get topLevel(): number {
    return ShoppingMallDataManager.getInstance().GetMaxBoxLevel(this.shopBoxType);
  }
}
