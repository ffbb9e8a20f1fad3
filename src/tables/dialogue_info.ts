import type { ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A line of a speech bubble. */
export interface DialogueColumns {
  Des: TextKey;
  /**
   * Where it is said: 1 and 2 abyss, 3 box shop, 4 daily shop, 5 VIP shop, 6 tower shop, 7 warning of a boss, 8 camp,
   * 9 hero screen.
   */
  Type: number;
  Music: ResourceName;
  /** Who says it: '0' anybody, 'b1' to 'b6' a boss, 'mj1' to 'mj3' a figure of the camp, '1' the first partner. */
  RoleType: readonly string[];
}

export class dialogue_info extends Table<DialogueColumns>('dialogue') {}
