import { PetSkillType } from '#frame/types/effectKinds';
import type { PetSkillColumns } from '#tables/pet_tj_skill_info';
import pets from './pet_tj';

/** The skills of the pets: one attack and three kinds of help for each quality, and an ability of its own for each pet. */

/** Share of the hero's attack that a pet's plain attack deals, by quality. */
const attacks = [0.5, 0.55, 0.6, 0.65, 0.8, 0.95, 1.3, 1.7];
const attackInterval = 2500;

/** The two stats of each kind of help at quality 1; each quality adds a fifth of that. */
const help = [0.025, 0.05];
const helpKinds = [
  PetSkillType.IncreaseOwnerCrit,
  PetSkillType.IncreaseOwnerAtkSpeed,
  PetSkillType.IncreaseOwnerRecovery,
];

/** Attack and help grow by a tenth of their first value per level. No value on the way is a whole number. */
const growth = 0.1;

type Ability = [
  kind: number,
  cooldown: number,
  second: number,
  growth: number,
  third: number,
  growth: number,
  fourth: number,
];

/** By pet. What the values mean depends on the ability: shares of attack, HP or chance, and seconds. */
const abilities: Record<number, Ability> = {
  1: [1, 10, 3, 0, 0.7, 0.1, 0],
  2: [2, 10, 0.8, 0.1, 0.1, 0.0125, 5],
  3: [3, 20, 0.1, 0.0125, 0, 0, 0],
  4: [4, 10, 1.35, 0.2, 0.5, 0.055, 0],
  5: [5, 20, 0.1, 0.015, 0, 0, 0],
  6: [6, 10, 3, 0, 0.8, 0.12, 0],
  7: [7, 10, 1.2, 0.18, 0.1, 0.015, 5],
  8: [8, 20, 0.125, 0.021, 0, 0, 0],
  9: [9, 10, 2.1, 0.35, 0.5, 0.055, 0],
  10: [10, 10, 1.2, 0.2, 0.1, 0.017, 5],
  11: [11, 10, 1.5, 0.25, 0.25, 0.03, 0],
  12: [12, 10, 2.3, 0.4, 0.5, 0.055, 0],
  13: [13, 20, 0.15, 0.025, 0, 0, 0],
  14: [14, 10, 2.7, 0.45, 0.5, 0.055, 0],
  15: [15, 10, 2.4, 0.4, 0.15, 0.025, 2],
  16: [16, 10, 1.7, 0.3, 0.27, 0.03, 0],
  17: [17, 10, 2.8, 0.47, 0.5, 0.055, 0],
  18: [18, 15, 0.15, 0.0275, 0.5, 0.085, 0],
  19: [19, 15, 1.5, 0.25, 0.15, 0.025, 5],
  20: [20, 20, 0.12, 0.025, 1.8, 0.35, 0],
  21: [21, 10, 2, 0.425, 0.3, 0.03, 0],
  22: [22, 10, 3, 0.575, 0.5, 0.055, 0],
  23: [23, 15, 0.15, 0.03, 0.75, 0.15, 0],
  24: [24, 15, 2.2, 0.45, 0.15, 0.03, 5],
  25: [25, 15, 2.6, 0.55, 0.75, 0.0275, 3],
  26: [21, 10, 2.1, 0.4, 0.33, 0.03, 0],
  27: [22, 10, 3.3, 0.675, 0.5, 0.055, 0],
};

/** Healing and shields come as soon as they are ready; all other abilities wait for an enemy in reach. */
const needNoEnemy = [3, 5, 8, 13];

const rows: Record<number, PetSkillColumns> = {};
const nothing = {
  Type_Battle_Skill: 0,
  Param1: 0,
  Param2: 0,
  Param3: 0,
  Param4: 0,
  Des_UP_1: 0,
  Des_UP_2: 0,
  Des_UP_3: 0,
};

/** Drops the noise that multiplying leaves behind the sixth decimal. */
const tidy = (value: number) => Number(value.toFixed(6));

for (let quality = 1; quality <= 8; quality++) {
  const share = attacks[quality - 1];
  rows[quality] = skill(quality, 1, 1, PetSkillType.BattleSkill, {
    Param1: share,
    Des_UP_1: tidy(share * growth),
    Des_CD: attackInterval,
    DPS: tidy((share * 1000) / attackInterval),
    Icon: 'icon_pet_skill_attack',
  });

  helpKinds.forEach((kind, index) => {
    const [Param1, Param2] = help.map(value => tidy(value * (1 + 0.2 * (quality - 1))));
    rows[9 + (quality - 1) * 3 + index] = skill(quality, 2, 9 + index, kind, {
      Param1,
      Param2,
      Des_UP_1: tidy(Param1 * growth),
      Des_UP_2: tidy(Param2 * growth),
      Icon: `icon_pet_skill_help_${index + 1}`,
    });
  });
}

for (const [pet, [ability, cooldown, Param2, Des_UP_2, Param3, Des_UP_3, Param4]] of Object.entries(abilities)) {
  const quality = pets[Number(pet)].Type;
  const id = 32 + Number(pet);
  rows[id] = skill(quality, 3, id, PetSkillType.BattleSkill, {
    Type_Battle_Skill: ability,
    Param1: cooldown,
    Param2,
    Param3,
    Param4,
    Des_UP_2,
    Des_UP_3,
    DPS: tidy(0.04 * (quality + 1)),
    TriggerType: needNoEnemy.includes(ability) ? 0 : 1,
    Icon: `icon_pet_skill_${ability}`,
  });
}

export default rows;

/** Skills that read alike share the texts of the row `text`. */
function skill(
  quality: number,
  slot: number,
  text: number,
  kind: PetSkillType,
  values: Partial<PetSkillColumns> & { Icon: string },
): PetSkillColumns {
  return {
    Skill_PZ: quality,
    Skill_Pos: slot,
    Name: `pet_tj_skill_${text}`,
    Type_Skill: kind,
    Des: `pet_tj_skill_${59 + text}`,
    ...nothing,
    Des_CD: 0,
    DPS: 0,
    Des_UP_use: slot,
    Des_UP_max: 10,
    TriggerType: 0,
    ...values,
  };
}
