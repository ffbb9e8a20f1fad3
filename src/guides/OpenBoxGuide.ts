import { UIID } from '#frame/screens/UIID';
import { WeaponCategory, WeaponType } from '#frame/types/WeaponData';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { UIWeaponInfoPopup } from '#gear/screens/UIWeaponInfoPopup';
import { UIRoleEquip } from '#hero/screens/UIRoleEquip';
import { GuideBace, type Step } from './GuideBace';
import { openBox, takeFromBag } from './ways';

/** The tab of the weapons in the hero's bag. */
const WEAPONS = 1;

/** The shop opens: a box with a talisman in it, which the hero takes up. */
export class OpenBoxGuide extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.showHeroAndTip(),
    ...openBox(this, shop => shop.weaponBtnGroup),

    // Whoever fights with both hands already knows where his weapons are.
    () => (this.holdsArtifact ? this.finishGuide() : this.showHeroAndTip()),
    () => this.pointAtTab(UIID.UIRoleEquip),
    () => this.visit(UIID.UIRoleEquip),
    () => this.pointAt(this.screen(UIRoleEquip).toggleGroup[WEAPONS]),
    () => {
      this.screen(UIRoleEquip).toggleGroup[WEAPONS].setOn(true);
      this.nextStep();
    },
    ...takeFromBag(
      this,
      UIWeaponInfoPopup,
      card => card.newEquipInfoItem.outfit,
      ({ weaponData }) => weaponData?.WeaponType === WeaponType.tailsman,
      () => true,
    ),
    () => {
      this.screen(UIWeaponInfoPopup).newEquipInfoItem.onClickOutfit();
      this.showHeroAndTip();
    },
    () => this.pointAtTab(UIID.UIMainPanel),
    () => this.goHome(),
  ];

  private get holdsArtifact(): boolean {
    return RoleEquipDataManager.getInstance().GetCurrentWeaponByType(WeaponCategory.Magic) !== null;
  }
}
