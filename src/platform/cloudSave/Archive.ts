import { OpenMultiplierSpeedDataManager } from '#features/battleSpeed/OpenMultiplierSpeedDataManager';
import { MonsterElixirDataManager } from '#features/cores/MonsterElixirDataManager';
import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { RankingDataManager } from '#features/ranking/RankingDataManager';
import { ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { TreasureBoxShopDataManager } from '#features/shop/TreasureBoxShopDataManager';
import { SignDataManager } from '#features/signIn/SignDataManager';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { CollectionDataManager } from '#features/tomb/CollectionDataManager';
import { TreasureHuntDataManager } from '#features/tomb/TreasureHuntDataManager';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { AccountDataManager } from '#frame/loginAndVideos/AccountDataManager';
import { SDKDataManager } from '#frame/loginAndVideos/SDKDataManager';
import { TrackEventDataManager } from '#frame/loginAndVideos/TrackEventDataManager';
import { type DataManagerBase, isPlain } from '#frame/saving/DataManagerBase';
import { SaveManager } from '#frame/saving/SaveManager';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { GemDataManager } from '#gems/GemDataManager';
import { GuideDataManager } from '#guides/GuideDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { OptionsDataManager } from '#hub/settings/OptionsDataManager';
import { LevelAdvanceNoticeDataManager } from '#hub/unlocks/LevelAdvanceNoticeDataManager';
import { PropDataManager } from '#items/PropDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { ChasmDataManager } from '#modes/abyss/ChasmDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { PetEggDataManager } from '#pets/PetEggDataManager';
import { DouYinDataManager } from '#platform/miniGameHosts/DouYinDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';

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
