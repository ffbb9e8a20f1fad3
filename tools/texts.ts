import { GuideType } from '#guides/GuideType';

/**
 * Lists the game's texts in their three languages for proof-reading, then the keys that have none:
 *   node tools/run.mjs tools/texts.ts [part of a file's name, of a key or of a text]
 */
type Texts = Record<string, string[]>;

const files = import.meta.glob<Texts>('../resources/texts/**/*.ts', { eager: true, import: 'default' });
const sources = import.meta.glob<string>(['../src/**/*.{ts,tsx}', '../resources/Prefab/**/*.tsx'], {
  eager: true,
  query: '?raw',
  import: 'default',
});

export default function texts([wanted = '']: string[]) {
  for (const [file, rows] of Object.entries(files)) {
    const name = file.slice('../resources/texts/'.length, -'.ts'.length);
    const shown = Object.entries(rows).filter(([key, row]) => [name, key, ...row].some(word => word.includes(wanted)));
    if (shown.length === 0) continue;
    console.log(`\n${name}`);
    for (const [key, row] of shown) console.log(`  ${key}: ${row.map(readable).join(' | ')}`);
  }
  const missing = missingKeys();
  for (const [key, file] of missing) console.error(`${key} has no text: ${file}`);
  console.log(`\n${keys.size} texts, ${missing.size} missing`);
}

const keys = new Set(Object.values(files).flatMap(Object.keys));

/** Line breaks and closing blanks count: many texts are joined with a number. */
const readable = (text: string) => text.replaceAll('\n', '\\n').replace(/ +$/, blanks => '␣'.repeat(blanks.length));

/**
 * Keys that the code or a prefab names and that have no text, with the file. Pictures have names like "hero_1" too; a text key
 * begins like a known one, or like a screen.
 */
export function missingKeys(): Map<string, string> {
  const families = new Set([...keys].map(familyOf));
  const missing = new Map<string, string>();
  for (const [file, source] of Object.entries(sources)) {
    for (const [, key] of source.matchAll(/['"`](\w+_\d+)['"`]/g)) {
      if (keys.has(key) || key in GuideType) continue;
      if (families.has(familyOf(key)) || /^UI[A-Z]/.test(key)) missing.set(key, file.slice('../'.length));
    }
  }
  return missing;
}

const familyOf = (key: string) => key.replace(/\d+$/, '');
