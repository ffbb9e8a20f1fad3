import { UIID } from '#frame/screens/UIID';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { UIEquipInfoInformation } from '#gear/screens/UIEquipInfoInformation';
import { UIEquipInfoPopup } from '#gear/screens/UIEquipInfoPopup';
import { UIRoleEquip } from '#hero/screens/UIRoleEquip';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { GuideBace, type Step } from './GuideBace';
import { giveGlove, hasGlove, isBetter, isGlove } from './gloves';
import { takeFromBag } from './ways';

/** What the first attempt to strengthen a piece costs. */
const FIRST_ATTEMPT = 50;

/** So far below the middle of the screen a tap closes the card. */
const BELOW = 600;

/** After three battles: what is better is put on and strengthened, the others are broken down. */
export class UIRoleEquipDecomposeGuide extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.showHeroAndTip(),
    () => this.showHeroAndTip(),
    () => {
      if (!hasGlove() || RoleEquipDataManager.getInstance().GetAllEquips().length === 0) giveGlove(2);
      this.pointAtTab(UIID.UIRoleEquip);
    },
    () => this.visit(UIID.UIRoleEquip),

    ...takeFromBag(
      this,
      UIEquipInfoPopup,
      card => card.newEquipInfoItem.change,
      item => isGlove(item) && isBetter(item),
      isBetter,
    ),
    () => {
      // Whoever wears the best already keeps it.
      this.find(UIEquipInfoPopup)?.newEquipInfoItem.onClickChange();
      this.showHeroAndTip();
    },

    () => this.pointAt(this.screen(UIRoleEquip).resolve),
    () =>
      this.waitForReward(() => {
        if (!this.screen(UIRoleEquip).onResolveClick()) this.nextStep();
      }),

    () => this.pointAt(this.screen(UIRoleEquip).gloveItem),
    () => this.waitFor(() => this.screen(UIRoleEquip).gloveItem.showInfo(), UIID.UIEquipInfoInformation),
    () => this.after(0.25, () => this.pointAt(this.screen(UIEquipInfoInformation).equipMessage.change)),
    () => {
      const wallet = PlayerDataManager.getInstance();
      if (wallet.Data.gold < FIRST_ATTEMPT) wallet.addGold(FIRST_ATTEMPT);
      const { equipMessage, bg } = this.screen(UIEquipInfoInformation);
      equipMessage.OnClickChange();
      this.pointAt(bg!, -BELOW);
    },
    () => {
      this.screen(UIEquipInfoInformation).Hide();
      this.showHeroAndTip();
    },
  ];
}
