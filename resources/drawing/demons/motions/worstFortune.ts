/*
 * Animates a lidded thing with two arms that rattles itself and lets a stick jump out. Each motion
 * written here opens and closes on hold. In draw the lot picture shows from 380 and goes at 750,
 * the moment of the attack event, while the lid climbs from 0 to 70.
 */
import { seated, type ThingKey, type ThingMotion, type ThingPose, tipping, waddling } from './things';

/**
 * Also an argument of the walk, which therefore changes with it.
 */
export const SCALE = .82;

/**
 * Seated with arms added; idle, draw and the fall all build on it, so moving an arm here shifts
 * the ends of all three.
 */
const hold: ThingPose = { ...seated, armL: -30, armR: 40 };

/** Hums, rattles, and knows something about you. */
const idle: ThingMotion = {
  ms: 2800,
  loop: true,
  show: { eye: [[0, 'open'], [1500, 'shut'], [1610, 'open']] },
  keys: [
    [0, hold],
    [550, { squash: .02, tilt: 2, armL: -22, armR: 50 }],
    [1150, { squash: -.012, tilt: -2, armL: -38, armR: 30 }],
    [1700, { squash: .015, tilt: 1 }],
    ...[1850, 1940, 2030, 2120].map((ms, i): ThingKey => [ms, { tilt: i % 2 ? -5 : 5, armR: i % 2 ? 30 : 60 }, 'both']),
    [2260, { tilt: 0 }, 'both'],
    [2800, hold, 'both'],
  ],
  late: { armL: 80, armR: 60 },
};

/** Three shakes, as in the temple. The stick that jumps out is yours. */
const draw: ThingMotion = {
  ms: 1250,
  events: [[750, 'attack']],
  show: { eye: [[0, 'open'], [500, 'angry'], [1060, 'open']], lot: [[0, null], [380, 'is'], [750, null]] },
  keys: [
    [0, hold],
    [110, { tilt: 15, squash: .05, at: [6, 0], armL: 40, armR: 60 }, 'both'],
    [200, { tilt: -9, squash: -.03, at: [-6, 9], armL: -30, armR: 10 }, 'both'],
    [290, { tilt: 15, squash: .06, at: [6, 0], armL: 46, armR: 66 }, 'both'],
    [380, { tilt: -9, squash: -.04, at: [-6, 11], armL: -30, armR: 10, lid: 0 }, 'both'],
    [470, { tilt: 12, squash: .06, at: [2, 0], lid: 20, armL: 40, armR: 60 }, 'both'],
    [620, { at: [-28, 14], tilt: -25, squash: -.05, lid: 52, armL: -90, armR: 130, footR: [8, 16, -20] }, 'out'],
    [705, { at: [-32, 15], tilt: -29, lid: 58, armR: 136, footR: [8, 20, -24] }],
    [750, { at: [30, 0], tilt: 30, squash: .08, lid: 70, armL: -60, armR: 70, footR: [20, 0, 0] }, 'in'],
    [810, { at: [34, 0], tilt: 36, squash: .03, armR: 40 }, 'out'],
    [940, { at: [30, 0], tilt: 28, squash: .01, armR: 30 }],
    [1130, { at: [0, 10], tilt: -5, squash: -.03, lid: 0, armL: 10, armR: 20, footR: [0, 0, 0] }, 'both'],
    [1250, hold, 'in'],
  ],
};

/**
 * Walk is given only its two arm values, with armL at -34 instead of the -30 in hold, so an edit
 * to hold does not reach it. Die takes the whole pose.
 */
export const motions = {
  idle,
  walk: waddling(700, 80, SCALE, 10, { armL: -34, armR: 40 }),
  attack: draw,
  attack2: draw,
  die: tipping(-36, hold),
};
