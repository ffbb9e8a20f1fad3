import { beforeAll, describe, expect, test } from 'vitest';
import texts from '#config/game/Language';
import { PetSkillType } from '#frame/types/effectKinds';
import { GameItemType } from '#frame/types/GameItemType';
import { tables } from '#resources/tables';
import { daoism_info } from '#tables/daoism_info';
import { daoism_skill_info } from '#tables/daoism_skill_info';
import { dialogue_info } from '#tables/dialogue_info';
import { dig_b_info } from '#tables/dig_b_info';
import { dig_gift_info } from '#tables/dig_gift_info';
import { dig_info } from '#tables/dig_info';
import { genius_info } from '#tables/genius_info';
import { giftCode_info } from '#tables/giftCode_info';
import type { Numbered } from '#tables/Numbered';
import { pet_exp_info } from '#tables/pet_exp_info';
import { pet_g_info } from '#tables/pet_g_info';
import { pet_tj_info } from '#tables/pet_tj_info';
import { pet_tj_skill_info } from '#tables/pet_tj_skill_info';
import { prop_dj_info } from '#tables/prop_dj_info';
import { role_info } from '#tables/role_info';
import { sign_info } from '#tables/sign_info';
import { task_gift_info } from '#tables/task_gift_info';
import { task_info } from '#tables/task_info';
import { vip_id_info } from '#tables/vip_id_info';
import { startHeadless } from '#tests/frame/headless';

/** What the tables promise the player and the rules, however they are tuned. */

const qualities = [1, 2, 3, 4, 5, 6, 7, 8];
const byQuality = (row: Numbered<'Type_', 8>) => qualities.map(quality => row[`Type_${quality as 1}`]);

beforeAll(() => {
  startHeadless({ tables });
});

describe('spells', () => {
  test('the first one can be cast with a single spell worn, since that caps Energy', () => {
    const [first] = daoism_info.getAll().toSorted((a, b) => a.Lock_ts - b.Lock_ts);
    expect(first.Lock_gk).toBe(1);
    for (const { EnergyLimit } of role_info.getAll()) expect(first.Use).toBeLessThanOrEqual(EnergyLimit[1]);
  });

  test('each has an effect for every quality from 2 to 8', () => {
    for (const spell of daoism_info.getAll()) {
      const steps = daoism_skill_info.getAll().filter(row => row.Type === spell.ID);
      expect(steps.map(row => row.Type_p)).toEqual([2, 3, 4, 5, 6, 7, 8]);
    }
  });
});

test('every talent can be reached from the tier below', () => {
  for (const talent of genius_info.getAll()) {
    const below = talent.Unlock.map(id => genius_info.get(id)?.Type_c);
    expect(below.every(tier => tier === talent.Type_c - 1)).toBe(true);
    expect(below.length > 0).toBe(talent.Type_c > 1);
  }
});

describe('pets', () => {
  test('whatever quality an egg promises can hatch, at every egg level', () => {
    for (const kind of [1, 2, 3]) {
      for (const level of pet_exp_info.getAll()) {
        const odds = pet_g_info.getAll().find(row => row.Type_ID === kind && row.Level === level.ID)!;
        const promised = qualities.filter((_, index) => byQuality(odds)[index] > 0);
        expect(promised).not.toEqual([]);
        for (const quality of promised) expect(pet_tj_info.getAll().some(pet => pet.Type === quality)).toBe(true);
      }
    }
  });

  test('each has an attack, a way to help and an ability of its own quality', () => {
    for (const pet of pet_tj_info.getAll()) {
      const skills = [pet.Type_Skill_ID1, pet.Type_Skill_ID2, pet.Type_Skill_ID3].map(id => pet_tj_skill_info.row(id));
      expect(skills.map(skill => skill.Skill_Pos)).toEqual([1, 2, 3]);
      expect(skills.map(skill => skill.Skill_PZ)).toEqual([pet.Type, pet.Type, pet.Type]);
      expect(skills[1].Type_Skill).not.toBe(PetSkillType.BattleSkill);
      expect(skills[2].Type_Battle_Skill).toBeGreaterThan(0);
    }
  });

  test('attack and help never grow to a whole number, which would be shown without its percent sign', () => {
    for (const skill of pet_tj_skill_info.getAll().filter(row => row.Skill_Pos < 3)) {
      for (let level = 1; level <= skill.Des_UP_max; level++) {
        const values = [skill.Param1 + skill.Des_UP_1 * (level - 1), skill.Param2 + skill.Des_UP_2 * (level - 1)];
        for (const value of values) expect(value === 0 || !Number.isInteger(value)).toBe(true);
      }
    }
  });

  test('no value that grows stands behind a minus, where its gain would read as a loss', () => {
    for (const { Des, Des_UP_1, Des_UP_2, Des_UP_3 } of pet_tj_skill_info.getAll()) {
      const lessened = [Des_UP_1, Des_UP_2, Des_UP_3].flatMap((growth, i) => (growth > 0 ? `-{${i}}` : []));
      const inAllLanguages = Object.values(texts[Des]);
      expect(inAllLanguages.filter(words => lessened.some(value => words.includes(value)))).toEqual([]);
    }
  });
});

