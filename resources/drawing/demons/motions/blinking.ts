import type { Controls, Motion } from '#drawing/rig/Motion';

/** For figures with an "eye" and a "pupil" of its own: a shut eye shows no pupil. */
export function blinking<C extends Controls>(motion: Motion<C>): Motion<C> {
  const pupil = (motion.show?.eye ?? []).map(([ms, eye]) => [ms, eye === 'shut' ? null : 'is'] as const);
  return pupil.length ? { ...motion, show: { ...motion.show, pupil } } : motion;
}
