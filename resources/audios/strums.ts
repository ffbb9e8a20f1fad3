import type { Layer } from '#engine/sound/effect';
import { zither } from '#engine/sound/instruments/strings';
import { damped } from '#engine/sound/levels';

/** Up the strings of a zither, one every few hundredths of a second. */
export const run = (at: number, pitches: string, pace = 0.045): Layer[] =>
  pitches.split(' ').map((pitch, i) => [at + i * pace, 0.5 + 0.05 * i, zither.tone(pitch, { strength: 0.7 })]);

/** One stroke over a few strings, which a hand soon quiets. */
export const chord = (at: number, pitches: string, loudness = 0.45, seconds = 0.9): Layer[] =>
  pitches
    .split(' ')
    .map((pitch, i) => [at + i * 0.016, loudness, damped(zither.tone(pitch, { strength: 0.8 }), seconds)]);
