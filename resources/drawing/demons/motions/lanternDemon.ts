/*
 * Borrows the floater's motions, wraps all but the walk in blinking, and uses one spit for both
 * attacks.
 */
import { floaterMotions } from '#drawing/rig/plans/floater';
import { blinking } from './blinking';

const { idle, walk, attack2: spit, die } = floaterMotions(34, 46);

export const motions = {
  idle: blinking(idle),
  walk,
  attack: blinking(spit),
  attack2: blinking(spit),
  die: blinking(die),
};
