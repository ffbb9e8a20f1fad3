import { run } from '#audios/strums';
import { loud, plain, quiet } from '#engine/sound/effect';
import { coin, cymbals, operaGong } from '#engine/sound/instruments/metals';
import { clinks, creak, whoomp } from '#engine/sound/instruments/noises';
import { bigDrum, slap } from '#engine/sound/instruments/skins';
import { bamboo, plank } from '#engine/sound/instruments/woods';
import { damped } from '#engine/sound/levels';

/** What happens in every battle, whoever fights. */
export default {
  /** A demon has had enough and sits down: something snaps, and a small gong is surprised. */
  resilience: plain(() => [
    [0, 0.8, bamboo.tone(300)],
    [0.01, 0.9, slap.tone(170)],
    [0.01, 0.35, damped(cymbals.tone(450), 0.15)],
    [0.05, 0.5, damped(operaGong.tone(430), 0.5)],
  ]),
  /** A boss falls, slowly: drum and gong at once, and a sigh of paper money. */
  bossFall: loud(() => [
    [0, 0.7, bigDrum.tone(74)],
    [0, 0.8, slap.tone(200)],
    [0, 1, damped(operaGong.tone(), 1.4)],
    [0, 0.4, damped(cymbals.tone(), 0.8)],
    [0.12, 0.5, whoomp(0.6, 260)],
    ...run(0.35, 'D6 A5 G5 D5'),
  ]),
  /** A coin jumps into the purse. */
  gain: quiet(() => [
    [0, 0.8, coin.tone(2500)],
    [0.045, 0.6, coin.tone(3300)],
  ]),
  /** The lid first. What is inside comes half a second later. */
  box: plain(() => [
    [0, 0.45, creak(0.26, [50, 150], 330)],
    [0.27, 0.8, plank.tone(240)],
    ...run(0.36, 'D5 G5 A5 D6'),
    [0.4, 0.2, clinks(0.35, 7)],
  ]),
};
