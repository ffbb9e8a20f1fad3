import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

export type Language = 'zh' | 'zh_tw' | 'en';
type Texts = Record<string, Record<Language, string>>;

/** Every character that the game can show in a language: its texts, what the code writes itself, and all that a keyboard has. */
export async function charactersInUse(project: string, language: Language): Promise<Set<number>> {
  const { default: texts }: { default: Texts } = await import(
    /* @vite-ignore */ path.join(project, 'resources/config/game/Language.ts')
  );
  const characters = new Set<number>();
  for (let ascii = 0x20; ascii < 0x7f; ascii++) characters.add(ascii);
  for (const row of Object.values(texts)) addAll(row[language], characters);
  // Some words are the same in every language, such as the units of countdowns.
  const files = [
    ...filesBelow(path.join(project, 'src'), /\.tsx?$/),
    ...filesBelow(path.join(project, 'resources'), /\.tsx$/),
  ];
  for (const file of files) addAll(readFileSync(file, 'utf8'), characters);
  return characters;
}

function addAll(text: string, characters: Set<number>): void {
  for (const letter of text) if (letter >= ' ') characters.add(letter.codePointAt(0)!);
}

function filesBelow(folder: string, names: RegExp): string[] {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  return files.filter(file => names.test(file)).map(file => path.join(folder, file));
}
