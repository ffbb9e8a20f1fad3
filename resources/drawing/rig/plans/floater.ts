import type { Bones } from '#drawing/rig/Bones';
import type { Key, Motion, Pose } from '#drawing/rig/Motion';

/** What can be steered in everything that hovers: one big shape that acts, with wings or sleeves, a face, things that dangle. */
export const floaterControls = {
  /** The whole figure: forward, up. */
  at: [0, 0],
  /** Forward lean and squash of the big shape: wider above 0, taller below. */
  tilt: 0,
  squash: 0,
  /** Wings or sleeves: raised above 0. */
  wingL: 0,
  wingR: 0,
  /** Where the eye looks. */
  look: [0, 0],
  /** Mouth: 1 as drawn, 0 shut. */
  jaw: 1,
  /** Light inside. */
  glow: 1,
};
export type Floater = typeof floaterControls;

/** The body plan: bones "bone" > "body" carry everything; "wing_l", "wing_r"; "pupil", "mouth" and "glow" are optional. */
export function solveFloater(bones: Bones, c: Floater): void {
  bones.shift('bone', c.at[0], -c.at[1]);
  bones.turn('body', c.tilt);
  bones.stretch('body', 1 + c.squash, 1 / (1 + c.squash));
  bones.turn('wing_l', c.wingL);
  bones.turn('wing_r', -c.wingR);
  if (bones.has('pupil')) bones.shift('pupil', c.look[0], c.look[1]);
  if (bones.has('mouth')) bones.stretch('mouth', 0.8 + 0.2 * c.jaw, c.jaw);
  if (bones.has('glow')) bones.stretch('glow', c.glow, c.glow);
}

const still: Pose<Floater> = { at: [0, 0], tilt: 0, squash: 0, look: [0, 0], jaw: 1, glow: 1 };

/** Wing beats: up slowly, down with force. */
function beats(ms: number, count: number, up: number, down: number): Key<Floater>[] {
  const beat = ms / count;
  return Array.from({ length: count }, (_, i): Key<Floater>[] => [
    [i * beat, { wingL: up, wingR: up }, 'both'],
    [(i + 0.36) * beat, { wingL: down, wingR: down }, 'both'],
    [(i + 0.62) * beat, { wingL: down * 0.4, wingR: down * 0.4 }],
  ]).flat();
}

/**
 * The five motions of every monster. `wing` is how far it beats, `fall` how far its middle sinks until it lies on the
 * ground. The slot "eye" needs the pictures "open", "shut" and "angry".
 */
