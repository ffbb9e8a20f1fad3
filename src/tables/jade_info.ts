import type { Numbered } from './Numbered';
import { Table } from './Table';

/** A kind of gem. At quality q it gives `EffectParam0` times `Typeq` and looks like `iconq`. */
export interface GemColumns extends Numbered<'Type', 8>, Numbered<'icon', 8, string> {
  /** Text key. */
  Name: string;
  /** What it raises (`GemEffectType`). */
  EffectType: number;
  /** Text key; {0} shows the value as a percentage. */
  Des: string;
  EffectParam0: string;
}

export class jade_info extends Table<GemColumns>('jade') {}
