import type { NumberText, ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A state that hero or demon can be in. Rows 1 to 31 are the states of battle, later rows only explain a word. */
export interface StateColumns {
  Name: TextKey;
  /** 1: each renewal adds a stack, up to `Param4`. */
  Laminate: number;
  ICON: ResourceName;
  /** Holds {0} to {4} for `Param0` to `Param4`. */
  Des1: TextKey;
  /** Most often strength, then seconds. An ability may bring its own values: those that are not 0 stand before these. */
  Param0: NumberText;
  Param1: NumberText;
  Param2: NumberText;
  Param3: NumberText;
  /** Highest number of stacks. */
  Param4: NumberText;
}

export class skill_buff_info extends Table<StateColumns>('skill_buff') {}
