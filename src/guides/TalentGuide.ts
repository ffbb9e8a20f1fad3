import { UIID } from '#frame/screens/UIID';
import { UIRoleGenius } from '#talents/screens/UIRoleGenius';
import { GuideBace, type Step } from './GuideBace';
import { climbTower } from './ways';

/** The talent tower opens: the hero learns on its first floor. */
export class TalentGuide extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.showHeroAndTip(),
    ...climbTower(this),
    () => this.pointAt(this.screen(UIRoleGenius).study),
    () => this.screen(UIRoleGenius).OnStudyGenius(),
    () => this.showHeroAndTip(),
    () => this.pointAt(this.screen(UIRoleGenius).close),
    () => this.waitFor(() => this.screen(UIRoleGenius).Hide(), UIID.UIRoleEquip),
    () => this.pointAtTab(UIID.UIMainPanel),
    () => this.goHome(),
  ];
}
