import { CollectionAddition } from '../frame/types/effectValues';

/**
 * Managers that are still being written, with the members that the hub and the hero call. As soon as one stands, its callers
 * import it from its own file and it leaves this one.
 */
const manager = <Members extends object>(members: Members) => ({ getInstance: () => members });
const no = () => false;

export { PhysicalPowerDataManager } from '../features/PhysicalPowerDataManager';
export { ShoppingMallDataManager } from '../features/ShoppingMallDataManager';
export { TaskDataManager } from '../features/TaskDataManager';
export { VIPPrivilegeDataManager } from '../features/VIPPrivilegeDataManager';
export { GuideManager } from '../guides/GuideManager';

export const SignDataManager = manager({ IsNextTime() {}, IsShowRedPoint: no });
export const RankingDataManager = manager({ IsNextTime() {} });
export const BILIBILIDataManager = manager({ IsNextDay() {} });

export const TreasureHuntDataManager = manager({ IsNextTime() {}, RefreshIsRecoverShovel() {}, isShowRedPoint: no });

export const CollectionDataManager = manager({
  GetTotalCollectionAddition: () => new CollectionAddition(),
  isShowUpgradeRedPoint: no,
});
