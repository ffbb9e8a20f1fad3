import { bowedBowl } from '#engine/sound/instruments/bows';
import { gong } from '#engine/sound/instruments/metals';
import { water } from '#engine/sound/instruments/noises';
import { flute, lowFlute } from '#engine/sound/instruments/pipes';
import { frameDrum } from '#engine/sound/instruments/skins';
import { zither } from '#engine/sound/instruments/strings';
import { track } from '#engine/sound/track';

/** The abyss: somebody sings the tune of the camp into the hole. The hole answers late, and not quite right. */
export default track({
  mode: 'A yu',
  tempo: 60,
  room: 3.5,
  parts: {
    flute: {
      player: lowFlute,
      seat: -0.2,
      echo: 0.5,
      sheet: `
        mf 6, - 1 2 | 3 - - 0 | (2) | 5 6 1' 6 | 3 - - 0 | (2) |
        2 - 3 5 | 3 2 /1 0 | (2) | 2 12 3 1 | 6, - - 0 | (2) |`,
    },
    echo: {
      player: flute,
      seat: 0.6,
      level: -8,
      echo: 1.2,
      sheet: `
        (2) | 0 0 mp 6, - | 1 2 3 0 | (2) | 0 0 5 6 | 1' /5 3 0 |
        (2) | 0 0 2 - | 3 6 5 0 | (2) | 0 0 2 12 | 3 2 /6, 0 |`,
    },
    bowls: {
      player: bowedBowl,
      level: -11,
      echo: 0.4,
      octave: -1,
      sheet: `mp 6 - - - | - - - - | 3' - - - | - - - - | 5 - - - | - - - - | 6 - - - | - - - - |`,
    },
    zither: {
      player: zither,
      seat: 0.3,
      level: -7,
      echo: 0.6,
      sheet: `
        p 6,,3, 6, 0 0 | (1) | 0 0 0 36 | 1' - 0 0 | 1,5, 3 0 0 | (1) | 6,,3, 6, 0 0 | (1) |
        2,6, 2 0 0 | (1) | 0 0 0 25 | 6 - 0 0 | 3,,3, 5, 0 0 | (1) | 6,,3, 6, 3 6 | 3' - 0 0 |`,
    },
    drops: {
      player: water,
      seat: -0.6,
      level: -11,
      echo: 0.9,
      octave: 1,
      sheet: `(1) | mf 0 0 0 03 | p 0 6 0 0 | (2) | mf 05 0 0 0 | 0 0 0 p 3 | 0 0 mf 2 0 |`,
    },
    // Something down there has a heart.
    heart: { player: frameDrum, level: -10, echo: 0.4, octave: -1, sheet: `mp 6,6, 0 0 0 | (1) |` },
    gong: { player: gong, level: -8, echo: 0.6, sheet: `p x - - - | (7) |` },
  },
});
