import { qualities } from '#drawing/kit';
import { glimmer, type Piece } from './glimmer';
import { flare, type Light, needle, ring, shine, spray, spread, star } from './sparks';

/** Milliseconds until the light has cleared. */
const MS = 560;

/** Something rare appears in light of its colour. The better it is, the farther the light flies. */
export function rareFind(rarest: readonly number[]) {
  return glimmer(
    Object.fromEntries(rarest.map((quality, i) => [`find${quality}`, { ms: MS, pieces: burst(quality, i) }])),
  );
}

function burst(quality: number, step: number): Piece[] {
  const { light, rim, shade } = qualities[quality - 1];
  const colours: Light = [light, rim, shade];
  return [
    flare(shine(colours, 95 + step * 12), MS),
    spread(ring(colours, 110 + step * 25, 12), MS),
    ...spray(needle(colours, 26 + step * 4, 7), 8 + step * 2, 110 + step * 25, MS),
    flare(star(colours, 90 + step * 8), 260, 30),
  ];
}
