import { beforeEach, describe, expect, it } from 'vitest';
import { EquipType } from '#frame/types/EquipData';
import { EquipEntryType } from '#frame/types/effectKinds';
import type { Equipment, Weapon } from '#frame/types/GameItemData';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { rollQuality } from '#gear/rolls';
import { RoleDataManager } from '#hero/RoleDataManager';
import { equip_cz_info } from '#tables/equip_cz_info';
import { equip_info } from '#tables/equip_info';
import { weapon_info } from '#tables/weapon_info';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const gear = () => RoleEquipDataManager.getInstance();
const tier = (key: number) => equip_info.row(key);

/** Chance that gives out these fractions. */
const withChance = (...chance: number[]) => startHeadless({ tables, chance });

describe('a new piece', () => {
  it.each([
    [[0.5, 0], 2, [-0.3, false]],
    [[0.5, 0.999], 2, [0.29, false]],
    [[0.03], 2, [0.3, true]],
    [[0.03], 3, [0.3 * 1.35, true]],
    [[0.03], 6, [0, false]],
  ])('with chance %j strays at quality %i by %j', (chance, quality, expected) => {
    withChance(...chance);
    expect(gear().GetEquipAmplitudeValueByQualityTypeStageLevel(tier(1), quality, EquipType.Glove)).toEqual(expected);
  });

  it('has entries of different kinds; perfect ones begin with attack and defence', () => {
    const game = withChance(0.99);
    const kinds = (count: number, isPerfect: boolean) =>
      gear()
        .GetEquipEntryListByQualityTypeStageLevel(equip_cz_info.row(4), 6, count, isPerfect)
        .map(({ entryType }) => entryType);
    const { AttackAddition, DefenseAddition, Block } = EquipEntryType;
    expect([kinds(2, true), kinds(1, false)]).toEqual([[AttackAddition, DefenseAddition], [Block]]);
    expect([new Set(kinds(8, false)).size, game.logs]).toEqual([7, ['没有可用的词条类型了']]);
  });

  it('has its open sockets first', () => {
    // The third of three numbers of sockets, then three attempts to find one open.
    withChance(0.9, 0.9, 0.1, 0.9);
    const sockets = gear().GetEquipSlotListByQualityTypeStageLevel({
      ...tier(10),
      Hole: [0, 1, 3],
      Hole_js: 0.2,
    } as any);
    expect(sockets.map(({ isOpen }) => isOpen)).toEqual([true, false, false]);
    expect(gear().GetEquipSlotListByQualityTypeStageLevel(tier(1))).toEqual([]);
  });

  it('never has a quality that its tier lacks', () => {
    withChance(0.99);
    expect(rollQuality(tier(1), [0, 5, 1, 0, 0, 9, 9, 9])).toBe(3);
    expect(rollQuality(tier(1), [0, 0, 0, 0, 0, 0, 1, 1])).toBe(5);
  });
});

describe('worth', () => {
  const row = {
    Type_1: 1,
    Type_7: 7,
    Type_x_1: 8,
    Type_x_10: 17,
    Type_pf_1: 80,
    Type_pf_x_9: 50000,
    Type_pf_x_10: 60000,
  };
  const weapon = (quality: number, fluctuationValue: number) =>
    ({ id: 1, quality, weaponData: { fluctuationValue } }) as Weapon;
  beforeEach(() => startHeadless({ tables: { ...tables, weapon: { 1: { ...tables.weapon[1], ...row, Rating: 3 } } } }));

  it.each([
    [1, 0.02, 1.02, 85],
    [1, 0, 1.025, 86],
    [8, 0.02, 8.16, null],
    [16, 0.1, null, 65000],
    [17, 0.1, 18.7, 78000],
  ])('of a weapon of quality %i with fluctuation %f', (quality, fluctuation, factor, score) => {
    const item = weapon(quality, fluctuation);
    if (factor) expect(gear().GetDamageMultiplyingPower(item)).toBeCloseTo(factor, 9);
    if (score) expect(gear().GetWeaponScore(weapon_info.get(1), item)).toBe(score);
  });

  it.each([
    [0, 45, 0],
    [2, 45, 13],
    [2, 1000, 60],
  ])('of strengthening to +%i on an attack of %i', (equipEnhanceLevel, entryValue, expected) => {
    const equipMainEntry = { entryType: EquipEntryType.Attack, entryValue };
    const equipData = { equipEnhanceLevel, equipMainEntry, equipFluctuationValue: 0.1 };
    expect(gear().GetEquipStrengthenAddValue({ equipData } as Equipment)).toBe(expected);
  });

  it('of a spirit grows with its quality', () => {
    const spirit = { spiritId: 1, spiritquality: 3, spiritPos: 1 };
    expect(gear().GetEquipFulingAddValue(spirit)).toMatchObject({ effectValue1: 0.36, effectValue2: 0 });
  });
});

it('drops follow the hero: his level in the first life, his rebirths later', () => {
  startHeadless({ tables });
  const hero = RoleDataManager.getInstance();
  const drops = () => [gear().GetCurrentRoleDropEquipLevel()!.Phase, gear().GetCurrentRoleDropEquipLevel()!.LV];
  hero.SetRoleLevel(12);
  expect(drops()).toEqual([0, 10]);
  hero.Data.reincarnationCount = 3;
  expect(drops()).toEqual([3, 0]);
});
