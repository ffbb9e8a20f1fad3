import type { Picture, Pictures } from '#drawing/Picture';
import { chance, clip, fill, inDrawing, line, linear, type Material, place } from '#drawing/paint';
import { cloud, mist, moon, peaks, range, stars, wrapped } from '#drawing/scenery';

/**
 * A place to fight in is a row of strips that repeat themselves and pass by at different speeds. Between 600 and 900,
 * where figures stand, everything stays quiet and rather dark.
 */
export interface Region {
  /** Stands still: the night itself. 1200 wide. */
  sky: () => string;
  /** What lies far away, with a clear sky above. */
  far: () => string;
  middle: () => string;
  /** The ground, and the dark bank before it on which the cards lie. */
  near: () => string;
  /** What stands before it, close to the eye; see `shadows`. */
  front: () => string;
  /** A door that demons step out of, with its foot in the middle at 0,0. */
  door?: (open: boolean) => string;
}

export const width = 1500;
export const height = 1334;
/** The line on which figures stand. */
export const ground = 900;
const skyWidth = 1200;
/** The colour in which everything ends below. */
const night = '#0a0b28';

/** The pictures of a region, as the levels name them. */
export function regionPictures({ sky, far, middle, near, front, door }: Region): Pictures {
  const pictures: Pictures = {
    sky: () => ({ width: skyWidth, height, svg: sky(), density: 1 }),
    far: strip(far),
    middle: strip(() => clip(aboveGround, middle())),
    near: strip(near),
    // What is so close to the eye may be a little blurred.
    front: () => ({ width, height, svg: shadows(front()), density: 0.6 }),
  };
  if (!door) return pictures;
  const gate = (open: boolean) => (): Picture => ({
    width: 260,
    height: 300,
    box: [-130, -290, 260, 300],
    svg: door(open),
  });
  return { ...pictures, door: gate(false), door_open: gate(true) };
}

/** The middles of other places that lie in a region, by their key in the table `gk_level_map`. */
export const placePictures = (places: Record<number, () => string>): Pictures =>
  Object.fromEntries(Object.entries(places).map(([place, draw]) => [place, strip(() => clip(aboveGround, draw()))]));

/** Below, the ground hides everything. */
const aboveGround = `M0,0H${width}V${ground + 20}H0Z`;

const strip = (draw: () => string) => (): Picture => ({ width, height, svg: draw(), density: 1 });

type Colours = readonly string[];

/** The moon that never sets, over the pink rim of the day that is locked out. */
export function nightSky([top, high, low, haze, rim]: Colours, seed: number, clouds = '#8f9cf0'): string {
  const night = linear([
    [0, top],
    [0.28, high],
    [0.48, low],
    [0.6, haze],
    [0.7, rim],
    [1, rim],
  ]);
  return (
    `${night.definition}<rect width="${skyWidth}" height="${height}" fill="${night.url}"/>` +
    stars(seed, 80, skyWidth, 520) +
    place(500, 340, 0, 0.95, moon()) +
    zenith(top) +
    place(390, 430, 0, 1.2, cloud(clouds, 0.7)) +
    place(690, 300, 0, 0.8, cloud(clouds, 0.55)) +
    place(950, 250, 0, 1.3, cloud(clouds, 0.45)) +
    place(180, 230, 0, 1, cloud(clouds, 0.45))
  );
}

/** Tall screens show more sky above the picture, all in one colour: whatever shines or stands up there fades into it. */
export function zenith(colour: string): string {
  const veil = linear([
    [0, colour],
    [0.1, colour],
    [1, colour, 0],
  ]);
  return `${veil.definition}<rect width="${skyWidth}" height="210" fill="${veil.url}"/>`;
}

interface Hills {
  seed: number;
  count: number;
  base: number;
  height: number;
  width: number;
  steepness?: number;
  colours: readonly [top: string, foot: string, rim: string];
}

/** A chain of hills that gets paler towards its foot. */
export const hills = ({ colours, ...shape }: Hills) =>
  range(peaks(width, shape), colours, shape.base - shape.height, shape.base);

export const haze = (y: number, thickness: number, colour: string, opacity: number) =>
  mist(y, thickness, width, colour, opacity);

/** Sets something at each place, and once more where it sticks out over an end of the strip. */
export const along = (
  places: readonly (readonly [x: number, scale: number])[],
  reach: number,
  draw: (i: number) => string,
  y = ground,
) => places.map(([x, scale], i) => wrapped(x, reach * scale, width, at => place(at, y, 0, scale, draw(i)))).join('');

/** Scatters small things over the strip. */
export function scatter(
  seed: number,
  count: number,
  reach: number,
  draw: (x: number, next: () => number, i: number) => string,
): string {
  const next = chance(seed);
  return Array.from({ length: count }, (_, i) => {
    const x = Math.round(next() * width);
    const start = Math.floor(next() * 1e9);
    return wrapped(x, reach, width, at => draw(at, chance(start), i));
  }).join('');
}

