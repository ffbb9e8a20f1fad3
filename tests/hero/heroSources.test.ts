import { beforeEach, describe, expect, it } from 'vitest';
import type { BattleInfo } from '#frame/types/BattleInfo';
import { TaoistMagicEffectType } from '#frame/types/effectKinds';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { LevelBuffParam } from '#modes/campaign/LevelBuffParam';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const hero = () => RoleDataManager.getInstance();
const items = () => GameItemManager.instance;

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  RoleSkinDataManager.getInstance().RefreshDefaultSkin();
  // An attack that shows every percent.
  hero().SetRoleLevel(60);
});

/** What an action changes in the hero's stats. */
function change(action: () => void): Partial<Record<keyof BattleInfo, number>> {
  const before = { ...hero().GetBattleProperty() };
  action();
  const after = hero().GetBattleProperty();
  const stats = (Object.keys(before) as (keyof BattleInfo)[]).filter(stat => after[stat] !== before[stat]);
  return Object.fromEntries(stats.map(stat => [stat, Math.round((after[stat] - before[stat]) * 1e6) / 1e6]));
}

describe('the hero is stronger', () => {
  it.each([
    [13, { combatIncrease: 0.2 }],
    [12, { firearmsIncrease: 0.2 }],
    [14, { quickness: 0.1, eva: 0.05 }],
    [16, { block: 0.1, blockRate: 0.15 }],
    [22, { damageModified: 0.1 }],
    [1, {}],
  ])('for talent %i', (talent, expected) => {
    expect(change(() => RoleGeniusDataManager.getInstance().AddLitGenius(talent))).toEqual(expected);
  });

  it('for his partner', () => {
    const partners = RoleSkinDataManager.getInstance();
    const partner = partners.GetSkinById(1)!;
    const { attack } = hero().GetBattleProperty();
    const gain = change(() => partners.LevelUpSkin(partner));
    expect(gain.attack).toBe(Math.floor(attack * (tables.skin[1].LV_up_atk as number)));
  });

  it('for the pet that fights beside him, and quicker for its haste', () => {
    const pets = PetDataManager.getInstance();
    const given = items().GetPetById(2)!;
    const without = { ...hero().GetBattleProperty() };
    items().AddGameItem(given);
    expect(hero().GetBattleProperty().attack).toBeGreaterThan(without.attack);
    const haste = { skillId: 13, skillQuality: 1 };
    expect(change(() => pets.ReplacePetPassivitySkill(pets.GetPetById(2)!, haste, 0))).toEqual({ quickness: 0.045 });
  });

  it('for the best quality of the master spells', () => {
    const spells = RoleTaoistMagicDataManager.getInstance();
    const thunder = spells.GenerateBaseTaoistMagicById(13)!;
    spells.AddTaoistMagic(thunder);
    const gain = change(() => spells.TaoistMagicAdvancement(thunder, 8)).propIncrease;
    const row = spells.GetTaoistMagicMaxQualitySkillUnlocked(
      TaoistMagicEffectType.ThunderMovementTaoistDamageIncrease,
    )!;
    expect(gain).toBeCloseTo(Number.parseFloat(row.EffectParam1) / (row.EffectParam1.endsWith('%') ? 100 : 1), 9);
  });

  it('for his weapons, one of each kind', () => {
    const store = RoleEquipDataManager.getInstance();
    const [sword, orb] = [
      items().GetWeaponOrMagicByQualityAndTypeAndId(9, 1)!,
      items().GetWeaponOrMagicByQualityAndTypeAndId(1, 16)!,
    ];
    for (const weapon of [sword, orb]) store.AddRoleWeapon(weapon);
    const { attack } = hero().GetBattleProperty();
    const gain = change(() => [sword, orb].forEach(weapon => store.PutOnWeapon(weapon)));
    expect(gain.meleeDamageMultiplier).toBeCloseTo(store.GetDamageMultiplyingPower(sword), 6);
    expect(gain.rangedDamageMultiplier).toBeCloseTo(store.GetDamageMultiplyingPower(orb), 6);
    expect([gain.attackSpeed, gain.randedAttackSpeed]).toEqual([100, 1485]);
    // Two stars are worth a tenth of the attack each, besides the traits that they wake.
    expect(gain.attack).toBeGreaterThanOrEqual(Math.floor(attack * 0.2));
  });

  it('for the buffs of the next battle, in that battle alone', () => {
    const buff = Object.assign(new LevelBuffParam(), { buffId: 1, buffType: 1, buffRounds: 1 });
    const { attack } = hero().GetBattleProperty();
    LevelSelectionDataManager.getInstance().AddActivatedBuff(buff);
    expect(hero().GetBattleProperty().attack).toBe(attack);
    expect(hero().GetBattleProperty(true).attack).toBeGreaterThan(attack);
  });
});

it('what no table knows adds nothing and is told', () => {
  RoleSkinDataManager.getInstance().Data.usedSkinId = 99;
  PetDataManager.getInstance().Data.goFightPetId = 77;
  hero().markBattlePropertyDirty();
  hero().GetBattleProperty();
  expect(game.logs.slice(-2)).toEqual([
    '角色信息表中没有该角色id99',
    '获取战力属性时，宠物加成 没有找到对应的宠物，id为：77',
  ]);
});
