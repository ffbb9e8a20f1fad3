import { describe, expect, it } from 'vitest';
import { BattleInfo } from '#frame/types/BattleInfo';
import { EquipType } from '#frame/types/EquipData';
import type { Equipment, GameItemData } from '#frame/types/GameItemData';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import type { Bonus } from '#hero/stats/Bonus';
import { fightNumber, heroStats } from '#hero/stats/heroStats';
import { GameItemManager } from '#items/GameItemManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const hero = () => RoleDataManager.getInstance();

/** The hero's stats from these bonuses alone. */
const from = (after: Bonus[], pieces: Equipment[] = [], bare = false) =>
  heroStats({ base: new BattleInfo(), before: [], after, renown: [] }, pieces, bare);

describe('the stats', () => {
  it('grow by shares at the end, rounded down', () => {
    const { attack, hp } = from([
      ['attack%', 0.1],
      ['attack', 95],
      ['hp', -57],
      ['hp%', 0.1],
    ]);
    expect([attack, hp]).toEqual([115, 47]);
  });

  it('have caps, but for damage', () => {
    const stats = from([
      ['eva', 0.9],
      ['crit', 1.3],
      ['quickness', 0.6],
      ['healingReduction', 3],
      ['damageModified', 3],
    ]);
    const { eva, crit, quickness, healingReduction, damageModified } = stats;
    expect([eva, crit, quickness, healingReduction, damageModified]).toEqual([0.7, 1, 0.5, 0.8, 3]);
  });

  it.each([
    [0, 1, [], [10, 0, 0, 0]],
    [0, 3, [], [10, 10, 50, 0]],
    [0, 60, 'all', [600, 600, 3000, 0]],
    [1, 1, 'all', [615, 600, 3000, 0.05]],
  ] as const)('of rebirth %i and level %i come from all lives', (rebirths, level, grown, expected) => {
    startHeadless({ tables });
    hero().Data.reincarnationCount = rebirths;
    hero().Data.roleLevelDic = { 0: 60, [rebirths]: level };
    if (grown === 'all') hero().Data.levelGrowth = { 0: Array.from({ length: 60 }, (_, i) => i + 1) };
    const { attack, defense, hp, healingReduction, damageModified } = hero().GetRoleBaseProperty();
    expect([attack, defense, hp, healingReduction]).toEqual(expected);
    expect(damageModified).toBe(healingReduction);
  });
});

describe('equipment', () => {
  const gem = (id: number, quality: number) => ({ id, quality, count: 1 }) as GameItemData;
  const spirit = (spiritId: number, spiritquality: number, spiritPos: number) => ({
    spiritId,
    spiritquality,
    spiritPos,
  });

  /** A glove with attack 100, strengthened once, with an attack gem and a closed socket that holds another. */
  function glove(...equipSpiritDataList: ReturnType<typeof spirit>[]): Equipment {
    const piece = GameItemManager.instance.GetEquipByQualityTypeStageLevel(4, EquipType.Glove, 3, 0);
    Object.assign(piece.equipData, {
      equipMainEntry: { entryType: 1, entryValue: 1000 },
      equipEntryList: [{ entryType: 4, entryValue: 0.05 }],
      equipEnhanceLevel: 1,
      equipSlotList: [
        { isOpen: true, gemData: gem(1, 3) },
        { isOpen: false, gemData: gem(1, 8) },
      ],
      equipSpiritDataList,
    });
    return piece;
  }

  it('counts with strengthening, gems in open sockets and spirits, or bare with what it was made with', () => {
    startHeadless({ tables });
    // 10 of his own, 1000 of the glove and 30 for strengthening; an attack gem of quality 3 adds 18 %.
    expect(from([], [glove()]).attack).toBe(1040 + Math.floor(1040 * 0.18));
    const bare = from([], [glove()], true);
    expect([bare.attack, bare.crit]).toEqual([1010, 0.05]);
  });

  describe('with set spirits', () => {
    const set = (EffectType: number, ...params: string[]) => ({
      ...tables.equip_fl_cz[14],
      ...{ EffectType, Repel: `set${EffectType}`, Type_cs: params.length - 1, Type_1: 0.5, Type_8: 1 },
      ...Object.fromEntries(params.map((param, i) => [`Param${i + 1}`, param])),
    });
    const equip_fl_cz = { 14: set(1, '1.5', '0.2'), 15: set(1, '2', '0.4'), 20: set(4, '1.8', '0.1', '0.05', '0.3') };

    it.each([
      ['nothing before he has specialised', 1.4, [spirit(14, 8, 5)], 0],
      ['more damage afterwards', 1.5, [spirit(14, 8, 5)], 0.2],
      ['the best of equal spirits once', 9, [spirit(14, 1, 5), spirit(14, 8, 5), spirit(14, 1, 5)], 0.2],
      ['only the higher rank', 9, [spirit(14, 8, 5), spirit(15, 1, 5)], 0.2],
      ['a step for each tenth of an element', 2.05, [spirit(20, 8, 5)], 0.1],
      ['so many steps and no more', 9, [spirit(20, 8, 5)], 0.3],
    ])('gives the hero %s', (_, speciality, spirits, expected) => {
      startHeadless({ tables: { ...tables, equip_fl_cz } });
      const gathered: Bonus[] = [
        ['combatIncrease', speciality],
        ['goldncrease', speciality],
      ];
      const worn = spirits.map(one => glove(one));
      expect(from(gathered, worn, true).damageModified).toBeCloseTo(expected, 9);
    });
  });
});

describe('the fight number', () => {
  it('weighs the stats', () => {
    const stats = Object.assign(new BattleInfo(), {
      attack: 100,
      defense: 50,
      hp: 1000,
      meleeAttackSpeedCoefficient: 1,
      rangedAttackSpeedCoefficient: 1,
      attackSpeed: 1100,
      meleeDamageMultiplier: 1,
    });
    expect(fightNumber(stats, [])).toBe(5777);
    expect(fightNumber({ ...stats, quickness: 0.5 }, [])).toBe(5777);
    expect(fightNumber(stats, [0.5, 0.5])).toBe(5777 + 1800);
  });

  it('follows every change, whoever has read the stats in between, and no comparison disturbs it', () => {
    startHeadless({ tables });
    const store = RoleEquipDataManager.getInstance();
    const piece = GameItemManager.instance.GetEquipByQualityTypeStageLevel(2, EquipType.Ring, 0, 1);
    store.AddRoleEquip(piece);
    const before = hero().GetRoleBattleInfo();
    const shared = hero().GetBattleProperty();
    const alone = hero().GetRoleBattleInfo([piece], true);
    expect(alone).toBeGreaterThan(before);
    expect([hero().GetRoleBattleInfo(), hero().GetBattleProperty()]).toEqual([before, shared]);
    expect(hero().GetBattleProperty()).toBe(shared);
    store.SetEquipApparel(piece);
    hero().GetBattleProperty();
    expect(hero().GetRoleBattleInfo()).toBe(alone);
    store.RemoveRoleEquip(piece);
    expect(hero().GetRoleBattleInfo()).toBe(before);
  });
});
