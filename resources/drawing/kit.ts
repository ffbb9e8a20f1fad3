/*
 * Draws the building blocks of the screens as SVG strings: boards, paper, buttons, bars, item
 * frames and small marks. `linear` and `radial` give back a definition and a url, and both must
 * end up in the same output, or the path that names the url has no paint. Most boxes take the x
 * and y of their upper left corner, while the small marks are mostly drawn around 0,0 and moved by
 * the caller. `plate` is the base of the plaque and the spell card, and the two outline functions
 * are interchangeable because they share one signature. Within a string the later markup covers
 * the earlier.
 */
import { clip, fill, glow, inDrawing, ink, line, linear, type MaterialName, oval, paint, place, radial } from './paint';

/** The parts of every screen: lacquer, brass, paper and seals. Boards have scooped corners, what can be pressed round ones. */

type Stops = readonly (readonly [offset: number, colour: string, opacity?: number])[];
/**
 * Returns closed path data, not an element, so that one outline can serve for a fill, a stroke and
 * a clip.
 */
type Outline = (x: number, y: number, width: number, height: number, radius: number) => string;

/** Polished brass, top to bottom. */
export const brass: Stops = [
  [0, '#fff3b8'],
  [0.3, '#f3c250'],
  [0.62, '#b8742c'],
  [1, '#f0b940'],
];
const lacquer: Stops = [
  [0, '#4a2f74'],
  [1, '#2a1a52'],
];
export const plum: Stops = [
  [0, '#6a55b0'],
  [1, '#34266e'],
];

/**
 * Runs clockwise from the end of the upper left corner; the sweep flag 1 makes the arcs bulge
 * outwards, and 0 in the scooped box turns them inwards. The radius may be at most half the
 * shorter side, or the straight runs go backwards: with w 100 and r 20 the top runs from 20 to 80,
 * with r 60 it would run from 60 to 40.
 */
export const roundBox: Outline = (x, y, w, h, r) =>
  `M${x + r},${y}H${x + w - r}A${r},${r} 0 0 1 ${x + w},${y + r}V${y + h - r}A${r},${r} 0 0 1 ${x + w - r},${y + h}H${x + r}A${r},${r} 0 0 1 ${x},${y + h - r}V${y + r}A${r},${r} 0 0 1 ${x + r},${y}Z`;

/** Corners scooped inwards like a shop sign. */
const scoopedBox: Outline = (x, y, w, h, r) =>
  `M${x + r},${y}H${x + w - r}A${r},${r} 0 0 0 ${x + w},${y + r}V${y + h - r}A${r},${r} 0 0 0 ${x + w - r},${y + h}H${x + r}A${r},${r} 0 0 0 ${x},${y + h - r}V${y + r}A${r},${r} 0 0 0 ${x + r},${y}Z`;

/**
 * All fields may be left out; `plate` holds the defaults.
 */
interface Frame {
  floor?: Stops;
  shape?: Outline;
  radius?: number;
  /** Width of the brass rim. */
  rim?: number;
  rimStops?: Stops;
  /**
   * How far the ink shows beyond the box. The stroke is drawn twice as wide, since its inner half
   * disappears under rim and floor.
   */
  outline?: number;
  /**
   * A copy of the shape 6 units lower at 45 per cent. It needs room below the given box.
   */
  shadow?: boolean;
  /** Markup on the floor, cut to it. */
  inside?: string;
}

