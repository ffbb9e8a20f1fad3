import { Sung } from '#engine/sound/Sung';

/** Two strings, a bow between them, and a snake skin that talks through its nose. */
export const fiddle = new Sung({
  slope: 0.95,
  softSlope: 0.8,
  body: [
    [520, 1.6, 160],
    [1150, 1.5, 300],
    [2500, 1, 600],
  ],
  ceiling: 4600,
  breath: 0.035,
  chiff: 0.5,
  breathHeight: 3,
  attack: 0.08,
  release: 0.09,
  glide: 0.03,
  scoop: 60,
  vibrato: [30, 0.18, 6],
  between: [0.72, 0.35],
});

/** The same, two octaves below and without hurry. */
export const lowFiddle = new Sung({
  slope: 0.9,
  softSlope: 0.8,
  body: [
    [240, 1.2, 90],
    [480, 1.2, 150],
    [1300, 0.8, 400],
  ],
  ceiling: 2800,
  breath: 0.06,
  chiff: 0.6,
  breathHeight: 5,
  attack: 0.11,
  release: 0.12,
  glide: 0.035,
  scoop: 40,
  vibrato: [20, 0.15, 5],
  between: [0.75, 0.4],
});

/** A bronze bowl with a stick going round its rim: no beginning, no end, and never quite still. */
export const bowedBowl = new Sung({
  slope: 2.6,
  softSlope: 0.6,
  body: [],
  ceiling: 3500,
  breath: 0.05,
  chiff: 0,
  breathHeight: 1,
  attack: 0.7,
  release: 0.9,
  glide: 0.02,
  scoop: 0,
  vibrato: [3, 0.55, 1.7],
  between: [0.9, 0.7],
  unsteady: 3,
});
