import { bounds } from './bounds';

/**
 * The brush of the game: every figure, prop and ornament is a closed shape with an ink outline, a gradient, one hard
 * shade and two thin rim lights. Light comes from the front and top, which is the top right: figures face right.
 */

export type Material = readonly [light: string, base: string, shade: string];

/** Outlines, pupils and text outlines. Never pure black. */
export const ink = '#1a1230';

export const materials = {
  skin: ['#ffe9cf', '#fbd0a6', '#d98f78'],
  hair: ['#4b4f86', '#2b2b52', '#17152f'],
  saffron: ['#ffdf7a', '#f6b23a', '#c9702c'],
  indigo: ['#5673c4', '#33458e', '#1e2659'],
  cream: ['#fffaea', '#f2e4c6', '#bba59c'],
  red: ['#ff7a55', '#d93a33', '#8d1c37'],
  gold: ['#fff0a8', '#f0b940', '#a65a22'],
  steel: ['#ffffff', '#bfd4ea', '#6d7fae'],
  iron: ['#eef3ff', '#8fa0c8', '#3f4a80'],
  wood: ['#b9774a', '#7d4530', '#452335'],
  leather: ['#e9ad74', '#a0603c', '#542a34'],
  jade: ['#b4ffd9', '#3fcf9a', '#14766f'],
  teal: ['#8ff3e6', '#2fb3b0', '#14606f'],
  green: ['#e2ffb8', '#5cc45a', '#17695a'],
  paper: ['#fff3bd', '#f7d56a', '#c98a3a'],
  orange: ['#ffe9a0', '#ff8f36', '#ac3328'],
  pink: ['#ffe2ee', '#ff8fae', '#b23a6c'],
  purple: ['#d7a3ff', '#8c4fd6', '#48268a'],
  violet: ['#f3d2ff', '#a658ec', '#4a2099'],
  blue: ['#d4f4ff', '#3fa2f2', '#1b3f9e'],
  dark: ['#5a4a78', '#332a52', '#1d1636'],
  ghost: ['#f2fffb', '#bfe6ea', '#6a8fbd'],
  hide: ['#c85a72', '#7e2c58', '#351040'],
  horn: ['#fff2d0', '#d9b98a', '#7c5560'],
  bone: ['#fffbe9', '#e8dcc0', '#a08a8a'],
  white: ['#ffffff', '#f3efff', '#a9a3d6'],
  fox: ['#fff0d8', '#ff9d4a', '#cc4f3a'],
  rock: ['#8f93d0', '#5b5f9f', '#30346e'],
} satisfies Record<string, Material>;

export type MaterialName = keyof typeof materials;

export const material = (of: MaterialName | Material): Material => (typeof of === 'string' ? materials[of] : of);

type Shift = readonly [x: number, y: number];

export interface Look {
  /** Width of the outline: 5 for a figure drawn 330 units high, 0 for none. */
  outline?: number;
  outlineColour?: string;
  /** Size of the shape against a figure's torso; shade and rim lights shrink with it. */
  size?: number;
  /** The hard shade is what the shape does not share with its own copy moved by this. */
  shade?: Shift | false;
  shadeOpacity?: number;
  /** The warm light on the front edge. */
  rim?: Shift | false;
  rimColour?: string;
  rimOpacity?: number;
  /** The cool moonlight on the back edge. */
  moon?: Shift | false;
  moonOpacity?: number;
  /** Where the gradient reaches the base colour, 0 to 1; `deep` lets it go on to the shade colour. */
  middle?: number;
  deep?: boolean;
  /** Markup cut to the shape: `under` the shade, or `inside` above it and below the rim lights. */
  under?: string;
  inside?: string;
  /** The shape is one link of a limb that bends: see `drawPass`. */
  joined?: boolean;
}

/** Paints a closed path that does not cross itself. */
export function paint(path: string, of: MaterialName | Material, look: Look = {}): string {
  const { outline = 5, outlineColour = ink, size = 1, shadeOpacity = 0.85, middle = 0.55 } = look;
  const border =
    outline &&
    `<path d="${path}" fill="${outlineColour}" stroke="${outlineColour}" stroke-width="${round(outline * 2)}" stroke-linejoin="round"/>`;
  if (pass === 'outline') return look.joined ? border || '' : '';

  const [light, base, dark] = material(of);
  const { shade = [7 * size, -9 * size], moon = [2.4 * size, 0], rim = [-2.6 * size, 3.2 * size] } = look;
  const colour = linear(
    [
      [0, light],
      [middle, base],
      [1, look.deep ? dark : base],
    ],
    [0.65, 0, 0.35, 1],
  );
  return (
    (border && !(pass === 'colour' && look.joined) ? border : '') +
    clip(
      path,
      `<path d="${path}" fill="${colour.url}"/>` +
        (look.under ?? '') +
        (shade ? crescent(path, shade, dark, shadeOpacity) : '') +
        (look.inside ?? '') +
        (moon ? crescent(path, moon, '#8fb6ff', look.moonOpacity ?? 0.6) : '') +
        (rim ? crescent(path, rim, look.rimColour ?? '#fff6d8', look.rimOpacity ?? 0.8) : ''),
      colour.definition,
    )
  );
}

