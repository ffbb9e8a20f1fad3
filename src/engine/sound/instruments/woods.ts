import { Struck } from '#engine/sound/Struck';

/** A hard stick with a slit. */
export const woodblock = new Struck({
  pitch: 940,
  modes: [
    [1, 1, 0.075],
    [1.47, 0.35, 0.05],
    [2.55, 0.3, 0.03],
  ],
  stick: [2200, 0.004, 0.12],
});

/** The wooden fish of the temples: round, hollow, always awake. */
export const templeBlock = new Struck({
  pitch: 460,
  modes: [
    [1, 1, 0.13],
    [1.08, 0.4, 0.1],
    [2.3, 0.35, 0.05],
    [3.9, 0.15, 0.025],
  ],
  stick: [1500, 0.005, 0.15],
});

/** A door, a chest, a table: nothing that was made to be played. */
export const plank = new Struck({
  pitch: 210,
  modes: [
    [1, 1, 0.11],
    [1.63, 0.8, 0.09],
    [2.42, 0.7, 0.07],
    [3.7, 0.5, 0.05],
    [5.2, 0.3, 0.03],
  ],
  stick: [900, 0.012, 0.3],
});

/** A joint of bamboo, open at one end. */
export const bamboo = new Struck({
  pitch: 620,
  modes: [
    [1, 1, 0.1],
    [2.76, 0.4, 0.04],
    [5.1, 0.15, 0.02],
  ],
  stick: [2600, 0.006, 0.2],
});

/** A clay jar: all belly. */
export const jar = new Struck({
  pitch: 270,
  modes: [
    [1, 1, 0.16],
    [2.9, 0.4, 0.07],
    [4.6, 0.35, 0.06],
    [6.8, 0.15, 0.03],
  ],
  stick: [1800, 0.006, 0.15],
});
