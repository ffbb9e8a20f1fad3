import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import subsetFont from 'subset-font';

/** The fonts that drawings may use in <text>, by family and weight, as the packages name their files. */
const fonts = [
  ['ma-shan-zheng', 'chinese-simplified', 400],
  ['ma-shan-zheng', 'latin', 400],
  ['zcool-xiaowei', 'chinese-simplified', 400],
  ['zcool-xiaowei', 'latin', 400],
  ['noto-serif-sc', 'chinese-simplified', 600],
  ['noto-serif-sc', 'latin', 600],
  ['noto-serif-sc', 'chinese-simplified', 900],
  ['noto-serif-sc', 'latin', 900],
  ['noto-serif-tc', 'chinese-traditional', 600],
  ['noto-serif-tc', 'latin', 600],
  ['noto-serif-tc', 'chinese-traditional', 900],
  ['noto-serif-tc', 'latin', 900],
] as const;

const packages = createRequire(import.meta.url);

/** The rasteriser reads no web fonts: they are unpacked once, into the cache. */
export async function drawingFonts(cache: string): Promise<string[]> {
  const folder = path.join(cache, 'fonts');
  mkdirSync(folder, { recursive: true });
  const files: string[] = [];
  for (const [family, script, weight] of fonts) {
    const name = `${family}-${script}-${weight}`;
    const file = path.join(folder, `${name}.ttf`);
    files.push(file);
    if (existsSync(file)) continue;
    // One after the other: the unpacker's memory is shared between its calls.
    const web = readFileSync(packages.resolve(`@fontsource/${family}/files/${name}-normal.woff2`));
    writeFileSync(
      `${file}.${process.pid}`,
      await subsetFont(web, null, { keepAllGlyphs: true, targetFormat: 'truetype' }),
    );
    renameSync(`${file}.${process.pid}`, file);
  }
  return files;
}
