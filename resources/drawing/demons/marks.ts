import { fill, glow, ink, line, type Material, oval, paint, place } from '#drawing/paint';
import { type Part, part } from '#drawing/rig/Rig';

/** What makes a demon one: eyes that glow and a paper, a seal or a piece of metal that once held it. */

/** A torn talisman that hangs from 0,0; 48 wide and 92 long. */
export const talisman = (size: number, turn = 0) =>
  place(
    0,
    0,
    turn,
    size,
    paint('M-24,-6L24,-6L24,84L12,76L2,88L-10,78L-24,86Z', 'paper', {
      outline: 4.5,
      size: 0.6,
      inside:
        fill('M-24,-6h48v9h-48Z', '#d93a33') +
        line('M-12,14H12M0,14V30M-13,32C8,26 12,42 -6,46C-12,52 12,52 8,62M0,62v12', 4.2, '#c42a35'),
    }),
  );

/** A slanted eye without a white, 42 wide; `flip` -1 is the other one. */
export const slit = (x: number, y: number, flip: 1 | -1, colour: string, size = 1, pupil = true) =>
  place(
    x,
    y,
    0,
    [flip * size, size],
    glow(0, 4, 44, colour, 0.6) +
      `<path d="M-21,-5C-8,-2 8,2 21,11C10,21 -17,19 -21,-5Z" fill="${colour}" stroke="${ink}" stroke-width="4" stroke-linejoin="round"/>` +
      (pupil ? oval(2, 8, 5, 5.5, ink) : ''),
  );

/** A round brass coin with a square hole, as a tag or weight. */
export const coin = (x: number, y: number, radius: number) =>
  place(
    x,
    y,
    0,
    radius / 12,
    paint('M0,-12a12,12 0 1 0 .1,0Z', 'gold', { outline: (4.5 * 12) / radius, size: 0.4 }) +
      fill('M-3.6,-3.6h7.2v7.2h-7.2Z', ink),
  );

/** Its light in the night around it, on a bone. */
export const aura = (bone: string, x: number, y: number, radius: number, colour: string, opacity: number): Part => ({
  ...part(bone, () => glow(x, y, radius, colour, opacity)),
  soft: true,
});

/** The lower link of a limb: the light stays on the upper one. */
export const lowerLink = ([, base, shade]: Material): Material => [base, base, shade];
