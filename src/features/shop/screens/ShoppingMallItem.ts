import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { buy, canPay, handOver, type Money, priceOf, purchasesLeft } from '#features/shop/offers';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameItemData } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { isBeingRewarded } from '#items/isBeingRewarded';
import { AwardItem } from '#items/widgets/AwardItem';
import type { prop_dj_info } from '#tables/prop_dj_info';

const VIP_SHOP = 3;

/** Colours of a price that can be paid, and of one that can't. */
const ENOUGH = '#fff6dc';
const TOO_LITTLE = '#ff9a86';

/** Gold buttons play a video, jade ones take money. */
const ICONS: Record<Money | 'video', string> = {
  video: `${Const.Texture_Common_Icon}ty_icon_1`,
  BuyPrice: `${Const.Texture_Common_Icon}ty_icon_6`,
  VIP: `${Const.Texture_PropIcon}gbsd_icon_1`,
  Tower: `${Const.Texture_TownTower}ytsd_icon_1`,
};

/** An offer of a shop on its card: what it is, what it costs now, and how often it can still be had today. */
export class ShoppingMallItem extends GameComponent.links({
  awardItem: AwardItem,
  residueCount: Label,
  buy: ButtonExt,
  buySprite: Sprite,
  buyIcon: Sprite,
  money: Label,
  /** Covers what only VIPs can have. */
  vipShade: ButtonExt,
  /** Both say that it is sold out. */
  empty: Node,
  shade: Node,
  red: Node,
}) {
  private row!: prop_dj_info;

  override start(): void {
    this.buy.onClick(() => this.OnClickBuy());
    this.vipShade.onClick(() => this.OpenVip());
  }

  SetData(row: prop_dj_info): void {
    this.row = row;
    this.awardItem.SetData(GameItemData.of(row.Type, row.Type_ID, row.Type_n, row.Quality));
    this.showPrice();
    this.showStock();
  }

  OnClickBuy(): void {
    if (!isBeingRewarded()) buy(this.row);
  }

  /** Gives what has been paid for. */
  GetAward(): void {
    handOver(this.row);
  }

  OpenVip(): void {
    if (VIPPrivilegeDataManager.getInstance().Data.vipIsActive) this.SetData(this.row);
    else vell.gui.open(UIID.UIVIPEnjoy);
  }

  private showPrice(): void {
    const price = priceOf(this.row);
    this.buySprite.picture = `Texture/Common/kit/button_${price ? 'jade' : 'gold'}`;
    this.buyIcon.picture = ICONS[price?.money ?? 'video'];
    this.money.text = price?.amount || text('ShoppingMallItem_n_1');
    this.money.color = !price || canPay(price) ? ENOUGH : TOO_LITTLE;
  }

  private showStock(): void {
    const { row } = this;
    const { vipLevel, vipIsActive } = VIPPrivilegeDataManager.getInstance().Data;
    const left = purchasesLeft(row);
    const isSoldOut = left <= 0;
    const isLimited = row.time !== -1;
    this.residueCount.text = isLimited ? phrase(text('UIOpenPetEgg_n_8'), left, text('OpenBoxItem_n_2')) : '';
    this.buySprite.node.grey = isSoldOut;
    this.buyIcon.node.active = this.money.node.active = !isSoldOut;
    this.empty.active = this.shade.active = isSoldOut;
    this.vipShade.node.active = row.shop === VIP_SHOP && vipLevel < 1;
    const isGift = priceOf(row)?.amount === 0;
    this.SetRedPoint(isGift && !isSoldOut && (row.shop !== VIP_SHOP || vipIsActive));
  }

  SetRedPoint(isOn: boolean): void {
    this.red.active = isOn;
  }
}
