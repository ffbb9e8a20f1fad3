import type { ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A line of a guide. A guide speaks its lines in the order of their keys. */
export interface GuideLineColumns {
  /** Name of the guide, a member of `GuideType`. */
  Type: string;
  /** 1 Junior Brother on the left, 0 and 2 Senior Sister on the right. */
  role: number;
  Des: TextKey;
  Music: ResourceName;
}

export class tutorial_info extends Table<GuideLineColumns>('tutorial') {}
