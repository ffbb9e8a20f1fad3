import { UIID } from '#frame/screens/UIID';
import { UIEquipInfoPopup } from '#gear/screens/UIEquipInfoPopup';
import { UIRoleLevelUp } from '#hero/screens/UIRoleLevelUp';
import { UIMainPanel } from '#hub/mainPanel/UIMainPanel';
import { GuideBace, type Step } from './GuideBace';
import { dropGlove, giveGloveIfNeeded, isGlove } from './gloves';
import { setOut, takeFromBag } from './ways';

/** After the first defeat: a level, a glove, and out again. */
export class UIRoleEquipGuide extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.showHeroAndTip(),
    () => this.showHeroAndTip(),
    () => this.waitFor(() => this.screen(UIMainPanel).showLevelUpPopup(), UIID.UIRoleLevelUp),
    () => this.pointAt(this.screen(UIRoleLevelUp).levelUp),
    () => {
      giveGloveIfNeeded(1);
      this.screen(UIRoleLevelUp).OnLevelUpClick();
      this.pointAtTab(UIID.UIRoleEquip);
    },
    () => this.visit(UIID.UIRoleEquip),

    () => this.showHeroAndTip(),
    ...takeFromBag(
      this,
      UIEquipInfoPopup,
      card => card.newEquipInfoItem.change,
      item => isGlove(item) && item.quality === 1,
      ({ quality }) => quality === 1,
      () => true,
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
}
