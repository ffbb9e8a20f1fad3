import type { ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A kind of item. The row key is its `GameItemType`. */
export interface ItemKindColumns {
  /** Shown for the kinds that have no table of their own, such as money. */
  Name: TextKey;
  Quality: number;
  Icon: ResourceName;
  Des: TextKey;
  /** Where to get it (`GoToType`), with a label for each link. */
  Jump: readonly number[];
  Jump_name: readonly TextKey[];
}

export class prop_info extends Table<ItemKindColumns>('prop') {}
