import { clip, fill, glow, line, type Material, paint, place } from '#drawing/paint';
import { dim, outline } from '#drawing/regions/strip';
import { lion } from '#drawing/statues';

/** What places are built of. Everything stands on 0 and keeps dark enough for fighters to be seen before it. */

export const slate: Material = ['#5b6fc0', '#38478f', '#232a63'];
export const vermilion: Material = ['#b0506a', '#7a2c4c', '#421a3a'];
export const plaster: Material = ['#8f8cc4', '#5f5a98', '#37326a'];

interface Roof {
  /** Half the width at the eaves and at the ridge. */
  eaves: number;
  ridge?: number;
  rise: number;
  tiles?: Material;
}

/** A curved roof with its eaves at 0; their tips look up. */
export function roof({ eaves, ridge = eaves * 0.56, rise, tiles = slate }: Roof): string {
  const shape =
    `M${-ridge},${-rise}H${ridge}C${ridge + (eaves - ridge) * 0.2},${-rise * 0.5} ${eaves * 0.84},${-rise * 0.16} ${eaves},${-rise * 0.24}` +
    `L${eaves - 8},4C${eaves * 0.8},12 ${eaves * 0.5},12 0,12C${-eaves * 0.5},12 ${-eaves * 0.8},12 ${-eaves + 8},4` +
    `L${-eaves},${-rise * 0.24}C${-eaves * 0.84},${-rise * 0.16} ${-ridge - (eaves - ridge) * 0.2},${-rise * 0.5} ${-ridge},${-rise}Z`;
  const rows = Math.round(eaves / 13);
  const courses = Array.from({ length: rows * 2 - 1 }, (_, i) => {
    const side = (i + 1 - rows) / rows;
    return `M${(side * ridge).toFixed(1)},${-rise}Q${(side * (ridge + eaves) * 0.46).toFixed(1)},${(-rise * 0.4).toFixed(1)} ${(side * eaves).toFixed(1)},12`;
  });
  return (
    paint(shape, tiles, {
      outline: 4,
      outlineColour: outline,
      size: Math.min(1, rise / 80),
      inside: line(courses.join(''), 3, tiles[2], 0.8),
    }) +
    paint(`M${-ridge - 8},${-rise - 10}H${ridge + 8}V${-rise + 2}H${-ridge - 8}Z`, tiles, {
      outline: 3.5,
      outlineColour: outline,
      size: 0.35,
    })
  );
}

interface Hall extends Omit<Roof, 'eaves'> {
  /** Half its width, and its height up to the eaves. */
  half: number;
  tall: number;
  /** How far the eaves reach beyond the walls. */
  over?: number;
  wall?: Material;
  column?: Material;
  columns?: number;
  /** What is seen between the columns, drawn from the middle of the threshold. */
  inside?: string;
}

/** A house of columns under a roof. */
export function hall({
  half,
  tall,
  over = 50,
  wall = dim.wood,
  column = vermilion,
  columns = 4,
  ...more
}: Hall): string {
  const { inside = '', ...above } = more;
  const room = `M${-half},0V${-tall}H${half}V0Z`;
  const posts = Array.from({ length: columns }, (_, i) => {
    const x = -half + 9 + (i * (2 * half - 18)) / (columns - 1);
    return paint(`M${x - 8},0V${-tall}H${x + 8}V0Z`, column, { outline: 3, outlineColour: outline, size: 0.35 });
  });
  return (
    `<path d="${room}" fill="${wall[2]}" stroke="${outline}" stroke-width="8"/>` +
    clip(room, inside + fill(`M${-half},${-tall}H${half}v22H${-half}Z`, outline, 0.5)) +
    posts.join('') +
    place(0, -tall, 0, 1, roof({ eaves: half + over, ...above }))
  );
}

/** A window of lattice with somebody's light in it. */
export const lattice = (x: number, y: number, width: number, height: number, light = '#ffce5e') =>
  glow(x, y, width * 0.9, light, 0.35) +
  `<rect x="${x - width / 2}" y="${y - height / 2}" width="${width}" height="${height}" fill="${light}" stroke="${outline}" stroke-width="5"/>` +
  line(
    [1, 2, 3].map(i => `M${x - width / 2 + (width * i) / 4},${y - height / 2}v${height}`).join('') +
      [1, 2].map(i => `M${x - width / 2},${y - height / 2 + (height * i) / 3}h${width}`).join(''),
    3,
    '#6a3450',
  );

/** A post, from its foot to its head. */
export const post = (x: number, foot: number, head: number, half = 7, of: Material = dim.wood) =>
  paint(`M${x - half},${foot}V${head}H${x + half}V${foot}Z`, of, { outline: 3.5, outlineColour: outline, size: 0.35 });

/** A beam from one side to the other. */
export const beam = (left: number, right: number, y: number, thick = 14, of: Material = dim.wood) =>
  paint(`M${left},${y}H${right}V${y + thick}H${left}Z`, of, { outline: 3.5, outlineColour: outline, size: 0.35 });

/** A rope, dark around the light. */
export const rope = (path: string, colour = '#8a84b8', thick = 3.5) =>
  line(path, thick + 5, outline) + line(path, thick, colour);

/** Broad steps up to a platform: each is a little narrower than the one below. */
export const steps = (half: number, count: number, high = 16, of: Material = dim.stone) =>
  Array.from({ length: count }, (_, i) =>
    paint(`M${-half + i * 14},${-i * high}V${-(i + 1) * high}H${half - i * 14}V${-i * high}Z`, of, {
      outline: 3.5,
      outlineColour: outline,
      size: 0.35,
    }),
  ).join('');

/** A stone lion that sits on something. */
export const lionOn = (x: number, y: number, size: number) => place(x - 40 * size, y - 104 * size, 0, size, lion());
