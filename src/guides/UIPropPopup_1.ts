import { BattleManager } from '#battle/BattleManager';
import { UIBattle } from '#battle/screens/UIBattle';
import { UIID } from '#frame/screens/UIID';
import { UIGetNewProp } from '#spells/screens/UIGetNewProp';
import { GuideBace, type Step } from './GuideBace';
import { setOut, takeSpellAlong } from './ways';

/** Under this name the fight waits for the player's first spell. */
const FIRST_CAST = 'first cast';
/** Seconds until the words about it have landed, above the cards. */
const LANDING = 0.65;
const ABOVE_THE_CARDS = { x: 0, y: 200 };

/** The first spell: the hero takes it along, and casts it in the middle of a fight. */
export class UIPropPopup_1 extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.waitForTap(),
    () => {
      this.find(UIGetNewProp)?.Hide();
      this.showHeroAndTip();
    },
    () => this.pointAtTab(UIID.UIPropPopup),
    () => this.visit(UIID.UIPropPopup),
    () => this.showHeroAndTip(),
    ...takeSpellAlong(this, () => 0),
    ...setOut(this),

    // As soon as there is enough energy.
    () =>
      this.waitFor(() => {
        this.showHeroAndTip(ABOVE_THE_CARDS);
        this.after(LANDING, () => {
          BattleManager.instance.setGlobalGameTimeScale(0.01, FIRST_CAST);
          this.closeShade();
        });
      }, UIID.UIBattle),
    () => {
      this.closeShade();
      this.pointAt(this.screen(UIBattle).skillList[0].btn);
    },
    () => {
      this.screen(UIBattle).skillList[0].OnClick();
      this.nextStep();
    },
  ];

  override onDestroy(): void {
    BattleManager.instance.restoreGlobalGameTimeScale(FIRST_CAST);
    super.onDestroy();
  }
}
