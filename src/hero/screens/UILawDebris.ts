import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import { UIID } from '#frame/screens/UIID';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { buyFragment, fragmentsLeftToday } from '#hero/rebirth';
import { leftToday } from '#items/leftToday';
import { prop_dj_info } from '#tables/prop_dj_info';

/** Sells the law fragment that a rebirth takes, for VIP points. */
export class UILawDebris extends GameComponent.links({
  close: ButtonExt,
  adCount: Label,
  adResidueCount: Label,
  buy: ButtonExt,
  money: Label,
}) {
  override onEnable(): void {
    this.UpdateUI();
  }

  UpdateUI(): void {
    this.money.text = prop_dj_info.row(PropId.LawFragment).VIP;
    this.adCount.text = '×1';
    this.adResidueCount.text = leftToday(this.GetResidueAdCount());
  }

  override start(): void {
    this.close.onClick(() => this.Hide());
    this.buy.onClick(() => this.OnBuyPhysicalPower());
  }

  OnBuyPhysicalPower(): void {
    if (buyFragment()) this.Hide();
  }

  GetResidueAdCount(): number {
    return fragmentsLeftToday();
  }

  Hide(): void {
    vell.gui.remove(UIID.UILawDebris);
  }
}
