import { Typeface } from './Typeface';

/** The fonts that drawings may use in <text>, as files that the rasteriser can read. */
export function drawingFonts(cache: string): Promise<string[]> {
  const typefaces: Typeface[] = Object.values(Typeface);
  const parts = typefaces.flatMap(typeface => typeface.usualParts.map(part => ({ typeface, part })));
  return Promise.all(parts.map(({ typeface, part }) => typeface.unpack(part, cache)));
}
