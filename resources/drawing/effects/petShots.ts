/*
 * Draws the shots and strikes of pets, each export returning a finished glimmer. Most are lists of
 * pieces handed to one helper that loops them as flight for 360 ms; the wrappers for tails,
 * tumbling and carried things are timed to that same length. Some add a burst on impact by
 * spreading the flight into a larger object. The rest skip the flight and give their own
 * animation, or hand a light and a reach to the beam builder. Colours travel as triples from
 * bright to dark.
 */
import { cash, feather, leaf } from '#drawing/motifs';
import { fill, line, oval, paint, place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { beam } from './beam';
import { glimmer, type Piece } from './glimmer';
import { blast, flutter, tail } from './shots';
import { flame, flare, type Light, lights, needle, shine, spray, star } from './sparks';

/** What pets throw: small and bright, for they are on the hero's side. Shots fly upwards in their drawing. */

const dust: Light = ['#ffe9cf', '#c98a5a', '#7d4530'];

/**
 * The 360 is repeated in the moments of the helpers and shots below, so a new length has to be
 * changed there too. It returns a plain object, not a glimmer, which lets coin, chestnut and clod
 * spread it and put a burst beside it.
 */
const flying = (...pieces: Piece[]) => ({ fly: { ms: 360, loop: true, pieces } });
/**
 * A factor of 0.9 makes flutter squeeze the tail to 0.9 of its width and stretch it to 1.1 of its
 * length at 180 ms, then let it go back.
 */
const trailing = (light: Light, width: number, length: number) => flutter(tail(light, width, length), 360, 0.9);
const still = (drawing: Drawing): Piece => [drawing, { 0: {}, 360: {} }];
/** Thirds, or it would be back before it has left. */
const tumbling = (drawing: Drawing): Piece => [
  drawing,
  { 0: { turn: 0 }, 120: { turn: 120 }, 240: { turn: 240 }, 359: { turn: 359 } },
];

// ---- their plain shots -----------------------------------------------------------------------------------------------

/** The Medicine Rabbit's. */
export const pill = () =>
  glimmer(
    flying(
      trailing(lights.jade, 15, 74),
      tumbling(
        () => paint('M0,-19a19,19 0 1 0 .1,0Z', 'jade', { outline: 5, size: 0.5 }) + oval(-6, -7, 5, 4, '#fffbe8', 0.9),
      ),
    ),
  );

/** The Money Toad's; it can also throw them in a high arc. */
export const coin = () =>
  glimmer({
    ...flying(
      trailing(lights.gold, 15, 74),
      tumbling(() => place(0, 0, 0, 0.5, cash())),
    ),
    animation: blast(lights.gold, 70, 0),
  });

/** The Bluebird's. */
export const willowLeaf = () =>
  glimmer(
    flying(
      trailing(lights.leaf, 15, 74),
      flutter(() => place(0, 0, 0, 0.62, leaf()), 360, 0.6),
    ),
  );

/** Small teeth, but sharp. */
export const nip = () =>
  glimmer({
    animation: {
      ms: 260,
      pieces: [
        flare(shine(lights.gold, 54), 230),
        flare(star(lights.gold, 40, 5), 200, 24),
        ...spray(needle(lights.gold, 15, 5), 5, 58, 250),
      ],
    },
  });

// ---- those of their skills -------------------------------------------------------------------------------------------

export const quill = () =>
  glimmer(
    flying(
      trailing(lights.moon, 9, 90),
      still(
        () =>
          paint('M0,-56C5,-30 6,4 4,40H-4C-6,4 -5,-30 0,-56Z', 'steel', { outline: 4.5, size: 0.4 }) +
          line('M0,-48V-14', 2.5, '#fff'),
      ),
    ),
  );

/**
 * A crescent with its tip upwards, the way shots fly, and its hollow below. It is symmetrical
 * about x 0, so the scaled copies in gust stay centred.
 */
const breeze = 'M-46,54C-58,4 -34,-46 0,-58C34,-46 58,4 46,54C34,18 20,2 0,-4C-20,2 -34,18 -46,54Z';
/** Wind, and what it carries. */
const gust = (light: Light, ...carried: Piece[]) => {
  // The order matters: the dark colour goes down first at full size, the middle one smaller on
  // top, and the bright one last and smallest.
  const [bright, middle, dark] = light;
  return glimmer(
    flying(
      trailing(light, 40, 110),
      flutter(
        () =>
          fill(breeze, dark, 0.55) +
          place(0, 2, 0, 0.86, fill(breeze, middle, 0.9)) +
          place(0, -10, 0, [0.62, 0.5], fill(breeze, bright)),
        360,
        1.1,
      ),
      ...carried,
    ),
  );
};
/**
 * Swings across to the other side and back within one loop. From x 34, y 8 it reaches x -20.4, y
 * -8 at 180 ms and is home again at 359, having turned 340 degrees on the way.
 */
const carried = (drawing: Drawing, x: number, y: number, turn: number): Piece => [
  drawing,
  {
    0: { x, y, turn },
    180: { x: -x * 0.6, y: y - 16, turn: turn + 160, ease: 'both' },
    359: { x, y, turn: turn + 340, ease: 'both' },
  },
];
const smallLeaf: Drawing = () => place(0, 0, 0, 0.34, leaf());
/**
 * The leaves start on different sides and at different angles, so they cross each other: while the
 * first goes from 34 to -20.4, the second goes from -26 to 15.6.
 */
export const leafGust = () =>
  gust(lights.leaf, carried(smallLeaf, 34, 8, 0), carried(smallLeaf, -26, -18, 90), carried(smallLeaf, 12, 40, 200));

/** The Willow Snake's wool goes along. */
export const badYarn = () => {
  // The arc ends 0.1 beside its start on purpose, since SVG draws nothing for an arc whose two
  // ends are the same point. The Z closes the tiny gap.
  const wool: Drawing = () =>
    paint('M0,-15a15,15 0 1 0 .1,0Z', 'violet', {
      ...{ outline: 4, size: 0.3 },
      inside: line('M-15,-4C-4,-10 6,-10 15,-3M-14,6C-4,0 6,0 14,7M-5,-15C-10,-2 -8,8 -2,15', 2.4, '#ffe2ee', 0.9),
    });
  // The tail takes only the first two colours, so the violet shows in the wind's lowest layer and
  // not behind it.
  return gust(['#f4ffdc', '#8fe86a', '#6a2ab8'], carried(wool, 26, 10, 0), carried(wool, -22, -12, 120));
};

/**
 * Its burst throws 7 flames, each 90 / 190 or about 0.47 of the drawn size, which fly 72 or 86
 * units in turn.
 */
export const chestnut = () =>
  glimmer({
    ...flying(
      trailing(lights.fire, 18, 80),
      tumbling(
        () =>
          paint('M0,-24C16,-18 26,-4 22,10C16,24 -16,24 -22,10C-26,-4 -16,-18 0,-24Z', 'wood', {
            ...{ outline: 5, size: 0.5 },
            inside: fill('M-26,10C-10,4 10,4 26,10V30H-26Z', '#ffd9a0', 0.9),
          }) + line('M-12,-6C-8,-12 -4,-14 0,-15', 3, '#fff0d8', 0.9),
      ),
    ),
    animation: blast(lights.fire, 90, 7),
  });

/**
 * With 0 sparks, spray returns an empty list, and the burst is just shine, ring and star in the
 * colours of dust.
 */
export const clod = () =>
  glimmer({
    ...flying(
      trailing(dust, 18, 60),
      tumbling(
        () =>
          paint('M-8,-30L18,-24L30,-2L20,24L-10,28L-30,8L-26,-16Z', 'leather', { outline: 5, size: 0.5 }) +
          paint('M-10,-28C-16,-40 -6,-46 0,-42C4,-50 14,-44 10,-26Z', 'green', { outline: 4, size: 0.2 }),
      ),
    ),
    animation: blast(dust, 80, 0),
  });

/** The Vermilion Bird's. */
export const fireFeather = () =>
  glimmer(
    flying(
      trailing(lights.fire, 26, 130),
      flutter(() => place(0, 30, 180, 0.7, flame(lights.fire)()), 360, 1.2),
      still(() => place(8, 0, -42, 0.9, feather('red'))),
    ),
  );

/** Soil that a snout throws up as it goes; it looks to the left. */
export const soilWave = () => {
  // The size is built into the drawing because the moments in rising already use theirs for the
  // swelling. The shift keeps every heap on the same ground line: at size 0.6 the foot lies at 30
  // * 0.6 + 12 = 30, at 1.15 it is 34.5 - 4.5 = 30.
  const heap = (size: number): Drawing => {
    const path = 'M-40,30C-34,-6 -18,-34 4,-38C20,-30 34,0 40,30Z';
    const grass =
      'M-22,-14C-30,-24 -26,-34 -20,-36C-12,-52 4,-52 10,-42C22,-42 26,-28 22,-14C12,-24 4,-18 0,-10C-6,-20 -14,-22 -22,-14Z';
    const soil = paint(path, 'leather', { outline: 5, size: 0.5 }) + paint(grass, 'green', { outline: 4, size: 0.3 });
    return () => place(0, 30 - 30 * size, 0, size, soil);
  };
  // Phase 1 starts low and flat, at 0.8 of its height, and is up at 180 ms; phase 0 does the
  // reverse. Both end as they began, so the loop closes. A phase of 0.5 would stand still.
  const rising = (size: number, x: number, phase: number): Piece => [
    heap(size),
    {
      0: { x, y: -10 * phase, size: [1, 1 - 0.2 * phase] },
      180: { y: 10 * phase - 10, size: [1, 0.8 + 0.2 * phase], ease: 'both' },
      360: { y: -10 * phase, size: [1, 1 - 0.2 * phase], ease: 'both' },
    },
  ];
  // The heaps grow towards the left, where the wave is heading, and the middle one sinks while its
  // neighbours rise.
  return glimmer(flying(rising(0.6, 62, 1), rising(0.85, 26, 0), rising(1.15, -20, 1)));
};

const sign = 'M-16,-52H16M0,-52V-30M-20,-30H20M-14,-18H14M-14,-6H14M0,-18V8';
/** The stone on the turtle's back has slid off; it looks to the left. */
export const stele = () =>
  glimmer(
    flying(
      [() => place(34, 52, 90, 1, tail(dust, 20, 90)()), { 0: {}, 180: { size: [1.2, 0.9] }, 360: { size: 1 } }],
      [
        () =>
          paint('M-34,60V-56C-34,-84 34,-84 34,-56V60Z', 'rock', { outline: 6, size: 0.7 }) +
          place(0, 0, 0, 1, line(sign, 5, '#cfd4ff', 0.9)) +
          paint('M-44,56H44V72H-44Z', 'rock', { outline: 5, size: 0.3 }),
        { 0: { turn: 6 }, 180: { turn: 8, y: 3 }, 360: { turn: 6, y: 0 } },
      ],
    ),
  );

/** Comes down with its face first, and leaves its mark. */
export const stoneSeal = () =>
  glimmer({
    animation: {
      ms: 620,
      pieces: [
        [
          () => place(0, 0, 0, [1, 0.3], line('M-62,-62H62V62H-62ZM-30,-30H30M0,-30V34M-34,34H34', 12, '#ff3a4a')),
          { 300: { y: -58, size: 0.7, alpha: 0 }, 340: { size: 1.2, alpha: 1 }, 620: { alpha: 0 } },
        ],
        [
          () =>
            paint('M-20,-62C-26,-92 26,-92 20,-62Z', 'gold', { outline: 6, size: 0.4 }) +
            paint('M-56,-66H56V44H-56Z', 'rock', { outline: 7, size: 0.9 }) +
            paint('M-60,36H60V56H-60Z', 'red', { outline: 6, size: 0.3 }),
          { 0: {}, 300: { size: 1 }, 330: { size: [1.12, 0.86] }, 420: { size: 1 }, 620: {} },
        ],
        ...spray(star(dust, 20, 5), 7, 110, 300, 310),
      ],
    },
  });

/** A scale as big as a shield. */
export const greatScale = () =>
  glimmer({
    animation: {
      ms: 400,
      loop: true,
      pieces: [
        [shine(lights.gold, 70), { 0: {}, 200: { size: 1.15 }, 400: { size: 1 } }],
        [
          () =>
            paint('M0,-50C30,-46 46,-28 44,0C40,28 20,46 0,56C-20,46 -40,28 -44,0C-46,-28 -30,-46 0,-50Z', 'gold', {
              ...{ outline: 6, size: 0.7 },
              inside: line('M0,-40V46M-18,-34C-24,-8 -20,20 -10,38M18,-34C24,-8 20,20 10,38', 4, '#a65a22', 0.7),
            }),
          { 0: { turn: -6 }, 200: { turn: 6, ease: 'both' }, 400: { turn: -6, ease: 'both' } },
        ],
      ],
    },
  });

/**
 * Shared by the four beams below, so a change here alters them all.
 */
const REACH = 420;
/** Out of the Xiezhi's one horn. */
export const fine = () => beam(lights.gold, REACH, 13, 620);
export const fireLine = () => beam(lights.fire, REACH, 16, 620);
export const incense = () => beam(['#fffaea', '#cfc4f5', '#5a4a78'], REACH, 26, 720);
export const springBreath = () => beam(lights.leaf, REACH, 26, 720);