/** A plate with ink outline, brass rim and lacquer floor; outline and shadow lie outside the given box. */
export function plate(x: number, y: number, w: number, h: number, frame: Frame = {}): string {
  // Defaults replace only what is undefined, so a `rim` or `outline` of 0 is kept and means none,
  // as the ribbon of the spell card uses it.
  const {
    floor = lacquer,
    shape = scoopedBox,
    radius = 18,
    rim = 5,
    rimStops = brass,
    outline = 5,
    shadow = true,
  } = frame;
  const outer = shape(x, y, w, h, radius);
  // A round floor gets a radius smaller by the rim, so its arcs share their middle with the outer
  // ones and the brass keeps its width around the corner; a scooped floor keeps the full radius.
  // With radius 18 and rim 5 that is 13 against 18. The floor of 2 keeps a thick rim from pushing
  // the radius to zero or below.
  const inner = shape(x + rim, y + rim, w - 2 * rim, h - 2 * rim, Math.max(2, radius - (shape === roundBox ? rim : 0)));
  const metal = linear(rimStops);
  const ground = linear(floor);
  // From the back: shadow, ink, brass, floor, content. Without a rim the brass path and the ink
  // line around the floor are both left out, so the floor alone fills the box.
  return (
    metal.definition +
    ground.definition +
    (shadow
      ? `<path d="${shape(x, y + 6, w, h, radius)}" fill="#0a0620" stroke="#0a0620" stroke-width="${outline * 2}" opacity=".45"/>`
      : '') +
    `<path d="${outer}" fill="${ink}" stroke="${ink}" stroke-width="${outline * 2}" stroke-linejoin="round"/>` +
    (rim ? `<path d="${outer}" fill="${metal.url}"/>` : '') +
    `<path d="${inner}" fill="${ground.url}"${rim ? ` stroke="${ink}" stroke-width="3"` : ''}/>` +
    (frame.inside ? clip(inner, frame.inside) : '')
  );
}

/** Stepped fret of brass for the corner of a board; 0,0 is its outer corner. */
const fretCorner = () => paint('M0,34V0H34V9H26V18H18V26H9V34Z', 'gold', { outline: 3.5, size: 0.35 });

export function cornered(x: number, y: number, w: number, h: number, scale = 1): string {
  // The fret is drawn for the upper left corner only; a negative scale mirrors it into the others.
  // At the right edge its 0 to 34 becomes x + w back to x + w - 34, so it stays within the board.
  return [
    [x, y, 1, 1],
    [x + w, y, -1, 1],
    [x, y + h, 1, -1],
    [x + w, y + h, -1, -1],
  ]
    .map(([cx, cy, sx, sy]) => place(cx, cy, 0, [sx * scale, sy * scale], fretCorner()))
    .join('');
}

/** Aged paper for everything that is read. */
export function sheet(x: number, y: number, w: number, h: number): string {
  const paper = linear([
    [0, '#fff4d2'],
    [0.5, '#f6e0b0'],
    [1, '#e2bd86'],
  ]);
  // A stain that starts at 70 per cent of the gradient's radius. The middle of a side is 0.5 /
  // 0.75 = 0.67 of the way out and stays clear; a corner is at 0.94 and gets an opacity of about
  // 0.24.
  const edge = radial(
    [
      [0, '#fff', 0],
      [0.7, '#fff', 0],
      [1, '#a8673c', 0.3],
    ],
    [0.5, 0.5, 0.75],
  );
  // The same outline is painted twice because one path takes only one fill: first the paper with
  // its ink edge, then the stain over it.
  return (
    `${paper.definition}${edge.definition}<path d="${roundBox(x, y, w, h, 12)}" fill="${paper.url}" stroke="${ink}" stroke-width="4"/>` +
    `<path d="${roundBox(x, y, w, h, 12)}" fill="${edge.url}"/>` +
    `<path d="${roundBox(x + 7, y + 7, w - 14, h - 14, 8)}" fill="none" stroke="#c08a50" stroke-opacity=".55" stroke-width="2"/>`
  );
}

/** The red sign for titles, with a ribbon end on both sides; x, y is its middle. */
export function plaque(x: number, y: number, w: number, h: number): string {
  // The tail is drawn for the left side, from 0 out to -46 with a notch back to -32. Its heights
  // follow h: for 60 it runs from -18 to 20.4.
  const ribbon = paint(
    `M0,${-h * 0.3}L-46,${-h * 0.3}L-32,${h * 0.02}L-46,${h * 0.34}L0,${h * 0.34}Z`,
    ['#c9453f', '#8d1c37', '#561030'],
    {
      moon: false,
    },
  );
  const left = x - w / 2;
  // The ribbons come first and start 14 units inside the sign, which then hides their inner ends.
  // 46 - 14 = 32 units show on both sides, so the plaque needs w + 64 in width, plus its ink.
  return (
    place(left + 14, y + 9, 0, 1, ribbon) +
    place(x + w / 2 - 14, y + 9, 0, [-1, 1], ribbon) +
    plate(left, y - h / 2, w, h, {
      floor: [
        [0, '#ff6f4e'],
        [0.5, '#d93a33'],
        [1, '#9c1f38'],
      ],
      radius: 15,
      // On paper its edge would look like a grey bar.
      shadow: false,
      inside: fill(roundBox(left + 12, y - h / 2 + 9, w - 24, h * 0.3, 8), '#fff', 0.16),
    })
  );
}

