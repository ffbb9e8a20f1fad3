import { cash, leaf } from '../motifs';
import { oval, paint, place } from '../paint';
import type { Drawing } from '../rig/Rig';
import { glimmer, type Piece } from './glimmer';
import { flutter, tail } from './shots';
import { type Light, lights, needle, pop, shine, spray, star } from './sparks';

/** What pets throw: small and bright, for they are on the hero's side. Shots fly upwards in their drawing. */

const flying = (light: Light, thing: Piece) =>
  glimmer({ fly: { ms: 360, loop: true, pieces: [flutter(tail(light, 15, 74), 360, 0.9), thing] } });

/** Thirds, or it would be back before it has left. */
const tumbling = (drawing: Drawing): Piece => [
  drawing,
  { 0: { turn: 0 }, 120: { turn: 120 }, 240: { turn: 240 }, 359: { turn: 359 } },
];

/** The Jade Rabbit's medicine. */
export const pill = () =>
  flying(
    lights.jade,
    tumbling(
      () => paint('M0,-19a19,19 0 1 0 .1,0Z', 'jade', { outline: 5, size: 0.5 }) + oval(-6, -7, 5, 4, '#fffbe8', 0.9),
    ),
  );

export const coin = () =>
  flying(
    lights.gold,
    tumbling(() => place(0, 0, 0, 0.5, cash())),
  );

export const willowLeaf = () =>
  flying(
    lights.leaf,
    flutter(() => place(0, 0, 0, 0.62, leaf()), 360, 0.6),
  );

/** Small teeth, but sharp. */
export const nip = () =>
  glimmer({
    animation: {
      ms: 260,
      pieces: [
        pop(shine(lights.gold, 54), 230),
        pop(star(lights.gold, 40, 5), 200, 0, 24),
        ...spray(needle(lights.gold, 15, 5), 5, 58, 250),
      ],
    },
  });
