import { cocked, crouch, ground, type HeroKey, type HeroMotion, type HeroPose, lunge, shout, stand } from './poses';
import { bellUp } from './stances';

const rest: HeroPose = { ...stand, ...bellUp };
/** The near hand makes a sign behind him while the other one rings. */
const sign: HeroPose = { handL: [-58, .8] };

/** The bell is drawn twice: hanging still, and ringing. */
const ringing = (from: number, to: number): HeroMotion['fade'] => ({
  weapon_bell: [[0, 1], [from, 1], [from + 1, 0], [to - 1, 0], [to, 1]],
  weapon_bell_cast: [[0, 0], [from, 0], [from + 1, 1], [to - 1, 1], [to, 0]],
});

/** Three strokes of the bell; the last one sends the wave. */
export const bellWave: HeroMotion = {
  ms: 760,
  events: [[380, 'attackCount', 1], [400, 'attack']],
  show: shout(330, 600),
  fade: ringing(90, 680),
  keys: [
    [0, rest],
    [110, { hip: [-10, -10], lean: -3, handR: [106, 1], charm: 214, ...sign }, 'out'],
    [165, { charm: 146 }, 'both'],
    [220, { charm: 210 }, 'both'],
    [280, { charm: 150, handR: [112, 1] }, 'both'],
    [350, { ...cocked, hip: [-20, -14], lean: -14, twist: 10, handR: [150, 1], charm: 226, ...sign }, 'out'],
    [400, { ...lunge, hip: [20, -14], lean: 16, twist: -20, handR: [76, 1], charm: 116, ...sign }, 'in'],
    [440, { hip: [25, -19], lean: 20, handR: [64, 1], charm: 96 }, 'out'],
    [490, { charm: 150 }, 'both'],
    [540, { charm: 118 }, 'both'],
    [600, { ...ground, hip: [22, -16], lean: 17, twist: -18, handR: [64, .98], charm: 136, ...sign, footL: [-36, 0, 20],
      footR: [54, 0, 0] }],
    [760, rest, 'both'],
  ],
};

/** Charged: he floats, and every stroke sends a wave. */
export const bellToll: HeroMotion = {
  ms: 1300,
  events: [[380, 'attackCount', 3], [400, 'attack'], [650, 'attack'], [900, 'attack']],
  show: shout(60, 1120),
  fade: ringing(90, 1200),
  keys: [
    [0, rest],
    [130, { ...crouch, hip: [-8, -32], lean: 14, handR: [40, .8], charm: 160, ...sign }, 'out'],
    [330, { ...ground, all: [0, 40, 0], hem: 1, hip: [0, 4], lean: -12, head: -8, twist: 10, handR: [152, 1], charm: 222,
      footL: [-16, 0, 40], footR: [16, 6, 40] }, 'out'],
    ...[400, 650, 900].flatMap((ms, i): HeroKey[] => [
      [ms, { all: [0, 18, 0], lean: 12, head: 4, twist: -18, handR: [76, 1], charm: 112, ...sign }, 'in'],
      [ms + 50, { all: [0, 14, 0], lean: 15, charm: 96 }, 'out'],
      ...(i === 2 ? [] : [[ms + 190, { all: [0, 44, 0], lean: -12, head: -8, twist: 10, handR: [150, 1], charm: 222 }, 'out'] as const]),
    ]),
    [1060, { ...crouch, hip: [6, -24], lean: 16, twist: -10, handR: [68, .95], charm: 150 }, 'in'],
    [1300, rest, 'both'],
  ],
};
