import { EnemyType } from '#battle/enemies/enemyKinds';
import { MonsterElixirDataManager } from '#features/cores/MonsterElixirDataManager';
import type { GameItemData } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { tierFor } from '#gear/dropTier';
import { GuideManager } from '#guides/GuideManager';
import { equipByWeights } from '#items/itemMakers';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { gk_level_info } from '#tables/gk_level_info';
import type { gk_level_map_info } from '#tables/gk_level_map_info';
import { gk_win_info } from '#tables/gk_win_info';

const QUALITIES = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** The first level with cores. Earlier, one would lift a newcomer so far that the next levels couldn't hurt him. */
const FIRST_CORES = 3;

/** What the demons of one campaign battle leave behind: equipment, cores, and the boss's box. Everything has its cap. */
export class LevelLoot {
  private readonly gkWinInfo: gk_win_info | null;
  /** What the next demon drops, whoever it is: a tutorial gives a set piece. */
  private dropItem: GameItemData | null = null;
  /** Pieces dropped in this battle, by rank. */
  private readonly dropped = { [EnemyType.normal]: 0, [EnemyType.elite]: 0 };
  private spawnedMonsterElixirCount = 0;

  constructor(
    private readonly level: number,
    private readonly map: gk_level_map_info,
  ) {
    this.gkWinInfo = tableOf(level);
  }

  force(item: GameItemData | null): void {
    this.dropItem = item;
  }

  /** The piece that a dead demon drops, if any. */
  equipmentOf(rank: EnemyType): GameItemData | null {
    const { dropItem, gkWinInfo: table, dropped } = this;
    this.dropItem = null;
    if (dropItem) return dropItem;
    if (!table) {
      vell.log.error('关卡胜利奖励信息未找到，无法生成装备');
      return null;
    }
    if (rank === EnemyType.boss) return null;
    const [chance, most] =
      rank === EnemyType.elite ? [table.Monster_j, table.Monster_j_max] : [table.Monster_d, table.Monster_d_max];
    if (vell.random.fraction() > chance || dropped[rank] >= most) return null;
    dropped[rank]++;
    return this.getEnemyTypeEquipment(rank);
  }

  /** What the boss's box holds; as good as what elites drop. */
  box(): GameItemData[] {
    const { Monster_b_min: least = 0, Monster_b_max: most = 0 } = this.gkWinInfo ?? {};
    const count = least === most ? least : vell.random.getRandomInt(least, most);
    return Array.from({ length: count }, () => this.getEnemyTypeEquipment(EnemyType.elite)).filter(
      piece => piece !== null,
    );
  }

  /** Whether a dead demon leaves a core. After defeats they come more often. */
  dropsCore(rank: EnemyType): boolean {
    const { level, map } = this;
    const elixirs = MonsterElixirDataManager.getInstance();
    if (level < FIRST_CORES || GuideManager.isDoing) return false;
    if (elixirs.Data.dailyMonsterElixirDropCount >= map.Dan_day) return false;
    if (this.spawnedMonsterElixirCount >= map.Dan_g_max || vell.random.fraction() > this.coreChance(rank)) return false;
    this.spawnedMonsterElixirCount++;
    elixirs.AddDailyMonsterElixirDropCount();
    return true;
  }

  private coreChance(rank: EnemyType): number {
    const { Dan_d, Dan_j, Dan_d_z, Dan_j_z, Dan_n_max } = this.map;
    if (rank === EnemyType.boss) return 0;
    const defeats = GameDataManager.getInstance().failingCount;
    const isElite = rank === EnemyType.elite;
    if (defeats === 0) return isElite ? Dan_j : Dan_d;
    return Math.min(defeats * (isElite ? Dan_j_z : Dan_d_z), Dan_n_max);
  }

  private getEnemyTypeEquipment(rank: EnemyType): GameItemData | null {
    const { gkWinInfo: table } = this;
    if (!table) return null;
    const weights = QUALITIES.map(q => (rank === EnemyType.elite ? table[`Type_${q}`] : table[`d_Type_${q}`]));
    return equipByWeights(weights, ...tierFor(table));
  }
}

/** The endless levels behind the table share rows, each for a range of them. */
function tableOf(level: number): gk_win_info | null {
  const rows = gk_win_info.getAll();
  const isEndless = level > gk_level_info.getAll().length;
  const found = isEndless
    ? rows.findLast(({ Gk_min, Gk_max }) => Gk_min !== 0 && Gk_max !== 0 && Gk_min <= level && level <= Gk_max)
    : gk_win_info.get(level);
  if (!found) vell.log.error(`没有找到对应的关卡胜利奖励信息，关卡ID：${level}`);
  return found ?? rows.at(-1) ?? null;
}
