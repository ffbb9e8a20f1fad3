import { murmur, speakers } from '#audios/speakers';
import dialogue from '#config/game/dialogue';
import type { MakeWave } from '#engine/sound/Wave';
import texts from '#texts/tables/dialogue';

/** Whose voice it is, by the beginning of its name. */
const voices: Record<string, keyof typeof speakers> = {
  bxsd: 'uncleChest',
  djsd: 'oldClapper',
  zssd: 'masterToad',
  zyt: 'clerkLedger',
  zyths: 'stoneLion',
  bbz: 'echo',
  fmm: 'oldSpade',
  xsd_js: 'juniorBrother',
};

const murmurs: Record<string, MakeWave> = {};

for (const { Des, Music } of Object.values(dialogue)) {
  const voice = voices[Music.replace(/_\d+$/, '')];
  if (voice) murmurs[Music] = murmur(texts[Des as keyof typeof texts][0], speakers[voice]);
}

/** What merchants, guards and the hero say in their speech bubbles. */
export default murmurs;