describe('goods and gifts', () => {
  test('an offer has one price, and sells what the bag can hold', () => {
    for (const offer of prop_dj_info.getAll().filter(row => row.shop > 0)) {
      const prices = [offer.BuyPrice, offer.VIP, offer.Tower].filter(price => price !== -1);
      expect([offer.ID, prices.length + offer.AD]).toEqual([offer.ID, 1]);
      if (offer.Type === GameItemType.Prop)
        expect([offer.ID, prop_dj_info.get(offer.Type_ID)?.Bag]).toEqual([offer.ID, 1]);
    }
  });

  test('every prop that is given away can be held', () => {
    const given: [kind: number, id: number][] = [];
    const lists = (kinds: readonly number[], ids: readonly number[], counts: readonly number[]) => {
      expect([ids.length, counts.length]).toEqual([kinds.length, kinds.length]);
      kinds.forEach((kind, index) => {
        given.push([kind, ids[index]]);
      });
    };
    for (const row of dig_gift_info.getAll()) lists(row.Gift_lx, row.Gift_l, row.Gift_n);
    for (const row of vip_id_info.getAll()) {
      lists(row.AD_Gift_lx, row.AD_Gift_l, row.AD_Gift_n);
      lists(row.Day_Gift_lx, row.Day_Gift_l, row.Day_Gift_n);
    }
    for (const row of sign_info.getAll()) given.push([row.Getprop_1, row.GetType_1], [row.Getprop_2, row.GetType_2]);
    for (const row of task_gift_info.getAll()) given.push([row.Gift_lx, row.Gift_ID]);
    for (const row of giftCode_info.getAll()) given.push([row.Award_1_1, row.Award_1_2]);

    const props = given.filter(([kind]) => kind === GameItemType.Prop).map(([, id]) => id);
    expect(props.filter(id => prop_dj_info.get(id)?.Bag !== 1)).toEqual([]);
  });

  test('the last reward of the day and of the week is within reach of their tasks', () => {
    for (const span of [1, 2]) {
      const activity = task_info.getAll().reduce((sum, task) => sum + (task.Type === span ? task.Gift_sl : 0), 0);
      const rewards = task_gift_info.getAll().filter(row => row.Type === span);
      expect(activity).toBeGreaterThanOrEqual(Math.max(...rewards.map(row => row.Active)));
    }
  });

  test('a layer of the tomb hides one statue, and no statue is empty', () => {
    for (const layer of dig_info.getAll()) expect(layer.Treasure_1 + layer.Treasure_4 + layer.Treasure_6).toBe(1);
    for (const size of dig_b_info.getAll()) {
      for (const grade of [1, 2, 3, 4, 5, 6] as const) {
        const gift = dig_gift_info.getAll().find(row => row.Treasure === size.ID && row.Type === grade)!;
        expect(gift.Gift_lx.length > 0).toBe(size[`Type${grade}`] > 0);
      }
    }
  });
});

test('whoever is asked has something to say', () => {
  const bosses = ['b1', 'b2', 'b3', 'b4', 'b5', 'b6'];
  const speakers: Record<number, string[]> = { 1: bosses, 2: bosses, 7: bosses, 8: ['mj1', 'mj2', 'mj3'], 9: ['1'] };
  for (const type of [1, 2, 3, 4, 5, 6, 7, 8, 9]) {
    const lines = dialogue_info.getAll().filter(row => row.Type === type);
    for (const speaker of speakers[type] ?? ['0']) {
      expect([type, speaker, lines.some(row => row.RoleType.includes(speaker))]).toEqual([type, speaker, true]);
    }
  }
});
