import { UIID } from '#frame/screens/UIID';
import { UICampsite } from '#modes/camp/UICampsite';
import { GuideBace, type Step } from './GuideBace';

/** The way into the sealed tomb; there the player digs by himself. */
export class DemonSealedTombGuide extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.showHeroAndTip(),
    () => this.pointAtTab(UIID.UICampsite),
    () => this.visit(UIID.UICampsite),
    () => this.pointAt(this.screen(UICampsite).lockdown),
    () => this.waitFor(() => this.screen(UICampsite).onClickLockdown(), UIID.UITreasureHunt),
    () => this.showHeroAndTip(),
  ];
}
