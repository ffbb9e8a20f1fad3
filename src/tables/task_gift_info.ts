import { Table } from './Table';

/** A reward for the activity of a day or a week. */
export interface TaskMilestoneColumns {
  /** 1 of the day, 2 of the week. */
  Type: number;
  /** Activity needed. */
  Active: number;
  Gift_lx: number;
  Gift_ID: number;
  Gift_n: number;
}

export class task_gift_info extends Table<TaskMilestoneColumns>('task_gift') {}
