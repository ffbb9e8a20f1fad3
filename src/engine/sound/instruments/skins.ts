import { Struck } from '#engine/sound/Struck';

/** How a round skin swings. Phones play nothing below 200 hertz: there it is the upper swings that are heard. */
const skin = (seconds: number, brightness: number) =>
  [
    [1, 1, seconds],
    [1.59, 0.8 * brightness, seconds * 0.7],
    [2.14, 0.65 * brightness, seconds * 0.5],
    [2.3, 0.5 * brightness, seconds * 0.45],
    [2.65, 0.45 * brightness, seconds * 0.4],
    [2.92, 0.4 * brightness, seconds * 0.33],
    [3.5, 0.35 * brightness, seconds * 0.26],
    [4.15, 0.3 * brightness, seconds * 0.2],
    [5.3, 0.2 * brightness, seconds * 0.14],
  ] as const;

/** As high as a man, on a stand, struck with two clubs. */
export const bigDrum = new Struck({ pitch: 88, modes: skin(0.7, 1.5), stretch: 2.2, stick: [850, 0.035, 0.5] });

/** A row of them is tuned and plays tunes. */
export const tunedDrum = new Struck({ pitch: 165, modes: skin(0.38, 1.2), stretch: 1.6, stick: [1100, 0.015, 0.25] });

/** A skin on a hoop, played with the hand. */
export const frameDrum = new Struck({ pitch: 150, modes: skin(0.32, 0.9), stretch: 0.8, stick: [1600, 0.03, 0.3] });

/** The flat hand on the edge of the skin. */
export const slap = new Struck({ pitch: 260, modes: skin(0.12, 1.6), stretch: 1, stick: [1900, 0.03, 0.6] });

/** Half a gourd upside down in a bucket: the tone rises as the water closes. */
export const waterDrum = new Struck({
  pitch: 190,
  modes: [
    [1, 1, 0.3],
    [2.1, 0.35, 0.14],
    [3.4, 0.15, 0.08],
  ],
  stretch: -5,
  stick: [900, 0.02, 0.12],
});
