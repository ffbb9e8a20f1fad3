import { LevelLoot } from '../../../src/battle/drops/LevelLoot';
import type { EnemyType } from '../../../src/battle/enemies/enemyKinds';
import { RoleDataManager } from '../../../src/hero/RoleDataManager';
import { GameItemManager } from '../../../src/hub/GameItemManager';
import { HistoryDataManager } from '../../../src/hub/HistoryDataManager';
import { GameDataManager } from '../../../src/modes/GameDataManager';
import { gk_level_info } from '../../../src/tables/gk_level_info';
import { gk_level_map_info } from '../../../src/tables/gk_level_map_info';
import { skirmish } from '../skirmish';

/** Fights on while he has stamina: the next level, or the one before it after a defeat. */
export function fight(): void {
  const campaign = GameDataManager.getInstance();
  for (let battle = 0, isBeaten = false; battle < 8; battle++) {
    const next = campaign.Data.level;
    const won = fightLevel(isBeaten ? Math.max(next - 1, 1) : next);
    isBeaten = !won;
    if (won && !isBeaten) campaign.PassLevel();
  }
}

function fightLevel(level: number): boolean {
  const hero = RoleDataManager.getInstance();
  const history = HistoryDataManager.getInstance();
  const { won, dead } = skirmish(level, hero.GetBattleProperty(true));
  const { EXP, Map_ID } = gk_level_info.get(level)!;
  const loot = new LevelLoot(level, gk_level_map_info.get(Map_ID)!);
  const items = dead.map(({ EnemyType: rank }) => loot.equipmentOf(rank as EnemyType)).filter(item => item !== null);
  hero.AddRoleExp(EXP * dead.length);
  GameItemManager.instance.AddGameItems([...items, ...(won ? loot.box() : [])]);
  if (won) history.AddCustomsPassRecord(level);
  else history.AddCustomsFailRecord(level);
  return won;
}
