import { type Air, air, strokes } from '#engine/sound/air';
import { chance } from '#engine/sound/chance';
import type { Course } from '#engine/sound/course';
import { Struck } from '#engine/sound/Struck';
import { Tape } from '#engine/sound/Tape';
import type { Samples } from '#engine/sound/Wave';
import { coin } from './metals';
import { bamboo, plank } from './woods';

/** Something thin cuts the air: the band rises to its fastest moment, which lies two thirds in. */
export const swish = (seconds: number, band: number, focus = 1.4): Samples =>
  air({ seconds, band: [band * 0.4, band * 0.8, band, band * 0.55], focus, force: [0, 0.25, 1, 0] });

/** A sleeve or a banner, once to the end of its length and back. */
export const cloth = (seconds: number, band = 700): Samples =>
  air({
    seconds,
    band: [band * 0.7, band, band * 0.6],
    focus: 0.9,
    force: [0, 1, 0.35, 0],
    flutter: 0.75,
    flutterRate: 45,
  });

/** A sheet that is flicked, crumpled or torn, by its seconds. */
export const paper = (seconds: number, band = 2600): Samples =>
  air({ seconds, band: [band, band * 0.8], focus: 0.8, grains: [4200, 1500, 500], force: [1, 0.5, 0.2, 0] });

/** Fire takes a breath, and there it is. */
export const whoomp = (seconds: number, band = 260): Samples =>
  new Tape()
    .lay(
      air({
        seconds,
        band: [band * 0.6, band * 1.6, band * 0.8],
        focus: 0.9,
        force: [0, 1, 0.5, 0.2, 0],
        flutter: 0.4,
      }),
    )
    .lay(air({ seconds, band: [900, 1500, 700], focus: 0.7, force: [0, 0.7, 0.3, 0.1, 0], flutter: 0.6 }), 0, 0.35)
    .sound;

/** Small twigs and sparks. */
export const sparks = (seconds: number, perSecond: Course = [60, 10]): Samples =>
  air({ seconds, band: 2300, focus: 1.5, grains: perSecond, force: [1, 0.5] });

/** What is heard of the earth when it moves. */
export const rumble = (seconds: number, more: Partial<Air> = {}): Samples =>
  air({ seconds, band: [170, 240, 150], focus: 0.8, force: [0, 1, 0.6, 0], flutter: 0.5, flutterRate: 16, ...more });

/** Still water, and what falls into it. */
export const water = new Struck({ pitch: 1000, modes: [[1, 1, 0.09]], stretch: -9 });

export const drop = (pitch = 1000, strength = 0.8): Samples => water.tone(pitch, { strength });

/** Air comes up through something thick. */
export function bubbles(seconds: number, count: number, pitch = 520): Samples {
  const tape = new Tape();
  for (let i = 0; i < count; i++) {
    const at = (seconds * (i + chance(0, 0.6))) / count;
    tape.lay(drop(pitch * chance(0.7, 1.7), chance(0.5, 0.9)), at);
  }
  return tape.sound;
}

/** Wood that moves against its will: so many small slips a second. */
export const creak = (seconds: number, slips: Course, pitch = 300): Samples =>
  plank.rub(strokes(seconds, slips, 0.18, [0.3, 1, 0.7, 0]), pitch);

/** A stick along a notched gourd. */
export const scrape = (seconds: number, notches: Course = [70, 110], pitch = 1100): Samples =>
  bamboo.rub(strokes(seconds, notches, 0.12, [0.6, 1, 0.5]), pitch);

/** Many small metal things that fall over each other. */
export function clinks(seconds: number, count: number, pitch = 2900): Samples {
  const tape = new Tape();
  for (let i = 0; i < count; i++) {
    const at = i === 0 ? 0 : seconds * (i / count) ** 0.85 + chance(-0.01, 0.01);
    tape.lay(
      coin.tone(pitch * chance(0.8, 1.25), { strength: chance(0.35, 1) * (1 - (0.5 * i) / count) }),
      Math.max(at, 0),
    );
  }
  return tape.sound;
}
