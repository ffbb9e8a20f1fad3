import { fraction, steady } from '#config/curve';
import { levelFactor, tower } from '#config/curves/demons';
import { numbered, rows } from '#config/rows';
import type { TowerColumns } from '#tables/gk_level_tower_info';

/** Rebirths, from and to, of the heroes who get the six rows of a band. */
const bands: [number, number][] = [
  ...([
    [1, 1],
    [2, 2],
    [3, 3],
    [4, 4],
    [5, 5],
    [6, 6],
    [7, 7],
    [8, 8],
    [9, 9],
  ] as [number, number][]),
  ...([
    [10, 12],
    [13, 15],
    [16, 30],
    [31, 60],
    [61, 9999],
  ] as [number, number][]),
];

/** Who comes to the side of each Monster King. */
const court = [
  { Boss: 'b1', Monster_d: ['d1', 'd4', 'd8'], Monster_j: ['j1', 'j10'] },
  { Boss: 'b2', Monster_d: ['d1', 'd2', 'd3'], Monster_j: ['j7', 'j9'] },
  { Boss: 'b3', Monster_d: ['d6', 'd7', 'd11'], Monster_j: ['j10', 'j12'] },
  { Boss: 'b4', Monster_d: ['d5', 'd9', 'd12'], Monster_j: ['j5', 'j6'] },
  { Boss: 'b5', Monster_d: ['d2', 'd9', 'd11'], Monster_j: ['j2', 'j11'] },
  { Boss: 'b6', Monster_d: ['d5', 'd8', 'd10'], Monster_j: ['j3', 'j4'] },
];

/** Company gets denser from band to band. */
const company = steady({ 1: 10, 14: 30 });
const pause = { least: steady({ 1: 5000, 14: 3000 }), most: steady({ 1: 10000, 14: 6000 }) };
const elites = steady({ 1: 0.25, 14: 0.5 });

export default rows(bands.length * court.length, (key): TowerColumns => {
  const band = Math.ceil(key / court.length);
  const attack = tower.attack(band);
  const hitPoints = tower.hitPoints(band);
  const defence = tower.defence(band);
  const count = Math.round(company(band));
  const time: [number, number] = [Math.round(pause.least(band)), Math.round(pause.most(band))];
  return {
    Map_ID: 0,
    MapPrefab: 'tower1_1',
    Buff: 2,
    DeBuff: 1,
    Monster_d_g: 0,
    Monster_j_g: fraction(elites(band)),
    Monster_L: count,
    Monster_R: count,
    ...court[(key - 1) % court.length],
    Boss_T: 30,
    Boss_Buff: 1,
    Boss_T_MAX: 180,
    NPC_lv: Math.round(tower.level(band)),
    ...numbered('Attack', 3, () => fraction(attack)),
    ...numbered('HP', 3, rank => fraction(hitPoints * (rank === 2 ? levelFactor.elite : 1))),
    ...numbered('DEF', 3, () => fraction(defence)),
    Boss_Hp: 5,
    ...numbered('Attack', 3, () => fraction(attack * tower.anger.attack), '_up'),
    ...numbered('HP', 3, () => fraction(hitPoints * tower.anger.hitPoints), '_up'),
    ...numbered('DEF', 3, () => fraction(defence * tower.anger.defence), '_up'),
    Name: 'gk_level_tower_1',
    Boss_Hp_MAX: 50,
    Time_L: time,
    Time_R: time,
    X_L: [400, 600],
    X_R: [400, 600],
    Level_jd: bands[band - 1],
  };
});
