import { Table } from './Table';

/** What the task chest holds, by progress of the hero: the last row that fits counts. */
export interface TaskChestColumns {
  /** Rebirths needed. */
  LV_zs: number;
  /** Hero levels, both included. */
  LV_min: number;
  LV_max: number;
  /** Items in a chest. */
  Gift_c: number;
  /** Weights of the qualities 1 to 6. */
  Type_1: number;
  Type_2: number;
  Type_3: number;
  Type_4: number;
  Type_5: number;
  Type_6: number;
  /** The quality that comes at least once a day. */
  Type_b: number;
  /** Possible gifts: kind, id (-1: made for the occasion) and count. */
  Gift_lx: number[];
  Gift_ID: number[];
  Gift_n: number[];
}

export class task_box_info extends Table<TaskChestColumns>('task_box') {}
