import { UIID } from '../frame/screens/UIID';
import { UIEquipInfoPopup } from '../hero/screens/UIEquipInfoPopup';
import { UIRoleLevelUp } from '../hero/screens/UIRoleLevelUp';
import { UIMainPanel } from '../hub/mainPanel/UIMainPanel';
import { UILevelSelection } from '../modes/screens/UILevelSelection';
import { BagGuide } from './BagGuide';
import { dropGlove, giveGloveIfNeeded, isGlove } from './gloves';

/** After the first defeat: a level, a glove, and out again. */
export class UIRoleEquipGuide extends BagGuide {
  protected readonly actionList = [
    () => this.showHeroAndTip(),
    () => this.showHeroAndTip(),
    () => this.waitFor(() => this.screen(UIMainPanel).showLevelUpPopup(), UIID.UIRoleLevelUp),
    () => this.pointAt(this.screen(UIRoleLevelUp).levelUp),
    () => {
      giveGloveIfNeeded(1);
      this.screen(UIRoleLevelUp).OnLevelUpClick();
      this.pointAtTab(UIID.UIRoleEquip, 50);
    },
    () => this.waitFor(() => this.goTo(UIID.UIRoleEquip), UIID.UIRoleEquip),

    () => this.showHeroAndTip(),
    () =>
      this.pointAtItem(
        item => isGlove(item) && item.quality === 1,
        ({ quality }) => quality === 1,
      ),
    () => this.waitFor(() => this.cell.showInfo(), UIID.UIEquipInfoPopup),
    () => this.after(0.25, () => this.pointAt(this.screen(UIEquipInfoPopup).newEquipInfoItem.change)),
    () => {
      this.screen(UIEquipInfoPopup).newEquipInfoItem.onClickChange();
      this.showHeroAndTip();
    },

    () => this.pointAtTab(UIID.UIMainPanel, 50),
    () => {
      this.goTo(UIID.UIMainPanel);
      this.after(0.2, this.nextStep);
    },
    () => this.pointAt(this.screen(UIMainPanel).battle),
    () => this.waitFor(() => this.screen(UIMainPanel).battle.click(), UIID.UILevelSelection),
    () => this.after(0.3, () => this.pointAt(this.screen(UILevelSelection).beginAdventure)),
    () => this.waitFor(() => this.screen(UILevelSelection).OnBeginAdventure(), UIID.UISwitch),
    () => {
      dropGlove(2);
      this.nextStep();
    },
  ];
}
