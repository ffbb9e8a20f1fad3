import { CollectionDataManager } from '#features/CollectionDataManager';
import { PhysicalPowerDataManager } from '#features/PhysicalPowerDataManager';
import { RankingDataManager } from '#features/RankingDataManager';
import { ShoppingMallDataManager } from '#features/ShoppingMallDataManager';
import { SignDataManager } from '#features/SignDataManager';
import { TaskDataManager } from '#features/TaskDataManager';
import { TreasureBoxShopDataManager } from '#features/TreasureBoxShopDataManager';
import { TreasureHuntDataManager } from '#features/TreasureHuntDataManager';
import { VIPPrivilegeDataManager } from '#features/VIPPrivilegeDataManager';
import { AccountDataManager } from '#frame/platform/AccountDataManager';
import { SDKDataManager } from '#frame/platform/SDKDataManager';
import { TrackEventDataManager } from '#frame/platform/TrackEventDataManager';
import { type DataManagerBase, isPlain } from '#frame/saving/DataManagerBase';
import { SaveManager } from '#frame/saving/SaveManager';
import { GuideDataManager } from '#guides/GuideDataManager';
import { GemDataManager } from '#hero/GemDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { RoleEquipDataManager } from '#hero/RoleEquipDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { LevelAdvanceNoticeDataManager } from '#hub/LevelAdvanceNoticeDataManager';
import { OptionsDataManager } from '#hub/OptionsDataManager';
import { PlayerDataManager } from '#hub/PlayerDataManager';
import { PropDataManager } from '#hub/PropDataManager';
import { ChasmDataManager } from '#modes/ChasmDataManager';
import { GameDataManager } from '#modes/GameDataManager';
import { LevelSelectionDataManager } from '#modes/LevelSelectionDataManager';
import { MonsterElixirDataManager } from '#modes/MonsterElixirDataManager';
import { OpenMultiplierSpeedDataManager } from '#modes/OpenMultiplierSpeedDataManager';
import { SweepBoxDataManager } from '#modes/SweepBoxDataManager';
import { TownTowerDataManager } from '#modes/TownTowerDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { PetEggDataManager } from '#pets/PetEggDataManager';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { RoleSkinDataManager } from '#talents/RoleSkinDataManager';
import { RoleTaoistMagicDataManager } from '#talents/RoleTaoistMagicDataManager';
import { DouYinDataManager } from './DouYinDataManager';

/** Whose record lies where in an archive, in the order in which it is written. */
const MANAGERS = {
  account: AccountDataManager,
  chasm: ChasmDataManager,
  collection: CollectionDataManager,
  douYin: DouYinDataManager,
  game: GameDataManager,
  gem: GemDataManager,
  guide: GuideDataManager,
  history: HistoryDataManager,
  levelAdvanceNotice: LevelAdvanceNoticeDataManager,
  levelSelection: LevelSelectionDataManager,
  openMultiplierSpeed: OpenMultiplierSpeedDataManager,
  options: OptionsDataManager,
  pet: PetDataManager,
  petEgg: PetEggDataManager,
  physicalPower: PhysicalPowerDataManager,
  player: PlayerDataManager,
  propData: PropDataManager,
  ranking: RankingDataManager,
  roleData: RoleDataManager,
  roleEquipData: RoleEquipDataManager,
  roleGeniusData: RoleGeniusDataManager,
  roleSkinData: RoleSkinDataManager,
  roleTaoistMagicData: RoleTaoistMagicDataManager,
  sdk: SDKDataManager,
  shoppingMall: ShoppingMallDataManager,
  sign: SignDataManager,
  sweepBox: SweepBoxDataManager,
  task: TaskDataManager,
  townTower: TownTowerDataManager,
  trackEvent: TrackEventDataManager,
  treasureBoxShop: TreasureBoxShopDataManager,
  treasureHunt: TreasureHuntDataManager,
  vipPrivilege: VIPPrivilegeDataManager,
  monsterElixir: MonsterElixirDataManager,
};

type Field = keyof typeof MANAGERS;
export type ArchiveData = { [Name in Field]: InstanceType<(typeof MANAGERS)[Name]>['Data'] };

const FIELDS = Object.keys(MANAGERS) as Field[];
const managerOf = (field: Field): DataManagerBase<any> => MANAGERS[field].getInstance<DataManagerBase<any>>();

/** All that the player has achieved, in one object; without his gift codes and the gifts of one device. */
export class Archive {
  /** The records themselves, not copies of them. */
  static GetData(): ArchiveData {
    return Object.fromEntries(FIELDS.map(field => [field, managerOf(field).Data])) as ArchiveData;
  }

  /**
   * Puts an archive in the place of all records, and writes them. A record that it lacks begins anew; an empty text in
   * place of an archive is that of a new player. The game has to restart afterwards.
   */
  static SetData(archive: unknown): void {
    if (archive !== '' && !isPlain(archive)) throw new Error(`This is no archive: ${JSON.stringify(archive)}`);
    const records = archive === '' ? {} : (archive as Partial<ArchiveData>);
    for (const field of FIELDS) {
      const manager = managerOf(field);
      const record = Object.hasOwn(records, field) && records[field];
      manager.Data = isPlain(record) ? record : {};
      manager.Save();
    }
    SaveManager.Save();
  }
}
