import { operaGong, shutCymbals } from '#engine/sound/instruments/metals';
import { suona } from '#engine/sound/instruments/pipes';
import { bigDrum } from '#engine/sound/instruments/skins';
import { lowLute, zither } from '#engine/sound/instruments/strings';
import { templeBlock, woodblock } from '#engine/sound/instruments/woods';
import { track } from '#engine/sound/track';

/** Bamboo Lantern Village: the band was paid until midnight, and nobody has told it that the guests have changed. */
export default track({
  mode: 'G zhi',
  tempo: 126,
  room: 1.1,
  parts: {
    suona: {
      player: suona,
      seat: 0.15,
      echo: 0.35,
      sheet: `
        f ^5 5 6 1' | ^2' 1'6 5 - | ^3' 2'3' 1' 6 | 5 56 5 0 | 5 6 1' 6 | 3 35 2 - | 5 61' 2' 3' | 5 - b7! 0 |
        5 5 6 1' | 2' 1'6 5 - | 3'5' 3'2' 1' 6 | 5 56 1' 0 | 2' 2'3' 2' 1' | 6 1'6 5 3 | 2 35 6 #4 | 5 - - 0 |
        mf (4) | f 5 - /6 /5 | 3 - 5 0 | 2 - /3 /2 | < 5 6 1' 2' |
        ff ^3' 3'2' 3' 5' | ^2' 2'1' 2' 0 | 6 61' 2' 1'6 | 5 6 1' 6 | 3 - 5 56 | 1' 2' 1' 6 | 5. 5. 5. b7. | 5! - - 0 |`,
    },
    zither: {
      player: zither,
      seat: -0.4,
      level: -4,
      echo: 0.3,
      sheet: `
        mf 0 1+3+5 0 1+3+5 | 0 2+5 0 2+5 | 0 1+3+5 0 1+3+6 | 0 2+5 0 2+5 | 0 1+3+5 0 1+3+6 | 0 1+3+5 0 2+6 | 0 2+5 0 2+5 | 0 2+5 0 0 |
        0 1+3+5 0 1+3+5 | 0 2+5 0 2+5 | 0 1+3+5 0 1+3+6 | 0 2+5 0 1+5 | 0 2+5 0 2+5 | 0 1+3+6 0 1+5 | 0 2+6 0 2+6 | 5,12 35 61'2'3' 5' |
        f 5 56 5 3 | 2 23 5 0 | 5 56 1' 6 | 5 3 2 0 | mp 15 35 15 35 | 6,3 53 6,3 53 | 5,2 52 5,2 52 | < 5,2 52 5,2 52 |
        f 0 1+3+5 0 1+3+5 | 0 2+5 0 2+5 | 0 2+6 0 2+6 | 0 1+5 0 1+6 | 0 1+3+5 0 1+3+5 | 0 1+5 0 1+6 | 0 2+5 0 2+5 | 5,+2+5 0 0 0 |`,
    },
    bass: {
      player: lowLute,
      level: -5,
      octave: -1,
      echo: 0.1,
      sheet: `
        f 1 0 5, 0 | 5, 0 2 0 | 1 0 6, 0 | 5, 0 2 0 | 1 0 6, 0 | 1 0 2 0 | 5, 0 2 0 | 5, 0 5, 0 |
        1 0 5, 0 | 5, 0 2 0 | 1 0 6, 0 | 5, 0 1 0 | 5, 0 2 0 | 6, 0 1 0 | 2 0 6, 0 | 5, 0 5, 0 |
        mf 1 0 0 0 | 5, 0 0 0 | 1 0 0 0 | 5, 0 0 0 | 1 5, 1 5, | 6, 3 6, 3 | 5, 2 5, 2 | < 5, 5, 5, 5, |
        f 1 0 5, 0 | 5, 0 2 0 | 6, 0 2 0 | 1 0 6, 0 | 1 0 5, 0 | 1 0 6, 0 | 5, 0 2 0 | 5, 0 0 0 |`,
    },
    woodblock: {
      player: woodblock,
      seat: 0.5,
      level: -9,
      sheet: `mf x p xx mf 0 x | mf x p xx mf x 0 | x p xx mf 0 x | 0 x p xxxx mf x |`,
    },
    // One of the guests claps along, a little late.
    templeBlock: { player: templeBlock, seat: -0.6, level: -11, sheet: `mf 0 0x 0 0x | 0 0x 0 x |` },
    drum: {
      player: bigDrum,
      level: -2,
      echo: 0.15,
      sheet: `
        ${`f x 0 0x 0 | x 0 x 0 |`.repeat(8)}
        ${`mf x 0 0 0 |`.repeat(4)} mf x 0 x 0 | x 0 x 0 | x 0 x 0 | < x x x x |
        ${`ff x 0 0x 0 | f x 0 x 0 |`.repeat(3)} f x x x x | ff x 0 0 0 |`,
    },
    cymbals: {
      player: shutCymbals,
      seat: 0.65,
      level: -13,
      sheet: `${`mf 0 x 0 x |`.repeat(16)} (4) | ${`mf 0 x 0 x |`.repeat(4)} ${`f 0x x 0x x |`.repeat(8)}`,
    },
    gong: {
      player: operaGong,
      seat: -0.2,
      level: -9,
      sheet: `(7) | f 0 0 0 x | (7) | 0 0 x 0 | (3) | 0 0 x x | (11) | 0 x x 0 |`,
    },
  },
});
