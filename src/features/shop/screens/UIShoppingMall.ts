import { Node } from '#engine/Node';
import type { BoxOffer } from '#features/shop/BoxOffer';
import { ShopBox } from '#features/shop/ShoppingMallDataManager';
import { GameComponent } from '#frame/GameComponent';
import { openScreen } from '#frame/screens/openScreen';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { HintFinger } from '#frame/widgets/HintFinger';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { isBeingRewarded } from '#items/isBeingRewarded';
import { BoxStand } from './BoxStand';
import { OfferList } from './OfferList';
import type { OpenBoxItem } from './OpenBoxItem';
import { type Counter, Shopkeeper } from './Shopkeeper';

/** In the order of the tabs. */
const COUNTERS: readonly Counter[] = ['boxes', 'daily', 'vip'];

/** What a task sends the player to: the video button of a box. */
const POINTED_AT = [null, ShopBox.Weapon, ShopBox.Spell];

/** The mall: boxes of weapons and spells, the goods of the day, and those for VIPs. */
export class UIShoppingMall extends GameComponent.links({
  toggleGroup: [ToggleExt] as const,
  /** What each tab shows. */
  counters: [Node] as const,
  weaponBox: BoxStand,
  spellBox: BoxStand,
  everydayShop: OfferList,
  vipShop: OfferList,
  keeper: Shopkeeper,
  hint: HintFinger,
}) {
  selectToggleIndex = -1;
  /** The tab at which the shop opens next. */
  private wanted = 0;

  override onEnable(): void {
    vell.audio.playMusicLoop(`${Const.AudiosBG}shop`);
    this.selectToggleIndex = -1;
    this.choose(this.wanted);
    this.wanted = 0;
    goOnHere(GuideType.StoreGuide, GuideType.TaoistMagicBoxGuide);
  }

  override start(): void {
    this.toggleGroup.forEach((toggle, i) => {
      toggle.initIndex(i, index => this.ToggleOnValueChanged(index));
    });
    this.weaponBox.issue.onClick(() => this.OnClickWeaponIssue());
    this.spellBox.issue.onClick(() => this.OnClickPropIssue());
  }

  // ---- called by others --------------------------------------------------------------------------------------------

  OnClickGoToChallenge(tab: number): void {
    if (this.isRunning) this.choose(tab);
    else this.wanted = tab;
  }

  /** Points at the video button of the weapon box (1) or of the spell box (2). */
  UpdateFinger(kind: number): void {
    const box = POINTED_AT[kind];
    if (box) this.hint.pointAt(this.standOf(box).buttons[0].node);
  }

  /** The buttons of the boxes: for a video, one, ten. */
  get weaponBtnGroup(): readonly OpenBoxItem[] {
    return this.weaponBox.buttons;
  }
  get btnGroup(): readonly OpenBoxItem[] {
    return this.spellBox.buttons;
  }

  // ---- tabs --------------------------------------------------------------------------------------------------------

  ToggleOnValueChanged(index: number): void {
    if (index === this.selectToggleIndex) return;
    this.selectToggleIndex = index;
    vell.audio.playEffect(`${Const.Audios}shop1`);
    this.counters.forEach((counter, i) => {
      counter.active = i === index;
    });
    if (index === 0) this.RefreshBoxShop();
    this.keeper.serve(COUNTERS[index]);
  }

  private choose(tab: number): void {
    this.toggleGroup[tab].setOn(true);
    this.ToggleOnValueChanged(tab);
  }

  // ---- offers, which also keep up by themselves --------------------------------------------------------------------

  RefreshEverydayShop(): void {
    this.everydayShop.refresh();
  }

  RefreshVIPShop(): void {
    this.vipShop.refresh();
  }

  // ---- boxes -------------------------------------------------------------------------------------------------------

  OnClickWeaponIssue(): void {
    openScreen('UIBoxProbability', screen => screen.UpdateItem(ShopBox.Weapon));
  }

  OnClickPropIssue(): void {
    openScreen('UIBoxProbability', screen => screen.UpdateItem(ShopBox.Spell));
  }

  RefreshBoxShop(): void {
    for (const box of [ShopBox.Weapon, ShopBox.Spell]) {
      const stand = this.standOf(box);
      stand.shop = this;
      stand.refresh();
      stand.wait();
    }
  }

  openBox(offer: BoxOffer): void {
    if (isBeingRewarded()) return;
    offer.open(
      () => this.RefreshBoxShop(),
      () => this.standOf(offer.box).springOpen(),
    );
  }

  private standOf(box: ShopBox): BoxStand {
    return box === ShopBox.Weapon ? this.weaponBox : this.spellBox;
  }
}
