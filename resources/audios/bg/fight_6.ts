import { bowedBowl, fiddle } from '#engine/sound/instruments/bows';
import { cloudGong, gong } from '#engine/sound/instruments/metals';
import { bigDrum, frameDrum } from '#engine/sound/instruments/skins';
import { lowLute, zither } from '#engine/sound/instruments/strings';
import { track } from '#engine/sound/track';

// What the cloud gongs play on each chord; the second of each pair is for the bar that is too short.
const VI = [`63 1'3 63 1'3 |`, `63 1'3 63 |`];
const I = [`53 1'3 53 1'3 |`, `53 1'3 53 |`];
const II = [`62 1'2 62 1'2 |`, `62 1'2 62 |`];
const III = [`63 53 63 53 |`, `63 53 63 |`];

/** Undawn City: a ball in a town without clocks. Every fourth bar somebody forgets a beat, and nobody dares to mention it. */
export default track({
  mode: 'F# yu',
  tempo: 134,
  beats: [4, 4, 4, 3],
  room: 2.2,
  parts: {
    fiddle: {
      player: fiddle,
      seat: 0.15,
      echo: 0.45,
      sheet: `
        mf ^6, - 1 3 | ^2 - 1 6, | ^3 - - 5 | 6 5 3 | 6 - 5 3 | 2 - 3 1 | 6, - 1 2 | 3 - 0 |
        f 6, - 1 3 | 2 - 1 6, | 3 - 5 6 | 1' 2' 1' | 6 - 5 3 | 5 - 3 2 | 1 2 3 1 | 6, - 0 |
        5 6 1' 6 | 3 - - 23 | 5 6 1' 2' | /3' - - | 2' - 1' 6 | 5 - 6 3 | 2 - 3 5 | 3 - 0 |
        ff ^6 61' 6 5 | 3 - 5 6 | 1' 1'2' 1' 6 | 5 6 1' | 6 - 5 3 | 2 3 5 3 | 2 1 2 3 | 6, - 0 |`,
    },
    gongs: {
      player: cloudGong,
      seat: -0.4,
      level: -6,
      echo: 0.45,
      sheet: `
        mf ${VI[0]} ${II[0]} ${VI[0]} ${III[1]} ${VI[0]} ${II[0]} ${VI[0]} ${III[1]}
        ${VI[0]} ${II[0]} ${I[0]} ${VI[1]} ${VI[0]} ${III[0]} ${II[0]} ${VI[1]}
        ${I[0]} ${III[0]} ${I[0]} ${VI[1]} ${II[0]} ${III[0]} ${II[0]} ${III[1]}
        f ${VI[0]} ${III[0]} ${I[0]} ${III[1]} ${VI[0]} ${II[0]} ${II[0]} ${VI[1]}`,
    },
    bowls: {
      player: bowedBowl,
      seat: 0.5,
      level: -9,
      echo: 0.5,
      octave: -1,
      sheet: `
        mp 6 - - - | - - - - | 3 - - - | - - - | 6 - - - | - - - - | 3 - - - | - - - |
        mf 6 - - - | - - - - | 5 - - - | 6 - - | 6 - - - | 3 - - - | 2 - - - | 6 - - |
        5 - - - | 3 - - - | 5 - - - | 6 - - | 2' - - - | 3 - - - | 2 - - - | 3 - - |
        f 6 - - - | 3 - - - | 1' - - - | 3 - - | 6 - - - | 2 - - - | 2 - - - | 6 - - |`,
    },
    bass: {
      player: lowLute,
      level: -4,
      octave: -2,
      echo: 0.1,
      sheet: `
        f 6 0 6 0 | 2' 0 2' 0 | 6 0 6 0 | 3' 0 0 | 6 0 6 0 | 2' 0 2' 0 | 6 0 6 0 | 3' 0 3' |
        6 66 6 3' | 2' 2'2' 2' 6 | 1' 1'1' 1' 5 | 6 6 3' | 6 66 6 3' | 3' 3'3' 3' 3' | 2' 2'2' 2' 2' | 6 6 3' |
        1' 1'1' 1' 5 | 3' 3'3' 3' 3' | 1' 1'1' 1' 5 | 6 6 3' | 2' 2'2' 2' 6 | 3' 3'3' 3' 3' | 2' 2'2' 2' 6 | 3' 3' 3' |
        6 66 6 3' | 3' 3'3' 3' 3' | 1' 1'1' 1' 5 | 3' 3' 3' | 6 66 6 3' | 2' 2'2' 2' 6 | 2' 2'2' 2' 2' | 6 6 0 |`,
    },
    zither: {
      player: zither,
      seat: -0.65,
      level: -6,
      sheet: `
        (8) | mf 6,+1+3 0 6,+1+3 0 | 2+6 0 2+6 0 | 1+3+5 0 1+3+5 0 | 6,+3 0 0 | 6,+1+3 0 6,+1+3 0 | 3+5 0 3+5 0 | 2+6 0 2+6 0 | 6,1 23 56 |
        f 1+3+5 0 1+3+5 0 | 3+6 0 3+6 0 | 1+3+5 0 1+3+5 0 | 6,+3 0 0 | 2+6 0 2+6 0 | 3+5 0 3+5 0 | 2+6 0 2+6 0 | 35 61' 2'3' |
        6,+1+3 0 6,+1+3 0 | 3+5 0 3+5 0 | 1+3+5 0 1+3+5 0 | 3+5 0 0 | 6,+1+3 0 6,+1+3 0 | 2+6 0 2+6 0 | 2+6 0 2+6 0 | 6,+3+6 0 0 |`,
    },
    drum: {
      player: bigDrum,
      level: -1,
      echo: 0.15,
      sheet: `
        ${`f x 0 0 mf x | x 0 x 0 | f x 0 0 mf x | f x 0 0 |`.repeat(2)}
        ${`f x 0x 0 x | x 0 x 0 | x 0x 0 x | x x 0 |`.repeat(4)}
        ${`ff x 0x f 0 x | x 0x x 0 | ff x 0x f 0 x | x x x |`.repeat(2)}`,
    },
    frameDrum: {
      player: frameDrum,
      seat: 0.45,
      level: -5,
      sheet: `mf 0 x p xx mf x | 0 x p xx mf x | 0 x p xx mf x | 0 xx x |`,
    },
    gong: { player: gong, level: -7, echo: 0.4, sheet: `mf x - - - | (15) |` },
  },
});
