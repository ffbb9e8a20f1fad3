import type { Numbered } from './Numbered';
import { Table } from './Table';

/**
 * What the task chest holds, by progress of the hero: the last row that fits counts. `Type_1` to `Type_6` are the weights
 * of the qualities.
 */
export interface TaskChestColumns extends Numbered<'Type_', 6> {
  /** Rebirths needed. */
  LV_zs: number;
  /** Hero levels, both included. */
  LV_min: number;
  LV_max: number;
  /** Items in a chest. */
  Gift_c: number;
  /** The quality that comes at least once a day. */
  Type_b: number;
  /** Possible gifts: kind, id (-1: made for the occasion) and count. */
  Gift_lx: readonly number[];
  Gift_ID: readonly number[];
  Gift_n: readonly number[];
}

export class task_box_info extends Table<TaskChestColumns>('task_box') {}
