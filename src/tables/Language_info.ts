import { Table } from './Table';

/** A text of the game in its languages. Nothing in the game reads it: words come from the language service. */
export interface TextColumns {
  zh: string;
  zh_tw: string;
  en: string;
}

export class Language_info extends Table<TextColumns, string>('Language') {
  get id(): string {
    return this.ID;
  }
}
