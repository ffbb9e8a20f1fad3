/*
 * Expands a compact tuple per pet into the full row of the pet table when the module loads. The
 * pet's number drives its texts, icon, fragment and own skill, while quality and kind of help pick
 * the other two skills. `pet_tj_skill` reads the quality back from `Type`, and `prop_dj` builds
 * the fragments from `Chip_ID`, `Icon` and `Type`, so a change here reaches both.
 */
import { PetSkillType } from '#frame/types/effectKinds';
import type { PetColumns } from '#tables/pet_tj_info';

/** The 27 pets. */

/** The sound of an attack follows the element. */
enum Sound {
  Fire = 'Pet_attack_1',
  Wood = 'Pet_attack_2',
  Water = 'Pet_attack_3',
  Metal = 'Pet_attack_4',
  Earth = 'Pet_attack_5',
}

const { IncreaseOwnerCrit: Crit, IncreaseOwnerAtkSpeed: Speed, IncreaseOwnerRecovery: Recovery } = PetSkillType;

type Pet = [quality: number, sound: Sound, helpsWith: PetSkillType, attack: number, defence: number, hp: number];

/** What a pet is better at, it lacks elsewhere: its three factors always come to 3. */
const pets: Record<number, Pet> = {
  1: [1, Sound.Metal, Crit, 1.2, 0.8, 1],
  2: [1, Sound.Wood, Speed, 1, 0.9, 1.1],
  3: [1, Sound.Water, Recovery, 0.8, 1, 1.2],
  4: [2, Sound.Fire, Crit, 1.2, 0.9, 0.9],
  5: [2, Sound.Earth, Recovery, 0.8, 1.2, 1],
  6: [2, Sound.Metal, Crit, 1.1, 1, 0.9],
  7: [2, Sound.Wood, Speed, 1, 0.8, 1.2],
  8: [3, Sound.Water, Recovery, 0.8, 1, 1.2],
  9: [3, Sound.Fire, Crit, 1.2, 0.9, 0.9],
  10: [3, Sound.Earth, Speed, 0.9, 1.2, 0.9],
  11: [4, Sound.Metal, Crit, 1.2, 1, 0.8],
  12: [4, Sound.Wood, Speed, 1.1, 0.8, 1.1],
  13: [4, Sound.Water, Recovery, 0.8, 1, 1.2],
  14: [5, Sound.Fire, Crit, 1.2, 0.8, 1],
  15: [5, Sound.Earth, Recovery, 0.9, 1.2, 0.9],
  16: [5, Sound.Metal, Speed, 1.1, 1, 0.9],
  17: [6, Sound.Wood, Speed, 1, 1.2, 0.8],
  18: [6, Sound.Water, Recovery, 0.9, 0.9, 1.2],
  19: [6, Sound.Fire, Crit, 1.2, 0.9, 0.9],
  20: [7, Sound.Earth, Recovery, 0.8, 1.2, 1],
  21: [7, Sound.Metal, Crit, 1.2, 0.8, 1],
  22: [7, Sound.Wood, Speed, 1.1, 0.9, 1],
  23: [8, Sound.Water, Recovery, 0.8, 1.2, 1],
  24: [8, Sound.Fire, Crit, 1.2, 0.8, 1],
  25: [8, Sound.Earth, Recovery, 1, 1.2, 0.8],
  26: [8, Sound.Metal, Crit, 1.1, 1, 0.9],
  27: [8, Sound.Wood, Speed, 1.2, 0.9, 0.9],
};

/** These throw something; all others have to walk up. */
const throwers = [3, 6, 7];

const rows: Record<number, PetColumns> = {};

for (const [key, [quality, sound, helpsWith, ATK, DEF, HP]] of Object.entries(pets)) {
  // Object keys arrive as strings, and `includes` compares strictly, so without the conversion no
  // pet would count as a thrower.
  const id = Number(key);
  const throws = throwers.includes(id);
  // The skill numbers must match the rows of `pet_tj_skill`: 1 to 8 are attacks, 9 to 32 help, and
  // 33 onwards the pets' own. The second formula fits while the enum numbers crit, speed and
  // recovery 2, 3 and 4: pet 5, of quality 2 with recovery, gets 8 + 3 + 3 = 14, the row built
  // there as 9 + 3 + 2. Names take texts 1 to 27, hence the 27 added for descriptions.
  rows[id] = {
    Name: `pet_tj_${id}`,
    Type: quality,
    Chip: 1,
    // The fragments of the last two pets came to the props later than their neighbours.
    Chip_ID: id <= 25 ? 47 + id : 61 + id,
    AttackType: throws ? 1 : 0,
    Des: `pet_tj_${27 + id}`,
    AttackAudio_jz: sound,
    ATK,
    DEF,
    HP,
    Type_Skill_ID1: quality,
    Type_Skill_ID2: 8 + (quality - 1) * 3 + (helpsWith - 1),
    Type_Skill_ID3: 32 + id,
    Pet_DH: `pet_${id}`,
    bullet: throws ? `bullet_pet_${id}` : '',
    Icon: `icon_pet_${id}`,
  };
}

export default rows;
