import { UIID } from '#frame/screens/UIID';
import { UIChasm } from '#modes/abyss/screens/UIChasm';
import { UICampsite } from '#modes/camp/UICampsite';
import { GuideBace, type Step } from './GuideBace';

/** The abyss: a first battle down there, and what comes after it. */
export class TreasureHuntGuide extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.showHeroAndTip(),
    () => this.pointAtTab(UIID.UICampsite),
    () => this.visit(UIID.UICampsite),
    () => this.pointAt(this.screen(UICampsite).sweatPore),
    () => this.waitFor(() => this.screen(UICampsite).onClickSweatPore(), UIID.UIChasm),
    () => this.showHeroAndTip(),
    () => this.pointAt(this.screen(UIChasm).challenge),

    // Until he is back, first in the camp, then at the abyss. Whoever goes elsewhere after the battle has learned enough.
    () => {
      this.standBack(UIID.UIChasm, UIID.UISwitch, UIID.UIBattle);
      this.screen(UIChasm).OnChallenge();
    },
    () => this.standBack(UIID.UIChasm),
    () => this.whenDoorsAreOpen(() => this.showHeroAndTip()),
    () => this.pointAt(this.screen(UIChasm).close),
    () => this.waitFor(() => this.screen(UIChasm).Hide(), UIID.UIMain),
    () => this.pointAtTab(UIID.UIMainPanel),
    () => this.goHome(),
  ];
}
