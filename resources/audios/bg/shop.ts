import { coin } from '#engine/sound/instruments/metals';
import { dulcimer, lowLute, lute } from '#engine/sound/instruments/strings';
import { woodblock } from '#engine/sound/instruments/woods';
import { track } from '#engine/sound/track';

/** The lute names a price, the dulcimer offers half. In the end they agree and are both sure of having won. */
export default track({
  mode: 'C zhi',
  tempo: 108,
  room: 0.9,
  parts: {
    lute: {
      player: lute,
      seat: 0.35,
      sheet: `
        mf 5 56 5 3 | 2. 2. 5 0 | (2) | 5 56 1' 6 | 5. 3. 5 0 | (2) |
        f 5 6 1' 6 | 3 - 0 56 | 1' 1'2' 1' 6 | 5 - 0 0 | 3'~ - 2'1' 6 | 5 56 3 2 | 1 23 5 3 | 2. 2. 2! 0 |
        mf 5. 5. 61' 5 | 0 3. 2 0 | 5. 5. 61' 2' | 0 1'. 6 0 | f 3' 2'1' 2' 1'6 | 5 61' 5 3 | < 2 35 6 1' | f 5 0 0 0 |
        mf 56 1'6 3 0 | 56 1'6 3 0 | p 5. 0 5. 0 | mf 1+5 0 0 0 |`,
    },
    dulcimer: {
      player: dulcimer,
      seat: -0.35,
      level: -1,
      octave: 0,
      sheet: `
        mp 0 1+5 0 1+5 | 0 2+5 0 2+5 | mf 2 23 2 1 | 6,. 6,. 2 0 | mp 0 1+5 0 1+5 | 0 2+5 0 2+5 | mf 3 35 2 1 | 6,. 5,. 2 0 |
        mp 15 35 15 35 | 6,3 53 6,3 53 | 15 35 15 35 | 5,2 52 5,2 52 | 6,3 53 6,3 53 | 15 35 15 35 | 6,3 53 6,3 53 | 5,2 52 5, 0 |
        mf 0 2. 2 0 | 3. 3. 53 2 | 0 2. 2 0 | 3. 3. 56 5 | mp 15 35 15 35 | 15 35 6,3 53 | < 5,2 52 5,2 52 | f 5,+5 0 0 0 |
        mf 0 0 0 56 | 1'6 3 0 56 | p 0 2. 0 2. | mf 5,+1 0 0 0 |`,
    },
    bass: {
      player: lowLute,
      level: -5,
      octave: -1,
      echo: 0.1,
      sheet: `
        mf 1 0 5, 0 | 5, 0 2 0 | 5, 0 2 0 | 5, 0 2 0 | 1 0 5, 0 | 5, 0 2 0 | 6, 0 3 0 | 5, 0 2 0 |
        1 5, 1 5, | 6, 3 6, 3 | 1 5, 1 5, | 5, 2 5, 2 | 6, 3 6, 3 | 1 5, 1 5, | 6, 3 6, 3 | 5, 2 5, 0 |
        5, 0 2 0 | 5, 0 2 0 | 5, 0 2 0 | 6, 0 3 0 | 1 5, 1 5, | 1 5, 6, 3 | 5, 2 5, 2 | mf 5, 0 0 0 |
        mf 1 0 0 0 | 1 0 0 0 | p 5, 0 5, 0 | mf 1 0 0 0 |`,
    },
    abacus: {
      player: woodblock,
      seat: 0.7,
      level: -13,
      echo: 0.1,
      octave: 1,
      sheet: `mf 5 p 06 5 66 | mf 5 p 06 5 0 | mf 5 p 06 5 66 | mf 5 p 0 5666 5 |`,
    },
    coins: {
      player: coin,
      seat: -0.7,
      level: -16,
      sheet: `(7) | mf 0 0 0 xx | (7) | 0 0 0 xx | (7) | 0 x xx x | (3) | 0 xx x 0 |`,
    },
  },
});
