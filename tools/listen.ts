import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { EAR, loudnessOf, onPhone, peakOf } from '#engine/sound/levels';
import type { Wave } from '#engine/sound/Wave';
import { makeWave, soundPaths } from '#resources/sounds';
import { battleMix } from './listen/battleMix';
import { soundSheet } from './listen/soundSheet';
import { wavFile } from './listen/wavFile';

/**
 * Makes all sounds whose path contains a word: a WAV file of each, and a sheet that shows their shapes and frequencies.
 *   node tools/run.mjs tools/listen.ts <part of a path> <folder> [pixels for a second]
 * Or tells whether the player's deeds are heard first in a battle:
 *   node tools/run.mjs tools/listen.ts battle <level>
 */
const usage =
  'Usage: node tools/run.mjs tools/listen.ts audios/sfx/sword <folder> [pixels per second], or battle <level>';

export default async function listen([wanted, folder, pixels = '200']: string[]): Promise<void> {
  if (wanted === 'battle') {
    console.table(await battleMix(Number(folder ?? 20)));
    return;
  }
  if (!wanted || !folder) throw new Error(usage);
  const isWanted = new RegExp(wanted);
  mkdirSync(folder, { recursive: true });
  const sounds = soundPaths().filter(path => isWanted.test(path));
  if (sounds.length === 0) throw new Error(`No sound is called ${wanted}`);
  const made = sounds.map(sound => {
    const begun = performance.now();
    const wave = makeWave(sound)!;
    const name = path.basename(sound);
    console.log(`${name.padEnd(14)} ${facts(wave)}  made in ${(performance.now() - begun).toFixed(0)} ms`);
    writeFileSync(path.join(folder, `${name}.wav`), wavFile(wave));
    return { name, wave };
  });
  const sheet = path.join(folder, 'sheet.png');
  writeFileSync(sheet, soundSheet(made, Number(pixels)).toBuffer('image/png'));
  console.log(sheet);
}

function facts({ rate, channels }: Wave): string {
  const seconds = (channels[0].length / rate).toFixed(2).padStart(5);
  const peak = (20 * Math.log10(Math.max(...channels.map(peakOf)))).toFixed(1).padStart(6);
  // An effect is as loud as its loudest moment; music, which is in stereo, counts as a whole.
  const stretch = channels.length === 1 ? EAR : undefined;
  const [loudness, phone] = [channels, channels.map(onPhone)].map(heard =>
    loudnessOf(heard, stretch).toFixed(1).padStart(6),
  );
  return `${seconds} s  peak ${peak} dB  loudness ${loudness} dB, on a phone ${phone} dB`;
}
