import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { gk_level_info, type LevelColumns } from '#tables/gk_level_info';
import { gk_level_xh_info } from '#tables/gk_level_xh_info';
import { LevelParam } from './LevelParam';

/** The levels of the campaign: those of the table, and the endless ones behind them, which grow out of its last one. */

const written = () => gk_level_info.getAll().length;

export const levelCount = () => gk_level_xh_info.getAll().reduce((count, { Cycle }) => count + Cycle, written());

export function levelInfo(level: number): LevelParam {
  const { DEF1, DEF2, DEF3, Boss_hp, ...same } =
    level > written() ? endless(level - written()) : gk_level_info.row(level).data;
  const renamed = { ID: level, Defense1: DEF1, Defense2: DEF2, Defense3: DEF3, Boss_HP: Boss_hp };
  return Object.assign(new LevelParam(), same, renamed);
}

/** How much lower the factors of attack and hit points are on a level, for every defeat that the player has suffered there. */
export function reliefOn({ ID, Attack_xr, Attack_xr_m, HP_xr, HP_xr_m }: LevelParam) {
  const defeats = HistoryDataManager.getInstance().GetCustomsFailRecord(ID);
  return { attack: Math.min(defeats * Attack_xr, Attack_xr_m), hitPoints: Math.min(defeats * HP_xr, HP_xr_m) };
}

/** What every endless level adds to the last written one. */
const GROWING = [
  ...(['Attack1', 'Attack2', 'Attack3', 'HP1', 'HP2', 'HP3', 'DEF1', 'DEF2', 'DEF3'] as const),
  ...(['Attack_xr', 'HP_xr', 'Attack_xr_m', 'HP_xr_m'] as const),
];
type Growing = Record<(typeof GROWING)[number], number>;

/** The endless level number `n`: a map and a boss come round again, with stronger demons. */
function endless(n: number): LevelColumns {
  const rows = gk_level_info.getAll();
  const last = rows.at(-1)!;
  const { stretch, place } = stretchOf(n);
  const maps = rows.filter(row => row.Circulation === 1);
  const { Map_ID, Map_n, Map_d, Boss, Boss_hp } = maps[(n - 1) % maps.length];

  const grown = Object.fromEntries(GROWING.map(column => [column, last[column] + stretch[column] * n])) as Growing;
  // Relief after defeats grows faster than the demons' hit points do. Half of them are always left.
  grown.HP_xr_m = Math.min(grown.HP_xr_m, ...[grown.HP1, grown.HP2, grown.HP3].map(factor => factor / 2));

  return {
    ...stretch.data,
    ...{ Map_ID, Map_n, Map_d, Boss, Boss_hp },
    ...grown,
    Name: phrase(text(stretch.Name), place),
    Circulation: 0,
    NPC_lv: last.NPC_lv + n,
  };
}

/** The stretch in which an endless level lies, and its place there. */
function stretchOf(n: number): { stretch: gk_level_xh_info; place: number } {
  let place = n;
  for (const stretch of gk_level_xh_info.getAll()) {
    if (place <= stretch.Cycle) return { stretch, place };
    place -= stretch.Cycle;
  }
  throw new Error(`There is no endless level ${n}`);
}
