import {
  chance,
  clip,
  crescent,
  fill,
  glow,
  inDrawing,
  ink,
  line,
  linear,
  type Material,
  oval,
  paint,
  place,
} from './paint';

/**
 * The night outside: peaks, mist, houses with light in their windows, bamboo, lanterns, cobbles. Everything that is scattered
 * over a width comes back at its other end, so that a strip can be laid side by side.
 */

const slate: Material = ['#5b6fc0', '#38478f', '#232a63'];
export const rock: Material = ['#8f93d0', '#5b5f9f', '#30346e'];

/** Draws something again where it sticks out over an edge of the strip. */
export function wrapped(x: number, reach: number, width: number, draw: (x: number) => string): string {
  const copies = [x, ...(x < reach ? [x + width] : []), ...(x > width - reach ? [x - width] : [])];
  return copies.map(draw).join('');
}

/** A band of haze. */
export function mist(y: number, height: number, width: number, colour: string, opacity: number): string {
  const haze = linear([
    [0, colour, 0],
    [0.5, colour, opacity],
    [1, colour, 0],
  ]);
  return `${haze.definition}<rect x="-10" y="${y - height / 2}" width="${width + 20}" height="${height}" fill="${haze.url}"/>`;
}

/** A flat cloud with two curls; its lower edge lies at 0. */
export function cloud(colour = '#aab4ff', opacity = 0.5): string {
  const body = linear([
    [0, colour, opacity],
    [0.6, colour, opacity * 0.45],
    [1, colour, 0],
  ]);
  return (
    body.definition +
    `<path d="M-150,0C-176,-2 -176,-36 -142,-36C-140,-66 -98,-76 -78,-52C-66,-96 0,-100 14,-58C34,-84 84,-74 82,-40C112,-56 140,-34 128,-14C156,-18 168,0 146,0Z" fill="${body.url}"/>` +
    line(
      'M-78,-52C-58,-58 -44,-40 -56,-28C-66,-22 -74,-32 -66,-38M14,-58C36,-62 46,-40 32,-28C22,-24 14,-34 22,-40',
      3.5,
      '#e6ecff',
      opacity * 0.8,
    )
  );
}

export function stars(seed: number, count: number, width: number, height: number): string {
  const next = chance(seed);
  return Array.from({ length: count }, () => {
    const y = next() * height;
    const size = 0.8 + next() * 1.8;
    return oval(
      Math.round(next() * width),
      Math.round(y),
      size,
      size,
      '#fff',
      (0.25 + next() * 0.7) * (1 - y / (height * 1.2)),
    );
  }).join('');
}

export const moon = (): string => glow(0, 0, 470, '#8c97ff', 0.6) + glow(0, 0, 230, '#ffe9b0', 0.75) + moonFace();

/** The moon without its light. */
export function moonFace(): string {
  const face = linear(
    [
      [0, '#fffbe0'],
      [0.7, '#ffeeb4'],
      [1, '#f5cf86'],
    ],
    [0.6, 0, 0.35, 1],
  );
  const craters: [number, number, number][] = [
    [-38, -38, 22],
    [40, 30, 30],
    [-6, 76, 14],
    [56, -48, 11],
  ];
  return (
    `${face.definition}<circle r="122" fill="${face.url}"/>` +
    craters.map(([x, y, r]) => oval(x, y, r, r, '#e8bf7c', 0.45)).join('')
  );
}

interface Peaks {
  seed: number;
  count: number;
  /** Where they stand, how high and how wide they are. */
  base: number;
  height: number;
  width: number;
  /** Higher is steeper. */
  steepness?: number;
}

/** The outline of steep limestone peaks over a strip. */
export function peaks(strip: number, { seed, count, base, height, width, steepness = 1.6 }: Peaks): string {
  const next = chance(seed);
  const summits = Array.from({ length: count }, (_, i) => ({
    x: ((i + 0.2 + 0.6 * next()) * strip) / count,
    height: height * (0.5 + 0.5 * next()),
    width: width * (0.7 + 0.6 * next()),
  }));
  const wave = (x: number, times: number) => Math.sin((x * 2 * Math.PI * times) / strip + seed);
  let path = `M-20,${base + 600}`;
  for (let x = -20; x <= strip + 20; x += 6) {
    const heights = summits.flatMap(summit =>
      [-strip, 0, strip].map(
        shift => summit.height / (1 + (Math.abs(x - summit.x - shift) / summit.width) ** (steepness * 2)),
      ),
    );
    path += `L${x},${(base - Math.max(...heights) - 7 * wave(x, 9) - 4 * wave(x, 23)).toFixed(1)}`;
  }
  return `${path}L${strip + 20},${base + 600}Z`;
}

/** Fills an outline of peaks with colours that get paler towards the mist at their feet. */
export function range(
  outline: string,
  colours: readonly [top: string, foot: string, rim: string],
  from: number,
  to: number,
): string {
  const ground = linear(
    [
      [0, colours[0]],
      [1, colours[1]],
    ],
    [0, from, 0, to],
    inDrawing,
  );
  return (
    `${ground.definition}<path d="${outline}" fill="${ground.url}"/>` +
    clip(outline, crescent(outline, [-5, 9], colours[2], 0.35))
  );
}

