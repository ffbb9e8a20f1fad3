import type { Pictures } from '#drawing/Picture';
import { place } from '#drawing/paint';
import { width } from '#drawing/regions/strip';
import { cloud, wrapped } from '#drawing/scenery';

/** Clouds that drift above every region. */
const clouds: [x: number, y: number, size: number, opacity: number][] = [
  [160, 230, 1.1, 0.5],
  [560, 150, 0.8, 0.4],
  [930, 260, 1.3, 0.5],
  [1300, 180, 0.9, 0.45],
];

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
} as Pictures;
