import { chests } from '#drawing/items';
import { fill, glow, ink, line, linear, material, oval, paint, place } from '#drawing/paint';

/** The parts of a chest that moves, 230 wide on the ground at 0,0; lids are drawn up from their hinge. */
export type ChestKind = keyof typeof chests;

const toneOf = (kind: ChestKind) => {
  const { wood, metal, stone } = chests[kind];
  return { wood, metal, stone, grain: material(wood)[2] };
};
const isRich = (kind: ChestKind) => kind === 'golden' || kind === 'magnificent' || kind === 'tower';
const rivet = (x: number, y: number) => oval(x, y, 4.4, 4.4, ink) + oval(x + 0.6, y - 0.8, 2.6, 2.6, '#fff6d8');

export const box = (kind: ChestKind) => () => {
  const { wood, metal, stone, grain } = toneOf(kind);
  const band = (x: number) =>
    paint(`M${x - 15},-98H${x + 15}V-2H${x - 15}Z`, metal, { outline: 4.5, size: 0.5 }) + rivet(x, -78) + rivet(x, -16);
  return (
    paint('M-110,-98H110L106,-8L96,0H-96L-106,-8Z', wood, {
      outline: 6,
      inside: line('M-112,-66H112M-112,-34H112', 4, grain, 0.85) + fill('M-120,-100H120V-84H-120Z', '#1a1230', 0.35),
    }) +
    band(-72) +
    band(72) +
    paint('M-114,-106H114V-90H-114Z', metal, { outline: 4.5, size: 0.5 }) +
    (isRich(kind)
      ? [-72, 72]
          .map(x => place(x, -48, 0, 1, paint('M0,-14L12,0L0,14L-12,0Z', stone, { outline: 4, size: 0.4 })))
          .join('')
      : '')
  );
};

export const lidShut = (kind: ChestKind) => () => {
  const { wood, metal, stone, grain } = toneOf(kind);
  const band = (x: number, top: number) =>
    paint(`M${x - 15},2V${top}C${x - 8},${top - 7} ${x + 8},${top - 7} ${x + 15},${top}V2Z`, metal, {
      outline: 4.5,
      size: 0.5,
    }) + rivet(x, -14);
  return (
    paint('M-112,4C-118,-56 -84,-86 0,-86C84,-86 118,-56 112,4Z', wood, {
      outline: 6,
      inside: line('M-114,-26C-50,-38 50,-38 114,-26M-100,-56C-50,-68 50,-68 100,-56', 4, grain, 0.85),
    }) +
    band(-72, -66) +
    band(72, -66) +
    (kind === 'magnificent'
      ? place(0, -86, 0, 1, paint('M0,-20L18,0L0,20L-18,0Z', stone, { outline: 4.5, size: 0.5 }))
      : '')
  );
};

/** The lid from inside, thrown back. */
export const lidOpen = (kind: ChestKind) => () => {
  const { wood, metal } = toneOf(kind);
  return (
    paint('M-106,4L-118,-52C-110,-98 -60,-108 0,-108C60,-108 110,-98 118,-52L106,4Z', wood, { outline: 6 }) +
    paint('M-94,2L-104,-48C-96,-82 -54,-92 0,-92C54,-92 96,-82 104,-48L94,2Z', 'dark', {
      outline: 0,
      moon: false,
      rim: false,
      inside: fill('M-60,-100L-40,10H-20L-30,-100ZM10,-100L6,10H30L44,-100Z', '#5a4a78', 0.5),
    }) +
    line('M-99,-2L-110,-52C-102,-90 -56,-100 0,-100C56,-100 102,-90 110,-52L99,-2', 5, material(metal)[1])
  );
};

export const lock = (kind: ChestKind) => () =>
  paint('M-24,-18H24V16C24,30 12,38 0,42C-12,38 -24,30 -24,16Z', toneOf(kind).metal, {
    outline: 5,
    size: 0.6,
    inside: fill('M-7,2a7,7 0 1 1 14,0L4,22H-4Z', ink),
  });

/** What shines out of the open chest. */
export const light = () => {
  const ray = linear(
    [
      [0, '#fff3bd', 0],
      [1, '#fff3bd', 0.55],
    ],
    [0, 0, 0, 1],
  );
  const rays = [-44, -22, 0, 22, 44].map(turn =>
    place(0, 6, turn, 1, `<path d="M-10,0L-26,-210H26L10,0Z" fill="${ray.url}"/>`),
  );
  return glow(0, -10, 130, '#ffe58a', 0.95) + ray.definition + rays.join('');
};

export const treasure = () => {
  const coin = (x: number, y: number, size: number) =>
    place(
      x,
      y,
      0,
      size,
      paint('M0,-17a17,17 0 1 0 .1,0Z', 'gold', { outline: 4, size: 0.4 }) + fill('M-5,-5H5V5H-5Z', ink),
    );
  const heap = [-66, -36, -4, 30, 62].map((x, i) => coin(x, i % 2 ? -14 : -4, 1)).join('');
  const stone = (x: number, y: number, of: 'jade' | 'red' | 'blue') =>
    place(x, y, 0, 1, paint('M-14,-8L-7,-16H7L14,-8L0,14Z', of, { outline: 4, size: 0.4 }));
  return stone(-20, -30, 'jade') + stone(18, -32, 'red') + heap + stone(46, -24, 'blue');
};

/** All that is left in a chest that has been emptied. */
export const moth = () =>
  paint('M-2,0C-16,-20 -30,-14 -26,2C-24,14 -10,12 -2,4Z', 'bone', { outline: 3.5, size: 0.3 }) +
  paint('M2,0C16,-20 30,-14 26,2C24,14 10,12 2,4Z', 'bone', { outline: 3.5, size: 0.3 }) +
  paint('M-4,-8C-4,-13 4,-13 4,-8L3,12H-3Z', 'wood', { outline: 3.5, size: 0.2 });