const night = '#1d1a48';

const litWindow = (x: number, y: number, width: number, height: number) =>
  glow(x + width / 2, y + height / 2, width * 1.6, '#ffb648', 0.55) +
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="#ffce5e" stroke="#2a1c4a" stroke-width="5"/>` +
  line(`M${x + width / 2},${y}v${height}M${x},${y + height / 2}h${width}`, 4, '#8a3d2c');

function roof(half: number, height: number): string {
  const eaves =
    `M${-half},0C${-half * 0.72},-4 ${-half * 0.5},${-height * 0.55} ${-half * 0.42},${-height}` +
    `L${half * 0.42},${-height}C${half * 0.5},${-height * 0.55} ${half * 0.72},-4 ${half},0` +
    `C${half * 0.96},10 ${half * 0.9},14 ${half * 0.82},14L${-half * 0.82},14C${-half * 0.9},14 ${-half * 0.96},10 ${-half},0Z`;
  const tiles = Array.from({ length: 13 }, (_, i) => {
    const side = (i - 6) / 6;
    const [a, b, c, d] = [0.4, 0.5, 0.66, 0.86].map(part => side * half * part);
    return line(`M${a},${-height}C${b},${-height * 0.5} ${c},-6 ${d},14`, 3, '#232a63', 0.8);
  });
  const ridge = `M${-half * 0.48},${-height - 9}h${half * 0.96}v11h${-half * 0.96}Z`;
  return (
    paint(eaves, slate, { outline: 4, outlineColour: night, shade: [0, -10], inside: tiles.join('') }) +
    paint(ridge, ['#7f92e0', '#4b5cae', '#2c3474'], { outline: 3.5, outlineColour: night, size: 0.4 })
  );
}

const walls = (half: number, height: number) =>
  `<rect x="${-half}" width="${half * 2}" height="${height}" fill="#4a3a72" stroke="${night}" stroke-width="5"/>` +
  `<rect x="${-half}" width="${half * 2}" height="18" fill="${night}" fill-opacity=".5"/>` +
  [-1, -0.34, 0.34, 1]
    .map(
      side =>
        `<rect x="${side * (half - 7) - 6}" width="12" height="${height}" fill="#8a3a52" stroke="${night}" stroke-width="3"/>`,
    )
    .join('');

/** A village house; it stands on 0. */
export const house = (storeys: 1 | 2 = 1): string =>
  (storeys === 2 ? place(0, -196, 0, 1, walls(62, 70) + litWindow(-18, 22, 36, 34) + roof(112, 52)) : '') +
  place(
    0,
    -130,
    0,
    1,
    walls(104, 132) +
      litWindow(-88, 40, 38, 44) +
      litWindow(50, 40, 38, 44) +
      fill('M-24,132V44H24V132Z', '#2a1c4a') +
      glow(0, 96, 46, '#ff9a3c', 0.5) +
      place(0, 2, 0, 1, roof(166, 72)),
  );

/** A red paper lantern that hangs from a string. */
export const lantern = (lit = true): string =>
  line('M0,-40V-18', 3, '#2a1c4a') +
  (lit ? glow(0, 0, 92, '#ff8a35', 0.75) : '') +
  paint('M-20,-16C-32,-6 -32,10 -20,20L20,20C32,10 32,-6 20,-16Z', lit ? ['#ffc25a', '#f0553a', '#b02a3e'] : 'dark', {
    outline: 3.5,
    size: 0.5,
    inside: lit ? oval(0, 4, 14, 14, '#ffe27a', 0.7) : '',
  }) +
  `<path d="M-13,-21h26v6h-26zM-13,19h26v6h-26z" fill="${lit ? '#f0b940' : '#5a4a78'}" stroke="${ink}" stroke-width="2.5"/>` +
  line('M0,26v20', 4, lit ? '#d93a33' : '#332a52');

/** Lanterns along a slack string. */
export function lanternString(from: number, to: number, y: number): string {
  const hanging = [0.18, 0.4, 0.62, 0.84].map(part =>
    place(from + (to - from) * part, y + 140 * part * (1 - part) + 38, 0, 0.62, lantern()),
  );
  return line(`M${from},${y}Q${(from + to) / 2},${y + 70} ${to},${y}`, 3, night) + hanging.join('');
}

/** A stem of bamboo that grows from 0. */
export function bamboo(height: number, width: number, seed: number): string {
  const next = chance(seed);
  const stem: Material = ['#5c8fb0', '#33609a', '#243a78'];
  const lean = (next() - 0.5) * 40;
  const joints = Math.round(height / 64);
  const at = (i: number) => [lean * (i / joints) ** 2, (-height * i) / joints] as const;
  const leaf = (length: number) =>
    `M0,0C${length * 0.3},-9 ${length * 0.7},-7 ${length},3C${length * 0.6},7 ${length * 0.3},6 0,0Z`;
  let drawn = '';
  for (let i = 0; i < joints; i++) {
    const [x, y] = at(i);
    const [nextX, nextY] = at(i + 1);
    const link = `M${-width / 2},0L${nextX - x - width / 2},${nextY - y + 3}L${nextX - x + width / 2},${nextY - y + 3}L${width / 2},0Z`;
    drawn += place(x, y, 0, 1, paint(link, stem, { outline: 2.5, outlineColour: '#14203f', size: 0.35 }));
  }
  for (let i = 0; i < 5; i++)
    drawn += place(lean, 6 - height, i * 36 - 160, 1, fill(leaf(62), i % 2 ? stem[0] : '#3d74a0'));
  for (let i = 2; i <= joints; i++) {
    for (let k = 0; k < 4; k++) {
      const y = (-height * i) / joints + next() * 24;
      const droop = 18 + next() * 38;
      const turn = next() < 0.5 ? 180 + droop : droop;
      const colour = next() < 0.4 ? stem[0] : '#3d74a0';
      drawn += place(at(i)[0], y, turn, 1, fill(leaf(46 + next() * 34), colour));
    }
  }
  return drawn;
}

/** Dark leaves close to the eye, growing from the upper left corner. */
export function cornerLeaves(): string {
  const next = chance(31);
  return Array.from({ length: 15 }, (_, i) => {
    const turn = 10 + i * 9 + next() * 8;
    const length = 190 + next() * 150;
    const leaf = `M0,0C${length * 0.3},-22 ${length * 0.7},-18 ${length},4C${length * 0.6},16 ${length * 0.3},14 0,0Z`;
    return place(next() * 20 - 20, next() * 30 - 20, turn, 1, fill(leaf, i % 3 ? '#0d1238' : '#141b4c'));
  }).join('');
}

/** The village road: cobbles, a kerb and the dark bank before it. `y` is the line on which figures stand; the bank reaches down to `bottom`. */
export function road(y: number, width: number, bottom: number): string {
  const next = chance(77);
  const paving = linear([
    [0, '#6a6aa8'],
    [0.25, '#4a4a88'],
    [1, '#232458'],
  ]);
  const bank = linear([
    [0, '#2d5a6e'],
    [0.2, '#1c3a5a'],
    [1, '#0c0f30'],
  ]);
  // Rows grow towards the eye; low contrast, so that feet read.
  const rows = [
    { top: 5, height: 9, stones: 26 },
    { top: 17, height: 13, stones: 20 },
    { top: 33, height: 18, stones: 15 },
    { top: 55, height: 24, stones: 12 },
  ];
  const cobbles = rows.flatMap(({ top, height, stones }, row) =>
    Array.from({ length: stones }, (_, i) => {
      const size = width / stones;
      const x = (i + 0.5) * size + (row % 2 ? size / 2 : 0) + (next() - 0.5) * size * 0.16;
      const colour = ['#8585c4', '#7878b8', '#9390d0'][Math.floor(next() * 3)];
      return wrapped(
        x,
        size,
        width,
        at =>
          `<rect x="${at - size / 2 + 3}" y="${y + top}" width="${size - 6}" height="${height}" rx="${height / 2}" fill="${colour}" fill-opacity=".8"/>` +
          line(`M${at - size * 0.3},${y + top + 2.5}H${at + size * 0.3}`, 2.5, '#c9cbff', 0.45),
      );
    }),
  );
  const kerb = Array.from(
    { length: Math.round(width / 100) },
    (_, i) => `<rect x="${i * 100 + 3}" y="${y + 90}" width="94" height="26" rx="5" fill="#54549a"/>`,
  );
  let edge = `M-20,${y + 106}`;
  for (let x = -20; x <= width + 20; x += 20) {
    const swell = 7 * Math.sin((x * 2 * Math.PI * 5) / width) + 4 * Math.sin((x * 2 * Math.PI * 14) / width);
    edge += `L${x},${(y + 106 + swell).toFixed(1)}`;
  }
  const grass = Array.from({ length: Math.round(width / 10) }, (_, i) => {
    const x = next() * width;
    const foot = y + 112 + next() * 10;
    const height = 14 + next() * 28;
    const bend = (next() - 0.5) * 26;
    const colour = ['#3f8a8a', '#2d6a7c', '#59a89a'][i % 3];
    return wrapped(x, 30, width, at =>
      fill(
        `M${at - 5},${foot}Q${at + bend * 0.3},${foot - height * 0.6} ${at + bend},${foot - height}Q${at + bend * 0.5 + 4},${foot - height * 0.4} ${at + 5},${foot}Z`,
        colour,
      ),
    );
  });
  return (
    `${paving.definition}<rect y="${y}" width="${width}" height="130" fill="${paving.url}"/>${cobbles.join('')}` +
    `<rect y="${y + 82}" width="${width}" height="7" fill="#a9abe6"/><rect y="${y + 89}" width="${width}" height="30" fill="#3b3b7c"/>${kerb.join('')}` +
    `${bank.definition}<path d="${edge}V${bottom}H-20Z" fill="${bank.url}" stroke="#12163c" stroke-width="5"/>${grass.join('')}`
  );
}
