/*
 * Gives a hound a sitting idle with a wagging tail, and takes its run, bite and fall from shared
 * hound builders.
 */
import { standing } from '#drawing/rig/plans/quadruped';
import { biting, dropping, type HoundMotion, type HoundPose, racing } from './hounds';

/**
 * Opens and closes idle. Between them the tail gets twelve keys 200 ms apart, -14 on even steps
 * and 22 on odd ones, listed before the head keys, so the list is not in time order.
 */
const sitting: HoundPose = { ...standing, at: [0, -10], pitch: -20, head: -4, hindL: [16, 0], hindR: [14, 0], foreL: [-4, 0], foreR: [-4, 0] };

/** Sits and waits to be told that he was good. The tail already knows. */
const idle: HoundMotion = {
  ms: 2400,
  loop: true,
  show: { face: [[0, 'happy'], [1100, 'blink'], [1210, 'happy']] },
  keys: [
    [0, sitting],
    ...Array.from({ length: 12 }, (_, i): HoundMotion['keys'][number] => [i * 200, { tail: i % 2 ? 22 : -14 }, 'both']),
    [600, { squash: .02, head: 4, neck: [2, 3] }],
    [1200, { squash: -.01, head: -12, ears: 8 }],
    [1600, { head: -12, ears: -10 }, 'both'],
    [1800, { head: 10, ears: 0, neck: [0, 0] }, 'both'],
    [2400, sitting],
  ],
  late: { head: 60 },
};

const bite = biting('bite', 'happy');

export const motions = { idle, walk: racing(440, 175), attack: bite, attack2: bite, die: dropping('bite', 'blink') };
