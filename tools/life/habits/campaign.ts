import { LevelLoot } from '../../../src/battle/drops/LevelLoot';
import type { EnemyType } from '../../../src/battle/enemies/enemyKinds';
import { PhysicalPowerDataManager } from '../../../src/features/PhysicalPowerDataManager';
import { payForBattle, takeFreeStamina } from '../../../src/features/stamina';
import { RoleDataManager } from '../../../src/hero/RoleDataManager';
import { GameItemManager } from '../../../src/hub/GameItemManager';
import { HistoryDataManager } from '../../../src/hub/HistoryDataManager';
import { coreMap, refineCore } from '../../../src/modes/cores';
import { GameDataManager } from '../../../src/modes/GameDataManager';
import { LevelSelectionDataManager } from '../../../src/modes/LevelSelectionDataManager';
import { announceBuff, buffOnSeat, seatRest, takeBuff } from '../../../src/modes/levelBuffs';
import { levelInfo } from '../../../src/modes/levels';
import { gk_buff_info } from '../../../src/tables/gk_buff_info';
import { gk_level_map_info } from '../../../src/tables/gk_level_map_info';
import { RoleTaoistMagicDataManager } from '../../../src/talents/RoleTaoistMagicDataManager';
import { foesOfLevel } from '../foes';
import type { Life } from '../Life';
import { skirmish } from '../skirmish';

/** Minutes that he fights at a time. */
const TIRED = 20;

/**
 * Fights on while he has stamina: the next level, or the one before it after a defeat. Then refines what cores he has
 * found.
 */
export function fight(life: Life): void {
  const campaign = GameDataManager.getInstance();
  if (PhysicalPowerDataManager.getInstance().IsShowRedPoint()) takeFreeStamina(null);
  while (payForBattle()) {
    while (announceBuff());
    takeFreeBuffs();
    const next = campaign.Data.level;
    fightLevel(campaign.failingCount > 0 ? Math.max(next - 1, 1) : next);
  }
  life.play(TIRED);
  while (refineCore(coreMap(), () => {})) life.watch(() => {});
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
  const loot = new LevelLoot(level, gk_level_map_info.get(Map_ID)!);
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
