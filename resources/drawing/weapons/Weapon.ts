import { fill, glow, ink, line, linear, paint, place } from '#drawing/paint';

/** A weapon as the hero holds it: the grip at 0,0, blade or paper pointing up, drawn for a figure 330 high. */
export interface Weapon {
  element: Element;
  /** The box that its icon fills at every quality: left, top, right, bottom. */
  reach: readonly [number, number, number, number];
  /** An icon shows a long shaft shortened. */
  draw: (quality: number, asIcon?: boolean) => string;
}

export type Element = 'metal' | 'wood' | 'water' | 'fire' | 'earth';

/** The light that an element sheds: bright, then full. */
export const elementLight: Record<Element, readonly [string, string]> = {
  metal: ['#ffffff', '#b9d2ff'],
  wood: ['#e6ffb8', '#5fe08a'],
  water: ['#d9fbff', '#4fb4ff'],
  fire: ['#ffe98a', '#ff7a2e'],
  earth: ['#fff3b0', '#f0b23a'],
};

/** What a weapon gains with its quality; each part appears at its own quality and stays. */
export interface Honours {
  /** The outer shape, for the glow and the coloured edge. */
  silhouette: string;
  /** 2, blessed: a red cord, usually with a tassel. */
  cord: string;
  /** 3, awakened: a line that glows. */
  vein: string;
  /** 4, warding: metal fittings. */
  fittings: string;
  /** 5, quelling: a gem. */
  gem: readonly [x: number, y: number, size: number];
  /** 8, Cinnabar: three signs, from the first place to the last. */
  signs: readonly [from: readonly [number, number], to: readonly [number, number], size: number];
}

/** Dresses the bare `body` for its quality. 6 adds a glow around it, 7 an edge of two colours, 8 one of all colours. */
export function honour(quality: number, element: Element, body: string, honours: Honours): string {
  const [bright, full] = elementLight[element];
  return (
    (quality >= 6 ? aura(honours.silhouette, full, quality) : '') +
    (quality >= 7 ? edge(honours.silhouette, quality === 7 ? [bright, full, '#ffe27a'] : rainbow) : '') +
    body +
    (quality >= 3
      ? line(honours.vein, 5, full, 0.7) + line(honours.vein, 2.2, quality === 8 ? '#ffe2d0' : bright)
      : '') +
    (quality >= 8 ? cinnabarSigns(honours.signs) : '') +
    (quality >= 4 ? honours.fittings : '') +
    (quality >= 2 ? honours.cord : '') +
    (quality >= 5 ? gemStone(honours.gem, element, quality) : '')
  );
}

const rainbow = ['#ffe46a', '#ff6ad0', '#a05aff', '#49d6ff'];

const aura = (silhouette: string, colour: string, quality: number) =>
  (quality === 6 ? [34, 24, 17] : [40, 30, 22])
    .map(
      width =>
        `<path d="${silhouette}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" stroke-opacity=".2"/>`,
    )
    .join('');

function edge(silhouette: string, colours: readonly string[]): string {
  const tone = linear(
    colours.map((colour, i) => [i / (colours.length - 1), colour] as const),
    [0, 0, 0.4, 1],
  );
  return `${tone.definition}<path d="${silhouette}" fill="none" stroke="${tone.url}" stroke-width="17" stroke-linejoin="round"/>`;
}

/** The signs of the red line that kept the demons asleep. */
function cinnabarSigns([from, to, size]: Honours['signs']): string {
  const strokes = ['M-5,-6H5M0,-6V6M-5,6H5', 'M-5,-6C6,-8 6,0 -3,1C-6,5 5,4 3,9', 'M-5,-3H5M-5,3H5M0,-8V8'];
  return strokes
    .map((stroke, i) => {
      const x = from[0] + ((to[0] - from[0]) * i) / 2;
      const y = from[1] + ((to[1] - from[1]) * i) / 2;
      return place(x, y, 0, size, line(stroke, 4.6, '#ffd9a8', 0.5) + line(stroke, 2.6, '#e0202c'));
    })
    .join('');
}

function gemStone([x, y, size]: Honours['gem'], element: Element, quality: number): string {
  const stone = { metal: 'violet', wood: 'green', water: 'blue', fire: 'red', earth: 'jade' } as const;
  const shine = quality >= 6 ? glow(0, 0, 20, elementLight[element][1], 0.6) : '';
  return place(
    x,
    y,
    0,
    size,
    shine +
      paint('M0,-9L8,-3L8,4L0,10L-8,4L-8,-3Z', stone[element], { outline: 3, size: 0.3, moon: false }) +
      fill('M-4,-2L0,-6L3,-3L-1,1Z', '#fff', 0.75),
  );
}

/** A red cord wound around a grip between two heights. */
export function windings(width: number, top: number, bottom: number): string {
  let turns = '';
  for (let y = top; y < bottom; y += 7) turns += `M${-width},${y + 4}L${width},${y}`;
  return line(turns, 6, ink) + line(turns, 3.4, '#e8453a');
}

/** A tassel that hangs from 0,0. */
export const tassel = (of: 'red' | 'orange' | 'teal' = 'red', length = 34) =>
  line('M0,-8V4', 5, ink) +
  line('M0,-8V4', 2.4, '#ff9a7a') +
  paint(
    `M-4,6C-7,${length * 0.5} -9,${length * 0.8} -9,${length}L-4,${length - 4}L0,${length + 3}L4,${length - 4}L9,${length}C9,${length * 0.8} 7,${length * 0.5} 4,6Z`,
    of,
    {
      outline: 3,
      size: 0.35,
      moon: false,
    },
  ) +
  paint('M-5,2h10v7h-10Z', 'gold', { outline: 2.5, size: 0.2, moon: false });

/** A cash coin around 0,0. */
export const coin = (radius: number) =>
  paint(`M0,${-radius}a${radius},${radius} 0 1 0 .1,0Z`, 'gold', { outline: 3.6, size: radius / 34, moon: false }) +
  `<circle r="${radius * 0.66}" fill="none" stroke="#a65a22" stroke-width="${radius * 0.13}"/>` +
  `<rect x="${-radius * 0.28}" y="${-radius * 0.28}" width="${radius * 0.56}" height="${radius * 0.56}" fill="${ink}"/>`;
