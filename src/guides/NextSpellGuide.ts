import { UIID } from '#frame/screens/UIID';
import { UIGetNewProp } from '#spells/screens/UIGetNewProp';
import { UIPropPopup } from '#spells/screens/UIPropPopup';
import { GuideBace, type Step } from './GuideBace';
import { takeSpellAlong } from './ways';

/** The first spell of another group: the hero takes it along, too. */
export class NextSpellGuide extends GuideBace {
  /** The group of spells, counted from 0. */
  group = 1;

  protected readonly actionList: Step[] = [
    () => this.waitForTap(),
    () => {
      this.find(UIGetNewProp)?.Hide();
      this.showHeroAndTip();
    },
    () => {
      if (this.find(UIPropPopup)) this.nextStep();
      else this.pointAtTab(UIID.UIPropPopup);
    },
    () => {
      if (this.find(UIPropPopup)) this.nextStep();
      else this.visit(UIID.UIPropPopup);
    },
    ...takeSpellAlong(this, () => this.group),
    () => this.pointAtTab(UIID.UIMainPanel),
    () => this.goHome(),
  ];
}
