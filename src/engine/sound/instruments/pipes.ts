import { Sung } from '#engine/sound/Sung';

/** Bamboo with a paper-thin reed skin that makes it bright. */
export const flute = new Sung({
  slope: 1.3,
  softSlope: 1.4,
  body: [
    [1500, 0.6, 500],
    [3200, 1.4, 900],
  ],
  ceiling: 6500,
  breath: 0.14,
  chiff: 0.9,
  breathHeight: 2,
  attack: 0.05,
  release: 0.07,
  glide: 0.007,
  scoop: 45,
  vibrato: [13, 0.28, 5.3],
  between: [0.75, 0.12],
});

/** Blown from the end, half breath, half tone. */
export const lowFlute = new Sung({
  slope: 2.3,
  softSlope: 1.2,
  body: [[700, 0.7, 250]],
  ceiling: 3800,
  breath: 0.32,
  chiff: 1,
  breathHeight: 2.5,
  attack: 0.1,
  release: 0.12,
  glide: 0.012,
  scoop: 55,
  vibrato: [17, 0.35, 4.6],
  between: [0.8, 0.2],
});

/** A double reed with a cloth in its bell, so that the neighbours may sleep. */
export const suona = new Sung({
  slope: 0.55,
  softSlope: 1.1,
  body: [
    [950, 1.8, 350],
    [2300, 1.2, 500],
  ],
  ceiling: 3600,
  breath: 0.03,
  chiff: 0.25,
  breathHeight: 3,
  attack: 0.035,
  release: 0.05,
  glide: 0.016,
  scoop: 110,
  vibrato: [24, 0.2, 6.1],
  between: [0.7, 0.25],
});

/** A hollow clay bird with one hole. */
export const clayWhistle = new Sung({
  slope: 3.4,
  softSlope: 0.5,
  body: [],
  ceiling: 6000,
  breath: 0.12,
  chiff: 0.8,
  breathHeight: 1.5,
  attack: 0.025,
  release: 0.04,
  glide: 0.018,
  scoop: 120,
  vibrato: [20, 0.2, 6.5],
  between: [0.8, 0.2],
});
