/*
 * Runs the packer on a small project written into a temporary folder, and checks its report and
 * the files it builds. The first pack is made once, before the tests, and its report is shared as
 * first. Later tests rewrite sources and pack again, so their order matters: what reads the first
 * result stands before what packs anew, and the later counts of drawn pictures rest on what
 * earlier packs have left in the project.
 */
import { mkdirSync, mkdtempSync, readFileSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { sheetImage } from '#engine/resources/Manifest';
import { charactersOf } from '#tools/fonts/charactersOf';
import { convertFont } from '#tools/fonts/convertFont';
import { Lock } from '#tools/pack/Lock';
import { Packer, type Report } from '#tools/pack/Packer';

const project = mkdtempSync(path.join(tmpdir(), 'packer-'));
/**
 * Makes missing folders on the way and overwrites a file that exists, so the same call serves to
 * create a source and to change it.
 */
const write = (file: string, text: string) => {
  mkdirSync(path.dirname(path.join(project, file)), { recursive: true });
  writeFileSync(path.join(project, file), text);
};
const pack = () => new Packer(project).pack();
const square = (color: string) => `<rect x="20" y="10" width="40" height="30" fill="${color}"/>`;

/** What the game would show at a place of a picture, in design units from its top left: red, green, blue, alpha, each 0 or 1. */
async function colorAt({ manifest }: Report, name: string, x: number, y: number): Promise<string> {
  // A picture whose edges were not cut has no offset; its frame then begins at its own top left.
  const { atlas, frame, offset = [0, 0] } = manifest.pictures[name];
  const { scale } = manifest.atlases[atlas];
  const canvas = createCanvas(1, 1);
  const pen = canvas.getContext('2d');
  const sheet = await loadImage(path.join(project, 'build/resources', sheetImage(atlas)));
  // Moves the sheet so that the wanted pixel falls on the only pixel of the canvas. With a scale
  // of 2 and an offset of 20, 10, the place 21, 11 lies 2 pixels right of and below the corner of
  // the frame. A place outside the frame would read whatever lies beside it on the sheet.
  pen.drawImage(sheet, -frame[0] - (x - offset[0]) * scale, -frame[1] - (y - offset[1]) * scale);
  // Rounding turns 128 and more into 1, so a slight change of colour does no harm; opaque red is
  // 1001.
  return [...pen.getImageData(0, 0, 1, 1).data].map(channel => Math.round(channel / 255)).join('');
}

describe('the packer', () => {
  let first: Report;

  beforeAll(async () => {
    write('resources/colors.ts', `export const main = '#ff0000';`);
    // The first five pictures are sound and the last five fail, each in its own way: unfinished
    // markup, nothing to paint, text, a throw, and a filter of enormous size. main takes its
    // colour from another file, which the test of changed files relies on.
    write(
      'resources/Texture/Icon/pictures.ts',
      `import { main } from '../../colors';
       const picture = (svg: string, more = {}) => () => ({ width: 100, height: 80, svg, ...more });
       const rect = (color: string) => '<rect x="20" y="10" width="40" height="30" fill="' + color + '"/>';
       export default {
         main: picture(rect(main)),
         twin: picture(rect(main)),
         panel: picture(rect('#00ff00'), { slice: [10, 10, 10, 10] }),
         corner: picture(rect('#0000ff'), { box: [20, 10, 50, 40] }),
         mist: picture(rect('#ffffff'), { width: 3000, height: 2400, box: [0, 0, 100, 80] }),
         broken: picture('<rect x="'),
         empty: picture(''),
         wordless: picture('<text y="20">Seal <tspan>獬</tspan></text>'),
         throws: () => { throw new Error('no paint'); },
         deadly: picture('<filter id="f" width="1e9" height="1e9"><feGaussianBlur stdDeviation="1e9"/></filter><rect filter="url(#f)" width="9" height="9"/>'),
       };`,
    );
    write('resources/Texture/Icon/drawn.svg', `<svg viewBox="0 0 100 80">${square('#ffff00')}</svg>`);
    write(
      'resources/spine/Role/doll.ts',
      `export default () => ({
         skeleton: { bones: [{ name: 'root' }], slots: [], skins: [], animations: { idle: {} } },
         pictures: { 'arm/left': { width: 60, height: 60, svg: '<circle cx="30" cy="30" r="9" fill="#00ffff"/>' } },
       });`,
    );
    write('resources/spine/Role/shared.ts', 'export const length = 3;');
    write(
      'resources/config/game/Language.ts',
      `export default {
         gk_level_map_1: { zh: '斩妖', zh_tw: '斬妖', en: 'Slay' },
         other: { zh: '妖狻', zh_tw: '，', en: 'ሀ' },
       };`,
    );
    // This character stands in the code and in no language table, yet the full fonts of the
    // languages need it.
    write('src/clock.ts', `export const unit = '时';`);
    first = await pack();
  }, 60_000);
  afterAll(() => rmSync(project, { recursive: true }));

  it('puts every sound drawing where the manifest says', async () => {
    const names = ['corner', 'drawn', 'main', 'mist', 'panel', 'twin'].map(name => `Texture/Icon/${name}`);
    expect(Object.keys(first.manifest.pictures).sort()).toEqual(names);
    // A box stretches a part of the drawing over the whole picture. corner shows 50 by 40 units as
    // 100 by 80, so its square covers 0, 0 to 80, 60. mist shows 100 by 80 as 3000 by 2400, so its
    // square begins at 600, 300 and ends at 1800, 1200.
    for (const [name, x, y, color] of [
      ['main', 21, 11, '1001'],
      ['main', 59, 39, '1001'],
      ['drawn', 59, 39, '1101'],
      ['panel', 59, 39, '0101'],
      ['panel', 5, 5, '0000'],
      ['corner', 1, 1, '0011'],
      ['corner', 79, 59, '0011'],
      ['mist', 602, 302, '1111'],
      ['mist', 1790, 1190, '1111'],
    ] as const) {
      expect(await colorAt(first, `Texture/Icon/${name}`, x, y), `${name} at ${x}, ${y}`).toBe(color);
    }
  });

  it('cuts empty edges, but not of stretched pictures, and paints twins once', () => {
    const { main, twin, panel } = Object.fromEntries(
      Object.entries(first.manifest.pictures).map(([name, info]) => [path.basename(name), info]),
    );
    // The square of 40 by 30 units takes 80 by 60 pixels, two for a unit, while width and height
    // keep the size of the whole picture.
    expect(main).toMatchObject({
      width: 100,
      height: 80,
      offset: [20, 10],
      frame: [expect.any(Number), expect.any(Number), 80, 60],
    });
    // Equal in atlas and frame too, which means that both names point to the same pixels.
    expect(twin).toEqual(main);
    // A picture with a slice keeps its empty edges, since the slice is measured from them: 100 by
    // 80 units stay 200 by 160 pixels.
    expect(panel).toMatchObject({ slice: [10, 10, 10, 10], frame: [expect.any(Number), expect.any(Number), 200, 160] });
    expect(panel.offset).toBeUndefined();
  });

  it('lists a figure with its data and the sheets of its parts', () => {
    const { data, atlases } = first.manifest.skeletons['spine/Role/doll'];
    const skeleton = JSON.parse(readFileSync(path.join(project, 'build/resources', data[0]), 'utf8'));
    expect(skeleton.animations).toEqual({ idle: {} });
    expect(atlases).toEqual([skeleton.pictures['spine/Role/doll/arm/left'].atlas]);
  });

  it('cuts the fonts to what each language shows, and first of all to the letters of the first screens', async () => {
    const words = async (font: string, family: string) => {
      const found: number[] = [];
      // A family may be spread over several files, so the characters of all of them are gathered.
      // Each is turned into plain TrueType first, for charactersOf to read.
      for (const { data } of first.manifest.fonts[font].filter(it => it.family === family)) {
        const unpacked = path.join(project, `${path.basename(data)}.ttf`);
        await convertFont({
          from: path.join(project, 'build/resources', data),
          to: unpacked,
          targetFormat: 'truetype',
          text: null,
        });
        found.push(...charactersOf(readFileSync(unpacked)));
      }
      // ASCII is left out. The sort compares the numbers as text, which gives their true order
      // here because the expected characters all have five decimal digits, from 22934 to 65292.
      return String.fromCodePoint(...found.filter(character => character > 0x7f).sort());
    };
    // The small font holds just the letters of gk_level_map_1; the full one adds those of the
    // other text and of the code.
    expect(await words('font/mavu', 'title')).toBe('妖斩');
    expect(await words('font/mavu/all', 'title')).toBe('妖斩时狻');
    expect(await words('font/mavu_zh_tw/all', 'title')).toBe('妖斬时，');
    expect(await words('font/mavu_en/all', 'story')).toBe('时');
  });

  it('names each broken drawing, even one that ends the rasteriser, and characters without a font', () => {
    // A fault begins with the name of what failed, up to the colon. That the whole list is there
    // shows that the pack went on after the drawing that ended the rasteriser.
    const named = first.faults.map(fault => fault.split(':')[0]).sort();
    expect(named.filter(name => name.startsWith('Texture'))).toEqual(
      ['broken', 'deadly', 'empty', 'throws', 'wordless'].map(name => `Texture/Icon/${name}`),
    );
    expect(first.faults).toContain('font/mavu_en: no title font has ሀ');
  });

  it('draws again only what depends on a changed file', async () => {
    write(
      'resources/Texture/Icon/pictures.ts',
      `import { main } from '../../colors';
      export default { main: () => ({ width: 9, height: 9, svg: '<rect width="9" height="9" fill="' + main + '"/>' }) };`,
    );
    // The new main is drawn, while the untouched svg and the figure are not. With nothing changed,
    // the next pack draws nothing.
    expect((await pack()).drawn).toBe(1);
    expect((await pack()).drawn).toBe(0);
    // pictures.ts itself stays as it is; its import alone must cause main to be drawn again, now
    // in blue.
    write('resources/colors.ts', `export const main = '#0000ff';`);
    const changed = await pack();
    expect(changed.drawn).toBe(1);
    expect(await colorAt(changed, 'Texture/Icon/main', 4, 4)).toBe('0011');
  }, 30_000);

  it('waits for nobody who was stopped, also when another process has his number by now', async () => {
    const lock = path.join(project, 'build/cache/lock');
    // The number in the lock is that of this very process, which is alive, so the number alone
    // cannot show that the owner has gone. The age has to: the file is dated back to 1970. Nothing
    // has changed since the last pack, hence 0 drawn.
    writeFileSync(lock, String(process.pid));
    utimesSync(lock, 0, 0);
    expect((await pack()).drawn).toBe(0);
  });

  it('says why it can write nothing', async () => {
    // The folder is missing, so the lock can never be made; take must reject with the reason and
    // not go on waiting.
    await expect(Lock.take(path.join(project, 'nowhere/lock'))).rejects.toThrow('no such file');
  });
});
