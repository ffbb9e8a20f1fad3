/** Where some managers were before they had files of their own. New code imports them from there. */
export { CollectionDataManager } from '../features/CollectionDataManager';
export { PhysicalPowerDataManager } from '../features/PhysicalPowerDataManager';
export { RankingDataManager } from '../features/RankingDataManager';
export { ShoppingMallDataManager } from '../features/ShoppingMallDataManager';
export { SignDataManager } from '../features/SignDataManager';
export { TaskDataManager } from '../features/TaskDataManager';
export { TreasureHuntDataManager } from '../features/TreasureHuntDataManager';
export { VIPPrivilegeDataManager } from '../features/VIPPrivilegeDataManager';
export { GuideManager } from '../guides/GuideManager';
export { BILIBILIDataManager } from '../platform/BILIBILIDataManager';
