import { UIID } from '#frame/screens/UIID';
import { UIPropProperty } from '#spells/screens/UIPropProperty';
import { GuideBace, type Step } from './GuideBace';
import { firstSpell, openBox } from './ways';

/** Boxes for spells: what is in the first one makes the first spell better. */
export class TaoistMagicBoxGuide extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.showHeroAndTip(),
    ...openBox(this, shop => shop.btnGroup),

    () => this.showHeroAndTip(),
    () => this.pointAtTab(UIID.UIPropPopup),
    () => this.visit(UIID.UIPropPopup),
    () => this.pointAt(firstSpell(this, 0)),
    () => this.waitFor(() => firstSpell(this, 0).showInfo(), UIID.UIPropProperty),
    () => this.after(0.25, () => this.pointAt(this.screen(UIPropProperty).advance)),
    () => {
      this.screen(UIPropProperty).onClickAdvance();
      this.showHeroAndTip();
    },

    // Beside the popup, as the player would close it.
    () => this.pointAt(this.screen(UIPropProperty).advance, -200),
    () => {
      this.screen(UIPropProperty).Hide();
      this.pointAtTab(UIID.UIMainPanel);
    },
    () => this.goHome(),
  ];
}
