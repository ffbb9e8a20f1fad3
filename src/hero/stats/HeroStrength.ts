/*
 * Answers questions about the hero's stats and fight number, and keeps the answers until forget is
 * called. Stats are worked out from the sources and a list of equipment; the fight number is built
 * on those stats, and a piece's rating on the fight number.
 */
import type { StrengthService } from '#frame/services/StrengthService';
import type { BattleInfo } from '#frame/types/BattleInfo';
import type { Equipment } from '#frame/types/GameItemData';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { type HeroSources, levelBuffs, readHeroSources } from './heroSources';
import { fightNumber, heroStats } from './heroStats';

/** Adds up what everything that the player has makes of the hero. */
export class HeroStrength implements StrengthService {
  private sources: HeroSources | null = null;
  private shared: BattleInfo | null = null;
  private number = 0;
  private ratings = new WeakMap<Equipment, number>();

  /**
   * The level buffs are read afresh with all sources, past everything that is kept. Stats for
   * given or bare equipment are worked out each time, from the kept sources.
   */
  stats(withLevelBuffs = false, equips: readonly Equipment[] | null = null, bare = false): BattleInfo {
    const pieces = equips ?? RoleEquipDataManager.getInstance().GetCurrentEquips();
    if (withLevelBuffs) return heroStats(readHeroSources(), pieces, bare, levelBuffs());
    if (equips || bare) return heroStats(this.knownSources(), pieces, bare);
    this.shared ??= heroStats(this.knownSources(), pieces, false);
    // Everyone who asks gets this same object, so a change made to it would show up everywhere.
    return this.shared;
  }

  fightNumber(equips: readonly Equipment[] | null = null, bare = false): number {
    const isCurrent = !equips && !bare;
    // Zero stands for not yet worked out.
    if (isCurrent && this.number > 0) return this.number;
    const number = fightNumber(this.stats(false, equips, bare), this.knownSources().renown);
    if (isCurrent) this.number = number;
    return number;
  }

  ratingOf(piece: Equipment): number {
    const known = this.ratings.get(piece);
    if (known !== undefined) return known;
    // The fight number of the hero wearing nothing but this piece, without its strengthening, gems
    // and spirits.
    const rating = this.fightNumber([piece], true);
    this.ratings.set(piece, rating);
    return rating;
  }

  /**
   * Must be called after any change to what the hero is made of. The ratings go too, since they
   * rest on the same sources.
   */
  forget(): void {
    this.sources = null;
    this.shared = null;
    this.number = 0;
    this.ratings = new WeakMap();
  }

  /** Rating a bag asks for this again and again. */
  private knownSources(): HeroSources {
    this.sources ??= readHeroSources();
    return this.sources;
  }
}
