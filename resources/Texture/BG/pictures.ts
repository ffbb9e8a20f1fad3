import type { Pictures } from '#drawing/Picture';
import { chance, fill, place } from '#drawing/paint';
import { height, width } from '#drawing/regions/strip';
import { cloud, wrapped } from '#drawing/scenery';

/** What passes by in front of and above every region: clouds that drift, and leaves close to the eye. */
const clouds: [x: number, y: number, size: number, opacity: number][] = [
  [160, 230, 1.1, 0.5],
  [560, 150, 0.8, 0.4],
  [930, 260, 1.3, 0.5],
  [1300, 180, 0.9, 0.45],
];

function leaves(): string {
  const next = chance(5);
  return [90, 470, 880, 1240]
    .map(x => {
      const blades = Array.from({ length: 9 }, (_, i) => {
        const length = 110 + next() * 130;
        const blade = `M0,0C${length * 0.3},-16 ${length * 0.7},-13 ${length},3C${length * 0.6},12 ${length * 0.3},10 0,0Z`;
        return place(0, 0, -168 + i * 19 + next() * 10, 1, fill(blade, i % 3 ? '#0d1238' : '#141b4c'));
      }).join('');
      return wrapped(x, 250, width, at => place(at, height - 170, 0, 1, blades));
    })
    .join('');
}

export default {
  clouds: () => ({
    width,
    height: 400,
    density: 1,
    svg: clouds
      .map(([x, y, size, opacity]) =>
        wrapped(x, 200 * size, width, at => place(at, y, 0, size, cloud('#a9b4ff', opacity))),
      )
      .join(''),
  }),
  front: () => ({ width, height, density: 1, svg: leaves() }),
} as Pictures;
