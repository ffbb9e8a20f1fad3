import { beforeAll, describe, expect, test } from 'vitest';
import { lastEndlessLevel, lastLevel } from '#config/journey';
import { tables } from '#resources/tables';
import { box_weapon_g_info } from '#tables/box_weapon_g_info';
import { equip_cz_info } from '#tables/equip_cz_info';
import { equip_fl_cz_info } from '#tables/equip_fl_cz_info';
import { equip_fl_info } from '#tables/equip_fl_info';
import { equip_info } from '#tables/equip_info';
import { gk_level_info } from '#tables/gk_level_info';
import { gk_level_jade_info } from '#tables/gk_level_jade_info';
import { gk_level_map_info } from '#tables/gk_level_map_info';
import { gk_level_tower_info } from '#tables/gk_level_tower_info';
import { gk_win_info } from '#tables/gk_win_info';
import { lock_t_info } from '#tables/lock_t_info';
import { monster_sx_info } from '#tables/monster_sx_info';
import { monster_ty_info } from '#tables/monster_ty_info';
import { tower_box_info } from '#tables/tower_box_info';
import { weapon_info } from '#tables/weapon_info';
import { startHeadless } from '#tests/frame/headless';

/** What the campaign, its demons and its loot promise, however they are tuned. */

const qualities = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** Steps of a list that do not go up. */
const setbacks = (values: number[]) => values.filter((value, i) => i > 0 && value <= values[i - 1]);

beforeAll(() => {
  startHeadless({ tables });
});

describe('it gets harder', () => {
  const factors = ['Attack1', 'Attack2', 'Attack3', 'HP1', 'HP2', 'HP3', 'DEF1', 'DEF2', 'DEF3'] as const;

  test.each(factors)('%s grows from level to level', column => {
    expect(setbacks(gk_level_info.getAll().map(row => row[column]))).toEqual([]);
  });

  test.each(['HP', 'Attack', 'Defense', 'DPS_min', 'DPS_max'] as const)(
    'so does %s of the demons, almost always, once the first night is lost',
    column => {
      const [, ...values] = monster_sx_info.getAll().map(row => row[column]);
      expect(values.filter((value, i) => i > 0 && value < values[i - 1])).toEqual([]);
      expect(values.at(-1)).toBeGreaterThan(100 * values[0]);
    },
  );

  test('but after defeats a level still has demons that hurt and can be hurt', () => {
    for (const level of gk_level_info.getAll()) {
      expect(Math.min(level.Attack1, level.Attack2, level.Attack3)).toBeGreaterThan(level.Attack_xr_m);
      expect(Math.min(level.HP1, level.HP2, level.HP3)).toBeGreaterThan(level.HP_xr_m);
    }
  });
});

test('the journey leads to every place, and into every region through its gate', () => {
  const places = gk_level_info.getAll().map(row => row.Map_ID);
  expect(new Set(places)).toEqual(new Set(gk_level_map_info.getAll().map(row => row.ID)));
  const regionOf = (place: number) => (place < 200 ? place - 100 : Math.floor((place % 100) / 10));
  for (const region of [1, 2, 3, 4, 5, 6]) {
    expect(places.find(place => regionOf(place) === region)).toBe(100 + region);
  }
});

describe('demons', () => {
  test('come close enough to strike, and low enough to be struck', () => {
    const shortestSword = Math.min(
      ...weapon_info
        .getAll()
        .filter(row => row.Category === 1)
        .map(row => row.Atk_max),
    );
    const demons = monster_ty_info.getAll();
    expect(demons.filter(demon => demon.Attack_fw_min - demon.Attack_fw_cf < demon.Attack_fw_d)).toEqual([]);
    expect(demons.filter(demon => demon.Afloat_y_max > shortestSword)).toEqual([]);
  });

  test('wait inside their room, each in a place of its own', () => {
    const lists = (row: object, pattern: RegExp) =>
      Object.entries(row)
        .filter(([column]) => pattern.test(column))
        .map(([, list]) => list as string[]);
    for (const { ID, data } of gk_level_map_info.getAll()) {
      for (const [who, where] of [
        [/^X_\d+_g$/, /^Room1_X_/],
        [/^X2_\d+_g$/, /^Room2_X_/],
      ]) {
        const places = lists(data, where);
        expect([ID, lists(data, who).map(group => group.length)]).toEqual([ID, places.map(group => group.length)]);
        for (const x of places.flat().map(place => Number.parseInt(place, 10))) expect(x > 500 && x < 4725).toBe(true);
      }
    }
  });
});

