import { Table } from './Table';

/** What each stage of a Taoist's cultivation is worth. Nothing in the game reads it. */
export interface AttributeColumns {
  GradeName: string;
  Stage: string;
  Str: number;
  Int: number;
  Dex: number;
  Sta: number;
}

export class role_attribute_info extends Table<AttributeColumns>('role_attribute') {}