/** Red: the one main action of a screen. Jade: claim, go on. Gold: rewarded videos only. Violet: side roads. Grey: used up. */
export const buttonColours = {
  red: ['#ff8a5a', '#e8453a', '#b3263c', '#6d1330'],
  jade: ['#7ff0d2', '#2fb3a0', '#17717a', '#0c4256'],
  gold: ['#fff0a0', '#ffc23c', '#e2802c', '#8f4520'],
  violet: ['#8f84d8', '#5f52ae', '#3d3180', '#231a5a'],
  grey: ['#b9b5c8', '#8d889f', '#625d78', '#3a364e'],
} as const;
/**
 * Taken from the keys of the table, so a new row there is at once a valid colour.
 */
export type ButtonColour = keyof typeof buttonColours;

export function button(
  x: number,
  y: number,
  w: number,
  h: number,
  colour: ButtonColour,
  pressed = false,
  radius = 20,
): string {
  // The order in the table matters: light, base and dark shade the face, and the fourth is the lip
  // under it.
  const [light, base, dark, lip] = buttonColours[colour];
  const metal = linear(brass);
  // Pressed, the dark tone moves to the top and the light one is dropped, as if the rim cast a
  // shadow on the sunken face.
  const face = linear(
    pressed
      ? [
          [0, dark],
          [0.25, base],
          [1, base],
        ]
      : [
          [0, light],
          [0.5, base],
          [1, dark],
        ],
  );
  const down = pressed ? 4 : 0;
  const top = y + 4 + down;
  // The face moves down by 4 and grows by 4, which makes the lip vanish. For y 0 and h 60 it runs
  // from 4 to 48 at rest, with the lip showing down to 56; pressed it runs from 8 to 56 and covers
  // the lip. The outer box stays the same, so nothing around the button shifts.
  const height = h - (pressed ? 12 : 16);
  // The radius shrinks with the inset: 4 less for lip and face, up to 8 less for the gloss. A
  // radius passed in should therefore be more than 8.
  return (
    metal.definition +
    face.definition +
    `<path d="${roundBox(x, y + 5, w, h + 1, radius)}" fill="#0a0620" stroke="#0a0620" stroke-width="10" opacity=".4"/>` +
    `<path d="${roundBox(x, y, w, h, radius)}" fill="${ink}" stroke="${ink}" stroke-width="9"/>` +
    `<path d="${roundBox(x, y, w, h, radius)}" fill="${metal.url}"/>` +
    `<path d="${roundBox(x + 4, y + 4, w - 8, h - 8, radius - 4)}" fill="${lip}"/>` +
    `<path d="${roundBox(x + 4, top, w - 8, height, radius - 4)}" fill="${face.url}"/>` +
    (pressed ? '' : fill(roundBox(x + 11, y + 8, w - 22, h * 0.28, Math.min(radius - 8, h * 0.14)), '#fff', 0.3)) +
    line(`M${x + radius},${top + height - 5}H${x + w - radius}`, 3, '#fff', 0.22)
  );
}

/** Green: the hero. Red: monsters. Violet: bosses. Teal: energy. Gold: experience and progress. */
export const barColours = {
  green: ['#d8ff9a', '#63c94f', '#1f7a50'],
  red: ['#ff9c7a', '#e8453a', '#9c1f38'],
  violet: ['#f0a0ff', '#b23ae0', '#5a1a90'],
  teal: ['#b8fff0', '#39cfc8', '#14707f'],
  gold: ['#fff3a0', '#ffc23c', '#e2802c'],
  /** To be tinted. */
  white: ['#ffffff', '#ece8f6', '#b6b0cc'],
} as const;
export type BarColour = keyof typeof barColours;

