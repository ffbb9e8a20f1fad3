import type { Motion } from '../../rig/Motion';
import { type Floater, floaterMotions } from '../../rig/plans/floater';

/** A shut eye shows no pupil. */
const blinking = (motion: Motion<Floater>): Motion<Floater> => {
  const pupil = (motion.show?.eye ?? []).map(([ms, eye]) => [ms, eye === 'shut' ? null : 'open'] as const);
  return pupil.length ? { ...motion, show: { ...motion.show, pupil } } : motion;
};

const { idle, walk, attack2: spit, die } = floaterMotions(34, 46);

export const motions = {
  idle: blinking(idle),
  walk,
  attack: blinking(spit),
  attack2: blinking(spit),
  die: blinking(die),
};
