import { Plucked } from '#engine/sound/Plucked';

/** Steel strings over a long box of paulownia wood. */
export const zither = new Plucked({
  ring: 3.2,
  dullness: 0.1,
  place: 0.14,
  nail: 0.12,
  body: [
    [190, 0.5, 3],
    [430, 0.5, 3],
    [1100, 0.4, 2],
  ],
});

/** A short neck, a shallow belly and five fast fingernails. */
export const lute = new Plucked({
  ring: 1.3,
  dullness: 0.14,
  place: 0.09,
  nail: 0.3,
  body: [
    [420, 0.8, 3],
    [850, 0.8, 3],
    [1900, 0.6, 2],
  ],
});

/** Its big brother, for the bass. */
export const lowLute = new Plucked({
  ring: 1.5,
  dullness: 0.3,
  place: 0.2,
  nail: 0.15,
  body: [
    [150, 0.6, 3],
    [330, 0.8, 3],
    [700, 0.5, 2],
  ],
});

/** Three strings for each tone, struck with bamboo. */
export const dulcimer = new Plucked({
  ring: 2,
  dullness: 0.13,
  place: 0.22,
  nail: 0.04,
  choir: [-3, 0, 4],
  body: [
    [300, 0.5, 3],
    [750, 0.4, 3],
  ],
});
