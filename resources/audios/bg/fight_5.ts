import { lowFiddle } from '#engine/sound/instruments/bows';
import { anvil, gong, shutCymbals } from '#engine/sound/instruments/metals';
import { suona } from '#engine/sound/instruments/pipes';
import { bigDrum, tunedDrum } from '#engine/sound/instruments/skins';
import { lowLute } from '#engine/sound/instruments/strings';
import { track } from '#engine/sound/track';

/** Ember Kiln Valley: an army of one, and the hammers keep step with him. */
export default track({
  mode: 'C shang',
  tempo: 140,
  room: 1.3,
  parts: {
    suona: {
      player: suona,
      seat: 0.1,
      octave: -1,
      echo: 0.35,
      sheet: `
        f ^2' - 2' 3' | ^5' - 3' 2' | 1' 2' 6 - | ^2' - - 0 | 2' - 2' 3' | 5' - 6' 5' | 3' 2'3' 1' 6 | 2' - - 0 |
        (4) | mf 5' - 5'6' 5' | 3' - 2' - | < 1' 2' 3' 5' | f 6' - - 0 |
        ff 5 - 6 - | ^1' - 6 - | ^3 - - - | 3 - 5 6 | 5' - 6' - | 5' 3' 2' - | 1' 2'1' 6 1' | 2' - - 0 |
        2' 2'2' 2' 3' | 5' 5'5' 3' 2' | 1' 1'1' 1' 6 | 2' 0 2' 0 | 2' 2'2' 2' 3' | 5' 6'5' 3' 5' | 2' 2' 1' 6 | 2'! 0 0 0 |`,
    },
    // The tired half of the army.
    horns: {
      player: lowFiddle,
      seat: -0.25,
      level: -7,
      octave: -1,
      sheet: `
        f 2 - - - | 5, - - - | 6, - - - | 2 - 2 0 | 2 - - - | 5, - - - | 6, - 1 - | 2 - 2 0 |
        2 22 2 3 | 5 - 3 2 | 1 11 1 6, | 2 - - 0 | mf 5, - - - | 6, - - - | < 1 - 2 - | f 3 - - 0 |
        5, - 6, - | 1 - 6, - | 3, - - - | 3, - 5, 6, | 5, - - - | 6, - - - | 1 - - - | 2 - - 0 |
        2 - - - | 5, - - - | 1 - - - | 2 0 2 0 | 2 - - - | 5, - - - | 6, - - - | 2 0 0 0 |`,
    },
    bass: {
      player: lowLute,
      level: -5,
      octave: -2,
      echo: 0.1,
      sheet: `
        f 2' 2'2' 2' 6 | 5 55 5 2' | 6 66 6 3 | 2' 2'2' 2' 6 | 2' 2'2' 2' 6 | 5 55 5 2' | 6 66 1' 1' | 2' 2'2' 2' 0 |
        2' 0 0 0 | 5 0 0 0 | 1' 0 0 0 | 2' 0 0 0 | 5 55 5 5 | 6 66 6 6 | 1' 1'1' 2' 2' | 3' 3'3' 3' 0 |
        5 55 6 66 | 1' 1'1' 6 66 | 3' 3'3' 3' 3' | 3' 3' 5 6 | 5 55 5 5 | 6 66 6 6 | 1' 1'1' 1' 1' | 2' 2'2' 2' 0 |
        2' 2'2' 2' 6 | 5 55 5 2' | 1' 1'1' 1' 6 | 2' 0 2' 0 | 2' 2'2' 2' 6 | 5 55 5 2' | 6 66 6 6 | 2' 0 0 0 |`,
    },
    anvil: {
      player: anvil,
      seat: 0.55,
      level: -8,
      octave: 1,
      sheet: `f 0 2 0 mf 2 | f 0 2 0 mf 22 |`,
    },
    bigDrum: {
      player: bigDrum,
      level: -2,
      echo: 0.15,
      sheet: `
        ${`ff x 0 f x 0 | x 0x x 0 |`.repeat(4)}
        ${`ff x xx f x x | ff x xx f xx x |`.repeat(2)} ${`f x 0 x 0 |`.repeat(2)} < x x x x | ff xx xx xx 0 |
        ${`ff x 0 f x 0 | x 0x x 0 |`.repeat(4)} ${`ff x 0x f x 0x | x 0x x x |`.repeat(3)} f x x x x | ff x 0 0 0 |`,
    },
    tunedDrum: {
      player: tunedDrum,
      seat: -0.5,
      level: -3,
      octave: -2,
      sheet: `
        ${`f 5' mf 5'5' f 2' mf 5' | f 5' mf 5'5' f 2'2' 5'5' |`.repeat(4)}
        ${`f 5'5' 2'5' 5'5' 2'2' | 5'5'5'5' 2'5' 5'5' 2' |`.repeat(2)} ${`mf 5' 0 2' 0 |`.repeat(2)} < 5'5' 2'2' 5'5' 2'2' | ff 5'5'5'5' 2'2'2'2' 5' 0 |
        ${`f 5' mf 5'5' f 2' mf 5' | f 5' mf 5'5' f 2'2' 5'5' |`.repeat(7)} f 5'5' 2'2' 5'5' 2'2' | ff 5' 0 2'2' 2'2' |`,
    },
    cymbals: { player: shutCymbals, seat: -0.7, level: -12, sheet: `mf 0 x 0 x |` },
    gong: { player: gong, level: -6, sheet: `f x - - - | (15) |` },
  },
});