/**
 * The brass ring is 3 wide and sits right outside the given box: its path is 1.5 out and its
 * stroke reaches 1.5 to both sides. The ink below reaches 5 out, so 2 of it remain visible. A fill
 * with the same four numbers fits exactly.
 */
export const trough = (x: number, y: number, w: number, h: number) =>
  `<path d="${roundBox(x, y, w, h, h / 2)}" fill="#1b1236" stroke="${ink}" stroke-width="10"/>` +
  `<path d="${roundBox(x - 1.5, y - 1.5, w + 3, h + 3, h / 2 + 1.5)}" fill="#1b1236" stroke="#d99a45" stroke-width="3"/>`;

/** What fills a trough, with the bright edge at its end. */
export function barFill(x: number, y: number, w: number, h: number, colour: BarColour): string {
  const [light, base, dark] = barColours[colour];
  const tone = linear([
    [0, light],
    [0.45, base],
    [1, dark],
  ]);
  const shape = roundBox(x, y, w, h, h / 2);
  // Clipping rounds off the bright edge and the gloss along with the fill, and the gradient's
  // definition is handed over separately. The caller should keep w at least as large as h, because
  // the ends have radius h / 2, and larger than h * 0.3 + 8, because the gloss has that much less
  // than w: for h 20 that is 14.
  return clip(
    shape,
    `<path d="${shape}" fill="${tone.url}"/><rect x="${x + w - 4}" y="${y}" width="4" height="${h}" fill="#fff" fill-opacity=".85"/>` +
      `<rect x="${x + h * 0.3}" y="${y + h * 0.16}" width="${w - h * 0.3 - 8}" height="${h * 0.2}" rx="${h * 0.1}" fill="#fff" fill-opacity=".5"/>`,
    tone.definition,
  );
}

/** The eight qualities: colour of names, then highlight, rim and shade of frames, then light and dark of their floor. */
export const qualities = [
  { name: '#cdcdcd', light: '#ffffff', rim: '#b4b3c4', shade: '#6a6880', floor: '#8c8aa2', deep: '#45425e' },
  { name: '#4eae4e', light: '#d6ff9e', rim: '#4eae4e', shade: '#1c6648', floor: '#58a864', deep: '#184a42' },
  { name: '#a5b8ff', light: '#d8ecff', rim: '#5b86f5', shade: '#2a3fa6', floor: '#5f8af0', deep: '#1f2d78' },
  { name: '#d8a5ff', light: '#f5d6ff', rim: '#a65cf0', shade: '#54229c', floor: '#a364e6', deep: '#3d1b7a' },
  { name: '#e6853b', light: '#fff0a0', rim: '#f28a2e', shade: '#a63c1e', floor: '#ee9440', deep: '#7a2a24' },
  { name: '#e04b4e', light: '#ffc29a', rim: '#e8393f', shade: '#8a1238', floor: '#e2504e', deep: '#65102f' },
  { name: '#36ce7d', light: '#e8fff2', rim: '#2ee6a4', shade: '#0c7a78', floor: '#36d8a8', deep: '#0a4a5c' },
  { name: '#f756ff', light: '#ffffff', rim: '#f756ff', shade: '#6a2ae8', floor: '#e05aff', deep: '#34148a' },
] as const;

/** From the seventh quality on a rim has more than one colour. */
export function qualityRim(quality: number): Stops {
  // Qualities count from 1, the table from 0: quality 5 reads entry 4. Outside 1 to 8 there is no
  // entry, and taking it apart throws.
  const { light, rim, shade } = qualities[quality - 1];
  if (quality === 8)
    return [
      [0, '#ffe46a'],
      [0.3, '#ff6ad0'],
      [0.6, '#a05aff'],
      [1, '#49d6ff'],
    ];
  if (quality === 7)
    return [
      [0, '#fffbd0'],
      [0.35, '#2ee6a4'],
      [0.7, '#0c8f9a'],
      [1, '#d8ff9a'],
    ];
  return [
    [0, light],
    [0.45, rim],
    [1, shade],
  ];
}

/**
 * An item's frame, 120 wide. It grows with the quality, so that colour is not the only sign: from 3 a star in the floor,
 * from 4 metal corners, from 5 a gem on top, from 6 an outer glow, from 7 a rim of two colours.
 */
