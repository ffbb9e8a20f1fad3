import { lowFiddle } from '#engine/sound/instruments/bows';
import { cloudGong } from '#engine/sound/instruments/metals';
import { lowFlute } from '#engine/sound/instruments/pipes';
import { bigDrum, waterDrum } from '#engine/sound/instruments/skins';
import { lowLute, zither } from '#engine/sound/instruments/strings';
import { track } from '#engine/sound/track';

// The boat: six strokes of the zither for every bar.
const VI = `6,,3,6, 136, |`;
const I = `1,5,1 351 |`;
const II = `2,6,2 362 |`;
const V = `5,,2,5, 235, |`;
const III = `3,,3,5, 635, |`;

/** Sunken Moon Ferry: in 6/8, in a boat that should not move. The beat is its rocking. */
export default track({
  mode: 'B yu',
  tempo: 80,
  beats: 2,
  room: 2,
  parts: {
    flute: {
      player: lowFlute,
      seat: 0.1,
      echo: 0.45,
      sheet: `
        mf ^6 - | 1'-6 5-3 | ^5 - | ^3 - | 2-3 5-6 | 3-2 1-6, | 2 - | /3 - |
        6 - | 1'-6 5-3 | < 5-6 1'-2' | f /3' - | 2'-1' 6-5 | 3-5 6-1' | > 6 - | mf 6 0 |
        f 5-6 1'-6 | 3 - | 5-6 1'-2' | 6 - | 1'-2' 3'-2' | 1'-6 5-3 | 2-3 5-/6 | 3 0 |
        (6) | mf 0 3-5 | 6-1' 2'-1' |
        ff ^3' - | 2'-1' 6-1' | ^5 - | 6-5 3-5 | 6-1' 2'-3' | 2'-1' 6-5 | 3-5 6 | 6 0 |`,
    },
    zither: {
      player: zither,
      seat: -0.35,
      level: -3,
      echo: 0.35,
      sheet: `
        mf ${VI} ${I} ${V} ${III} ${II} ${VI} ${II} ${III}
        ${VI} ${I} ${V} ${III} ${II} ${III} ${VI} ${VI}
        ${I} ${III} ${V} ${VI} ${I} ${VI} ${II} ${III}
        f 6-/1' 6-5 | 3-/5 3 | 2-/3 2-1 | 6,-/1 6, | 2-/3 5-3 | 6-/1' 2'-1' | 6-5 3-2 | 3 - |
        ${VI} ${II} ${V} ${III} ${VI} ${II} ${III} ${VI}`,
    },
    bass: {
      player: lowLute,
      level: -5,
      octave: -1,
      sheet: `
        f 6, 6, | 1 1 | 5, 5, | 3, 3, | 2 2 | 6, 6, | 2 2 | 3 3 | 6, 6, | 1 1 | 5, 5, | 3, 3, | 2 2 | 3 3 | 6, 6, | 6, 6, |
        1 1 | 3 3 | 5, 5, | 6, 6, | 1 1 | 6, 6, | 2 2 | 3 3 | 6, 3 | 3 6, | 2 6, | 6, 3 | 2 6, | 6, 2 | 3 3 | 3 3 |
        6, 6, | 2 2 | 5, 5, | 3 3 | 6, 6, | 2 2 | 3 3 | 6, 0 |`,
    },
    fiddle: {
      player: lowFiddle,
      seat: 0.35,
      level: -9,
      sheet: `
        (16) | mf 1 - | 3 - | 5, - | 6, - | 1 - | 6, - | 2 - | 3 - | (8) |
        f 6, - | 2 - | 5, - | 3 - | 6, - | 2 - | 3 - | 6, 0 |`,
    },
    waterDrum: {
      player: waterDrum,
      seat: 0.5,
      level: -10,
      sheet: `mf 106, 16,6, |`,
    },
    drum: {
      player: bigDrum,
      level: -3,
      echo: 0.15,
      sheet: `${`f x p 00x | mf x 0xx |`.repeat(12)} ${`mf x 0 |`.repeat(6)} < x x | x0x xxx | ${`ff x 0xx | f x xxx |`.repeat(4)}`,
    },
    gongs: { player: cloudGong, seat: -0.65, level: -11, echo: 0.6, sheet: `(3) | mp 0 3'-- | (3) | 6'-- 0 |` },
  },
});
