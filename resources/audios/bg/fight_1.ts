import { shutCymbals } from '#engine/sound/instruments/metals';
import { flute } from '#engine/sound/instruments/pipes';
import { bigDrum, tunedDrum } from '#engine/sound/instruments/skins';
import { lowLute, lute } from '#engine/sound/instruments/strings';
import { track } from '#engine/sound/track';

// What the lute does on each chord, one bar long.
const VI = `6,6, 36, 16, 36, |`;
const I = `11 51 31 51 |`;
const V = `5,5, 25, 55, 25, |`;
const III = `3,3, 6,3, 13, 6,3, |`;

/** Cinnabar Ridge: up the steps, two at a time, with the smoke of home behind. */
export default track({
  mode: 'D yu',
  tempo: 132,
  room: 1.2,
  parts: {
    flute: {
      player: flute,
      seat: 0.1,
      echo: 0.35,
      sheet: `
        f ^6 66 1' 6 | 5 56 ^3 - | 5 56 3 2 | ^3 - - 0 | ^6 66 1' 2' | ^3' 2'1' 6 - | 5 6 1' 6 | 3 - 5 6 |
        6 6656 1' 6 | 5 5635 3 - | 2 2352 5 3 | 2 - 3 5 | 6 66 1' 2' | ff 3'! 2'1' 6 5 | 6 1'6 5 3 | 6 - - 0 |
        mp ^3' - - 2' | 1' - ^6 - | 5 - 6 1' | /2' - - 0 | mf ^3' - - 5' | 2' - 1' 6 | < 5 6 1' 6 | f 3 - - 0 |
        (3) | 0 0 3 56 | ff 1' 1'2' 3' 2' | 1' 6 5 6 | 1'6 53 5 56 | ^6! - - 0 |`,
    },
    lute: {
      player: lute,
      seat: -0.4,
      level: -4,
      sheet: `
        mf ${VI} ${V} ${I} ${III} ${VI} ${VI} ${I} ${III}
        ${VI} ${V} ${V} ${V} ${VI} ${I} ${V} ${VI}
        mp 6~ - - - | 3~ - - - | 1~ - 3~ - | 5~ - - - | mf 1'~ - - - | 5~ - 3~ - | < 5~ 6~ 1'~ 6~ | f 3~ - - 0 |
        f 6!6 66 06 53 | 6!6 66 06 1'2' | 6!6 66 06 53 | 5!5 56 3 0 | ${I} ${VI} ${V} 6,6, 6,6, 6,! 0 |`,
    },
    bass: {
      player: lowLute,
      level: -5,
      octave: -1,
      echo: 0.1,
      sheet: `
        f 6, 0 6,3 6, | 5, 0 5,2 5, | 1 0 15, 1 | 3 0 31 3 | 6, 0 6,3 6, | 6, 0 6,3 6, | 1 0 15, 1 | 3 0 31 3 |
        6, 0 6,3 6, | 5, 0 5,2 5, | 5, 0 5,2 5, | 5, 0 5,2 5, | 6, 0 6,3 6, | 1 0 15, 1 | 5, 0 5,2 5, | 6, 0 6, 0 |
        mf 6, - - - | 3 - - - | 1 - - - | 5, - - - | 6, - - - | 2 - 3 - | 1 - 6, - | 3 - 3 3 |
        f 6, 0 0 0 | 6, 0 0 0 | 6, 0 0 0 | 3 3 3 0 | 1 0 15, 1 | 6, 0 6,3 6, | 5, 0 5,2 5, | 6, 6, 6, 0 |`,
    },
    drums: {
      player: tunedDrum,
      seat: 0.3,
      level: -3,
      echo: 0.15,
      octave: -1,
      sheet: `
        ${`f 6, mf 33 6,3 3 | f 6, mf 33 6,6, 33 |`.repeat(8)}
        ${`mf 6, 0 p 03 3 | mf 6, 0 p 3 33 |`.repeat(3)} mf 6, 3 6, 3 | < 6,3 6,3 6,36,3 6,36,3 |
        ff 6,! 63 36, 33 | 6,! 63 36, 6333 | 6,! 63 36, 33 | 6,!6, 6,3 6333 6333 |
        f 6, mf 33 6,3 3 | f 6, mf 33 6,6, 33 | f 6, mf 33 6,3 3 | ff 6,6, 6,6, 6, 0 |`,
    },
    bigDrum: {
      player: bigDrum,
      level: -2,
      echo: 0.15,
      sheet: `
        ${`f x 0 0 mf 0x | f x 0 mf x 0 |`.repeat(8)}
        ${`f x 0 0 0 | (1) |`.repeat(3)} f x 0 x 0 | x x x x |
        ${`ff x 0 0 f 0x | ff x 0 f x 0 |`.repeat(3)} ff x 0 f 0x 0 | ff x x x 0 |`,
    },
    cymbals: {
      player: shutCymbals,
      seat: -0.6,
      level: -13,
      sheet: `${`mf 0 x 0 x |`.repeat(16)} (8) | ${`f 0 x 0 x |`.repeat(8)}`,
    },
  },
});
