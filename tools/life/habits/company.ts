import type { GameItemData } from '#frame/types/GameItemData';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { levelUpPartner, levelUpPartnerSkill, starUpPartner, takePartnerAlong } from '#partners/partners';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { Cultivation } from '#pets/Cultivation';
import { hatchForVideo, hatchOne } from '#pets/hatching';
import { PetDataManager } from '#pets/PetDataManager';
import { PetEggType } from '#pets/PetEggType';
import { levelUpPet, levelUpPetSkill, starUpPet, takePetAlong } from '#pets/raising';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { advanceSpell, levelUpSpell, takeSpellAlong } from '#spells/spells';
import { genius_info } from '#tables/genius_info';
import { skin_info } from '#tables/skin_info';
import { learnTalent } from '#talents/learning';
import type { Player } from '#tools/life/Life';

const nothing = () => {};

/** Learns whatever talents and spells he can, and takes the best spells along. */
export function study(): void {
  if (isUnlocked(FunctionType.Talent)) genius_info.getAll().forEach(learnTalent);
  const magic = RoleTaoistMagicDataManager.getInstance();
  for (const spell of magic.Data.haveTaoistMagic) {
    while (advanceSpell(spell) || levelUpSpell(spell));
  }
  const best = magic.Data.haveTaoistMagic.toSorted((a, b) => a.quality - b.quality);
  for (const spell of best) if (!spell.taoistMagicData.isPutOn) takeSpellAlong(spell);
}

/** Goes with the partner of the highest grade, and spends everything on him. */
export function raisePartner(): void {
  if (!isUnlocked(FunctionType.Skin)) return;
  const partners = RoleSkinDataManager.getInstance();
  const grade = ({ id }: GameItemData) => skin_info.row(id).Type;
  const best = partners.Data.haveSkinList.reduce((a, b) => (grade(b) > grade(a) ? b : a));
  if (best.id !== partners.Data.usedSkinId) takePartnerAlong(best);
  while (levelUpPartner(best, nothing));
  while (starUpPartner(best));
  while (levelUpPartnerSkill(best.skinData.skinSkillDataList[0], nothing));
}

/** Hatches what eggs he has, two for videos, and raises the best pet. */
export function raisePet(player: Player): void {
  if (!isUnlocked(FunctionType.Pet)) return;
  for (const kind of [PetEggType.Primary, PetEggType.Intermediate, PetEggType.Advanced]) {
    for (let isHatching = true; isHatching; ) {
      player.watch(() => {
        isHatching = hatchOne(kind, nothing);
      });
    }
  }
  player.watch(() => hatchForVideo(PetEggType.Advanced, nothing));

  const pets = PetDataManager.getInstance();
  if (pets.Data.petList.length === 0) return;
  const best = pets.Data.petList.reduce((a, b) => (b.quality > a.quality ? b : a));
  if (!pets.IsGoFightPet(best.id)) takePetAlong(best);
  while (levelUpPet(best, nothing));
  while (starUpPet(best));
  for (const skill of best.petInDetailData.petSkillList) while (levelUpPetSkill(skill, nothing));
  const table = new Cultivation(best);
  player.watch(() => table.cultivateForVideo(nothing));
  while (table.cultivate());
}
