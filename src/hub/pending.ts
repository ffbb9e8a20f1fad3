import type { AdditionInfo } from '../frame/types/AdditionInfo';
import type { RoleGeniusType, TaoistMagicEffectType } from '../frame/types/effectKinds';
import { CollectionAddition, type PetSkillParam, type RoleGeniusSkillEffectValue } from '../frame/types/effectValues';
import type { GameItemData } from '../frame/types/GameItemData';
import type { BoxType } from '../frame/types/GameItemType';
import type { GuideType } from '../frame/types/GuideType';
import type { LevelBuffParam } from '../frame/types/LevelBuffParam';
import type { PetPassivitySkillData, PetSkillData } from '../frame/types/PetInDetailData';
import type { SkinData } from '../frame/types/SkinData';
import type { TaskType } from '../frame/types/TaskType';
import type { VIPPrivilegeEffect, VIPPrivilegeType } from '../frame/types/VIPPrivilegeType';
import type { daoism_skill_info } from '../tables/daoism_skill_info';
import type { genius_info } from '../tables/genius_info';

/**
 * Managers that are still being written, with the members that the hub and the hero call. As soon as one stands, its callers
 * import it from its own file and it leaves this one.
 */
const manager = <Members extends object>(members: Members) => ({ getInstance: () => members });
const no = () => false;

export const GameDataManager = manager({ Data: { level: 1 }, failingCount: 0, PassLevel(_levels = 1) {} });

export const LevelSelectionDataManager = manager({
  Data: { activatedBuffList: [] as LevelBuffParam[] | null },
  AddKilledEnemyCount(_count: number) {},
  RefreshBuffAfterLevelEnd() {},
  isShowLevelBoxRedPoint: no,
  isShowExorcismRewardBoxRedPoint: no,
  isShowExorcismGrandPrizeRedPoint: no,
});

export const SweepBoxDataManager = manager({
  AddBox(_type: BoxType, _count: number) {},
  IsShowBoxRedPoint: no,
  IsShowIntegralBoxRedPoint: no,
});

export const ChasmDataManager = manager({ isShowRedPoint: no });
export const TownTowerDataManager = manager({
  AddTownTowerCurrency(_amount: number) {},
  IsShowChallengeTicketRedPoint: no,
});
export const MonsterElixirDataManager = manager({
  Data: { attackIncrease: 0, defenseIncrease: 0, hpIncrease: 0, dailyMonsterElixirDropCount: 0 },
  AddDailyMonsterElixirDropCount() {},
});
export const OpenMultiplierSpeedDataManager = manager({ StopSpeedTimeAccumulation() {} });

export const RoleGeniusDataManager = manager({
  RestoreUnusedGeniusPoints() {},
  GetLitGeniusInfo: (): genius_info[] => [],
  getGeniusEffectValue: (_type: RoleGeniusType): RoleGeniusSkillEffectValue | null => null,
  isShowRedPoint: no,
});

export const RoleSkinDataManager = manager({
  Data: { usedSkinId: 1, haveSkinList: [] as GameItemData[] },
  SetLastUsedSkinId(_id: number) {},
  AddSkin(_item: GameItemData) {},
  GetSkinById: (_id: number): (GameItemData & { skinData: SkinData | null }) | null => null,
  GetSkinLevelBonus: (_id: number): AdditionInfo[] | null => null,
  isShowRedPoint: no,
});

export const RoleTaoistMagicDataManager = manager({
  AddTaoistMagicMaterial(_id: number, _count: number) {},
  AddAdvancementMaterial(_item: GameItemData) {},
  GetTaoistMagicById: (_id: number): GameItemData | null => null,
  GetHaveAdvancementMaterialCount: (_id: number): GameItemData | null => null,
  IsTaoistMagicActivated: (_id: number) => false,
  SetIsOpenNewTaoist() {},
  GetAllTaoistMagicTotalAttr: () => ({ attackAddition: 0, defenseAddition: 0, hpAddition: 0 }),
  GetTaoistMagicMaxQualitySkillUnlocked: (_type: TaoistMagicEffectType): daoism_skill_info | null => null,
  GetNewTaoistRedDot: no,
  GetTaoistUpgradeRedDot: no,
  GetTaoistAdvancementRedDot: no,
});

export const PetDataManager = manager({
  Data: { petList: [] as GameItemData[], goFightPetId: 0 },
  AddPet(_item: GameItemData) {},
  GetPetById: (_id: number): GameItemData | null => null,
  IsNewOnePet: (_id: number) => true,
  GetPetLevelAddById: (_id: number): AdditionInfo[] | null => null,
  GetPetPassivitySkillAddByAttr: (_passive: PetPassivitySkillData) => 0,
  GetPetSkillDamageByAttr: (_skill: PetSkillData): PetSkillParam | null => null,
  IsPetSkillUnlock: (_skill: PetSkillData, _pet: GameItemData) => false,
});

export const PetEggDataManager = manager({ isShowRedPoint: no });

export const TaskDataManager = manager({
  AddTaskDayProgress(_type: TaskType, _amount = 1) {},
  AddTaskWeekProgress(_type: TaskType, _amount = 1) {},
  AddDayLiveness(_points: number) {},
  AddWeekLiveness(_points: number) {},
  ShowRedPoint: no,
  ShowRedPoint2: no,
  ShowActiveRewardRedPoint: no,
  ShowWeekActiveRewardRedPoint: no,
});

export const SignDataManager = manager({ IsShowRedPoint: no });

export const VIPPrivilegeDataManager = manager({
  Data: { vipLevel: 0, vipIsActive: false },
  AddVIPAdCount(_count = 1) {},
  UpdateVIPLevel() {},
  GetVIPPrivilegeByType: (_type: VIPPrivilegeType): VIPPrivilegeEffect | null => null,
  IsShowRedPoint: no,
});

export const ShoppingMallDataManager = manager({
  Data: { attachQuickAdCount: 0 },
  maxAttachQuickAdCount: 20,
  GetBuyCount: (_row: number) => 0,
  AddBuyCount(_row: number) {},
  AddAttachQuickAdCount() {},
  isShowPropShopRedPoint: no,
  isShowVIPShopRedPoint: no,
  isShowWeaponBoxRedPoint: no,
  isShowTaoistMagicBoxRedPoint: no,
  isShowTownTowerShopRedPoint: no,
});

export const PhysicalPowerDataManager = manager({
  AddPhysicalPower(_amount: number, _beyondCap = false) {},
  IsShowRedPoint: no,
});

export const TreasureHuntDataManager = manager({ RefreshIsRecoverShovel() {}, isShowRedPoint: no });

export const CollectionDataManager = manager({
  GetTotalCollectionAddition: () => new CollectionAddition(),
  isShowUpgradeRedPoint: no,
});

export const GuideManager = {
  isDoing: false,
  instance: { isFinishGuide: (_guide: GuideType) => true, getCurrentGuideType: (): GuideType | null => null },
};
