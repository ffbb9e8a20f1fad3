import { air } from '#engine/sound/air';
import { gong } from '#engine/sound/instruments/metals';
import { water } from '#engine/sound/instruments/noises';
import { lowFlute } from '#engine/sound/instruments/pipes';
import { zither } from '#engine/sound/instruments/strings';
import { Noisemaker } from '#engine/sound/Noisemaker';
import { track } from '#engine/sound/track';

const rain = new Noisemaker(({ seconds }) => air({ seconds, band: 2400, focus: 0.7, grains: 2500, force: 1 }));

/** Waiting under a roof that leaks. The bucket has its own idea of time. */
export default track({
  mode: 'D yu',
  tempo: 66,
  room: 2.4,
  parts: {
    flute: {
      player: lowFlute,
      seat: -0.1,
      echo: 0.5,
      sheet: `
        p 6, - - 0 | 1 2 /3 - | < 5 6 1' 6 | mf > 3 - - 0 | mp 2 - 3 1 | p 6, - - 0 | (1) | 0 0 mp 3 5 |
        mf 6 - - 5 | 3 5 /2 - | > 3 2 1 6, | p 5, - - 0 | < 6, 1 2 3 | mf > 5 3 2 1 | p /6, - - - | (1) |`,
    },
    bucket: {
      player: water,
      seat: 0.45,
      level: -8,
      echo: 0.5,
      octave: 1,
      sheet: `
        mf 0 3 0 0 | 0 0 p 06 0 | mf 0 0 0 5 | 0 p 006 0 3 | 0 mf 2 0 0 | 0 0 3 p 63 | mf 0 0 0 0 | 06 0 5 0 |`,
    },
    zither: {
      player: zither,
      seat: -0.5,
      level: -8,
      echo: 0.5,
      sheet: `
        (3) | p 0 0 36 3' | (2) | 6,, 3, 6, 3 | 5,, 2, 5, 0 | 6,,+6, - - - | (2) | 0 0 5,2 5 | (1) | 1,+5, - 0 0 | 6,,3, 6,1 3 6 | 3' - - 0 |`,
    },
    gong: { player: gong, level: -9, echo: 0.4, sheet: `p 6,, - - - | (7) |` },
    rain: { player: rain, level: -22, echo: 0, sheet: `mf x - - - | ${'- - - - |'.repeat(15)}` },
  },
});
