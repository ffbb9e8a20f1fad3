import { chance, fill, glow, ink, paint } from '#drawing/paint';
import type { Motion } from '#drawing/rig/Motion';
import { type PartPlace, type Thing, thing } from '#drawing/rig/plans/thing';
import type { Part, Rig } from '#drawing/rig/Rig';

const PIECES = 16;
const LENGTH = 900;

const coin = () => paint('M0,-17a17,17 0 1 0 .1,0Z', 'gold', { outline: 4, size: 0.4 }) + fill('M-5,-5H5V5H-5Z', ink);
const spark = (colour: string) => () =>
  glow(0, 0, 26, colour, 0.8) + fill('M0,-20L4,-4L20,0L4,4L0,20L-4,4L-20,0L-4,-4Z', '#fff');
const flash = (colour: string) => () => glow(0, 0, 190, colour, 0.9) + glow(0, 0, 90, '#ffffff', 1);

/** Coins and sparks that fly out of an opened chest, one animation for each colour of light. */
export function lootBurst(colours: Record<string, string>, scale: number): Rig<Thing<string>> {
  const pieces = Array.from({ length: PIECES }, (_, i) => `piece${i + 1}`);
  const body = thing<string>({
    root: [null, 0, 0],
    flash: ['root', 0, -110],
    ...Object.fromEntries(pieces.map(name => [name, ['root', 0, -110] as const])),
  });
  const lights = Object.entries(colours);
  const parts: Record<string, Part> = {
    flash: part('flash', Object.fromEntries(lights.map(([name, colour]) => [name, flash(colour)]))),
  };
  for (const [i, name] of pieces.entries()) {
    parts[name] = part(
      name,
      i % 2 ? { coin } : Object.fromEntries(lights.map(([light, colour]) => [light, spark(colour)])),
    );
  }
  return {
    ...body,
    scale,
    faces: 'right',
    parts,
    order: `flash ${pieces.join(' ')}`,
    motions: Object.fromEntries(lights.map(([name], i) => [name, flight(name, pieces, chance(i + 7))])),
    density: 1,
  };
}

const part = (bone: string, pictures: Part['pictures']): Part => ({ bone, show: null, pictures });

/** The lid opens after 340 ms; every piece takes its own arc. */
function flight(light: string, pieces: string[], random: () => number): Motion<Thing<string>> {
  const from = 340;
  const show: NonNullable<Motion<never>['show']> = {
    flash: [
      [0, null],
      [from - 30, light],
      [from + 260, null],
    ],
  };
  const fade: NonNullable<Motion<never>['fade']> = {
    flash: [
      [from - 30, 0.2],
      [from + 40, 1],
      [from + 260, 0],
    ],
  };
  const keys: Motion<Thing<string>>['keys'][number][] = [
    [from - 30, { flash: [0, 0, 0, 0.4, 0.4] }],
    [from + 120, { flash: [0, 0, 0, 1.2, 1.2] }, 'out'],
  ];
  pieces.forEach((piece, i) => {
    const side = ((i + 0.5) / pieces.length) * 2 - 1;
    const far = side * (130 + 90 * random());
    const high = 150 + 150 * random() * (1.2 - Math.abs(side));
    const end = from + 380 + 160 * random();
    const turn = i % 2 ? side * 300 : side * 90;
    const place = (x: number, y: number, turned: number, size: number): PartPlace => [x, y, turned, size, size];
    show[piece] = [
      [0, null],
      [from, i % 2 ? 'coin' : light],
      [end, null],
    ];
    fade[piece] = [
      [end - 140, 1],
      [end, 0],
    ];
    keys.push(
      [from, { [piece]: place(0, 0, 0, 0.3) }],
      [from + (end - from) * 0.5, { [piece]: place(far * 0.62, high, turn * 0.5, 1.1) }, 'out'],
      [end, { [piece]: place(far, high * 0.35, turn, 0.8) }, 'in'],
    );
  });
  return { ms: LENGTH, keys: keys.sort(([a], [b]) => a - b), show, fade };
}
