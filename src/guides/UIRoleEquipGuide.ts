import { UIID } from '#frame/screens/UIID';
import { UIEquipInfoPopup } from '#gear/screens/UIEquipInfoPopup';
import { UIRoleLevelUp } from '#hero/screens/UIRoleLevelUp';
import { UIMainPanel } from '#hub/mainPanel/UIMainPanel';
import { GuideBace, type Step } from './GuideBace';
import { dropGlove, giveGlove, hasGlove, isGlove, wearsGlove } from './gloves';
import { setOut, takeFromBag } from './ways';

/** After the first defeat: a level, a glove, and out again. */
export class UIRoleEquipGuide extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.showHeroAndTip(),
    () => this.showHeroAndTip(),
    () => this.waitFor(() => this.screen(UIMainPanel).showLevelUpPopup(), UIID.UIRoleLevelUp),
    () => this.pointAt(this.screen(UIRoleLevelUp).levelUp),
    () => this.takeLevel(),
    () => this.visit(UIID.UIRoleEquip),

    () => this.showHeroAndTip(),
    ...takeFromBag(
      this,
      UIEquipInfoPopup,
      card => card.newEquipInfoItem.change,
      item => isGlove(item) && item.quality === 1,
      isGlove,
    ),
    () => {
      this.screen(UIEquipInfoPopup).newEquipInfoItem.onClickChange();
      this.showHeroAndTip();
    },

    ...setOut(this),
    () => {
      dropGlove(2);
      this.nextStep();
    },
  ];

  private takeLevel(): void {
    const popup = this.screen(UIRoleLevelUp);
    if (wearsGlove()) {
      // He knows all that follows; what else is new comes when the popup closes.
      this.finishGuide();
      popup.OnLevelUpClick();
      return;
    }
    // Whoever left his first fight never found one.
    if (!hasGlove()) giveGlove(1);
    popup.OnLevelUpClick();
    this.pointAtTab(UIID.UIRoleEquip);
  }
}
