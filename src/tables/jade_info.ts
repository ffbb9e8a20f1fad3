import type { NumberText, ResourceName, TextKey } from './ColumnForms';
import type { Numbered } from './Numbered';
import { Table } from './Table';

/** A kind of gem. At quality q it gives `EffectParam0` times `Typeq` and looks like `iconq`. */
export interface GemColumns extends Numbered<'Type', 8>, Numbered<'icon', 8, ResourceName> {
  Name: TextKey;
  /** What it raises (`GemEffectType`). */
  EffectType: number;
  /** {0} shows the value as a percentage. */
  Des: TextKey;
  EffectParam0: NumberText;
}

export class jade_info extends Table<GemColumns>('jade') {}
