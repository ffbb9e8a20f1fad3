import { brass, roundBox } from './kit';
import { clip, fill, ink, linear, place, radial } from './paint';

/** Grounds for the pictures of abilities, and the way in which a picture is put together from motifs. */

/** Centre and edge of a ground. */
const grounds = {
  gold: ['#ffd06a', '#a8501e'],
  red: ['#ff8a6a', '#8a1836'],
  ember: ['#ffa04a', '#8a2430'],
  violet: ['#b89aff', '#3d2390'],
  blue: ['#8ac0ff', '#1f3a98'],
  jade: ['#7ff0c0', '#0e5a5e'],
  teal: ['#7fe8f0', '#155078'],
  night: ['#7a76d0', '#221c5c'],
  earth: ['#e8c08a', '#5f3628'],
  steel: ['#dfe8fa', '#4a5690'],
} as const;
export type Ground = keyof typeof grounds;

/** A round brass badge, 100 across around 0,0. What stands on it may reach a little over the rim. */
export function roundEmblem(ground: Ground, art: string): string {
  const [centre, edge] = grounds[ground];
  const metal = linear(brass);
  const floor = radial(
    [
      [0, centre],
      [1, edge],
    ],
    [0.5, 0.4, 0.65],
  );
  return (
    `${metal.definition}${floor.definition}<circle r="49" fill="${ink}"/><circle r="46" fill="${metal.url}"/>` +
    `<circle r="40.5" fill="${floor.url}" stroke="${ink}" stroke-width="2.5"/>` +
    fill('M-30,-20A36,36 0 0 1 30,-20A46,46 0 0 0 -30,-20Z', '#fff', 0.28) +
    place(0, 0, 0, 0.76, art)
  );
}

/** A small square for states that show above a head: harmful ones have a dark ground and a red rim. */
export function squareEmblem(ground: Ground, rim: string, art: string): string {
  const [centre, edge] = grounds[ground];
  const floor = radial(
    [
      [0, centre],
      [1, edge],
    ],
    [0.5, 0.4, 0.75],
  );
  return (
    `${floor.definition}<path d="${roundBox(-46, -46, 92, 92, 20)}" fill="${rim}" stroke="${ink}" stroke-width="7"/>` +
    clip(roundBox(-40, -40, 80, 80, 15), `<path d="M-40,-40H40V40H-40Z" fill="${floor.url}"/>`) +
    place(0, 0, 0, 0.8, art)
  );
}

/** A motif made smaller, moved and turned. */
export const set = (motif: string, scale: number, x = 0, y = 0, turn = 0) => place(x, y, turn, scale, motif);

/** The thing itself, and at its lower right what happens to it. */
export const withMark = (thing: string, mark: string) => set(thing, 0.88, -7, -6) + set(mark, 0.56, 24, 24);
