import { beforeEach, describe, expect, it } from 'vitest';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { PropId } from '#frame/types/PropId';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { held } from '#items/props';
import { Cultivation } from '#pets/Cultivation';
import { PetDataManager } from '#pets/PetDataManager';
import { levelUpPet, levelUpPetSkill, resetPetLevel, resetPetSkill, starUpPet, takePetAlong } from '#pets/raising';
import { pet_tj_info } from '#tables/pet_tj_info';
import { pet_tj_skill_info } from '#tables/pet_tj_skill_info';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';
import { giveProp } from '#tests/player';

const pets = () => PetDataManager.getInstance();
const hero = () => RoleDataManager.getInstance();
/** Gives the player a pet, and shows it as he has it. */
const adopt = (kind: number) => {
  GameItemManager.instance.AddGameItem(GameItemManager.instance.GetPetById(kind)!);
  return pets().GetPetById(kind)!;
};
const nothing = () => {};

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  SDKManager.initSDK();
});

it('the first pet fights at once; a second of its kind is worth a fragment', () => {
  const first = adopt(2);
  adopt(5);
  pets().AddPet(GameItemManager.instance.roleClone(first));
  expect([pets().Data.petList.map(({ id }) => id), pets().Data.goFightPetId, held(49)]).toEqual([[2, 5], 2, 1]);
  const strength = hero().GetRoleBattleInfo();
  pets().GetPetById(5)!.petInDetailData.petLevel = 40;
  takePetAlong(pets().GetPetById(5)!);
  expect(hero().GetRoleBattleInfo()).toBeGreaterThan(strength);
});

describe('a pet', () => {
  it('adds a share for each level, by its quality', () => {
    const { ATK, DEF, HP } = pet_tj_info.row(1);
    const pet = adopt(1);
    pet.petInDetailData.petLevel = 10;
    const ratios = pets()
      .GetPetLevelAddById(1)!
      .map(({ ratio }) => ratio);
    expect(ratios).toEqual([ATK, HP, DEF].map(factor => expect.closeTo(0.1 * factor)));
    pet.quality = 8;
    expect(pets().GetPetLevelAddById(1)![0].ratio).toBeCloseTo(0.16 * ATK);
  });

  it('eats snacks to grow, and pearls at the thresholds; the reset gives four fifths back', () => {
    const pet = adopt(2);
    giveProp(PropId.PetSnack, 264);
    while (levelUpPet(pet, nothing));
    expect([pet.petInDetailData.petLevel, held(PropId.PetSnack)]).toEqual([49, 15]);
    giveProp(PropId.PetPearl, 1);
    expect([levelUpPet(pet, nothing), levelUpPet(pet, nothing), held(PropId.PetPearl)]).toEqual([true, false, 0]);
    resetPetLevel(pet, nothing);
    game.pass(0.1);
    expect([pet.petInDetailData.petLevel, held(PropId.PetSnack), held(PropId.PetPearl)]).toEqual([1, 212, 1]);
    expect(resetPetLevel(pet, nothing)).toBe(false);
  });

  it('has twenty stars at most', () => {
    const pet = adopt(2);
    expect(starUpPet(pet)).toBe(false);
    giveProp(49, 5 * (1 + 3 + 5 + 8) + 10);
    while (starUpPet(pet));
    expect([pet.petInDetailData.petStar, held(49), game.toasts]).toEqual([20, 10, ['UIPet_t_1', 'UIPet_t_2']]);
  });

  it('learns its second skill with level 50 and its third with 99; books make them better', () => {
    const pet = adopt(2);
    const { petSkillList } = pet.petInDetailData;
    const awake = [49, 50, 98, 99].map(level => {
      pet.petInDetailData.petLevel = level;
      return petSkillList.filter(skill => pets().IsPetSkillUnlock(skill, pet)).length;
    });
    expect(awake).toEqual([1, 2, 2, 3]);

    const [, , special] = petSkillList;
    const { Param2, Des_UP_2 } = pet_tj_skill_info.row(special.skillId);
    giveProp(PropId.PetSpecialBook, 27);
    while (levelUpPetSkill(special, nothing));
    expect([special.skillLevel, held(PropId.PetSpecialBook), game.toasts]).toEqual([10, 0, ['UIPetSkill_n_4']]);
    expect(pets().GetPetSkillDamageByAttr(special).effectValue2).toBe(Param2 + 9 * Des_UP_2);
    resetPetSkill(special, nothing);
    game.pass(0.1);
    expect([special.skillLevel, held(PropId.PetSpecialBook)]).toEqual([1, 22]);
  });
});

describe('cultivation', () => {
  const grown = (stars: number) => {
    const pet = adopt(2);
    pet.petInDetailData.petStar = stars;
    return { pet, passives: pet.petInDetailData.washSkillIdList, table: new Cultivation(pet) };
  };

  it('draws different passives for all places but the locked ones', () => {
    const { passives, table } = grown(15);
    giveProp(PropId.PetPill, 8);
    giveProp(PropId.PetLock, 3);
    expect([table.toggleLock(0), table.cultivate(), passives.length]).toEqual([false, true, 4]);
    const before = [...passives];
    expect([0, 1, 2, 3].map(place => table.toggleLock(place))).toEqual([true, true, true, false]);
    expect([table.locks, table.cultivate(), held(PropId.PetPill)]).toEqual([4, false, 4]);
    giveProp(PropId.PetLock, 1);
    expect([table.cultivate(), held(PropId.PetPill), held(PropId.PetLock)]).toEqual([true, 0, 0]);
    expect(passives.slice(0, 3)).toEqual(before.slice(0, 3));
    expect(new Set(passives.map(({ skillId }) => skillId)).size).toBe(4);
    expect(game.toasts).toEqual(['CultivateItem_r_2', 'UIPetCultivate_t_1', 'UIPetCultivate_t_2']);
  });

  it('makes the hero stronger, and the player better at it', () => {
    const { pet, table } = grown(0);
    giveProp(PropId.PetPill, 5);
    const strength = hero().GetRoleBattleInfo();
    for (let pill = 0; pill < 5; pill++) table.cultivate();
    expect(pets().Data).toMatchObject({ cultivateLevel: 2, cultivateExp: 0 });
    pets().ReplacePetPassivitySkill(pet, { skillId: 2, skillQuality: 8 }, 0);
    expect(pets().GetPetPassivitySkillAddByAttr({ skillId: 2, skillQuality: 8 })).toBeCloseTo(0.12);
    expect(hero().GetRoleBattleInfo()).toBeGreaterThan(strength);
    pets().Data.cultivateExp = 14;
    pets().AddCultivateExp(4);
    expect(pets().Data).toMatchObject({ cultivateLevel: 3, cultivateExp: 3 });
  });

  it('is free for ten videos a day', () => {
    const { table } = grown(0);
    pets().IsNextTime();
    const watch = () => {
      const isShown = table.cultivateForVideo(nothing);
      game.pass(0.1);
      return isShown;
    };
    expect(Array.from({ length: 11 }, watch)).toEqual([...Array(10).fill(true), false]);
    game.sleepUntil('2024-05-02');
    pets().IsNextTime();
    expect(watch()).toBe(true);
  });
});
