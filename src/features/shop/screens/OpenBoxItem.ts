import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { BoxOffer } from '#features/shop/BoxOffer';
import { purchasesLeft } from '#features/shop/offers';
import { BOX_TOKENS, type ShopBox } from '#features/shop/ShoppingMallDataManager';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { propIcon } from '#items/icons';
import { held } from '#items/props';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { prop_dj_info } from '#tables/prop_dj_info';
import type { UIShoppingMall } from './UIShoppingMall';

const ENOUGH = '#fff6dc';
const TOO_LITTLE = '#ffb3a3';

/** A way to open a box of the shop: some for a video, a single one, or ten. It shows what that takes now. */
export class OpenBoxItem extends Component.links({
  openBoxItemBtn: ButtonExt,
  des: Label,
  boxAd: Node,
  boxToken: Sprite,
  boxBuy: Node,
  boxCount: Label,
  red: Node,
}) {
  size: 'one' | 'ten' | 'video' = 'one';
  private offer: BoxOffer | null = null;
  private shop: UIShoppingMall | null = null;

  override start(): void {
    this.openBoxItemBtn.onClick(() => this.onClickOpenBoxItem());
  }

  SetData(box: ShopBox, shop: UIShoppingMall): void {
    const offer = new BoxOffer(box, this.size);
    this.offer = offer;
    this.shop = shop;
    const { row, boxes } = offer;
    const isVideo = this.size === 'video';
    const paysTokens = row === null;
    this.boxAd.active = isVideo;
    this.boxToken.picture = propIcon(prop_dj_info.row(BOX_TOKENS[box]));
    this.boxToken.node.active = paysTokens;
    this.SetRedPoint(paysTokens);
    this.boxBuy.active = !isVideo && !paysTokens;
    this.des.text = this.caption(boxes);
    if (isVideo) this.tell(purchasesLeft(row!), row!.time, 1);
    else if (paysTokens) this.tell(held(BOX_TOKENS[box]), boxes);
    else this.tell(PlayerDataManager.getInstance().Data.diamond, row.BuyPrice);
  }

  onClickOpenBoxItem(): void {
    if (this.offer) this.shop!.openBox(this.offer);
    else vell.log.error('OpenBoxItem 未初始化');
  }

  SetRedPoint(isOn: boolean): void {
    this.red.active = isOn;
  }

  private caption(boxes: number): string {
    const word = (number: number) => text(`OpenBoxItem_n_${number}`);
    if (this.size === 'video') return phrase(word(1), boxes, word(2));
    return word(this.size === 'ten' ? 4 : 3);
  }

  private tell(owned: number, of: number, needed = of): void {
    this.boxCount.text = `${owned}/${of}`;
    this.boxCount.color = owned >= needed ? ENOUGH : TOO_LITTLE;
  }
}
