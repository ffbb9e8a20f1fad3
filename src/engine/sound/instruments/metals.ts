import { type Mode, Struck } from '#engine/sound/Struck';

/** Small gongs in a frame, one for each tone. Their two nearly equal swings make them shimmer. */
export const cloudGong = new Struck({
  pitch: 'D5',
  modes: [
    [1, 1, 1.8],
    [1.004, 0.5, 1.6],
    [2.02, 0.4, 1],
    [2.97, 0.2, 0.6],
    [4.2, 0.12, 0.35],
    [5.6, 0.05, 0.2],
  ],
  stick: [2600, 0.005, 0.08],
});

const wide: Mode[] = [1, 1.43, 1.72, 2.09, 2.41, 2.83, 3.18, 3.71, 4.13, 4.77, 5.39, 6.2, 7.1, 8.3, 9.6, 11.2].map(
  (ratio, i) => [ratio, 1 / (1 + i * 0.18), 4 / (1 + i * 0.22)],
);

/** As wide as a cart wheel. It needs a moment to wake up. */
export const gong = new Struck({ pitch: 98, modes: wide, waking: 0.25, stick: [400, 0.03, 0.1] });

/** The small gong of the opera: its tone rises, as if it asked something. */
export const operaGong = new Struck({
  pitch: 540,
  modes: [
    [1, 1, 0.8],
    [1.34, 0.6, 0.6],
    [1.98, 0.6, 0.5],
    [2.71, 0.35, 0.35],
    [3.6, 0.25, 0.25],
    [4.9, 0.12, 0.15],
  ],
  stretch: -1.6,
  stick: [2000, 0.008, 0.15],
});

/** Two brass plates; a hand ends their sound. */
export const cymbals = new Struck({
  pitch: 410,
  modes: [1, 1.37, 1.81, 2.33, 2.9, 3.47, 4.2, 5.03, 6.1, 7.4, 8.7, 10.3, 12.1, 14.6].map((ratio, i) => [
    ratio,
    0.4 + 0.05 * i,
    0.5,
  ]),
  stick: [4200, 0.12, 0.5],
});

/** The same, held shut. */
export const shutCymbals = new Struck({
  pitch: 620,
  modes: [1, 1.37, 1.81, 2.33, 2.9, 3.47, 4.2, 5.03, 6.1, 7.4].map(ratio => [ratio, 0.5, 0.09]),
  stick: [3800, 0.05, 0.5],
});

/** The bell in its own pavilion. */
export const bell = new Struck({
  pitch: 'D4',
  modes: [
    [0.5, 0.4, 3.5],
    [1, 1, 3],
    [1.003, 0.6, 2.8],
    [1.19, 0.6, 2.2],
    [1.5, 0.3, 1.6],
    [2.004, 0.7, 1.6],
    [2.52, 0.3, 0.9],
    [3.01, 0.3, 0.7],
    [4.15, 0.18, 0.4],
    [5.4, 0.1, 0.25],
  ],
  stick: [1500, 0.01, 0.12],
});

/** One that fits into a hand, or hangs on a collar. */
export const handBell = new Struck({
  pitch: 'A6',
  modes: [
    [1, 1, 0.9],
    [1.005, 0.6, 0.8],
    [1.52, 0.15, 0.4],
    [2.37, 0.25, 0.35],
    [3.9, 0.08, 0.15],
  ],
  stick: [3800, 0.003, 0.06],
});

/** A bronze bowl on a cushion. */
export const bowl = new Struck({
  pitch: 'A4',
  modes: [
    [1, 1, 2.6],
    [1.004, 0.7, 2.6],
    [2.74, 0.5, 1.4],
    [5.1, 0.2, 0.6],
    [8, 0.06, 0.25],
  ],
  stick: [1200, 0.006, 0.06],
});

/** A long thin blade that was just in a hurry. */
export const blade = new Struck({
  pitch: 1180,
  modes: [
    [1, 0.7, 0.5],
    [1.503, 1, 0.65],
    [2.02, 0.6, 0.45],
    [2.83, 0.5, 0.35],
    [3.64, 0.25, 0.25],
    [5.1, 0.1, 0.15],
  ],
  stick: [3500, 0.01, 0.25],
});

/** Thick iron: heard far, soon over. */
export const iron = new Struck({
  pitch: 390,
  modes: [
    [1, 0.8, 0.22],
    [1.57, 0.6, 0.25],
    [2.76, 1, 0.35],
    [4.1, 0.5, 0.22],
    [5.4, 0.4, 0.18],
    [8.9, 0.1, 0.08],
  ],
  stick: [2400, 0.008, 0.25],
});

/** An anvil answers every blow. */
export const anvil = new Struck({
  pitch: 'D6',
  modes: [
    [0.36, 0.4, 0.25],
    [1, 1, 0.9],
    [1.006, 0.5, 0.8],
    [1.58, 0.5, 0.55],
    [2.42, 0.35, 0.35],
    [3.6, 0.12, 0.2],
  ],
  stick: [2800, 0.01, 0.3],
});

/** Coins, scale weights, links of a chain. */
export const coin = new Struck({
  pitch: 2900,
  modes: [
    [1, 1, 0.14],
    [1.38, 0.7, 0.12],
    [1.93, 0.35, 0.08],
    [2.7, 0.12, 0.05],
  ],
  stick: [4000, 0.002, 0.08],
});
