import { BuffType } from '#battle/states/BuffType';
import { AdditionType as A } from '#frame/types/AdditionInfo';
import { ElementType } from '#frame/types/BattleInfo';
import { dropScale, harden, heal } from './gifts';
import { infect, reduce, tear } from './marks';
import type { PetSkill } from './PetSkillBase';
import { PetSkillType as T } from './PetSkillType';

const { Gold, Timber, Water, Fire, Soil } = ElementType;
/** Targets that a shot passes through: two, or all. */
const SOME = 2;
const ALL = 99;

/** What each pet can do once it is old enough. */
export const petSkills: Partial<Record<T, PetSkill>> = {
  // ---- shots -------------------------------------------------------------------------------------------------------

  // Three Quills
  [T.PetSkill_1]: (skill, [, damage]) => skill.shoot(damage, Gold, { sound: 'Pet_attack_4' }),
  // Sweeping Leaves
  [T.PetSkill_2]: (skill, [damage, weakness, seconds]) =>
    skill.shoot(damage, Timber, {
      sound: 'Pet_2_2_s',
      through: SOME,
      grows: 0.3,
      leaves: reduce(A.Attack, weakness, seconds),
    }),
  // Hot Chestnut
  [T.PetSkill_4]: (skill, [damage, chance]) =>
    skill.shoot(damage, Fire, { hitSound: 'Pet_4_4_s', grows: 0.3, leaves: infect(BuffType.Burning, chance) }),
  // Here's Your Change
  [T.PetSkill_6]: (skill, [, damage]) => skill.shoot(damage, Gold, { hitSound: 'Pet_3_1_s' }),
  // Wrong Address
  [T.PetSkill_7]: (skill, [damage, weakness, seconds]) =>
    skill.shoot(damage, Timber, {
      hitSound: 'Pet_attack_2',
      through: SOME,
      spread: 20,
      leaves: reduce(A.Attack, weakness, seconds),
    }),
  // Fire Hiccup
  [T.PetSkill_9]: (skill, [damage, chance]) =>
    skill.shoot(damage, Fire, {
      hitSound: 'Pet_3_4_s',
      through: SOME,
      grows: 0.3,
      leaves: infect(BuffType.Burning, chance),
    }),
  // Dinner Dig
  [T.PetSkill_10]: (skill, [damage, defence, seconds]) => {
    skill.shoot(damage, Soil, { hitSound: 'Pet_3_5_s', through: SOME });
    harden(skill, defence, seconds);
  },
  // A Fine
  [T.PetSkill_11]: (skill, [damage, share]) =>
    skill.shoot(damage, Gold, { sound: 'Pet_4_1_s', through: ALL, leaves: tear(share) }),
  // Bad Yarn
  [T.PetSkill_12]: (skill, [damage, chance]) =>
    skill.shoot(damage, Timber, {
      hitSound: 'Pet_attack_2',
      through: ALL,
      grows: 0.1,
      leaves: infect(BuffType.RolePoison, chance),
    }),
  // Straight Line
  [T.PetSkill_14]: (skill, [damage, chance]) =>
    skill.shoot(damage, Fire, {
      sound: 'Pet_4_4_s',
      through: ALL,
      grows: 0.1,
      leaves: infect(BuffType.Burning, chance),
    }),
  // Heard You
  [T.PetSkill_15]: (skill, [damage, defence, seconds]) => {
    skill.shoot(damage, Soil, { sound: 'Pet_3_5_s' });
    harden(skill, defence, seconds);
  },
  // Smoked
  [T.PetSkill_19]: (skill, [damage, weakness, seconds]) =>
    skill.shoot(damage, Fire, {
      sound: 'Pet_4_4_s',
      through: ALL,
      leaves: reduce(A.HealingReduction, weakness, seconds),
    }),
  // Mind the Stone
  [T.PetSkill_20]: (skill, [shield, damage]) => {
    skill.shoot(damage, Soil, { sound: 'Pet_3_5_s', through: SOME });
    skill.role.heroRole.addShieldByPercent(shield);
  },
  // Late Frost, One Eye Open
  [T.PetSkill_22]: (skill, [damage, chance]) =>
    skill.shoot(damage, Timber, { sound: 'Pet_4_4_s', through: ALL, leaves: infect(BuffType.RolePoison, chance) }),
  // High Noon
  [T.PetSkill_24]: (skill, [damage, weakness, seconds]) =>
    skill.shoot(damage, Fire, {
      hitSound: 'Pet_3_4_s',
      through: SOME,
      grows: 0.1,
      leaves: reduce(A.HealingReduction, weakness, seconds),
    }),
  // Stamped
  [T.PetSkill_25]: (skill, [damage, chance]) =>
    skill.shoot(damage, Soil, { sound: 'Pet_3_5_s', through: ALL, leaves: infect(BuffType.RoleDizziness, chance) }),

  // ---- bites -------------------------------------------------------------------------------------------------------

  // No Refunds
  [T.PetSkill_16]: (skill, [damage, share]) =>
    skill.strike(damage, Gold, { sound: 'Pet_5_1_s', leaves: tear(share / skill.role.harmCount) }),
  // Cannot Brake
  [T.PetSkill_17]: (skill, [damage, chance]) =>
    skill.strike(damage, Timber, { sound: 'Pet_attack_2', leaves: infect(BuffType.RolePoison, chance) }),
  // One Scratch, By Its Name
  [T.PetSkill_21]: (skill, [damage, share]) =>
    skill.strike(damage, Gold, { sound: 'Pet_6_1_s', leaves: tear(share), isPetDamage: true }),
  // Catch the Leak
  [T.PetSkill_18]: (skill, [share, damage]) => skill.strike(damage, Water, { leaves: () => heal(skill, share) }),
  // Two Opinions
  [T.PetSkill_23]: (skill, [share, damage]) => skill.strike(damage, Water, { leaves: () => heal(skill, share) }),

  // ---- gifts: they don't wait for a demon --------------------------------------------------------------------------

  // Open Wide
  [T.PetSkill_3]: (skill, [share]) => heal(skill, share),
  // Borrow a Scale
  [T.PetSkill_5]: (skill, [share]) => dropScale(skill, share),
  // Bubble Song
  [T.PetSkill_8]: (skill, [share]) => heal(skill, share),
  // Puddle
  [T.PetSkill_13]: (skill, [share]) => heal(skill, share),
};
