import { RandomExtension } from '#frame/util/RandomExtension';
import type { ChasmParam } from '#modes/abyss/ChasmParam';
import type { LevelParam } from '#modes/campaign/LevelParam';
import { levelInfo, reliefOn } from '#modes/campaign/levels';
import { gk_level_map_info } from '#tables/gk_level_map_info';
import type { gk_level_tower_info } from '#tables/gk_level_tower_info';
import { monster_ty_info } from '#tables/monster_ty_info';

/** A demon as a battle makes him: his kind, his level, and factors on the stats of both. */
export interface Foe {
  kind: monster_ty_info;
  grade: number;
  attack: number;
  hitPoints: number;
  defence: number;
}

type Factors = Pick<LevelParam, `${'Attack' | 'HP' | 'Defense'}${1 | 2 | 3}`>;

function foe(id: string, grade: number, factors: Factors, relief = { attack: 0, hitPoints: 0 }): Foe {
  const kind = monster_ty_info.row(id);
  const rank = (kind.EnemyType + 1) as 1 | 2 | 3;
  return {
    kind,
    grade,
    attack: factors[`Attack${rank}`] - relief.attack,
    hitPoints: factors[`HP${rank}`] - relief.hitPoints,
    defence: factors[`Defense${rank}`],
  };
}

/** Everybody who waits on the map of a campaign level, the boss last. */
export function foesOfLevel(level: number): Foe[] {
  const info = levelInfo(level);
  const groups = Object.entries(gk_level_map_info.row(info.Map_ID).data);
  const codes = groups.flatMap(
    ([column, group]) => (/^(X2?_\d+_g|Room\d_M_\d)$/.test(column) ? group : []) as string[],
  );
  const demons = codes.map(code => code.trim().split('_')[0]).filter(id => monster_ty_info.get(id));
  return [...demons, info.Boss].map(id => foe(id, level, info, reliefOn(info)));
}

export function foesOfStage(stage: ChasmParam): Foe[] {
  const demons = Array.from({ length: stage.Monster_L + stage.Monster_R }, () =>
    RandomExtension.GetRandomItem(stage.Monster_d),
  );
  return [...demons, stage.Boss].map(id => foe(id, stage.NPC_lv, stage));
}

/** The Monster King, as often as he gets up again. */
export function kingAgainAndAgain(row: gk_level_tower_info): Foe[] {
  return Array.from({ length: row.Boss_Hp_MAX }, (_, falls) => ({
    kind: monster_ty_info.row(row.Boss),
    grade: row.NPC_lv,
    attack: row.Attack3 + falls * row.Attack3_up,
    hitPoints: row.HP3 + falls * row.HP3_up,
    defence: row.DEF3 + falls * row.DEF3_up,
  }));
}
