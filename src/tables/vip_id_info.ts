import { Table } from './Table';

/** A VIP level: the videos it takes, the privileges it has and the gifts it brings. */
export interface VIPLevelColumns {
  /** Videos watched in all. */
  AD: number;
  /** Videos for the gift that the level gives once. */
  AD_n: number;
  /** More experience from battles. */
  Type_1: number;
  /** Diamonds, spades and abyss tokens of the daily gift, as the text names them. */
  Type_2: number;
  Type_3: number;
  Type_4: number;
  /** Better chance to open a socket. */
  Type_5: number;
  /** Cheaper reset of spirits. */
  Type_6: number;
  /** Cheaper daily shop. */
  Type_7: number;
  /** More material from taking equipment apart. */
  Type_8: number;
  /** The privileges the level has, in the order shown; privilege n has the value `Type_n`. */
  Type: readonly number[];
  /** The gift given once, for videos: kinds, ids and counts. */
  AD_Gift_lx: readonly number[];
  AD_Gift_l: readonly number[];
  AD_Gift_n: readonly number[];
  /** The gift of each day: kinds, ids and counts. */
  Day_Gift_lx: readonly number[];
  Day_Gift_l: readonly number[];
  Day_Gift_n: readonly number[];
}

export class vip_id_info extends Table<VIPLevelColumns>('vip_id') {}