interface Floor {
  /** Far edge, middle and near edge of the ground. */
  surface: Colours;
  /** What lies on it, drawn between `ground` and `ground` + 100. */
  marks: string;
  /** The step down to the bank: light edge and dark face. */
  kerb: readonly [string, string];
  bank: Colours;
  /** What grows or lies along the edge of the bank. */
  edge: string;
}

/** The ground and the bank. */
export function floor({ surface, marks, kerb, bank, edge }: Floor): string {
  const top = linear([
    [0, surface[0]],
    [0.25, surface[1]],
    [1, surface[2]],
  ]);
  const slope = linear(
    [
      [0, bank[0]],
      [0.2, bank[1]],
      [1, night],
    ],
    [0, ground + 100, 0, height],
    inDrawing,
  );
  let rim = `M-20,${ground + 108}`;
  for (let x = -20; x <= width + 20; x += 20) {
    const swell = 6 * Math.sin((x * 2 * Math.PI * 4) / width) + 4 * Math.sin((x * 2 * Math.PI * 13) / width);
    rim += `L${x},${(ground + 108 + swell).toFixed(1)}`;
  }
  return (
    `${top.definition}${slope.definition}<rect y="${ground}" width="${width}" height="130" fill="${top.url}"/>${marks}` +
    `<rect y="${ground + 84}" width="${width}" height="6" fill="${kerb[0]}"/><rect y="${ground + 90}" width="${width}" height="30" fill="${kerb[1]}"/>` +
    `<path d="${rim}V${height}H-20Z" fill="${slope.url}" stroke="#12112e" stroke-width="5"/>${edge}`
  );
}

/** Things against the light, so close to the eye that they are nearly one with the night; it swallows their feet. */
export function shadows(things: string): string {
  const depth = linear(
    [
      [0, night, 0],
      [1, night],
    ],
    [0, height - 120, 0, height],
    inDrawing,
  );
  return `${darkened(things)}${depth.definition}<rect y="${height - 120}" width="${width}" height="120" fill="${depth.url}"/>`;
}

/** A drawing with its colours mixed into the night. Its gradients get other names: the same thing may stand in the light beside it. */
function darkened(drawing: string): string {
  const mix = (channel: string, i: number) => {
    const dark = Number.parseInt(night.slice(1 + 2 * i, 3 + 2 * i), 16);
    const mixed = Math.round(dark + (Number.parseInt(channel, 16) - dark) * 0.24);
    return mixed.toString(16).padStart(2, '0');
  };
  return drawing
    .replace(/"#(..)(..)(..)"/g, (_, ...colour) => `"#${colour.slice(0, 3).map(mix).join('')}"`)
    .replace(/(id="|url\(#)/g, '$1dark');
}

/** Blades of grass along the bank. */
export const grass = (seed: number, colours: Colours, tall = 28) =>
  scatter(seed, 130, 30, (x, next, i) => {
    const foot = ground + 114 + next() * 10;
    const blade = 12 + next() * tall;
    const bend = (next() - 0.5) * 26;
    return fill(
      `M${x - 5},${foot}Q${x + bend * 0.3},${foot - blade * 0.6} ${x + bend},${foot - blade}Q${x + bend * 0.5 + 4},${foot - blade * 0.4} ${x + 5},${foot}Z`,
      colours[i % colours.length],
    );
  });

/** Slabs in rows that grow towards the eye. */
export function slabs(seed: number, colours: Colours, light: string, opacity = 0.75): string {
  const next = chance(seed);
  const rows: [top: number, height: number, count: number][] = [
    [4, 13, 16],
    [20, 19, 12],
    [42, 27, 9],
    [72, 12, 7],
  ];
  return rows
    .flatMap(([top, tall, count], row) =>
      Array.from({ length: count }, (_, i) => {
        const size = width / count;
        const x = i * size + (row % 2 ? size / 2 : 0) + next() * 14;
        const colour = colours[Math.floor(next() * colours.length)];
        return wrapped(x + size / 2, size, width, at => {
          const left = at - size / 2 + 3;
          return (
            `<rect x="${left}" y="${ground + top}" width="${size - 6}" height="${tall}" rx="5" fill="${colour}" fill-opacity="${opacity}"/>` +
            line(`M${left + 8},${ground + top + 2.5}H${left + size - 18}`, 2.5, light, 0.4)
          );
        });
      }),
    )
    .join('');
}

/** Stone, wood and iron for things that stand in the half dark. */
export const dim = {
  stone: ['#8f93d0', '#5b5f9f', '#30346e'],
  wood: ['#8a6a94', '#553f6e', '#2c2048'],
  iron: ['#7a80b0', '#454a7c', '#23264e'],
  cloth: ['#dfe6f6', '#9aa6cc', '#5a6498'],
  red: ['#e0607a', '#9a3050', '#551838'],
} as const satisfies Record<string, Material>;

export const outline = '#1d1a48';
