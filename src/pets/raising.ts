import { BuyMaterialType } from '#features/shop/BuyMaterialType';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse } from '#frame/screens/notices';
import { GameEvent } from '#frame/types/GameEvent';
import type { Pet } from '#frame/types/GameItemData';
import type { PetSkillData } from '#frame/types/PetInDetailData';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { GameItemManager } from '#items/GameItemManager';
import { held, spend } from '#items/props';
import { offerMaterial, refund } from '#partners/materials';
import { pet_star_info } from '#tables/pet_star_info';
import { pet_tj_info } from '#tables/pet_tj_info';
import { pet_tj_skill_info } from '#tables/pet_tj_skill_info';
import { levelBand, starBand } from './bands';
import { PetDataManager } from './PetDataManager';

/** Raising pets. `done` runs when something is to be shown anew: after a reset, or when the offer of a material is closed. */

export function levelUpPet(pet: Pet, done: () => void): boolean {
  const { Up_1: snacks, Up_2: pearls } = levelBand(pet.petInDetailData.petLevel);
  if (held(PropId.PetSnack) < snacks) return offerMaterial(BuyMaterialType.PetUpgrade, done);
  if (held(PropId.PetPearl) < pearls) return offerMaterial(BuyMaterialType.PetAdvance, done);
  spend(PropId.PetSnack, snacks);
  if (pearls > 0) spend(PropId.PetPearl, pearls);
  PetDataManager.getInstance().LevelUpPet(pet);
  return true;
}

export function starUpPet(pet: Pet): boolean {
  const { petStar } = pet.petInDetailData;
  const fragment = pet_tj_info.row(pet.id).Chip_ID;
  const price = starBand(petStar).Fragment;
  if (held(fragment) < price) return refuse('UIPet_t_1');
  if (petStar >= pet_star_info.getAll().at(-1)!.Star) return refuse('UIPet_t_2');
  spend(fragment, price);
  PetDataManager.getInstance().StarUpPet(pet);
  return true;
}

export function resetPetLevel(pet: Pet, done: () => void): boolean {
  if (pet.petInDetailData.petLevel <= 1) return refuse('UIPet_t_3');
  SDKManager.showVideo(VideoType.resetPetLevel, () => {
    let [snacks, pearls] = [0, 0];
    for (let level = 1; level < pet.petInDetailData.petLevel; level++) {
      snacks += levelBand(level).Up_1;
      pearls += levelBand(level).Up_2;
    }
    const back = [refund(PropId.PetSnack, snacks), refund(PropId.PetPearl, pearls)].filter(({ count }) => count > 0);
    GameItemManager.instance.AddGameItems(back, true);
    PetDataManager.getInstance().ResetPetLevel(pet);
    done();
  });
  return true;
}

export function takePetAlong({ id }: Pet): void {
  PetDataManager.getInstance().SetGoFightPet(id);
  vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
}

// ---- skills ----------------------------------------------------------------------------------------------------------

/** The books for the skill in each of the three places, and where the player is offered more of them. */
const BOOKS = [
  { prop: PropId.PetDamageBook, material: BuyMaterialType.PetSkill1Upgrade },
  { prop: PropId.PetAssistBook, material: BuyMaterialType.PetSkill2Upgrade },
  { prop: PropId.PetSpecialBook, material: BuyMaterialType.PetSkill3Upgrade },
];
export const booksFor = ({ Skill_Pos }: pet_tj_skill_info) => BOOKS[Skill_Pos - 1];

export function levelUpPetSkill(skill: PetSkillData, done: () => void): boolean {
  const row = pet_tj_skill_info.row(skill.skillId);
  const { prop, material } = booksFor(row);
  if (skill.skillLevel >= row.Des_UP_max) return refuse('UIPetSkill_n_4');
  if (held(prop) < row.Des_UP_use) return offerMaterial(material, done);
  spend(prop, row.Des_UP_use);
  PetDataManager.getInstance().LevelUpPetSkill(skill);
  return true;
}

export function resetPetSkill(skill: PetSkillData, done: () => void): boolean {
  if (skill.skillLevel <= 1) return refuse('UIPetSkill_n_5');
  SDKManager.showVideo(VideoType.resetPetSkill, () => {
    const row = pet_tj_skill_info.row(skill.skillId);
    const spent = (skill.skillLevel - 1) * row.Des_UP_use;
    GameItemManager.instance.AddGameItem(refund(booksFor(row).prop, spent), true);
    PetDataManager.getInstance().ResetPetSkill(skill);
    done();
  });
  return true;
}
