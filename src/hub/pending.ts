import { CollectionAddition } from '../frame/types/effectValues';
import type { GuideType } from '../frame/types/GuideType';
import type { TaskType } from '../frame/types/TaskType';
import type { VIPPrivilegeEffect, VIPPrivilegeType } from '../frame/types/VIPPrivilegeType';

/**
 * Managers that are still being written, with the members that the hub and the hero call. As soon as one stands, its callers
 * import it from its own file and it leaves this one.
 */
const manager = <Members extends object>(members: Members) => ({ getInstance: () => members });
const no = () => false;

export const TaskDataManager = manager({
  IsNextTime() {},
  AddTaskDayProgress(_type: TaskType, _amount = 1) {},
  AddTaskWeekProgress(_type: TaskType, _amount = 1) {},
  AddDayLiveness(_points: number) {},
  AddWeekLiveness(_points: number) {},
  ShowRedPoint: no,
  ShowRedPoint2: no,
  ShowActiveRewardRedPoint: no,
  ShowWeekActiveRewardRedPoint: no,
});

export const SignDataManager = manager({ IsNextTime() {}, IsShowRedPoint: no });
export const RankingDataManager = manager({ IsNextTime() {} });
export const BILIBILIDataManager = manager({ IsNextDay() {} });

export const VIPPrivilegeDataManager = manager({
  IsNextTime() {},
  Data: { vipLevel: 0, vipIsActive: false },
  AddVIPAdCount(_count = 1) {},
  UpdateVIPLevel() {},
  GetVIPPrivilegeByType: (_type: VIPPrivilegeType): VIPPrivilegeEffect | null => null,
  IsShowRedPoint: no,
});

export const ShoppingMallDataManager = manager({
  IsNextTime() {},
  Data: { attachQuickAdCount: 0 },
  maxAttachQuickAdCount: 20,
  GetBuyCount: (_row: number) => 0,
  AddBuyCount(_row: number) {},
  AddAttachQuickAdCount() {},
  AddWeaponBoxLevel(_levels: number) {},
  AddPropBoxLevel(_levels: number) {},
  isShowPropShopRedPoint: no,
  isShowVIPShopRedPoint: no,
  isShowWeaponBoxRedPoint: no,
  isShowTaoistMagicBoxRedPoint: no,
  isShowTownTowerShopRedPoint: no,
});

export const PhysicalPowerDataManager = manager({
  IsNextTime() {},
  AddPhysicalPower(_amount: number, _beyondCap = false) {},
  IsShowRedPoint: no,
});

export const TreasureHuntDataManager = manager({ IsNextTime() {}, RefreshIsRecoverShovel() {}, isShowRedPoint: no });

export const CollectionDataManager = manager({
  GetTotalCollectionAddition: () => new CollectionAddition(),
  isShowUpgradeRedPoint: no,
});

export const GuideManager = {
  isDoing: false,
  instance: {
    init() {},
    isFinishGuide: (_guide: GuideType) => true,
    getCurrentGuideType: (): GuideType | null => null,
    completeAllGuide() {},
  },
};
