import { fiddle } from '#engine/sound/instruments/bows';
import { clinks } from '#engine/sound/instruments/noises';
import { bigDrum, tunedDrum } from '#engine/sound/instruments/skins';
import { lowLute, lute } from '#engine/sound/instruments/strings';
import { woodblock } from '#engine/sound/instruments/woods';
import { Noisemaker } from '#engine/sound/Noisemaker';
import { track } from '#engine/sound/track';
import { campTune } from './mj';

const chain = new Noisemaker(() => clinks(0.3, 5, 1300));

const VI = `6,6, 36, 16, 36, |`;
const I = `11 51 31 51 |`;
const III = `3,3, 6,3, 13, 6,3, |`;

/** The tower: the tune of the camp with somebody counting the seconds of a very long sentence. */
export default track({
  mode: 'A yu',
  tempo: 124,
  room: 1.8,
  parts: {
    fiddle: {
      player: fiddle,
      seat: 0.1,
      octave: 1,
      echo: 0.4,
      sheet: `
        f ${campTune.asks} ${campTune.answers}
        (8) |
        ff ${campTune.turns} 5 56 1' 6 | 5 3 2 - | 3 35 3 2 | 3 - - 0 |
        6, 12 3 1 | 2 35 3 0 | 5 6 1' 6 | 3 - 0 56 | 1' 6 5 3 | 2 35 3 2 | 1 12 3 1 | 6,! - - 0 |`,
    },
    lute: {
      player: lute,
      seat: -0.4,
      level: -4,
      sheet: `
        mf ${VI} ${III} ${I} ${III} ${I} ${I} ${III} ${VI}
        f 6 61' 6 5 | 3 35 6 0 | 5 56 1' 6 | 3 - 0 0 | 2 23 5 3 | 2 21 6, 0 | 1 12 3 5 | 6~ - - 0 |
        mf ${VI} ${I} ${III} ${III} ${I} ${III} ${III} ${III} ${VI} ${III} ${I} ${III} ${I} ${III} ${I} ${VI}`,
    },
    bass: {
      player: lowLute,
      level: -5,
      octave: -1,
      echo: 0.1,
      sheet: `
        f 6, 0 6,3 6, | 3 0 36, 3 | 1 0 15, 1 | 3 0 36, 3 | 1 0 15, 1 | 1 0 15, 1 | 3 0 36, 3 | 6, 0 6, 0 |
        6, 0 6,3 6, | 3 0 36, 3 | 1 0 15, 1 | 3 0 36, 3 | 2 0 26, 2 | 6, 0 6,3 6, | 1 0 15, 1 | 6, 0 6, 0 |
        6, 0 6,3 6, | 1 0 15, 1 | 3 0 36, 3 | 3 0 3 0 | 1 0 15, 1 | 3 0 36, 3 | 3 0 36, 3 | 3 0 3 0 |
        6, 0 6,3 6, | 3 0 36, 3 | 1 0 15, 1 | 3 0 36, 3 | 1 0 15, 1 | 3 0 36, 3 | 1 0 15, 1 | 6, 0 6, 0 |`,
    },
    clock: { player: woodblock, seat: 0.4, level: -12, octave: 1, sheet: `mf 5 p 3 mf 5 p 3 |` },
    bigDrum: {
      player: bigDrum,
      level: -1,
      echo: 0.2,
      sheet: `${`f x 0 0x 0 | x 0 x 0 |`.repeat(4)} ${`mf x 0 0 0 | f x 0 0 x |`.repeat(4)} ${`ff x 0 f 0x 0 | x 0 x 0x |`.repeat(8)}`,
    },
    tunedDrum: {
      player: tunedDrum,
      seat: -0.6,
      level: -4,
      octave: -1,
      sheet: `
        ${`mf 0 33 6,3 3 | mf 0 33 6, 33 |`.repeat(4)} ${`mp 0 3 0 33 |`.repeat(6)} < 33 33 33 33 | ff 3333 6,6,6,6, 6, 0 |
        ${`f 6, mf 33 6,3 3 | f 6, mf 33 6,6, 33 |`.repeat(8)}`,
    },
    chain: { player: chain, seat: 0.75, level: -13, sheet: `(3) | mf 0 0 x 0 |` },
  },
});