export function qualityFrame(quality: number): string {
  const { light, rim, floor, deep } = qualities[quality - 1];
  // From 7 on the gradient runs from corner to corner, so that its several colours show along all
  // four sides; below that it runs mostly downwards.
  const metal = linear(qualityRim(quality), [0, 0, quality > 6 ? 1 : 0.3, 1]);
  const ground = radial(
    [
      [0, floor],
      [1, deep],
    ],
    [0.5, 0.38, 0.72],
  );
  // The two highest qualities share a cream light for corners and gem instead of their own
  // highlight from the table.
  const strongLight = quality >= 7 ? '#fffbd0' : light;
  let svg = metal.definition + ground.definition;
  // Two strokes of 30 per cent lie over each other, which gives 51 per cent where both cover and a
  // softer edge outside. The wider one reaches 4 + 7 = 11 units beyond the 120 box, so a picture
  // of the frame needs that margin.
  if (quality >= 6) {
    svg += [14, 8]
      .map(
        w =>
          `<path d="${roundBox(-4, -4, 128, 128, 22)}" fill="none" stroke="${rim}" stroke-opacity=".3" stroke-width="${w}"/>`,
      )
      .join('');
  }
  // The ink shows 4 units outside the box, and the rim is what the floor, inset by 8, leaves
  // uncovered.
  svg +=
    `<path d="${roundBox(0, 0, 120, 120, 18)}" fill="${ink}" stroke="${ink}" stroke-width="8"/>` +
    `<path d="${roundBox(0, 0, 120, 120, 18)}" fill="${metal.url}"/>` +
    `<path d="${roundBox(8, 8, 104, 104, 12)}" fill="${ground.url}" stroke="${ink}" stroke-width="3"/>`;
  // Four spindles through the middle, 45 degrees apart, make eight points. They end 46 from 60,60
  // and so stay inside the floor, which starts at 8.
  if (quality >= 3) {
    svg += [0, 45, 90, 135]
      .map(turn => place(60, 60, turn, 1, fill('M0,-46L6,0L0,46L-6,0Z', '#fff', quality >= 5 ? 0.24 : 0.15)))
      .join('');
  }
  svg += fill(roundBox(13, 12, 94, 26, 9), '#fff', 0.14);
  if (quality >= 4) {
    // Drawn for the upper left; the loop mirrors it about the four corners with negative scales.
    const corner = `<path d="M-2,24V4Q-2,-2 4,-2H24L17,8H10Q8,8 8,10V17Z" fill="${strongLight}" stroke="${ink}" stroke-width="2.5"/>`;
    for (const [x, y, sx, sy] of [
      [0, 0, 1, 1],
      [120, 0, -1, 1],
      [0, 120, 1, -1],
      [120, 120, -1, -1],
    ]) {
      svg += place(x, y, 0, [sx, sy], corner);
    }
  }
  if (quality >= 5) {
    const gem = quality === 8 ? '#ffe46a' : strongLight;
    // The square of 16 is turned by 45 degrees, so its point is 11.3 from the middle and stands
    // about 10 units above the frame.
    svg += place(
      60,
      1,
      45,
      1,
      `<path d="M-8,-8h16v16h-16z" fill="${gem}" stroke="${ink}" stroke-width="3"/>` +
        fill('M-5,-5h6l-6,6z', '#fff', 0.8),
    );
  }
  return svg;
}

/**
 * Same size, corner radius and ink as the item frame, so an item can take the place of the slot
 * without a jump. The strip at the top is dark instead of white, which makes the slot look hollow.
 */
export const emptySlot = () =>
  `<path d="${roundBox(0, 0, 120, 120, 18)}" fill="#2b1d55" stroke="${ink}" stroke-width="8"/>` +
  `<path d="${roundBox(4, 4, 112, 112, 15)}" fill="#3a2a6b" stroke="#5d4a9a" stroke-width="3"/>` +
  fill(roundBox(10, 10, 100, 18, 9), '#1d1440', 0.45);

