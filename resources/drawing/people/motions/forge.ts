/*
 * Animates work at an anvil on top of the two-legged skeleton: a looping set of three blows and a
 * single great one. Both motions are built from the same base poses, which are spread into a key
 * and then partly overridden. Each starts and ends in the raised pose, so the loop closes without
 * a jump and one motion can follow the other. Separate tracks for face, sparks, fading and drawing
 * order have to agree with the keys in time, so moving a blow means moving its entries in all of
 * them.
 */
import type { Motion, Pose } from '#drawing/rig/Motion';
import { bipedControls } from '#drawing/rig/plans/biped';

/**
 * Adds one control, sparks, to those of the biped, with 1 as its plain value. The same name also
 * appears in the show and fade tracks: show turns the picture on, the control spreads it, fade
 * dims it. In work the fade returns to 1 at 401, just after show has hidden the sparks at 400, so
 * the next burst starts at full strength without a visible ramp.
 */
export const forgeControls = {
  ...bipedControls,
  /** How far the sparks fly. */
  sparks: 1,
};
export type ForgeControls = typeof forgeControls;
type ForgeMotion = Motion<ForgeControls>;

/** The far hand holds the work on the anvil. */
const stand: Pose<ForgeControls> = {
  all: [0, 0, 0], squash: 0, hip: [0, -4], lean: 8, head: 6, twist: 4, look: 2, handR: [62, .96],
  footL: [-20, 0, 0], footR: [26, 0, 0],
};
/**
 * Overrides stand, so the feet and the right hand on the work stay where they were while the left
 * arm and the blade go up.
 */
const raised: Pose<ForgeControls> = { ...stand, hip: [-6, 0], lean: -2, head: 2, twist: -12, handL: [150, .8], blade: 196 };
/**
 * The left hand comes down to 64, close to the right hand's 62, where the work lies. In strike the
 * arm swings back to -162 first, and a second key at the same 650 ms restates that as 198. The two
 * are 360 apart and so point the same way, but from 198 the arm travels 138 down to 60 over the
 * top instead of unwinding backwards.
 */
const struck: Pose<ForgeControls> = { ...stand, hip: [8, -10], lean: 16, head: 10, twist: 14, handL: [64, .98], blade: 98 };

/**
 * Spread after a time in the order track, this puts the hammer arm's parts behind the head; an
 * entry with a time alone ends it. In work the arm comes forward at 240, 640 and 1190, each 10 ms
 * before its blow. The const assertion keeps it a fixed pair of strings, so spreading gives a
 * tuple and not a loose array.
 */
const behindHead = ['arm_l weapon hand_l fore_l', 'head'] as const;

/** Two light blows and a heavier one, for as long as nobody wants anything. */
export const work: ForgeMotion = {
  ms: 1500,
  loop: true,
  show: {
    face: [[0, 'calm'], [1180, 'blink'], [1290, 'calm']],
    sparks: [[0, null], [250, 'is'], [400, null], [650, 'is'], [800, null], [1200, 'is'], [1380, null]],
  },
  fade: { sparks: [[250, 1], [400, 0], [401, 1], [650, 1], [800, 0], [801, 1], [1200, 1], [1380, 0]] },
  order: [[0, ...behindHead], [240], [380, ...behindHead], [640], [800, ...behindHead], [1190], [1330, ...behindHead]],
  keys: [
    [0, raised],
    [200, { ...raised, handL: [152, .82], blade: 204 }],
    [250, { ...struck, sparks: .5 }, 'in'],
    [300, { handL: [74, .94], blade: 116, sparks: .8 }, 'out'],
    [540, { ...raised, handL: [132, .8], blade: 176 }, 'both'],
    [600, { handL: [134, .8], blade: 182 }],
    [650, { ...struck, sparks: .5 }, 'in'],
    [700, { handL: [74, .94], blade: 116, sparks: .8 }, 'out'],
    [1060, { ...raised, hip: [-14, 4], lean: -10, head: -4, twist: -18, handL: [186, .9], blade: 236 }, 'both'],
    [1140, { hip: [-14, 4], lean: -11, handL: [188, .9], blade: 242 }],
    [1200, { ...struck, hip: [12, -16], lean: 22, squash: .03, sparks: .6 }, 'in'],
    [1250, { handL: [70, .96], blade: 112, squash: 0, sparks: 1.1 }, 'out'],
    [1500, raised, 'both'],
  ],
};

/** The blow that makes one weapon of three: her whole weight, and the anvil jumps. */
export const strike: ForgeMotion = {
  ms: 1300,
  events: [[700, 'attack']],
  show: {
    face: [[0, 'calm'], [180, 'fierce'], [1080, 'calm']],
    sparks: [[0, null], [700, 'is'], [1100, null]],
  },
  fade: { sparks: [[700, 1], [860, 1], [1100, 0]] },
  order: [[0, ...behindHead], [690], [1180, ...behindHead]],
  keys: [
    [0, raised],
    [200, { ...stand, hip: [-4, -30], lean: 24, head: 10, twist: -10, handL: [-60, .9], blade: 240 }, 'out'],
    [260, { hip: [-5, -32], handL: [-62, .9], blade: 242 }],
    [520, { ...stand, all: [0, 26, -6], squash: -.05, hip: [-16, 8], lean: -20, head: -10, twist: -22, handL: [-158, .98],
      blade: 236, footL: [-24, 0, 40], footR: [34, 8, -10] }, 'out'],
    [650, { all: [0, 30, -8], hip: [-18, 8], lean: -23, handL: [-162, .98], blade: 250 }],
    [650, { handL: [198, .98] }],
    [700, { ...struck, all: [6, 0, 0], squash: .08, hip: [18, -24], lean: 30, head: 14, handL: [60, 1], blade: 100, long: 1.1,
      sparks: .8 }, 'in'],
    [760, { squash: .03, hip: [20, -30], lean: 34, long: 1, sparks: 1.5 }, 'out'],
    [960, { all: [6, 0, 0], squash: 0, hip: [18, -28], lean: 32, handL: [60, .99], blade: 101, sparks: 1.7 }],
    [1300, raised, 'both'],
  ],
};

export const forgeMotions = { animation6: work, animation2: strike };
