/** The texts of the game in the player's language. */
export interface LanguageService {
  /** "zh", "zh_tw" or "en"; "" until the first language has loaded. */
  readonly current: string;
  /** The text, with its placeholders and tags; the key itself when there is none. */
  getLangByID(key: string): string;
  setLanguage(code: string, done?: (changed: boolean) => void): void;
}
