import type { Picture } from './Picture';
import { chance, fill, glow, line, linear, type Material, oval, paint, place, round } from './paint';

/** The gallery below the sealed demon tomb, and what is left of its bricks. */

const width = 1000;
const height = 1700;
/** The wall of bricks stands between the posts, this far above the lower edge. */
export const BEAM = 902;

const stone: Material = ['#8278b4', '#564a8a', '#322860'];
const timber: Material = ['#b9774a', '#7d4530', '#452335'];

/** Stones in the earth, the larger ones nearer to the eye. */
function stones(): string {
  const next = chance(12);
  return Array.from({ length: 46 }, () => {
    const size = 0.4 + next() * 0.9;
    const path = 'M-44,8C-46,-20 -20,-34 8,-30C34,-26 48,-8 42,12C34,30 -34,32 -44,8Z';
    const look = { outline: 3, outlineColour: '#1d1338', size: 0.7, moon: false } as const;
    return place(round(next() * width), round(next() * height), next() * 360, size, paint(path, stone, look));
  }).join('');
}

/** What grows on the mound reaches down here. */
function roots(): string {
  const next = chance(4);
  return Array.from({ length: 11 }, (_, i) => {
    const x = 40 + i * 92 + next() * 30;
    const length = 120 + next() * 210;
    const path = `M${x},-10C${x + 24},${length * 0.3} ${x - 26},${length * 0.6} ${x + (next() - 0.5) * 40},${length}`;
    return line(path, 13, '#1d1338') + line(path, 7, '#7a5470') + line(path, 2, '#b98a9a', 0.7);
  }).join('');
}

const board = (x: number, y: number, w: number, h: number) =>
  paint(`M${x},${y}H${x + w}V${y + h}H${x}Z`, timber, {
    outline: 5,
    moon: false,
    inside: [0.25, 0.55, 0.8]
      .map(part => (w > h ? grain(x, y + h * part, w, 0) : grain(x + w * part, y, 0, h)))
      .join(''),
  });
const grain = (x: number, y: number, right: number, down: number) =>
  line(`M${x},${y}l${right},${down}`, 2.4, '#452335', 0.7);

export function gallery(): Picture {
  const earth = linear([
    [0, '#3b2a5e'],
    [0.45, '#2c1e4c'],
    [1, '#181030'],
  ]);
  const beam = height - BEAM;
  return {
    width,
    height,
    density: 1,
    svg:
      `${earth.definition}<rect width="${width}" height="${height}" fill="${earth.url}"/>` +
      stones() +
      `<rect width="${width}" height="${height}" fill="#1c1236" opacity=".5"/>` +
      roots() +
      glow(500, beam - 60, 430, '#ff9a4a', 0.3) +
      board(146, beam, 40, BEAM + 20) +
      board(814, beam, 40, BEAM + 20) +
      board(104, beam - 34, 792, 40),
  };
}

/** What is seen where a brick was: the earth behind it. */
export function pit(): Picture {
  const depth = linear([
    [0, '#120b28'],
    [0.5, '#241840'],
    [1, '#33234f'],
  ]);
  return {
    width: 120,
    height: 120,
    svg:
      `${depth.definition}<rect width="120" height="120" fill="${depth.url}"/>` +
      fill('M0,0H120V10H12V120H0Z', '#0a0620', 0.5) +
      oval(34, 88, 13, 8, '#4a3468') +
      oval(86, 72, 9, 6, '#4a3468') +
      oval(72, 102, 15, 7, '#3d2a58') +
      line('M0,0H120V120H0Z', 2, '#0a0620', 0.7),
  };
}

const SHARDS = [
  'M-22,-8L4,-20L24,-2L10,18L-16,14Z',
  'M-14,-18L16,-12L20,10L-4,20L-20,4Z',
  'M-20,2L-2,-16L18,-10L12,14Z',
];

/** A piece of a brick. */
export const shard = (shape: number): Picture => ({
  width: 56,
  height: 56,
  box: [-28, -28, 56, 56],
  svg: paint(SHARDS[shape], ['#9a7f98', '#6b5478', '#3e2f56'], { outline: 4, size: 0.4, moon: false }),
});
