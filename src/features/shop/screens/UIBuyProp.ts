import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import type { BuyMaterialType } from '#features/shop/BuyMaterialType';
import { buyMaterial, offerOf, priceOf, purchasesLeft } from '#features/shop/offers';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { propIcon } from '#items/icons';
import { leftToday } from '#items/leftToday';

/** Sells a material where it is missing, by the offer that the mall has of it. */
export class UIBuyProp extends Component.links({
  close: ButtonExt,
  icon: Sprite,
  count: Label,
  residueCount: Label,
  /** For VIP points, and for spirit stones. */
  vip: ButtonExt,
  vipMoney: Label,
  fairy: ButtonExt,
  fairyMoney: Label,
}) {
  private buyMaterialType!: BuyMaterialType;
  private closeRefresh: (() => void) | null = null;

  /** `closed` runs once, whether the player has bought something or not. */
  UpdateItem(material: BuyMaterialType, closed: (() => void) | null = null): void {
    this.buyMaterialType = material;
    this.closeRefresh = closed;
    const offer = offerOf(material);
    if (!offer) {
      vell.gui.toast(phrase(text('UIBuyProp_n_1'), material));
      vell.log.error(`UIBuyProp 没有当前购买的材料 buyMaterialType = ${material}`);
      this.Hide();
      return;
    }
    const { money, amount } = priceOf(offer)!;
    this.vip.node.active = money === 'VIP';
    this.fairy.node.active = money === 'BuyPrice';
    this.vipMoney.text = this.fairyMoney.text = amount;
    this.icon.picture = propIcon(offer);
    this.count.text = `×${offer.Type_n}`;
    this.residueCount.text = leftToday(this.GetResidueAdCount());
  }

  override start(): void {
    this.close.onClick(() => this.Hide());
    this.vip.onClick(() => this.OnVIPBuy());
    this.fairy.onClick(() => this.OnFairyBuy());
  }

  /** How often it can still be bought today. */
  GetResidueAdCount(): number {
    return purchasesLeft(offerOf(this.buyMaterialType)!);
  }

  OnVIPBuy(): void {
    this.buy();
  }

  OnFairyBuy(): void {
    this.buy();
  }

  Hide(): void {
    const { closeRefresh } = this;
    this.closeRefresh = null;
    closeRefresh?.();
    vell.gui.remove(UIID.UIBuyProp);
  }

  private buy(): void {
    if (buyMaterial(this.buyMaterialType)) this.Hide();
  }
}
