import { fiddle, lowFiddle } from '#engine/sound/instruments/bows';
import { bell } from '#engine/sound/instruments/metals';
import { paper } from '#engine/sound/instruments/noises';
import { bigDrum, frameDrum } from '#engine/sound/instruments/skins';
import { lute } from '#engine/sound/instruments/strings';
import { templeBlock } from '#engine/sound/instruments/woods';
import { Noisemaker } from '#engine/sound/Noisemaker';
import { track } from '#engine/sound/track';

const money = new Noisemaker(({ seconds }) => paper(Math.min(seconds, 0.35), 1900));

/** Locust Mound: on tiptoe between the graves. In the thirteenth bar somebody steps on a twig. */
export default track({
  mode: 'E jue',
  tempo: 116,
  room: 1.5,
  parts: {
    lowFiddle: {
      player: lowFiddle,
      seat: -0.15,
      level: -1,
      sheet: `
        ff 3. 0 5. 0 | 6. 0 3. 0 | 2. 3. 0 1. | 3 - - 0 | 3. 0 5. 0 | 6. 0 1'. 0 | 6. 5. 0 2. | 3 - - 0 |
        f 3 - - - | 1 - - - | 2 - - - | < 3 - - - |
        f 3,3, 3, 5, 3, | 6,6, 6, 5, 3, | 2,2, 2, 3, 1, | 3, - 3, 0 | 3,3, 3, 5, 3, | 6,6, 6, 1 6, | 5,6, 5,3, 2, 5, | 3, - 3, 0 |
        6, - 1 6, | 5, - 3, - | 2, - 3, 5, | 6, - 6, 0 | 3,3, 3, 5, 3, | 6,6, 6, 5, 3, | 2,3, 5,3, 2, 1, | 3,! 0 0 0 |`,
    },
    fiddle: {
      player: fiddle,
      seat: 0.3,
      echo: 0.4,
      sheet: `
        (1) | mf 0 0 3'. 0 | (1) | 0 0 5. 6. | (1) | 0 0 1'. 6. | 0 0 5. 3. | mp 0 0 0 56 | mf 1' - 6 - | 3 - - - | 2 - /3 - | < 3~ - - - |
        f ^3 35 6 5 | ^3 - 0 23 | 5 6 1' 6 | ^3 - - 0 | 3 35 6 1' | 2' - 1' 6 | 5 65 3 2 | 3 - - 56 |
        ff ^1' - 2' 1' | 6 - 5 3 | 5 - 6 1' | /2' - - 0 | 3' 3'2' 1' 6 | 5 56 3 2 | 2 35 6 5 | 3! - 0 0 |`,
    },
    lute: {
      player: lute,
      seat: 0.55,
      level: -6,
      sheet: `
        f 0 0 3' 0 | 0 1'. 0 0 | 0 0 0 6 | 0 3' 0 0 | 0 0 3' 0 | 0 1'. 0 0 | 0 0 0 5' | 0 3' 0 0 | mf 3'. 5'. 3'. 5'. | 1'. 3'. 1'. 3'. | 2'. 5'. 2'. 5'. | < 3'3' 3'3' 3'3' 3'3' |
        ${`f 33 53 63 53 | 66 36 1'6 36 | 22 52 62 52 | 33 63 33 53 |`.repeat(3)} 33 53 63 53 | 66 36 1'6 36 | 22 52 62 52 | 3! 0 0 0 |`,
    },
    templeBlock: {
      player: templeBlock,
      level: -3,
      seat: -0.5,
      echo: 0.35,
      sheet: `
        ${`ff x 0 0 mf 0x | ff 0 0 x 0 | ff x 0 0 mf 0x | ff 0 0x x 0 |`.repeat(3)}
        ${`mf x p xx mf 0x p x | mf x p xx mf x p xx |`.repeat(7)} mf x p xx mf 0x p x | f x 0 0 x |`,
    },
    paper: { player: money, seat: 0.75, level: -15, sheet: `(1) | mf 0 x - 0 | (2) |` },
    bell: {
      player: bell,
      level: -9,
      echo: 0.6,
      octave: -1,
      sheet: `p 3 - - - | (7) | 3 - - - | (3) | mf 3 - - - | (7) | 6 - - - | (7) |`,
    },
    drum: {
      player: bigDrum,
      level: -1,
      echo: 0.15,
      sheet: `(11) | mp < x x xx xx | ${`f x 0 0x 0 | x 0 x 0 |`.repeat(7)} f x 0 0x 0 | ff x 0 0 0 |`,
    },
    frameDrum: {
      player: frameDrum,
      seat: 0.4,
      level: -5,
      sheet: `(12) | ${`mf 0x x p xx mf x | mf 0x x x p xx |`.repeat(7)} mf 0x x p xx mf x | f x 0 0 0 |`,
    },
  },
});
