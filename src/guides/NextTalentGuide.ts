import { UIID } from '#frame/screens/UIID';
import { UIRoleGenius } from '#talents/screens/UIRoleGenius';
import { GuideBace, type Step } from './GuideBace';
import { climbTower } from './ways';

/** A higher floor of the talent tower is open: the player chooses by himself. */
export class NextTalentGuide extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.showHeroAndTip(),
    ...climbTower(this),

    // Until his points are spent, or until he leaves.
    () => this.standBack(UIID.UIRoleGenius),
    () => {
      if (this.find(UIRoleGenius)) this.showHeroAndTip();
      else this.finishGuide();
    },
    () => this.pointAt(this.screen(UIRoleGenius).close),
    // Closing the tower leads on, and then the page that comes back.
    () => this.screen(UIRoleGenius).Hide(),
    () => this.waitFor(() => {}, UIID.UIRoleEquip),
    () => this.pointAtTab(UIID.UIMainPanel),
    () => this.goHome(),
  ];
}
