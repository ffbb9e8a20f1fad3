import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { Manifest } from '#engine/resources/Manifest';
import type { FontFamily } from '#engine/visuals/TextStyle';
import { charactersInUse, firstCharacters, type Language, type Texts } from './charactersInUse';
import { charactersOf } from './charactersOf';
import { convertFont } from './convertFont';
import { Typeface } from './Typeface';

/** What the families are written in; a later typeface only gives what the first lacks. */
const handwriting: Record<FontFamily, Typeface[]> = {
  title: [Typeface.Brush, Typeface.SimplifiedBlack],
  label: [Typeface.SimplifiedBlack],
  story: [Typeface.Pen, Typeface.Simplified],
};
/** The brush and the pen lack many traditional characters. */
const print: Record<FontFamily, Typeface[]> = {
  title: [Typeface.TraditionalBlack, Typeface.SimplifiedBlack],
  label: [Typeface.TraditionalBlack, Typeface.SimplifiedBlack],
  story: [Typeface.Traditional, Typeface.Simplified],
};
const fonts: Record<string, { language: Language; families: Record<FontFamily, Typeface[]> }> = {
  'font/mavu': { language: 'zh', families: handwriting },
  'font/mavu_zh_tw': { language: 'zh_tw', families: print },
  'font/mavu_en': { language: 'en', families: handwriting },
};

/**
 * Cuts the fonts of every language to the characters in use, those of the first screens apart from the others. Characters that no
 * font has are named as faults.
 */
export async function packFonts(
  project: string,
  build: string,
): Promise<Pick<Manifest, 'fonts'> & { faults: string[] }> {
  const { default: texts }: { default: Texts } = await import(
    /* @vite-ignore */ path.join(project, 'resources/config/game/Language.ts')
  );
  const faults: string[] = [];
  const packFont = async (font: string) => {
    const { language, families } = fonts[font];
    const characters = charactersInUse(project, language, texts);
    const packFamily = async (family: FontFamily) => {
      const first = firstCharacters(family, language, texts);
      const { files, missing } = await cutFamily(characters, first, families[family], build);
      if (missing.size > 0) faults.push(`${font}: no ${family} font has ${String.fromCodePoint(...missing)}`);
      return files.map(({ data, isFirst }) => ({ isFirst, file: { family, data } }));
    };
    const all = (await Promise.all([packFamily('title'), packFamily('label'), packFamily('story')])).flat();
    return [
      [font, all.filter(({ isFirst }) => isFirst).map(({ file }) => file)],
      [`${font}/all`, all.map(({ file }) => file)],
    ];
  };
  return { fonts: Object.fromEntries((await Promise.all(Object.keys(fonts).map(packFont))).flat()), faults };
}

/** The files that together hold the characters, and what none of the typefaces has. */
async function cutFamily(characters: Set<number>, first: Set<number>, typefaces: Typeface[], build: string) {
  const missing = new Set(characters);
  const files: Promise<{ data: string; isFirst: boolean }>[] = [];
  const take = async (typeface: Typeface, part: string) => {
    const file = await typeface.unpack(part, path.join(build, 'cache'));
    const shapes = charactersOf(readFileSync(file));
    for (const blot of typeface.blots) shapes.delete(blot.codePointAt(0)!);
    const found = [...missing].filter(character => shapes.has(character));
    for (const isFirst of [true, false]) {
      const piece = found.filter(character => first.has(character) === isFirst);
      if (piece.length > 0) files.push(cut(file, piece, build).then(data => ({ data, isFirst })));
    }
    for (const character of found) missing.delete(character);
  };
  for (const typeface of typefaces) for (const part of typeface.usualParts) await take(typeface, part);
  for (const typeface of typefaces) for (const part of typeface.rareParts(missing)) await take(typeface, part);
  return { files: await Promise.all(files), missing };
}

/** Writes a web font with these characters among the packed resources and answers its address there. */
async function cut(file: string, characters: number[], build: string): Promise<string> {
  const text = String.fromCodePoint(...characters.sort((a, b) => a - b));
  const hash = createHash('sha1').update(text).digest('hex').slice(0, 8);
  const address = `fonts/${path.basename(file, '.ttf')}-${hash}.woff2`;
  await convertFont({ from: file, to: path.join(build, 'resources', address), targetFormat: 'woff2', text });
  return address;
}
