import { readFileSync } from 'node:fs';
import { charactersOf } from '#tools/fonts/charactersOf';

const shapes = new Map<string, Set<number>>();

/** The letters in a drawing that none of the fonts has. The rasteriser would leave them out without a word. */
export function unwritable(svg: string, fontFiles: string[]): string {
  const written = [...svg.matchAll(/<text\b.*?<\/text>/gs)].map(([text]) => text.replace(/<[^>]*>|&\S+?;/g, ''));
  const letters = new Set(written.join('').replace(/\s/g, ''));
  const canWrite = (letter: string) => fontFiles.some(file => shapesOf(file).has(letter.codePointAt(0)!));
  return [...letters].filter(letter => !canWrite(letter)).join('');
}

function shapesOf(fontFile: string): Set<number> {
  let known = shapes.get(fontFile);
  if (!known) shapes.set(fontFile, (known = charactersOf(readFileSync(fontFile))));
  return known;
}
