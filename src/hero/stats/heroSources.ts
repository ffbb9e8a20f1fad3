/*
 * Gathers from the game's managers and tables what makes the hero strong apart from his equipment.
 * readHeroSources takes the partner and the weapons in hand, builds the base stats from them, and
 * collects a list of bonuses from each source. Most lookups go through tables that map a kind of
 * effect to a stat, so an effect missing there adds nothing to the stats. Such an effect can still
 * count for the fight number, which takes its points from the rows themselves. Nothing is kept
 * between calls.
 */
import { fill } from '#engine/fill';
import { MonsterElixirDataManager } from '#features/cores/MonsterElixirDataManager';
import { CollectionDataManager } from '#features/tomb/CollectionDataManager';
import { type AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { BattleInfo } from '#frame/types/BattleInfo';
import {
  LevelBuffType,
  PetSkillType,
  PetStarSkillType,
  RoleGeniusType,
  TaoistMagicEffectType,
  WeaponSkillType,
} from '#frame/types/effectKinds';
import type { Pet, Weapon } from '#frame/types/GameItemData';
import { WeaponCategory, WeaponType } from '#frame/types/WeaponData';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { starsOf } from '#gear/tables';
import { awakeTraits, damageFactor } from '#gear/values';
import { RoleDataManager } from '#hero/RoleDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { gk_buff_info } from '#tables/gk_buff_info';
import { pet_star_skill_info } from '#tables/pet_star_skill_info';
import { pet_tj_skill_info } from '#tables/pet_tj_skill_info';
import { role_info } from '#tables/role_info';
import { skin_skill_info } from '#tables/skin_skill_info';
import type { weapon_fw_info } from '#tables/weapon_fw_info';
import { weapon_info } from '#tables/weapon_info';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { type Bonus, bonusFor, type Target } from './Bonus';

/** All that makes the hero strong, but for his equipment. */
export interface HeroSources {
  /** The partner as he is, with the pace of the weapons in his hands. */
  base: BattleInfo;
  /** Bonuses in the order in which they are added: those before the equipment's, and those after. */
  before: readonly Bonus[];
  after: readonly Bonus[];
  /** What traits, skills and talents add to the fight number besides their effect on the stats. */
  renown: readonly number[];
}

/**
 * Partner and weapons are read once and handed on, so that base, bonuses and renown all describe
 * the same hero.
 */
export function readHeroSources(): HeroSources {
  const partner = RoleSkinDataManager.getInstance().Data.usedSkinId;
  const weapons = RoleEquipDataManager.getInstance().GetCurrentPutOnWeapons();
  // An unknown partner gets a substitute role for his base stats, while level bonuses and renown
  // still go by his own id.
  const role = roleOf(partner);
  return {
    base: baseStats(role, weapons),
    before: [...levels(), ...partnerLevel(partner)],
    after: [...collections(), ...pet(), ...spells(), ...talents(), ...weapons.flatMap(weaponBonuses), ...elixirs()],
    renown: renown(partner, weapons),
  };
}

/** The buffs for the next battle. */
export function levelBuffs(): Bonus[] {
  // The list may be absent, which counts as no buffs. A buff of type AttackAddition with the
  // parameter "0.2" becomes 'attack%' with 0.2. An unknown id is logged and passed over, so the
  // other buffs still count.
  return (LevelSelectionDataManager.getInstance().Data.activatedBuffList ?? []).flatMap(({ buffId }) => {
    const row = gk_buff_info.get(buffId);
    if (row) return bonusFor(LEVEL_BUFFS, row.Type, StringExtension.ToFloat(row.Param1));
    vell.log.error(`获取战力属性时，关卡buff加成 没有找到对应的关卡buff，id为：${buffId}`);
    return [];
  });
}

/**
 * Names every type of level buff, so a new type does not compile until it has a target.
 */
const LEVEL_BUFFS: Record<LevelBuffType, Target> = {
  [LevelBuffType.AttackAddition]: 'attack%',
  [LevelBuffType.DefenseAddition]: 'defense%',
  [LevelBuffType.HpAddition]: 'hp%',
  [LevelBuffType.HealAddition]: 'healthRegenAddition',
  [LevelBuffType.EnergyRegenAddition]: 'chargeEfficiency',
  [LevelBuffType.CritAddition]: 'crit',
  [LevelBuffType.LifeStealAddition]: 'lifeStealAddition',
  [LevelBuffType.EvaAddition]: 'eva',
  [LevelBuffType.ExpAddition]: 'expAddition',
};

// ---- the partner and what he holds ---------------------------------------------------------------------------------

function roleOf(partner: number): role_info {
  const role = role_info.get(partner);
  if (!role) vell.log.error(`角色信息表中没有该角色id${partner}`);
  // The stats need some role to start from, so an unknown partner is logged and row 1 is used.
  return role ?? role_info.row(1);
}

/**
 * Attack, defence and hit points are multiplied by their factors and rounded up: 101 at 1.05 is
 * 106.05 and becomes 107. The other values are taken from the role as they stand.
 */
function baseStats(role: role_info, weapons: readonly Weapon[]): BattleInfo {
  const stats = fill(new BattleInfo(), {
    meleeAttackSpeedCoefficient: role.Speed_j,
    rangedAttackSpeedCoefficient: role.Speed_y,
    speed: role.Move,
    attack: Math.ceil(role.ATK * role.ATK_jc),
    defense: Math.ceil(role.DEF * role.DEF_jc),
    hp: Math.ceil(role.HP * role.HP_jc),
    crit: role.CRIT,
    critDamage: role.DMG,
    eva: role.EVA,
    block: role.Block,
    blockRate: role.Block_x,
    chargeEfficiency: role.Recharge,
    quickness: role.Speed,
  });
  // Each weapon writes its pace into the stats, so of two weapons of the same group the later one
  // counts.
  for (const weapon of weapons) setPace(stats, role, weapon);
  return stats;
}

function setPace(stats: BattleInfo, role: role_info, weapon: Weapon): void {
  const row = weapon_info.get(weapon.id);
  // Leaves the pace as it was, without a word; weaponBonuses logs the missing row.
  if (!row) return;
  const kind = weapon.weaponData.WeaponType;
  // The cast only satisfies the compiler: a weapon of kind 3 reads Speed_3. A role's 1.5 and a
  // weapon's 801 give 1201.5, rounded up to 1202. It is a function so that the role is asked only
  // once the kind is known to be valid.
  const pace = () => Math.ceil(role[`Speed_${kind as 1}`] * row.Speed);
  // Both groups are ranges of the enum, so the order of its values matters: a new kind must lie
  // within the right range.
  if (kind >= WeaponType.sword && kind <= WeaponType.axe) {
    stats.attackSpeed = pace();
    stats.meleeToughnessReduction = row.Resilience;
  } else if (kind >= WeaponType.tailsman && kind <= WeaponType.orb) {
    stats.randedAttackSpeed = pace();
    // A weapon of neither group is logged and changes nothing.
    stats.rangedToughnessReduction = row.Resilience;
  } else vell.log.error(`人物属性获取 当前装备的武器类型错误：${JSON.stringify(weapon)}`);
}

/**
 * What the levels have brought, as plain amounts. Each name is a key of both the gained stats and
 * the battle stats.
 */
function levels(): Bonus[] {
  const gained = RoleDataManager.getInstance().GetRoleBaseProperty();
  const stats = ['hp', 'attack', 'defense', 'healingReduction', 'damageModified'] as const;
  return stats.map(stat => [stat, gained[stat]]);
}

/**
 * Only these three kinds are taken over from lists of additions; others are dropped.
 */
const SHARES: Partial<Record<AdditionType, Target>> = {
  [AdditionType.Attack]: 'attack%',
  [AdditionType.Defense]: 'defense%',
  [AdditionType.Hp]: 'hp%',
};
/**
 * Used for the levels of partner and pet alike; no list at all counts as an empty one.
 */
const shares = (additions: readonly AdditionInfo[] | null) =>
  (additions ?? []).flatMap(({ type, ratio }) => bonusFor(SHARES, type, ratio));

const partnerLevel = (partner: number) => shares(RoleSkinDataManager.getInstance().GetSkinLevelBonus(partner));

// ---- collections, pet, spells, talents -----------------------------------------------------------------------------

function collections(): Bonus[] {
  const all = CollectionDataManager.getInstance().GetTotalCollectionAddition();
  return [
    ['attack%', all.attackAddition],
    ['defense%', all.defenseAddition],
    ['hp%', all.hpAddition],
    ['eva', all.evaAddition],
    ['block', all.blockAddition],
    ['quickness', all.quicknessAddition],
    ['chargeEfficiency', all.energyAddition],
  ];
}

/** Attack speed is a share here, and the hero's interval is in milliseconds: it makes him quicker. */
const PET_PASSIVES: Record<PetStarSkillType, Target> = {
  [PetStarSkillType.GlobalAttack]: 'attack%',
  [PetStarSkillType.GlobalHp]: 'hp%',
  [PetStarSkillType.GlobalDefense]: 'defense%',
  [PetStarSkillType.DamageToBoss]: 'damageToBoss',
  [PetStarSkillType.DamageFromBossReduction]: 'damageFromBossReduction',
  [PetStarSkillType.DamageToMobs]: 'damageToMinion',
  [PetStarSkillType.DamageFromMobsReduction]: 'damageFromMinionReduction',
  [PetStarSkillType.GlobalCritRate]: 'crit',
  [PetStarSkillType.GlobalCritDamage]: 'critDamage',
  [PetStarSkillType.GlobalEvasion]: 'eva',
  [PetStarSkillType.GlobalBlock]: 'block',
  [PetStarSkillType.GlobalChargeEfficiency]: 'chargeEfficiency',
  [PetStarSkillType.AttackSpeed]: 'quickness',
  [PetStarSkillType.MeleeDamage]: 'combatIncrease',
  [PetStarSkillType.RangedDamage]: 'firearmsIncrease',
  [PetStarSkillType.GoldDamage]: 'goldncrease',
  [PetStarSkillType.WoodDamage]: 'timberIncrease',
  [PetStarSkillType.WaterDamage]: 'waterIncrease',
  [PetStarSkillType.FireDamage]: 'fireIncrease',
  [PetStarSkillType.SoilDamage]: 'soilIncrease',
};

/** What the first and the second value of a pet's skill do for its owner. */
const OWNER_SKILLS: Partial<Record<PetSkillType, readonly [Target, Target]>> = {
  [PetSkillType.IncreaseOwnerCrit]: ['crit', 'critDamage'],
  [PetSkillType.IncreaseOwnerAtkSpeed]: ['quickness', 'chargeEfficiency'],
  [PetSkillType.IncreaseOwnerRecovery]: ['healthRegenAddition', 'shieldRegenAddition'],
};

/**
 * Adds up what the pet that goes along does for its owner: its level, its passives, and those of
 * its unlocked skills that are meant for him.
 */
function pet(): Bonus[] {
  const pets = PetDataManager.getInstance();
  const id = pets.Data.goFightPetId;
  // No pet has been chosen, which is normal and not logged. A chosen pet that cannot be found is
  // logged below.
  if (id <= 0) return [];
  const fighter = pets.GetPetById(id);
  if (!fighter) {
    vell.log.error(`获取战力属性时，宠物加成 没有找到对应的宠物，id为：${id}`);
    return [];
  }
  // The row names the stat and the pet manager works out the amount. A passive without a row is
  // left out.
  const passives = fighter.petInDetailData.washSkillIdList.flatMap(passive => {
    const row = pet_star_skill_info.get(passive.skillId);
    return row ? bonusFor(PET_PASSIVES, row.Effect, pets.GetPetPassivitySkillAddByAttr(passive)) : [];
  });
  const skills = awakePetSkills(fighter).flatMap(({ skill, row }): Bonus[] => {
    const targets = OWNER_SKILLS[row.Type_Skill as PetSkillType];
    // The values are asked for only if the skill is one for the owner; other skills give no bonus
    // here.
    const values = targets && pets.GetPetSkillDamageByAttr(skill);
    if (!values) return [];
    // The order of the pair matters: IncreaseOwnerCrit with the values 0.1 and 0.3 gives 0.1 to
    // crit and 0.3 to critDamage.
    return [
      [targets[0], values.effectValue1],
      [targets[1], values.effectValue2],
    ];
  });
  return [...shares(pets.GetPetLevelAddById(id)), ...passives, ...skills];
}

/**
 * Pairs each unlocked skill with its row, and drops skills that are locked or have none. Both the
 * bonuses and the renown use it, so they agree on which skills count.
 */
function awakePetSkills(fighter: Pet) {
  const pets = PetDataManager.getInstance();
  return fighter.petInDetailData.petSkillList.flatMap(skill => {
    const row = pets.IsPetSkillUnlock(skill, fighter) ? pet_tj_skill_info.get(skill.skillId) : null;
    return row ? [{ skill, row }] : [];
  });
}

/** The spells whose best quality strengthens all spells. */
const MASTER_SPELLS = [
  TaoistMagicEffectType.ThunderMovementTaoistDamageIncrease,
  TaoistMagicEffectType.EarthCollapseTaoistDamageIncrease,
  TaoistMagicEffectType.DragonBreathTaoistDamageIncrease,
];

function spells(): Bonus[] {
  const magic = RoleTaoistMagicDataManager.getInstance();
  const all = magic.GetAllTaoistMagicTotalAttr();
  // Each of these kinds adds its own bonus, taken from its best unlocked quality; a kind with
  // nothing unlocked adds none.
  const mastered = MASTER_SPELLS.flatMap((kind): Bonus[] => {
    const row = magic.GetTaoistMagicMaxQualitySkillUnlocked(kind);
    return row ? [['propIncrease', StringExtension.ToFloat(row.EffectParam1)]] : [];
  });
  return [['attack%', all.attackAddition], ['defense%', all.defenseAddition], ['hp%', all.hpAddition], ...mastered];
}

/** What the first and the second value of a talent raise; the others act in battle. */
const TALENTS: Partial<Record<RoleGeniusType, readonly Target[]>> = {
  [RoleGeniusType.AllRangedDamageIncrease]: ['firearmsIncrease'],
  [RoleGeniusType.AllMeleeDamageIncrease]: ['combatIncrease'],
  [RoleGeniusType.QuicknessAndEvasionIncrease]: ['quickness', 'eva'],
  [RoleGeniusType.BlockAndBlockEffectIncrease]: ['block', 'blockRate'],
  [RoleGeniusType.IncreaseFinalDamage]: ['damageModified'],
  [RoleGeniusType.ReduceFinalDamageTaken]: ['healingReduction'],
};

function talents(): Bonus[] {
  const tree = RoleGeniusDataManager.getInstance();
  return tree.GetLitGeniusInfo().flatMap(({ IsEffectType, EffectType }): Bonus[] => {
    // Only talents whose IsEffectType is 0 and which have targets raise stats. The other lit ones
    // still count in the renown.
    const targets = IsEffectType === 0 ? TALENTS[EffectType as RoleGeniusType] : undefined;
    const values = targets && tree.getGeniusEffectValue(EffectType);
    // The first target gets the first value, the second target the other: with 0.05 and 0.02,
    // quickness rises by 0.05 and evasion by 0.02.
    return values ? targets.map((target, i) => [target, i === 0 ? values.effectValue1 : values.effectValue2]) : [];
  });
}

// ---- weapons and elixirs -------------------------------------------------------------------------------------------

const TRAITS: Partial<Record<WeaponSkillType, Target>> = {
  [WeaponSkillType.GlobalAttack]: 'attack%',
  [WeaponSkillType.GoldIncrease]: 'goldncrease',
  [WeaponSkillType.ArtifactIncrease]: 'firearmsIncrease',
  [WeaponSkillType.MeleeIncrease]: 'combatIncrease',
  [WeaponSkillType.PropIncrease]: 'propIncrease',
  [WeaponSkillType.WoodIncrease]: 'timberIncrease',
  [WeaponSkillType.WaterIncrease]: 'waterIncrease',
  [WeaponSkillType.SoilIncrease]: 'soilIncrease',
  [WeaponSkillType.FireIncrease]: 'fireIncrease',
  [WeaponSkillType.AllWeaponCommonAttackIncrease]: 'commonAttackDamage',
};

/**
 * Gives the damage multiplier of the weapon's category, a share of attack for its stars, and its
 * traits.
 */
function weaponBonuses(weapon: Weapon): Bonus[] {
  const { WeaponCategory: category, WeaponType: kind } = weapon.weaponData;
  // Worked out before the weapon's row is looked up, so the traits count even if that row is
  // missing.
  const traits = traitsOf(weapon).flatMap(row =>
    bonusFor(TRAITS, row.EffectType, StringExtension.ToFloat(row.Effect0)),
  );
  const row = weapon_info.get(weapon.id);
  if (!row) {
    vell.log.error(`获取战力属性时，武器加成 没有找到对应的武器，类型为：${kind}`);
    return traits;
  }
  const multiplier = category === WeaponCategory.Common ? 'meleeDamageMultiplier' : 'rangedDamageMultiplier';
  const stars = starsOf(weapon.quality);
  // Stars multiply the row's value: 0.02 at three stars adds 0.06 to 'attack%'. Without stars that
  // bonus is left out.
  return [[multiplier, damageFactor(weapon)], ...(stars > 0 ? [['attack%', row.DPS * stars] as Bonus] : []), ...traits];
}

/**
 * Of the awake traits, only those made for this type of weapon count, for the stats as well as for
 * the renown.
 */
const traitsOf = (weapon: Weapon): weapon_fw_info[] =>
  awakeTraits(weapon).filter(row => row.weapon === weapon.weaponData.WeaponType);

function elixirs(): Bonus[] {
  const { attackIncrease, defenseIncrease, hpIncrease } = MonsterElixirDataManager.getInstance().Data;
  // A negative amount counts as zero, so an elixir can never lower a stat.
  return [
    ['attack', Math.max(attackIncrease, 0)],
    ['defense', Math.max(defenseIncrease, 0)],
    ['hp', Math.max(hpIncrease, 0)],
  ];
}

// ---- fight number --------------------------------------------------------------------------------------------------

function renown(partner: number, weapons: readonly Weapon[]): number[] {
  // A partner who is not found counts as having no stars.
  const stars = RoleSkinDataManager.getInstance().GetSkinById(partner)?.skinData.skinStar ?? 0;
  const pets = PetDataManager.getInstance();
  // A missing pet is passed over in silence here, as pet() has already logged it.
  const fighter = pets.GetPetById(pets.Data.goFightPetId);
  // These rows come from different tables but all have a DPS, which is the only thing taken from
  // them. Talents and pet skills are not sorted by effect, so those that act only in battle count
  // too.
  const rows = [
    ...weapons.flatMap(traitsOf),
    ...skin_skill_info.getAll().filter(row => Number(row.Name) === partner && row.LockType <= stars),
    ...RoleGeniusDataManager.getInstance().GetLitGeniusInfo(),
    ...(fighter ? awakePetSkills(fighter).map(({ row }) => row) : []),
  ];
  return rows.map(row => row.DPS);
}
