import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse } from '#frame/screens/notices';
import type { Pet } from '#frame/types/GameItemData';
import { PropId } from '#frame/types/PropId';
import { StringExtension } from '#frame/util/StringExtension';
import { held, spend } from '#items/props';
import { pet_star_gl_info } from '#tables/pet_star_gl_info';
import { pet_star_info } from '#tables/pet_star_info';
import { qualityText, starBand } from './bands';
import { PetDataManager } from './PetDataManager';

const QUALITIES = [1, 2, 3, 4, 5, 6, 7, 8];

/** The cultivation of a pet: all its passives are drawn anew, but for those that the player has locked. */
export class Cultivation {
  /** The places of locked passives, until the player leaves. */
  readonly locked = new Set<number>();

  private readonly pets = PetDataManager.getInstance();

  constructor(private readonly pet: Pet) {}

  /** Passives that the pet can have. */
  get places(): number {
    return starBand(this.pet.petInDetailData.petStar).Hurdle;
  }

  /** Pills for each cultivation, and pet locks for the locked passives. */
  get pills(): number {
    return pet_star_info.row(this.places).Wash;
  }
  get locks(): number {
    return pet_star_info.get(this.locked.size)?.Use ?? 0;
  }

  /** Locks a passive or lets it go. One at least has to stay free. */
  toggleLock(place: number): boolean {
    if (!this.pet.petInDetailData.washSkillIdList[place]) return refuse('CultivateItem_r_2');
    if (this.locked.delete(place)) return true;
    if (this.locked.size >= this.places - 1) return refuse('UIPetCultivate_t_1');
    this.locked.add(place);
    return true;
  }

  cultivate(): boolean {
    const { pills, locks } = this;
    if (held(PropId.PetPill) < pills || held(PropId.PetLock) < locks) return refuse('UIPetCultivate_t_2');
    if (locks > 0) spend(PropId.PetLock, locks);
    spend(PropId.PetPill, pills);
    this.drawPassives();
    return true;
  }

  /** A few times a day a video pays for everything. */
  cultivateForVideo(done: () => void): boolean {
    const { pets } = this;
    if (pets.Data.cultivateFreeCount >= pets.maxFreeCultivateCount) return refuse('UIPetCultivate_t_3');
    SDKManager.showVideo(VideoType.free_cultivate, () => {
      pets.AddFreeCultivateCount();
      this.drawPassives();
      done();
    });
    return true;
  }

  /** Teaches the player, too: the next passives may be better. */
  private drawPassives(): void {
    const { pets, pet, places, locked } = this;
    const level = pet_star_gl_info.row(pets.Data.cultivateLevel);
    const weights = QUALITIES.map(quality => StringExtension.ToFloat(qualityText(level, quality)));
    const kept = [...locked].map(place => pet.petInDetailData.washSkillIdList[place].skillId);
    pets.GetRandomPassivitySkillByRate(weights, places, kept).forEach((passive, place) => {
      if (!locked.has(place)) pets.ReplacePetPassivitySkill(pet, passive, place);
    });
    pets.AddCultivateExp(level.EXP * places);
  }
}