describe('loot', () => {
  /** The rows that decide about a piece of a tier. */
  const tierOf = (rows: readonly { Phase: number; LV: number }[], Phase: number, LV: number) =>
    rows.find(row => row.Phase >= Phase && row.LV >= LV);

  test('is always of a quality that its tier has', () => {
    const weights = ['d_Type_', 'Type_', 'b1_Type_', 'b2_Type_', 'b3_Type_', 'b4_Type_'];
    for (const row of [...gk_win_info.getAll(), ...box_weapon_g_info.getAll()]) {
      const makers = [
        tierOf(equip_info.getAll(), row.Phase, row.LV),
        tierOf(equip_cz_info.getAll(), row.Phase, row.LV),
      ];
      for (const name of weights.filter(name => `${name}1` in row.data)) {
        const drawn = qualities.filter(quality => (row.data as any)[name + quality] > 0);
        const made = drawn.filter(quality => makers.every(maker => (maker as any)?.[`Type_${quality}`] > 0));
        expect(drawn.length).toBeGreaterThan(0);
        expect([row.ID, name, made]).toEqual([row.ID, name, drawn]);
      }
    }
  });

  test.each([
    ['gk_win', () => gk_win_info.getAll()],
    ['box_weapon_g', () => box_weapon_g_info.getAll()],
  ])('%s leaves out no endless level', (_, rows) => {
    let next = lastLevel + 1;
    for (const { Gk_min, Gk_max } of rows().filter(row => row.Gk_min > 0)) {
      expect(Gk_min).toBe(next);
      next = Gk_max + 1;
    }
    expect(next).toBe(lastEndlessLevel + 1);
  });

  test('there is a spirit for every place of every tier that takes spirits', () => {
    for (const place of equip_fl_info.getAll()) {
      for (const Enchant of [1, 2]) {
        const spirits = place.Prefix.map(id => equip_fl_cz_info.row(id)).filter(spirit => spirit.LV.includes(Enchant));
        expect(spirits.length).toBeGreaterThan(0);
        for (const spirit of spirits) expect(qualities.some(quality => spirit[`gl_${quality}`] > 0)).toBe(true);
      }
    }
  });
});

describe('the modes', () => {
  test('the Abyss has five layers to a relic, and a pattern for each to go on with', () => {
    const rows = gk_level_jade_info.getAll();
    expect(rows.map(row => row.Level_1)).toEqual(rows.map((_, i) => (i % 5) + 1));
    expect(rows.slice(-5).every(row => row.Name_1 === -1)).toBe(true);
    expect(setbacks(rows.slice(0, -5).map(row => row.Fight))).toEqual([]);
  });

  test('the tower has a Monster King for every number of rebirths, and a reward for every number of falls', () => {
    for (const rebirths of [1, 2, 9, 10, 12, 13, 30, 31, 60, 61, 500]) {
      const kings = gk_level_tower_info
        .getAll()
        .filter(row => row.Level_jd[0] <= rebirths && row.Level_jd[1] >= rebirths);
      expect(new Set(kings.map(row => row.Boss)).size).toBe(6);
    }
    for (let falls = 0; falls <= 50; falls++) {
      expect(tower_box_info.getAll().filter(row => row.Box_min <= falls && row.Box_max >= falls)).toHaveLength(1);
    }
  });

  test('each of the eleven features has one rule that opens it', () => {
    const ruled = lock_t_info
      .getAll()
      .map(row => row.FunctionType)
      .filter(type => type > 0);
    expect(ruled.toSorted((a, b) => a - b)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]);
  });
});
