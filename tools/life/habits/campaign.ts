import { LevelLoot } from '#battle/drops/LevelLoot';
import type { EnemyType } from '#battle/enemies/enemyKinds';
import { coreMap, refineCore } from '#features/cores/cores';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { payForBattle, takeFreeStamina } from '#features/stamina/stamina';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { announceBuff, buffOnSeat, seatRest, takeBuff } from '#modes/campaign/levelBuffs';
import { levelInfo } from '#modes/campaign/levels';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { gk_buff_info } from '#tables/gk_buff_info';
import { gk_level_map_info } from '#tables/gk_level_map_info';
import { foesOfLevel } from '#tools/life/foes';
import type { Player } from '#tools/life/Life';
import { skirmish } from '#tools/life/skirmish';
import { raisePartner, study } from './company';
import { wearTheBest } from './gear';
import { takeLevels } from './hero';

/** Minutes that he fights at a time. */
const TIRED = 20;

/**
 * Fights on while he has stamina: the next level, or the one before it after a defeat. Then refines what cores he has
 * found.
 */
export function fight(player: Player): void {
  const campaign = GameDataManager.getInstance();
  if (PhysicalPowerDataManager.getInstance().IsShowRedPoint()) takeFreeStamina(null);
  while (payForBattle()) {
    while (announceBuff());
    takeFreeBuffs();
    const next = campaign.Data.level;
    fightLevel(campaign.failingCount > 0 ? Math.max(next - 1, 1) : next);
    prepare();
  }
  player.play(TIRED);
  while (refineCore(coreMap(), () => {})) player.watch(() => {});
}

/** What a player does between two battles: he makes use of what he has found. */
export function prepare(): void {
  takeLevels();
  study();
  raisePartner();
  wearTheBest();
}

function takeFreeBuffs(): void {
  for (const seat of [1, 2]) {
    const row = gk_buff_info.get(buffOnSeat(seat)?.buffId);
    const isTaken = row && LevelSelectionDataManager.getInstance().IsBuffActivated(row.ID);
    if (row && !isTaken && seatRest(row) === 0) takeBuff(row, () => {});
  }
}

function fightLevel(level: number): void {
  const hero = RoleDataManager.getInstance();
  const history = HistoryDataManager.getInstance();
  const campaign = GameDataManager.getInstance();
  const { won, dead } = skirmish(foesOfLevel(level), hero.GetBattleProperty(true));
  const { EXP, Map_ID } = levelInfo(level);
  const loot = new LevelLoot(level, gk_level_map_info.row(Map_ID));
  const ranks = dead.map(({ kind }) => kind.EnemyType as EnemyType);
  const items = ranks.map(rank => loot.equipmentOf(rank)).filter(item => item !== null);
  for (const rank of ranks) loot.dropsCore(rank);
  hero.AddRoleExp(EXP * dead.length);
  GameItemManager.instance.AddGameItems([...items, ...(won ? loot.box() : [])]);
  if (won) {
    if (level >= campaign.Data.level) campaign.PassLevel();
    campaign.failingCount = 0;
    history.AddCustomsPassRecord(level);
    LevelSelectionDataManager.getInstance().ClearSavedBuffInfo();
  } else {
    campaign.failingCount++;
    history.AddCustomsFailRecord(level);
  }
  comeHome(dead.length);
}

/** What every battle leaves behind, wherever it was fought. */
export function comeHome(beaten: number): void {
  LevelSelectionDataManager.getInstance().AddKilledEnemyCount(beaten);
  LevelSelectionDataManager.getInstance().RefreshBuffAfterLevelEnd();
  RoleTaoistMagicDataManager.getInstance().SetIsOpenNewTaoist();
}
