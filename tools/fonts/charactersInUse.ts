import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { FontFamily } from '#engine/visuals/TextStyle';

export type Language = 'zh' | 'zh_tw' | 'en';
/** Every text by its key. */
export type Texts = Record<string, Record<Language, string>>;

/** Texts of the loading screen, the notice, the hub, the map, the first battle and the first advice. */
const FIRST: Record<FontFamily, RegExp> = {
  label: /^(UILoad|UIHint|UIMain|UIGuide|UICampsite|UILevelSelection|LevelPropItem|UIBattle|lock_t|task|gk_level)/,
  title: /^(UIGuide|UIBattle|gk_level_map)/,
  story: /^(UIHint|tutorial_\d$)/,
};

/** Code writes Chinese notes for developers; only these units are shown in English, too. */
const NOTES = /(?![天时分秒])[\u2e80-\uffff]/g;

/** Every character that the game can show in a language: its texts, what the code writes itself, and all that a keyboard has. */
export function charactersInUse(project: string, language: Language, texts: Texts): Set<number> {
  const characters = charactersOfTexts(Object.values(texts), language);
  // Some words are the same in every language, such as the units of countdowns.
  const files = [
    ...filesBelow(path.join(project, 'src'), /\.tsx?$/),
    ...filesBelow(path.join(project, 'resources'), /\.tsx$/),
  ];
  for (const file of files) {
    const code = readFileSync(file, 'utf8');
    addAll(language === 'en' ? code.replace(NOTES, '') : code, characters);
  }
  return characters;
}

/** Those that a family of fonts has to write on the first screens. */
export function firstCharacters(family: FontFamily, language: Language, texts: Texts): Set<number> {
  const keys = Object.keys(texts).filter(key => FIRST[family].test(key));
  return charactersOfTexts(
    keys.map(key => texts[key]),
    language,
  );
}

function charactersOfTexts(texts: Texts[string][], language: Language): Set<number> {
  const characters = new Set<number>();
  for (let ascii = 0x20; ascii < 0x7f; ascii++) characters.add(ascii);
  for (const row of texts) addAll(row[language], characters);
  return characters;
}

function addAll(text: string, characters: Set<number>): void {
  for (const letter of text) if (letter >= ' ') characters.add(letter.codePointAt(0)!);
}

function filesBelow(folder: string, names: RegExp): string[] {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  return files.filter(file => names.test(file)).map(file => path.join(folder, file));
}
