import { RoleGeniusType } from '#frame/types/effectKinds';
import { WeaponCategory } from '#frame/types/WeaponData';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { awakeTraits } from '#gear/values';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import type { ChargeAttackSkillBace } from '#skills/chargeAttacks/ChargeAttackSkillBace';
import type { ChargeAttackSkillType } from '#skills/chargeAttacks/ChargeAttackSkillType';
import { chargeAttacks } from '#skills/chargeAttacks/chargeAttacks';
import { partnerSkills } from '#skills/partner/partnerSkills';
import { SkinSkillBace } from '#skills/partner/SkinSkillBace';
import type { SkinSkillType } from '#skills/partner/SkinSkillType';
import type { HeroSkillBase } from '#skills/spells/HeroSkillBase';
import type { HeroSkillType } from '#skills/spells/HeroSkillType';
import { spells } from '#skills/spells/spells';
import { talents } from '#skills/talents/talents';
import type { WeaponBattleSkillType } from '#skills/weaponTraits/WeaponBattleSkillType';
import { weaponTraits } from '#skills/weaponTraits/weaponTraits';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import type { daoism_info } from '#tables/daoism_info';
import type { genius_wq_info } from '#tables/genius_wq_info';
import { role_info } from '#tables/role_info';
import { skin_skill_info } from '#tables/skin_skill_info';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import type { HeroRole } from './HeroRole';

/** What the hero brings into a battle besides his weapons. An ability that can't be made is left out. */

export function makeChargeAttack(hero: HeroRole, row: genius_wq_info): ChargeAttackSkillBace | null {
  const type = chargeAttacks[row.ChargeAttack as ChargeAttackSkillType];
  if (!type) return null;
  const attack = hero.node.addComponent(type);
  attack.init(row, hero);
  return attack;
}

/** The learned talents that act in battle and fit his weapons; some change others, so their order counts. */
export function makeTalents(hero: HeroRole): void {
  const { nearWeaponType, farWeaponType, geniusSkillList } = hero;
  const learned = RoleGeniusDataManager.getInstance();
  for (const row of learned.GetLitGeniusInfo()) {
    const { IsEffectType, EffectType, Des2_wq } = row;
    const fits = Des2_wq.length === 0 || Des2_wq.includes(nearWeaponType) || Des2_wq.includes(farWeaponType);
    if (IsEffectType !== 1 || !fits) continue;
    const type = talents[EffectType as RoleGeniusType];
    if (!type) {
      vell.log.error(`未找到天赋技能类，类名为:${RoleGeniusType[EffectType]}`);
      continue;
    }
    const talent = hero.node.addComponent(type);
    talent.init(learned.getGeniusEffectValue(EffectType), row, hero);
    geniusSkillList.set(EffectType, talent);
  }
}

/** The traits that are awake in the worn weapons. */
export function makeTraits(hero: HeroRole): void {
  const worn = RoleEquipDataManager.getInstance();
  for (const category of [WeaponCategory.Common, WeaponCategory.Magic]) {
    for (const row of awakeTraits(worn.GetCurrentWeaponByType(category), true)) {
      const trait = weaponTraits[row.BattleType as WeaponBattleSkillType];
      const { Effect0, Effect1, Effect2, Effect3, Effect4 } = row;
      if (trait) trait(hero, [Effect0, Effect1, Effect2, Effect3, Effect4].map(StringExtension.ToFloat));
      else vell.log.error(`未找到武器技能类，类名为:${row.BattleType}`);
    }
  }
}

export function makePartnerSkills(hero: HeroRole): void {
  if (hero.skinSkillList.size > 0) return;
  const partners = RoleSkinDataManager.getInstance();
  const { usedSkinId } = partners.Data;
  if (!role_info.get(usedSkinId)) return;
  const partner = partners.GetSkinById(usedSkinId);
  if (!partner) {
    vell.log.error(`未找到角色皮肤数据，皮肤ID:${usedSkinId}`);
    return;
  }
  for (const skill of partners.GetActivatedSkinSkillListBySkinItemData(partner)) {
    const { skillType, skillEffectType } = skin_skill_info.row(skill.skillId);
    if (skillType !== 1) continue;
    const begin = partnerSkills[skillEffectType as SkinSkillType];
    if (!begin) {
      vell.log.error(`未找到武器技能类，类名为:${skillEffectType}`);
      continue;
    }
    const made = hero.node.addComponent(SkinSkillBace);
    made.init(hero, partners.GetSkinSkillBonus(skill)!, begin);
    hero.skinSkillList.set(skillEffectType, made);
  }
}

export function makeSpell(hero: HeroRole, row: daoism_info): HeroSkillBase | null {
  const type = spells[row.ID as HeroSkillType];
  if (!type) return null;
  const spell = hero.node.addComponent(type);
  spell.init(RoleTaoistMagicDataManager.getInstance().GetTaoistMagicFinalValue(row), hero);
  return spell;
}
