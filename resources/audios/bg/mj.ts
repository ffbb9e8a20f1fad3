import { air } from '#engine/sound/air';
import { fiddle, lowFiddle } from '#engine/sound/instruments/bows';
import { clinks, sparks } from '#engine/sound/instruments/noises';
import { frameDrum } from '#engine/sound/instruments/skins';
import { zither } from '#engine/sound/instruments/strings';
import { Noisemaker } from '#engine/sound/Noisemaker';
import { track } from '#engine/sound/track';

/** The tune of the camp. Whoever lives near it sings it in his own way: the abyss, the tower and the tomb. */
export const campTune = {
  asks: `^6, - 1 2 | ^3 - - 23 | 5 6 1' 6 | ^3 - - 0 |`,
  answers: `2 - 3 5 | 3 2 1 - | 2 12 3 1 | 6, - - 0 |`,
  turns: `^6 - 5 6 | ^1' - 6 5 | 3 5 6 5 | 3 - - 0 |`,
};

/** In through the nose, out over everybody's heads. */
const breath = new Noisemaker(({ seconds }) =>
  air({ seconds, band: [190, 330, 420, 230, 170], focus: 1.6, force: [0, 0.5, 0.1, 1, 0.5, 0], flutter: 0.25 }),
);
const chain = new Noisemaker(() => clinks(0.4, 6, 1500));
const fire = new Noisemaker(({ seconds }) => sparks(seconds, 9));

/** A camp fire, a chain, and something large that breathes. */
export default track({
  mode: 'A yu',
  tempo: 76,
  room: 2,
  parts: {
    fiddle: {
      player: fiddle,
      seat: 0.15,
      echo: 0.45,
      sheet: `
        mp ${campTune.asks} ${campTune.answers}
        mf ${campTune.turns} < 5 - 6 1' | f 2' - 1' 6 | > 5 3 2 3 | p 6 - - 0 |
        (4) |`,
    },
    lowFiddle: {
      player: lowFiddle,
      seat: -0.2,
      level: -7,
      octave: -1,
      sheet: `
        p 6, - - - | - - - - | 1 - - - | 6, - - 0 | 5, - - - | 1 - - - | 2 - 3 - | 6, - - 0 |
        mp 6, - - - | 1 - - - | 3 - - - | 6, - - 0 | 1 - - - | 2 - - - | 3 - - - | 6, - - 0 |
        mf 6, - 1 2 | 3 - - 0 | > 2 - 1 - | p 6, - - - |`,
    },
    zither: {
      player: zither,
      seat: -0.45,
      level: -9,
      echo: 0.4,
      sheet: `
        p 6,, 3, 6, 3, | 6,, 3, 1 3, | 1, 5, 1 5, | 6,, 3, 6, - | 5,, 2, 5, 2 | 1, 5, 1 3 | 2, 6, 3, 5, | 6,, 3, 6, - |
        mp 6,, 3, 6, 1 | 1, 5, 1 3 | 3,, 3, 5, 3, | 6,, 3, 6, - | 1, 5, 1 3 | 2, 6, 2 6 | 3,, 3, 5, 3 | 6,, 3, 6, - |
        mf 6, 61 2 3 | 5 - 3 - | > 2 12 1 6, | p 6,,+3,+6, - - - |`,
    },
    drum: {
      player: frameDrum,
      seat: 0.35,
      level: -9,
      sheet: `mf x 0 p 0x x | mf x 0 p 0 xx |`,
    },
    chain: { player: chain, seat: -0.7, level: -16, sheet: `(3) | mp 0 0 x 0 | (5) | 0 x 0 0 |` },
    breath: { player: breath, level: -12, echo: 0.1, sheet: `mf x - - - | - - - 0 |` },
    fire: { player: fire, seat: 0.6, level: -20, echo: 0, sheet: `mf x - - - | - - - - |` },
  },
});
