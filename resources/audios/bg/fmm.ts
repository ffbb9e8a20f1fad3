import { air } from '#engine/sound/air';
import { iron } from '#engine/sound/instruments/metals';
import { frameDrum } from '#engine/sound/instruments/skins';
import { lowLute, lute, zither } from '#engine/sound/instruments/strings';
import { templeBlock } from '#engine/sound/instruments/woods';
import { Noisemaker } from '#engine/sound/Noisemaker';
import { Tape } from '#engine/sound/Tape';
import { track } from '#engine/sound/track';

/** Into the ground, and off the spade again. */
const spade = new Noisemaker(
  () =>
    new Tape()
      .lay(air({ seconds: 0.16, band: [1500, 700], focus: 0.8, grains: [5000, 900], force: [0.6, 1, 0] }))
      .lay(iron.tone(620, { strength: 0.5 }), 0.02, 0.5).sound,
);

/** The tomb: Old Spade hums the tune of the camp while he works. He calls it a visit. */
export default track({
  mode: 'A yu',
  tempo: 96,
  room: 1.1,
  parts: {
    lute: {
      player: lute,
      seat: 0.25,
      sheet: `
        mf 6,. 0 1. 2. | 3. 0 3. 23 | 5. 6. 1'. 6. | 3 - 0 0 | 2. 0 3. 5. | 3. 2. 1 0 | 2. 12 3. 1. | 6, - 0 0 |
        (4) | mp 3. 5. 6. 5. | 3 - 0 56 | 1'. 6. 5. 3. | 2~ - - 0 |
        f 6 61' 6 5 | 3 35 3 0 | 5 56 1' 6 | 3 - 0 23 | 5 53 2 1 | 2 23 5 0 | > 3 32 1 2 | mf 6, - 0 0 |`,
    },
    zither: {
      player: zither,
      seat: -0.4,
      level: -4,
      sheet: `
        p 0 6,+3 0 6,+3 | 0 6,+3 0 6,+3 | 0 1+5 0 1+5 | 0 6,+3 0 3 | 0 2+5 0 2+5 | 0 1+5 0 1+5 | 0 2+6 0 3+6 | 0 6,+3 6 3' |
        mf 6 - 5 6 | 1' - 6 5 | 3 5 /6 5 | 3 - - 0 | p 0 3+6 0 3+6 | 0 3+6 0 3+6 | 0 1+5 0 1+5 | 0 2+5 0 2+6 |
        mf 6,,3, 6,3, 1 3 | 3,,3, 6,3, 1 3 | 1,5, 15, 3 5 | 3,,3, 6,3, 6, 3 | 1,5, 15, 3 5 | 2,6, 26, 3 6 | 1,5, 15, 3 5 | 6,,+3,+6, - 6 3' |`,
    },
    bass: {
      player: lowLute,
      level: -4,
      octave: -1,
      echo: 0.1,
      sheet: `
        mf 6, 0 3 0 | 6, 0 3 0 | 1 0 5, 0 | 3 0 6, 0 | 5, 0 2 0 | 1 0 5, 0 | 2 0 3 0 | 6, 0 3 0 |
        6, 0 3 0 | 1 0 5, 0 | 3 0 6, 0 | 3 0 6, 0 | 6, 0 3 0 | 6, 0 3 0 | 1 0 5, 0 | 5, 0 2 0 |
        f 6, 63 6, 3 | 3 36, 3 6, | 1 15, 1 5, | 3 36, 3 6, | 1 15, 1 5, | 2 26, 2 6, | 1 15, 1 3 | 6, 0 3 0 |`,
    },
    spade: { player: spade, seat: 0.5, level: -9, sheet: `mf 0 x 0 x | 0 x 0 0x |` },
    templeBlock: { player: templeBlock, seat: -0.65, level: -11, sheet: `p x 0 xx 0 | x 0 x xx |` },
    drum: {
      player: frameDrum,
      level: -6,
      sheet: `${`mf x 0 0x 0 |`.repeat(16)} ${`f x p xx mf x p x |`.repeat(8)}`,
    },
  },
});