export function floaterMotions(
  wing: number,
  fall: number,
): Record<'idle' | 'walk' | 'attack' | 'attack2' | 'die', Motion<Floater>> {
  const up = wing;
  const down = -wing * 0.9;
  const rest = { ...still, wingL: up * 0.5, wingR: up * 0.5 };
  return {
    idle: {
      ms: 2200,
      loop: true,
      show: {
        eye: [
          [0, 'open'],
          [1480, 'shut'],
          [1580, 'open'],
        ],
      },
      keys: [
        ...beats(2200, 4, up, down),
        [0, still],
        [550, { at: [3, 6], tilt: 2, squash: -0.02, look: [4, 0] }],
        [1100, { at: [0, 13], tilt: 0, squash: 0.01, look: [4, 2], glow: 1.12 }],
        [1650, { at: [-3, 6], tilt: -2, squash: 0.02, look: [-5, 0] }],
        [2200, still],
      ],
      late: { wingR: 40, look: 60 },
    },
    walk: {
      ms: 900,
      loop: true,
      travel: 130,
      keys: [
        ...beats(900, 2, up * 1.2, down * 1.2),
        [0, { ...still, tilt: 14, squash: 0.02, look: [6, 2] }],
        [170, { at: [4, 12], squash: -0.04 }],
        [450, { at: [0, 0], tilt: 17, squash: 0.02 }],
        [620, { at: [4, 12], squash: -0.04 }],
      ],
      late: { wingR: 30 },
    },
    // draws back and swells, then is all mouth
    attack: {
      ms: 900,
      events: [[450, 'attack']],
      show: {
        eye: [
          [0, 'open'],
          [100, 'angry'],
          [760, 'open'],
        ],
      },
      keys: [
        [0, rest],
        [
          300,
          {
            at: [-44, 26],
            tilt: -22,
            squash: 0.1,
            look: [6, 3],
            jaw: 0.45,
            glow: 1.35,
            wingL: up * 1.7,
            wingR: up * 1.5,
          },
          'out',
        ],
        [400, { at: [-50, 29], tilt: -25, squash: 0.13, wingL: up * 1.8, wingR: up * 1.6 }],
        [
          450,
          { at: [64, -26], tilt: 24, squash: -0.14, jaw: 1.7, glow: 1.1, wingL: -up * 1.1, wingR: -up * 1.1 },
          'in',
        ],
        [500, { at: [78, -32], tilt: 28, squash: 0.1, jaw: 0.5 }, 'out'],
        [560, { jaw: 0.9, squash: -0.02 }, 'both'],
        [640, { at: [66, -22], tilt: 18, squash: 0, wingL: up * 0.6, wingR: up * 0.6 }],
        [900, rest, 'both'],
      ],
      late: { wingR: 25 },
    },
    // gathers light, shakes, spits it out and is thrown back by it
    attack2: {
      ms: 1300,
      events: [[750, 'attack']],
      show: {
        eye: [
          [0, 'open'],
          [120, 'shut'],
          [640, 'angry'],
          [1120, 'open'],
        ],
      },
      keys: [
        [0, rest],
        [260, { at: [-8, -20], tilt: 8, squash: 0.12, jaw: 0.3, glow: 0.8, wingL: -up, wingR: -up }, 'out'],
        ...[340, 410, 480, 550, 620].map(
          (ms, i): Key<Floater> => [
            ms,
            {
              at: [i % 2 ? -14 : -4, -14 + i * 8],
              tilt: i % 2 ? -9 : -3,
              squash: 0.12 + i * 0.025,
              glow: 1 + i * 0.14,
            },
            'both',
          ],
        ),
        [690, { at: [-26, 26], tilt: -18, squash: 0.24, jaw: 0.3, glow: 1.6, wingL: up * 1.6, wingR: up * 1.6 }, 'out'],
        [750, { at: [30, 4], tilt: 16, squash: -0.18, jaw: 1.9, glow: 1.2, wingL: -up, wingR: -up }, 'in'],
        [860, { at: [-34, 10], tilt: -14, squash: 0.05, jaw: 1.2, glow: 0.7, wingL: up, wingR: up }, 'out'],
        [1300, rest, 'both'],
      ],
      late: { wingR: 25 },
    },
    // up once more, over, and the light goes out before it reaches the ground
    die: {
      ms: 900,
      show: {
        eye: [
          [0, 'angry'],
          [260, 'shut'],
        ],
      },
      keys: [
        [0, { ...rest, tilt: -10, squash: 0.08 }],
        [
          220,
          { at: [-26, 34], tilt: -52, squash: -0.06, jaw: 1.5, glow: 1.2, wingL: up * 1.8, wingR: up * 1.8 },
          'out',
        ],
        [560, { at: [-48, 8 - fall], tilt: -98, squash: -0.04, jaw: 0.8, glow: 0.1, wingL: up * 2, wingR: up }, 'in'],
        [610, { at: [-50, -fall], tilt: -104, squash: 0.16, wingL: up * 2.6, wingR: -up }, 'out'],
        [720, { at: [-54, 20 - fall], tilt: -112, squash: -0.03, wingL: up * 2.2, wingR: up * 0.4 }, 'out'],
        [820, { at: [-56, -fall], tilt: -116, squash: 0.08 }, 'in'],
        [900, { squash: 0.03, wingL: up * 2.8, wingR: -up * 1.2 }],
      ],
    },
  };
}
