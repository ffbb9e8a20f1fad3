import { maybe } from '#engine/links';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { GameComponent } from '#frame/GameComponent';
import { tell } from '#frame/screens/notices';
import { openScreen } from '#frame/screens/openScreen';
import { Const } from '#frame/types/Const';
import { type GameItemData, isOfKind } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { GuideManager } from '#guides/GuideManager';
import { fragmentMark } from '#items/icons';
import { lookOf } from '#items/itemLooks';

/** There are frames for so many qualities; whatever is better has the last one. */
const FRAMES = 8;

/**
 * The slot that shows any item: its frame, picture, name and count, and the marks of its kind. A tap tells more about it. Rows
 * of other screens build on it; whatever a prefab leaves out is not shown.
 */
export class AwardItem extends GameComponent.links({
  bg: maybe(Sprite),
  icon: Sprite,
  goodsName: maybe(Label),
  bgBtn: maybe(ButtonExt),
  count: maybe(Label),
  /** How often a piece of equipment has been strengthened. */
  intensify: maybe(Label),
  starBg: maybe(Node),
  starCount: maybe(Label),
  /** The mark of fragments. */
  debris: maybe(Sprite),
  perfect: maybe(Node),
  /** The flash in which something rare appears. */
  light: maybe(Puppet),
}) {
  /** What is shown; nothing in an empty slot. */
  info: GameItemData | null = null;
  /** Whether the details of weapons and equipment offer to wear them. */
  isOpenPutOn = true;
  /** What a tap does in place of showing the details. */
  showInfoAction: (() => void) | null = null;

  override start(): void {
    this.bgBtn?.onClick(() => this.onClick());
  }

  SetData(item: GameItemData | null | undefined): void {
    this.info = item ?? null;
    if (!item) {
      this.Empty();
      return;
    }
    this.hideMarks();
    const look = lookOf(item);
    if (look) {
      this.setIcon(look.icon);
      this.setBG(look.quality);
      this.SetQuality(look.quality);
      if (look.isCounted) this.setCount(item.count);
      if (look.isFragment) this.setDebrisActive(look.quality);
      this.SetIntensify(look.strengthened ?? 0);
      this.setStarCount(look.stars ?? 0);
      this.setPerfectActive(look.isPerfect ?? false);
    }
    if (this.goodsName) this.goodsName.text = look?.name ?? '';
    this.setName(true);
    this.icon.node.active = true;
  }

  Empty(): void {
    this.hideMarks();
    this.icon.node.active = false;
    if (this.goodsName) this.goodsName.text = '';
    this.setName(false);
    this.setBG(0);
  }

  /** For rows that show the quality in a way of their own. */
  SetQuality(_quality: number): void {}

  // ---- single parts ------------------------------------------------------------------------------------------------

  setIcon(path: string): void {
    this.icon.picture = path;
  }

  setBG(quality: number): void {
    if (this.bg) this.bg.picture = `${Const.Texture_Common_quality}ty_pzk_${Math.min(quality, FRAMES)}`;
  }

  setName(isShown: boolean): void {
    if (this.goodsName) this.goodsName.node.active = isShown;
  }

  setCount(count: number): void {
    show(this.count, `x${count}`);
  }

  SetIntensify(level: number): void {
    show(this.intensify, level > 0 ? `+${level}` : null);
  }

  setStarCount(stars: number): void {
    if (stars <= 0) return;
    this.setStarActive(true);
    show(this.starCount, String(stars));
  }

  setStarActive(isShown: boolean): void {
    if (this.starBg) this.starBg.active = isShown;
  }

  setDebrisActive(quality: number): void {
    if (!this.debris) return;
    this.debris.node.active = true;
    this.debris.picture = fragmentMark(quality);
  }

  setPerfectActive(isShown: boolean): void {
    if (this.perfect) this.perfect.active = isShown;
  }

  setWearableActive(isWearable: boolean): void {
    this.isOpenPutOn = isWearable;
  }

  setShowInfoAction(action: (() => void) | null): void {
    this.showInfoAction = action;
  }

  // ---- a tap -------------------------------------------------------------------------------------------------------

  onClick(): void {
    if (GuideManager.isDoing) tell('AwardItem_t_1');
    else this.showInfo();
  }

  showInfo(): void {
    const { info, isOpenPutOn, showInfoAction } = this;
    if (showInfoAction) showInfoAction();
    else if (isOfKind(info, GameItemType.Weapon))
      openScreen('UIWeaponInfoPopup', popup => popup.UpdateUI(info, isOpenPutOn));
    else if (isOfKind(info, GameItemType.Equip))
      openScreen('UIEquipInfoPopup', popup => popup.ShowEquipInfo(info, isOpenPutOn));
    else if (info) openScreen('UISkip', popup => popup.SetData(info));
  }

  private hideMarks(): void {
    show(this.count, null);
    show(this.intensify, null);
    this.setStarActive(false);
    this.setPerfectActive(false);
    if (this.debris) this.debris.node.active = false;
  }
}

/** Shows some words, or hides them. */
function show(label: Label | null, words: string | null): void {
  if (!label) return;
  label.node.active = words !== null;
  if (words !== null) label.text = words;
}
