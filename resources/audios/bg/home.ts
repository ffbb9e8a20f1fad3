import { cloudGong } from '#engine/sound/instruments/metals';
import { flute } from '#engine/sound/instruments/pipes';
import { lowLute, zither } from '#engine/sound/instruments/strings';
import { woodblock } from '#engine/sound/instruments/woods';
import { track } from '#engine/sound/track';

// Broken chords of the zither, one bar each, named by their lowest tone.
const I = `1,5, 15 35 15 |`;
const VI = `6,,3, 6,3 53 6,3 |`;
const V = `5,,2, 5,2 52 5,2 |`;
const II = `2,6, 26 56 26 |`;

/** Evening in the temple yard: a tune that Junior Brother hums while he waits for dinner. */
export default track({
  mode: 'G gong',
  tempo: 88,
  parts: {
    flute: {
      player: flute,
      seat: 0.15,
      echo: 0.4,
      sheet: `
        mp 5 6 1' 6 | ^3 - - 23 | 5 65 3 2 | ^2 - - 0 |
        mf 5 6 1' ^2' | 1' 6 5 3 | 2 35 > 2 1 | p 1 - - 0 |

        mf 6 61' ^2' 1' | 6 5 ^3 - | < 5 61' 2' 3' | f ^2' - - 0 |
        mf ^3' 2'1' 6 1' | 5 - 6 3 | > 2 35 3 2 | p 1 - - 0 |

        (2) | mp 0 0 5' 6' | > 5' 3' 2' - | (2) | p 0 0 2 35 | 1 - - 0 |`,
    },
    zither: {
      player: zither,
      seat: -0.3,
      level: -1,
      sheet: `
        p ${I} ${VI} ${I} ${V} ${I} ${VI} ${V} ${I}
        mp ${VI} ${VI} ${II} ${V} ${I} ${VI} ${V} ${I}

        f 5 6 1' 61' | ^3 23 5 3 | 5 65 35 32 | 2+5+2' - 0 56 |
        1' 61' 2'3' ^2' | 1' 61' 65 3 | 2 35 > 23 21 | mp 1,+5,+1+3 - - 0 |`,
    },
    bass: {
      player: lowLute,
      level: -7,
      octave: -1,
      echo: 0.1,
      sheet: `
        mp 1 - 5, - | 6, - - - | 1 - 3 - | 5, - - 0 | 1 - 5, - | 6, - 3, - | 5, - 5, - | 1 - - 0 |
        6, - - 3 | 6, - - - | 2 - 6, - | 5, - 2 5 | 1 - 5, - | 6, - 3, - | 5, - 5, - | 1 - - 0 |
        1 - 5, - | 6, - 3, - | 1 - 3 - | 5, - 2 - | 1 - 5, - | 6, - 3, - | 5, - 5, - | 1 - - 0 |`,
    },
    woodblock: {
      player: woodblock,
      seat: 0.5,
      level: -15,
      sheet: `p 0 x 0 x | 0 x 0 xx. |`,
    },
    gongs: {
      player: cloudGong,
      seat: -0.6,
      level: -14,
      echo: 0.6,
      sheet: `(7) | p 0 0 5 - | (7) | 0 0 5 - | (3) | 5 - - - | (3) | 0 0 5 1' |`,
    },
  },
});
