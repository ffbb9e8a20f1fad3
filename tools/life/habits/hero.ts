import { takeGrowth, takeLevel } from '#hero/levelUp';
import { RoleDataManager } from '#hero/RoleDataManager';
import { beReborn } from '#hero/rebirth';
import { level_info } from '#tables/level_info';
import type { Player } from '#tools/life/Life';

/** Videos that a player watches for growth each time. */
const PATIENCE = 3;

/** Takes every level that his experience allows. */
export function takeLevels(): void {
  const hero = RoleDataManager.getInstance();
  while (hero.OpenLevelUpPanelIfNeeded(null, false)) {
    const level = hero.GetRoleLevel();
    takeLevel({ from: level_info.row(level), to: level_info.row(level + 1) });
  }
}

/** Takes some growth, and the next life when he can. */
export function growUp(player: Player): void {
  const hero = RoleDataManager.getInstance();
  const notGrown = level_info.getAll().filter(row => row.ID <= hero.GetRoleLevel() && !hero.GetLevelGrowth(row.ID));
  for (const row of notGrown.slice(0, PATIENCE)) player.watch(() => takeGrowth(row, () => {}));
  if (hero.CanLevelUpAdvanced()) beReborn();
}
