import { murmur, speakers } from '#audios/speakers';
import tutorial from '#config/game/tutorial';
import type { MakeWave } from '#engine/sound/Wave';
import texts from '#texts/tables/tutorial';

const murmurs: Record<string, MakeWave> = {};

for (const { Des, Music, role } of Object.values(tutorial)) {
  const speaker = role === 1 ? speakers.juniorBrother : speakers.seniorSister;
  if (Music) murmurs[Music] = murmur(texts[Des as keyof typeof texts][0], speaker);
}

/** What Junior Brother and Senior Sister say while the player learns. */
export default murmurs;