/** Round brass rim with a lacquer floor, 84 wide around 0,0. */
export function medallion(
  floor: Stops = [
    [0, '#6a57b8'],
    [1, '#2c1f63'],
  ],
): string {
  const metal = linear(brass);
  const ground = linear(floor);
  // The 84 counts the brass alone: the ink reaches 46 from the middle, and the shadow goes down to
  // y 50.
  return (
    `${metal.definition}${ground.definition}<circle r="46" cy="4" fill="#0a0620" fill-opacity=".4"/><circle r="46" fill="${ink}"/>` +
    `<circle r="42" fill="${metal.url}"/><circle r="35" fill="${ground.url}" stroke="${ink}" stroke-width="3"/>` +
    fill('M-26,-16A31,31 0 0 1 26,-16A40,40 0 0 0 -26,-16Z', '#fff', 0.25)
  );
}

const starPath = 'M0,-11L3.3,-3.6L11,-3L5,2.4L7,10L0,6L-7,10L-5,2.4L-11,-3L-3.3,-3.6Z';

/**
 * The unlit star has a stroke of 4.4 under its fill, of which 2.2 shows; that matches the outline
 * of the lit one, so lighting a star does not change its size.
 */
export const star = (lit = true) =>
  lit
    ? paint(starPath, ['#fffbd0', '#ffd83c', '#e2802c'], { outline: 2.2, size: 0.16, moon: false })
    : `<path d="${starPath}" fill="#3a2a6b" stroke="${ink}" stroke-width="4.4" stroke-linejoin="round" paint-order="stroke"/>` +
      fill('M0,-8L2.4,-2.6L8,-2.2L3.7,1.8L5.1,7.3L0,4.4L-5.1,7.3L-3.7,1.8L-8,-2.2L-2.4,-2.6Z', '#1d1440', 0.7);

/** The red seal point that says: something waits here. */
export const redPoint = () =>
  `<circle r="13" fill="#fff6dc" stroke="${ink}" stroke-width="3.5"/><circle r="9.5" fill="#e8283a"/><circle cx="-3" cy="-3.5" r="3" fill="#fff" fill-opacity=".8"/>`;

/** The mark of rewarded videos. */
export const filmMark = () =>
  fill(roundBox(0, 0, 44, 40, 5), ink) +
  fill('M4,4h36v32h-36z', '#fff6dc') +
  fill([8, 16, 24, 32].map(y => `M5.5,${y - 2}h3.5v4h-3.5zM35,${y - 2}h3.5v4h-3.5z`).join(''), ink) +
  fill('M15,9L33,20L15,31Z', '#d93a33');

/** About 40 wide around 0,0. */
export const padlock = (open = false) => {
  const bow = paint('M-13,-4V-12C-13,-30 13,-30 13,-12V-4H6.5V-12C6.5,-21 -6.5,-21 -6.5,-12V-4Z', 'steel', {
    outline: 3.5,
    size: 0.35,
  });
  // The bow comes first so that the body covers its feet, which end at y -4 while the body starts
  // at -5. Open, the bow is shifted and tilted by 13 degrees, and the body turns from gold to
  // iron.
  return (
    (open ? place(4, -2, 13, 0.95, bow) : bow) +
    paint('M-20,-5H20V22H-20Z', open ? 'iron' : 'gold', {
      outline: 3.5,
      size: 0.4,
      inside: fill('M-4,4a4,4 0 1 1 8,0l-1.6,3.4V15h-4.8V7.4Z', ink),
    })
  );
};

const signs = {
  check: 'M-17,-1L-9,-9L-3,-2L12,-17L20,-9L-3,15Z',
  cross: 'M-14,-7L-7,-14L0,-7L7,-14L14,-7L7,0L14,7L7,14L0,7L-7,14L-14,7L-7,0Z',
  plus: 'M-5,-15H5V-5H15V5H5V15H-5V5H-15V-5H-5Z',
  minus: 'M-15,-5H15V5H-15Z',
  up: 'M0,-15L14,2H6V14H-6V2H-14Z',
  right: 'M-10,-16L14,0L-10,16L-4,0Z',
} as const;

/**
 * The turn makes further directions from the few paths: `right` with 180 points left, `up` with
 * 180 points down.
 */