/** What a shape does not share with its own copy moved by `shift`; to be drawn inside a `clip` of the same path. */
export function crescent(path: string, [x, y]: Shift, colour: string, opacity = 1): string {
  // The rasteriser pays for the size of the outer box, so it is drawn close around the shape.
  const [left, top, right, bottom] = bounds(path);
  const gap = Math.abs(x) + Math.abs(y) + 4;
  const box = `M${round(left - gap)} ${round(top - gap)}H${round(right + gap)}V${round(bottom + gap)}H${round(left - gap)}Z`;
  return `<path transform="translate(${round(x)} ${round(y)})" fill-rule="evenodd" fill="${colour}" fill-opacity="${opacity}" d="${box} ${path}"/>`;
}

export function line(path: string, width = 3, colour = ink, opacity = 1): string {
  if (pass === 'outline') return '';
  return `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${faded('stroke', opacity)}/>`;
}

/** A flat area without outline or light. */
export function fill(path: string, colour: string, opacity = 1): string {
  return pass === 'outline' ? '' : `<path d="${path}" fill="${colour}"${faded('fill', opacity)}/>`;
}

export function oval(x: number, y: number, rx: number, ry: number, colour: string, opacity = 1): string {
  if (pass === 'outline') return '';
  return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${colour}"${faded('fill', opacity)}/>`;
}

/** A soft round light. */
export function glow(x: number, y: number, radius: number, colour: string, opacity = 0.9): string {
  if (pass === 'outline') return '';
  const light = radial([
    [0, colour, opacity],
    [0.35, colour, opacity * 0.45],
    [1, colour, 0],
  ]);
  return `${light.definition}<circle cx="${x}" cy="${y}" r="${radius}" fill="${light.url}"/>`;
}

/** Moves, turns (degrees, clockwise) and scales a drawing around its own 0,0. */
export function place(x: number, y: number, turn: number, scale: number | Shift, inner: string): string {
  const [scaleX, scaleY] = typeof scale === 'number' ? [scale, scale] : scale;
  const moves = [
    (x || y) && `translate(${round(x)} ${round(y)})`,
    turn && `rotate(${round(turn)})`,
    (scaleX !== 1 || scaleY !== 1) && `scale(${round(scaleX)} ${round(scaleY)})`,
  ].filter(Boolean);
  return `<g${moves.length ? ` transform="${moves.join(' ')}"` : ''}>${inner}</g>`;
}

/** Shows only what of `inner` lies inside the path. */
export function clip(path: string, inner: string, definitions = ''): string {
  const area = define(id => `<clipPath id="${id}"><path d="${path}"/></clipPath>`);
  return `${definitions}${area.definition}<g clip-path="${area.url}">${inner}</g>`;
}

type Stop = readonly [offset: number, colour: string, opacity?: number];

/** A gradient along a line through the shape's box (0 to 1), by default from top to bottom. */
export function linear(
  stops: readonly Stop[],
  [x1, y1, x2, y2]: readonly number[] = [0, 0, 0, 1],
  units = '',
): Definition {
  return define(
    id =>
      `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"${units}>${stops.map(stop).join('')}</linearGradient>`,
  );
}

export function radial(
  stops: readonly Stop[],
  [x, y, radius]: readonly number[] = [0.5, 0.5, 0.5],
  units = '',
): Definition {
  return define(
    id =>
      `<radialGradient id="${id}" cx="${x}" cy="${y}" r="${radius}"${units}>${stops.map(stop).join('')}</radialGradient>`,
  );
}

/** Gradients with this as `units` are measured in the drawing's own coordinates. */
export const inDrawing = ' gradientUnits="userSpaceOnUse"';

export interface Definition {
  definition: string;
  /** For fill="…", clip-path="…" or filter="…". */
  url: string;
}

/** The id comes from the content: the same drawing is the same text, wherever and whenever it is drawn. */
export function define(markup: (id: string) => string): Definition {
  const id = fingerprint(markup(''));
  return { definition: `<defs>${markup(id)}</defs>`, url: `url(#${id})` };
}

/** Repeatable chance for generated scenery: the same seed gives the same numbers between 0 and 1. */
export function chance(seed: number): () => number {
  let state = seed | 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

type Pass = 'whole' | 'outline' | 'colour';
let pass: Pass = 'whole';

/**
 * A limb that bends shows one outline around all its links: the outlines of the `joined` shapes are drawn first (pass
 * 'outline'), then everything else (pass 'colour').
 */
export function drawPass(which: Pass, part: () => string): string {
  pass = which;
  try {
    return part();
  } finally {
    pass = 'whole';
  }
}

export const round = (value: number) => Math.round(value * 1000) / 1000;

const faded = (what: 'fill' | 'stroke', opacity: number) =>
  opacity === 1 ? '' : ` ${what}-opacity="${round(opacity)}"`;

const stop = ([offset, colour, opacity = 1]: Stop) =>
  `<stop offset="${offset}" stop-color="${colour}"${opacity === 1 ? '' : ` stop-opacity="${round(opacity)}"`}/>`;

function fingerprint(text: string): string {
  let a = 0x811c9dc5;
  let b = 0x9e3779b9;
  for (let i = 0; i < text.length; i++) {
    const code = text.charCodeAt(i);
    a = Math.imul(a ^ code, 0x01000193);
    b = Math.imul(b ^ code, 0x85ebca6b) ^ (b >>> 13);
  }
  return `d${(a >>> 0).toString(36)}${(b >>> 0).toString(36)}`;
}
