import { Component } from '#engine/Component';
import { SignDataManager } from '#features/signIn/SignDataManager';
import { UIID } from '#frame/screens/UIID';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { HintFinger } from '#frame/widgets/HintFinger';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { backToMainPanel, closeHub } from '#hub/hubBelow';
import { SignParticularItem } from './SignParticularItem';

/** The check-in of seven days. */
export class UISignPopup extends Component.links({
  signParticularItems: [SignParticularItem] as const,
  close: ButtonExt,
  hint: HintFinger,
}) {
  override onEnable(): void {
    this.UpdateUI();
    goOnHere(GuideType.SignInGuide);
    closeHub();
  }

  override start(): void {
    this.close.onClick(() => this.Hide());
  }

  UpdateUI(): void {
    this.signParticularItems.forEach((card, i) => card.UpdateItem(i + 1));
  }

  /** Points at the day that can be taken now, or that was taken today. */
  UpdateFinger(): void {
    const sign = SignDataManager.getInstance();
    const { signDay } = sign.Data;
    const card = this.signParticularItems[sign.IsGet() ? signDay : signDay - 1];
    if (card) this.hint.pointAt(card.dayAwardBgBtn.node);
  }

  Hide(): void {
    backToMainPanel(UIID.UISignPopup);
  }
}
