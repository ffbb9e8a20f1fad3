import type { Reward } from './Reward';
import { Table } from './Table';

/** A chest for the damage done to Monster Kings in a week. */
export interface TowerGiftColumns extends Reward<1>, Reward<2>, Reward<3>, Reward<4>, Reward<5>, Reward<6> {
  /** Damage to do. */
  DPS: number;
  /** Page that shows it, five to a page. */
  Page: number;
  /** Least damage that a sweep counts for heroes with `Rotate_cs` rebirths (from, to). */
  Scan: number;
  Rotate_cs: readonly [number, number];
}

export class tower_gift_info extends Table<TowerGiftColumns>('tower_gift') {}
