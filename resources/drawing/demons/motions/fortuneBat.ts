/*
 * Gives a floating figure its idling, flying, biting and dying motions as timed poses. The two
 * looping motions take wings and height from a shared generator of wing beats and lay tilt, squash
 * and gaze over it. The bite and the death set the wings by hand. The bite begins and ends with
 * the wings at 34, where idle's beats begin, so the two join smoothly.
 */
import type { Key, Motion, Pose } from '#drawing/rig/Motion';
import type { Floater } from '#drawing/rig/plans/floater';

type BatMotion = Motion<Floater>;
/**
 * Names the wings as 0, so a key that spreads this at time 0 has to set them again. Idle repeats
 * the 34 of its beats for that reason; otherwise two keys at 0 would disagree about the wings.
 */
const rest: Pose<Floater> = { at: [0, 0], tilt: 0, squash: 0, wingL: 0, wingR: 0, look: [0, 0], jaw: .7 };

/** Wing beats: up slowly, down with force. */
const beats = (ms: number, count: number, up: number, down: number): Key<Floater>[] =>
  Array.from({ length: count }, (_, i): Key<Floater>[] => {
    // Spreads the beats evenly: 1950 ms and 3 beats start at 0, 650 and 1300.
    const start = (i * ms) / count;
    // The downstroke takes .4 of a beat and the rise the remaining .6, so with 650 ms per beat it
    // is 260 down and 390 up. The body is highest, at 13, when the wings are lowest. No key is
    // made at ms itself: the last rise has to lead into the first key of the next round, which is
    // why both users loop.
    return [
      [start, { wingL: up, wingR: up, at: [0, 0] }, 'both'],
      [start + (ms / count) * .4, { wingL: -down, wingR: -down, at: [0, 13] }, 'both'],
    ];
  }).flat();

/** Between the beats it looks down at its luck. */
const idle: BatMotion = {
  ms: 1950,
  loop: true,
  show: { eye: [[0, 'open'], [1200, 'shut'], [1300, 'open']] },
  keys: [
    ...beats(1950, 3, 34, 30),
    [0, { ...rest, wingL: 34, wingR: 34 }],
    [500, { tilt: 4, look: [4, 0] }],
    [1000, { tilt: 0, look: [2, 8] }],
    [1500, { tilt: -4, look: [-4, 0] }],
  ],
  late: { wingR: 30, look: 60 },
};

/**
 * One beat per loop, with its low point at 208 ms. Height is left to the beats; an at in the keys
 * below would compete with them. Travel is 140 * .52 = 72.8 per loop.
 */
const walk: BatMotion = {
  ms: 520,
  loop: true,
  travel: 140 * .52,
  keys: [
    ...beats(520, 1, 46, 38),
    [0, { tilt: 18, squash: .03, look: [6, 2], jaw: .7 }],
    [260, { tilt: 12, squash: -.03 }],
  ],
  late: { wingR: 25 },
};

/** Folds up, drops, and opens with all its teeth in your sleeve. */
const bite: BatMotion = {
  ms: 900,
  events: [[450, 'attack']],
  show: { eye: [[0, 'open'], [100, 'angry'], [760, 'open']] },
  keys: [
    [0, { ...rest, wingL: 34, wingR: 34 }],
    [140, { at: [-8, -10], squash: .06, wingL: -40, wingR: -40, jaw: .5 }, 'out'],
    [320, { at: [-40, 44], tilt: -26, squash: -.05, wingL: 66, wingR: 66, jaw: .4 }, 'out'],
    [400, { at: [-44, 48], tilt: -29, wingL: 72, wingR: 72, jaw: 1.2 }],
    [450, { at: [66, -14], tilt: 26, squash: .08, wingL: -56, wingR: -50, jaw: 2 }, 'in'],
    [490, { at: [74, -18], tilt: 30, jaw: .3 }, 'in'],
    ...[550, 610, 670].map((ms, i): Key<Floater> => [ms, { at: [i % 2 ? 76 : 66, -14], tilt: i % 2 ? 30 : 18, wingL: i % 2 ? -20 : 40, wingR: i % 2 ? -20 : 40 }, 'both']),
    [760, { at: [30, 16], tilt: -6, squash: 0, jaw: 1, wingL: -30, wingR: -30 }, 'both'],
    [900, { ...rest, wingL: 34, wingR: 34 }, 'both'],
  ],
  late: { wingR: 20 },
};

/** Wraps itself in its own wings. */
const die: BatMotion = {
  ms: 850,
  show: { eye: [[0, 'angry'], [360, 'shut']] },
  keys: [
    [0, { ...rest, tilt: -8, jaw: 1.4 }],
    [160, { at: [-20, 34], tilt: -40, squash: -.06, wingL: 70, wingR: 70 }, 'out'],
    [400, { at: [-30, -28], tilt: -150, squash: .08, wingL: -50, wingR: -50, jaw: .6 }, 'in'],
    [480, { at: [-32, -26], tilt: -168, squash: -.03, wingL: 0, wingR: 0 }, 'out'],
    [580, { at: [-34, -30], tilt: -184, squash: .05, wingL: -60, wingR: -56 }, 'in'],
    [850, { at: [-34, -30], tilt: -178, squash: .02, wingL: -66, wingR: -62, jaw: .4 }, 'both'],
  ],
};

/**
 * One bite serves both attacks. The event at 450 meets the key where the body has shot from -44 to
 * 66 with the jaw at 2; the jaw snaps to .3 at 490, and three shakes follow, alternating between
 * 66 and 76.
 */
export const motions = { idle, walk, attack: bite, attack2: bite, die };
