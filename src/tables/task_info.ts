import type { NumberText, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A daily or weekly task. */
export interface TaskColumns {
  /** 1 daily, 2 weekly. */
  Type: number;
  /** Holds {0} to {2} for `Param0` to `Param2`. */
  Des: TextKey;
  /** How often, how much or how many minutes. */
  Param0: NumberText;
  Param1: string;
  Param2: string;
  /** What is counted, a `TaskType`. */
  TaskType: number;
  /** Where the button leads; 0 nowhere. */
  Go: number;
  /** Activity earned. */
  Gift_sl: number;
}

export class task_info extends Table<TaskColumns>('task') {}