export const sign = (of: keyof typeof signs, colour: MaterialName, turn = 0, scale = 1) =>
  place(0, 0, turn, scale, paint(signs[of], colour, { outline: 3.5, size: 0.35, moon: false }));

/** One point of energy, 46 wide around 0,0. */
export const energyDrop = (full = true) => {
  const drop = 'M0,-28C22,-8 25,20 0,30C-25,20 -22,-8 0,-28Z';
  return full
    ? paint(drop, 'teal', { outline: 4.5, size: 0.6, inside: oval(-7, 8, 4, 8, '#fff', 0.55) })
    : `<path d="${drop}" fill="#1d1440" stroke="${ink}" stroke-width="9"/><path d="${drop}" fill="#1d1440" stroke="#5d4a9a" stroke-width="3.5"/>`;
};

/** The paper card of a spell: scooped corners, red double frame, a ribbon for its name. 168 by 218. */
export function spellCard(lit = true): string {
  const red = lit ? '#d93a33' : '#5a3a5e';
  // The second plate is the ribbon for the name: with rim, outline and shadow off it is just a
  // rounded box with a gradient. Unlit, the same parts get duller colours and the glow is left
  // out, so the layout is equal in both states.
  return (
    plate(0, 0, 168, 218, {
      radius: 14,
      rim: 6,
      floor: lit
        ? [
            [0, '#fff3bd'],
            [0.6, '#f7d56a'],
            [1, '#d99a45'],
          ]
        : [
            [0, '#a79fb8'],
            [1, '#6a5f86'],
          ],
    }) +
    `<path d="${roundBox(16, 16, 136, 146, 8)}" fill="none" stroke="${red}" stroke-width="4"/>` +
    line('M30,28h26M112,28h26M30,150h26M112,150h26', 5, red) +
    (lit ? glow(84, 88, 74, '#ff8a2a', 0.5) : '') +
    plate(10, 164, 148, 44, {
      shape: roundBox,
      radius: 8,
      rim: 0,
      outline: 0,
      shadow: false,
      floor: lit
        ? [
            [0, '#d93a33'],
            [1, '#8d1c37'],
          ]
        : [
            [0, '#5a4a78'],
            [1, '#332a52'],
          ],
    })
  );
}

/** Bands of light around 0,0, fading outwards. */
export function rays(radius: number, count = 14, colour = '#ffe58a', opacity = 0.5): string {
  // The gradient is given in drawing units around 0,0, so its opacity reaches zero exactly at
  // `radius`, where the bands end in straight cuts.
  const light = radial(
    [
      [0, colour, opacity],
      [0.5, colour, opacity * 0.5],
      [1, colour, 0],
    ],
    [0, 0, radius],
    inDrawing,
  );
  let bands = '';
  // A band takes half of its step, so light and gap are equally wide: with 14 bands a step is 25.7
  // degrees and a band 12.9. At radius 100 the first one has its outer corners at 100.0,0.0 and
  // 97.5,22.3.
  for (let i = 0; i < count; i++) {
    const from = (i / count) * 2 * Math.PI;
    const to = from + Math.PI / count;
    const at = (angle: number) => `${(radius * Math.cos(angle)).toFixed(1)},${(radius * Math.sin(angle)).toFixed(1)}`;
    bands += `M0,0L${at(from)}L${at(to)}Z`;
  }
  return `${light.definition}<path d="${bands}" fill="${light.url}"/>`;
}

/** A stroke of the broad ink brush behind a headline, around 0,0. */
export function brushStroke(w: number, h: number, colour = '#150c2c', opacity = 0.9): string {
  // The outline is given in a box about 1 wide and 1 high, and the scale stretches it to w and h.
  // The ragged ends go a little further: for w 300 the stroke runs from -162 to 174.
  const points =
    'M-.5,-.1C-.42,-.5 -.2,-.42 0,-.48C.2,-.56 .4,-.44 .54,-.34L.46,-.24L.58,-.16L.48,-.04L.56,.1L.44,.18L.5,.34C.3,.5 .1,.42 -.06,.48C-.26,.54 -.4,.46 -.47,.36L-.42,.24L-.54,.18L-.46,.06Z';
  return place(0, 0, 0, [w, h], fill(points, colour, opacity));
}
