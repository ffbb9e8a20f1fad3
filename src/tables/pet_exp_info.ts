import { Table } from './Table';

/** An egg level. Each of the three kinds of egg has its own level, and reads the columns of its number. */
export interface PetEggLevelColumns {
  /** Experience to the next level; 0 on the last. */
  EXP_max: number;
  /** Experience for each egg hatched. */
  pet_1: number;
  pet_2: number;
  pet_3: number;
  /** Minutes between two free eggs of kind 1. */
  pet_t_1: number;
  /** Eggs for a video. */
  pet_AD_1: number;
  pet_AD_2: number;
  pet_AD_3: number;
  /** Videos a day. */
  pet_AD_t_1: number;
  pet_AD_t_2: number;
  pet_AD_t_3: number;
}

export class pet_exp_info extends Table<PetEggLevelColumns>('pet_exp') {}
