import { glimmer } from './glimmer';
import { type Light, lights, needle, pop, ring, shine, spray, spread, star } from './sparks';

interface Hit {
  light: Light;
  radius: number;
  sparks: number;
  /** A thrust leaves a needle in its direction, a heavy blow a wave. */
  needle?: number;
  wave?: number;
}

/** Where a weapon of the hero lands: seen for a quarter of a second, so that blow and answer are one. */
const hit = ({ light, radius, sparks, needle: thrust, wave }: Hit) =>
  glimmer({
    animation: {
      ms: 260,
      pieces: [
        pop(shine(light, radius * 1.6), 240),
        ...(wave ? [spread(ring(light, wave, 12), 250)] : []),
        ...spray(needle(light, radius * 0.34, 6), sparks, radius * 1.5, 250),
        ...(thrust ? [pop(needle(light, thrust, 16), 200)] : []),
        pop(star(light, radius), 210, 0, 9),
      ],
    },
  });

export const swordHit = () => hit({ light: lights.moon, radius: 62, sparks: 5 });
export const spearHit = () => hit({ light: lights.jade, radius: 46, sparks: 4, needle: 120 });
export const spearHeavyHit = () => hit({ light: lights.jade, radius: 66, sparks: 6, needle: 150, wave: 84 });
export const axeHit = () => hit({ light: lights.gold, radius: 66, sparks: 6 });
export const axeHeavyHit = () => hit({ light: lights.gold, radius: 92, sparks: 9, wave: 130 });
export const paperHit = () => hit({ light: lights.fire, radius: 46, sparks: 5 });
