import type { TextKey } from './ColumnForms';
import { Table } from './Table';

/** The text of a VIP privilege. The row key is its `VIPPrivilegeType`. */
export interface VIPPrivilegeColumns {
  /** Holds {0} for the value. */
  Des: TextKey;
}

export class vip_qy_info extends Table<VIPPrivilegeColumns>('vip_qy') {}
