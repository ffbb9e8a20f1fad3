import { glimmer } from './glimmer';
import { flare, type Light, lights, needle, ring, shine, spray, spread, star } from './sparks';

interface Hit {
  light: Light;
  /** The star in the middle, where it must stand out from the light of the blade. */
  heart?: Light;
  radius: number;
  sparks: number;
  /** A thrust leaves a needle in its direction, a heavy blow a wave. */
  needle?: number;
  wave?: number;
}

/** Where a weapon of the hero lands: seen for a quarter of a second, so that blow and answer are one. */
const hit = ({ light, heart = light, radius, sparks, needle: thrust, wave }: Hit) =>
  glimmer({
    animation: {
      ms: 260,
      pieces: [
        flare(shine(heart, radius * 1.6, 0.6), 240),
        ...(wave ? [spread(ring(light, wave, 12), 250)] : []),
        ...spray(needle(light, radius * 0.34, 6), sparks, radius * 1.5, 250),
        ...(thrust ? [flare(needle(light, thrust, 16), 200)] : []),
        flare(star(heart, radius), 210, 9),
      ],
    },
  });

export const swordHit = () => hit({ light: lights.moon, heart: lights.sun, radius: 62, sparks: 5 });
export const spearHit = () => hit({ light: lights.jade, radius: 46, sparks: 4, needle: 120 });
export const spearHeavyHit = () => hit({ light: lights.jade, radius: 66, sparks: 6, needle: 150, wave: 84 });
export const axeHit = () => hit({ light: lights.gold, radius: 66, sparks: 6 });
export const axeHeavyHit = () => hit({ light: lights.gold, radius: 92, sparks: 9, wave: 130 });
export const paperHit = () => hit({ light: lights.fire, radius: 46, sparks: 5 });
