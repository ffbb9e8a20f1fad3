import { UISignPopup } from '#features/signIn/screens/UISignPopup';
import { UIID } from '#frame/screens/UIID';
import { UIMainPanel } from '#hub/mainPanel/UIMainPanel';
import { GuideBace, type Step } from './GuideBace';

/** The first check-in. */
export class SignInGuide extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.showHeroAndTip(),
    () => this.pointAt(this.screen(UIMainPanel).sign),
    () => this.waitFor(() => this.screen(UIMainPanel).sign.click(), UIID.UISignPopup),
    () => this.after(0.3, () => this.pointAt(this.firstDay.dayAwardBgBtn)),
    () => this.waitForReward(() => this.firstDay.OnClickDayAwardBg()),
    () => this.showHeroAndTip(),
    () => this.pointAt(this.screen(UISignPopup).close),
    () => {
      this.screen(UISignPopup).Hide();
      this.nextStep();
    },
  ];

  private get firstDay() {
    return this.screen(UISignPopup).signParticularItems[0];
  }
}
