import { roundBox } from '#drawing/kit';
import type { Pictures } from '#drawing/Picture';
import { seal, spire, stairs, storey, storeyHeight } from '#drawing/pagoda';
import { fill, ink, line, linear } from '#drawing/paint';

const ring = (radius: number, width: number, opacity: number, colour = '#ffd65a') =>
  line(
    `M${-radius},0a${radius},${radius} 0 1 0 ${2 * radius},0a${radius},${radius} 0 1 0 ${-2 * radius},0`,
    width,
    colour,
    opacity,
  );

/** The talent tower and what joins its talents. */
export default {
  storey: () => ({
    width: 770,
    height: storeyHeight + 8,
    box: [-385, -storeyHeight - 4, 770, storeyHeight + 8],
    svg: storey(),
  }),
  spire: () => ({ width: 500, height: 340, box: [-250, -330, 500, 340], svg: spire() }),
  stairs: () => ({ width: 1000, height: 170, box: [-500, -10, 1000, 170], svg: stairs() }),
  seal: () => ({ width: 110, height: 132, box: [-55, -68, 110, 132], svg: seal() }),
  /** Around the talent that is looked at. */
  chosen: () => ({
    width: 150,
    height: 150,
    box: [-75, -75, 150, 150],
    svg: ring(66, 16, 0.3) + ring(66, 8, 0.9) + ring(66, 3, 1, '#fffbe0'),
  }),
  /** A groove between two talents, and the light that runs through it. */
  groove: () => ({
    width: 60,
    height: 20,
    slice: [12, 9, 12, 9],
    svg:
      fill(roundBox(0, 0, 60, 20, 9), ink) +
      fill(roundBox(4, 4, 52, 12, 6), '#4b3d8c') +
      fill(roundBox(4, 9, 52, 7, 3), '#33286c'),
  }),
  light: () => {
    const across = linear(
      [
        [0, '#ff8a2a', 0],
        [0.3, '#ffa83a', 0.5],
        [0.4, '#ffc84a'],
        [0.5, '#fff6c8'],
        [0.6, '#ffc84a'],
        [0.7, '#ffa83a', 0.5],
        [1, '#ff8a2a', 0],
      ],
      [0, 0, 1, 0],
    );
    return {
      width: 34,
      height: 40,
      slice: [16, 8, 16, 8],
      svg: `${across.definition}<rect width="34" height="40" fill="${across.url}"/>`,
    };
  },
} as Pictures;
