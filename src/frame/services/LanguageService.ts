/** The texts of the game in the player's language. */
export interface LanguageService {
  /** "zh", "zh_tw" or "en"; "" until the first language has loaded. */
  readonly current: string;
  /** In the order in which the player chooses among them. */
  readonly languages: readonly string[];
  /** The text, with its placeholders and tags; the key itself when there is none. */
  getLangByID(key: string): string;
  hasText(key: string): boolean;
  /** Where things lie that differ by language: "Texture" is "Texture_en" in English. */
  pathOf(stem: string): string;
  setLanguage(code: string, done?: (changed: boolean) => void): void;
  /** Brings the letters of the first screens, or all. What is missing is written in a font of the device. */
  loadFont(letters: 'first' | 'all'): Promise<void>;
}
