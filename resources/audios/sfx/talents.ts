import { plain } from '#engine/sound/effect';
import { bell, blade, bowl, cymbals, gong } from '#engine/sound/instruments/metals';
import { cloth, sparks, swish, whoomp } from '#engine/sound/instruments/noises';
import { flute } from '#engine/sound/instruments/pipes';
import { slap, tunedDrum } from '#engine/sound/instruments/skins';
import { damped } from '#engine/sound/levels';

/** Talents that show themselves in battle. */
export default {
  /** The next blow will be a stronger one: a bowl that is tapped twice. */
  genius_1: plain(() => [
    [0, 0.6, damped(bowl.tone('D5'), 0.5)],
    [0.09, 0.8, damped(bowl.tone('A5'), 0.6)],
    [0.05, 0.3, swish(0.2, 1800)],
  ]),
  /** A claw of spirit falls from above. */
  genius_2: plain(() => [
    [0, 0.7, swish(0.3, 1500)],
    [0.24, 0.5, damped(blade.tone(940), 0.3)],
    [0.27, 0.5, damped(blade.tone(1060), 0.3)],
    [0.3, 0.5, damped(blade.tone(1190), 0.3)],
    [0.25, 1, slap.tone(190)],
  ]),
  /** Taiji Step: a sleeve in the wind where he just stood. */
  genius_3: plain(() => [
    [0, 0.7, cloth(0.3, 620)],
    [0.02, 0.4, flute.tone('A5', { seconds: 0.24, strength: 0.6, slideTo: 'D6' })],
  ]),
  /** Acala stands behind him. */
  genius_4: plain(() => [
    [0, 0.8, damped(gong.tone(110), 1.1)],
    [0.05, 0.5, damped(bell.tone('D4'), 1.1)],
    [0.08, 0.6, whoomp(0.7, 240)],
    [0.15, 0.2, sparks(0.6)],
  ]),
  /** Deadly Raid: he is through before the drum has ended. */
  genius_5: plain(() => [
    [0, 0.8, swish(0.28, 1700)],
    [0.16, 0.5, damped(cymbals.tone(460), 0.14)],
    [0.18, 1, tunedDrum.tone(140)],
    [0.18, 0.4, damped(blade.tone(), 0.35)],
  ]),
};
