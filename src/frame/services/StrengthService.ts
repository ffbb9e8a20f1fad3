import type { BattleInfo } from '#frame/types/BattleInfo';
import type { Equipment } from '#frame/types/GameItemData';

/** How strong the hero is with all that he has. Worked out when somebody asks, and known until something changes. */
export interface StrengthService {
  /**
   * His stats. Without arguments everybody shares one record, which is only read; else the caller gets his own: with the buffs
   * for the next battle, or with other equipment than he wears, `bare` as it was made.
   */
  stats(withLevelBuffs?: boolean, equips?: readonly Equipment[] | null, bare?: boolean): BattleInfo;
  /** His strength in one number, or what it would be with other equipment. */
  fightNumber(equips?: readonly Equipment[] | null, bare?: boolean): number;
  /** The fight number with a piece of equipment alone, as it was made: what pieces are compared by. */
  ratingOf(piece: Equipment): number;
  /** Something that strengthens him has changed. */
  forget(): void;
}
