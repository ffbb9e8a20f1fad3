import { air, strokes } from '#engine/sound/air';
import { through } from '#engine/sound/Band';
import { type Layer, spoken } from '#engine/sound/effect';
import type { Instrument } from '#engine/sound/Instrument';
import { creak, scrape } from '#engine/sound/instruments/noises';
import { flute, lowFlute } from '#engine/sound/instruments/pipes';
import { tunedDrum } from '#engine/sound/instruments/skins';
import { templeBlock, woodblock } from '#engine/sound/instruments/woods';
import { hertz, type Pitch } from '#engine/sound/pitch';
import { Tape } from '#engine/sound/Tape';
import type { Tone } from '#engine/sound/Tone';
import type { MakeWave } from '#engine/sound/Wave';

/** Nobody speaks words. Everybody murmurs a few tones on what he is made of. */
export interface Speaker {
  /** His lowest tone. */
  lowest: Pitch;
  /** Seconds for a syllable. */
  pace: number;
  speak: (tones: readonly Tone[]) => Layer[];
}

/** Says every tone by itself. */
const syllables = (say: (tone: Tone) => Layer[2]) => (tones: readonly Tone[]) =>
  tones.map((tone): Layer => [tone.at, tone.strength, say(tone)]);

/** Says it on one breath. */
const breath = (player: Instrument) => (tones: readonly Tone[]) => {
  const tape = new Tape();
  player.play(tones, tape);
  return [[0, 1, tape.sound]] as Layer[];
};

export const speakers = {
  juniorBrother: { lowest: 'D5', pace: 0.12, speak: breath(flute) },
  seniorSister: { lowest: 'D4', pace: 0.2, speak: breath(lowFlute) },
  /** Lids have been opened on him for years. */
  uncleChest: {
    lowest: 62,
    pace: 0.2,
    speak: syllables(({ pitch, seconds }) => creak(seconds * 0.95, [pitch * 0.8, pitch, pitch * 0.9], 420)),
  },
  oldClapper: {
    lowest: 620,
    pace: 0.15,
    speak: syllables(({ pitch }) => woodblock.tone(pitch)),
  },
  /** A jaw harp: one low reed, and a mouth that opens and shuts. */
  masterToad: {
    lowest: 500,
    pace: 0.19,
    speak: syllables(({ pitch, seconds }) =>
      through(strokes(seconds * 1.3, 92, 0.02, [1, 0.5, 0.2, 0]), [pitch * 0.7, pitch * 1.7, pitch * 0.9], 6),
    ),
  },
  /** Beads of an abacus, three for each syllable. */
  clerkLedger: {
    lowest: 1050,
    pace: 0.17,
    speak: tones =>
      tones.flatMap(({ at, pitch, strength }) =>
        [0, 0.035, 0.062].map(
          (later, i): Layer => [at + later, strength, woodblock.tone(pitch * (1 + i * 0.06), { strength: 0.5 })],
        ),
      ),
  },
  stoneLion: {
    lowest: 125,
    pace: 0.26,
    speak: tones => [
      ...syllables(({ pitch }) => tunedDrum.tone(pitch))(tones),
      ...syllables(({ pitch }) => templeBlock.tone(pitch * 3, { strength: 0.8 }))(tones),
    ],
  },
  /** What it says comes back, late and a little wrong. */
  echo: {
    lowest: 'A4',
    pace: 0.17,
    speak: tones => {
      const end = tones[tones.length - 1].at;
      const wrong = tones.map((tone, i) => ({ ...tone, pitch: tone.pitch * (i === 1 ? 1.125 : 1) }));
      const [said] = breath(flute)(tones);
      const [answered] = breath(lowFlute)(wrong);
      return [said, [end + 0.45, 0.45, answered[2]], [end + 1.1, 0.15, answered[2]]];
    },
  },
  oldSpade: {
    lowest: 480,
    pace: 0.16,
    speak: tones => [
      ...syllables(({ pitch, seconds }) => scrape(seconds * 0.8, [60, 95], pitch))(tones),
      [0, 0.05, air({ seconds: 0.5, band: 900, focus: 2, force: [0, 1, 0] })],
    ],
  },
} satisfies Record<string, Speaker>;

/** The five tones, from the lowest on. */
const scale = [1, 9 / 8, 5 / 4, 3 / 2, 5 / 3, 2];

/** Murmurs a line. */
export const murmur = (line: string, speaker: Speaker): MakeWave => spoken(() => speaker.speak(tonesOf(line, speaker)));

/** The longer a line, the more syllables; questions end high. Its signs decide the tune, so every line has its own. */
function tonesOf(line: string, { lowest, pace }: Speaker): Tone[] {
  const signs = [...line.replace(/[^\p{Letter}]/gu, '')].map(sign => sign.codePointAt(0)!);
  const count = Math.min(Math.max(Math.round(signs.length / 2), 3), 6);
  let step = 3;
  let at = 0;
  return Array.from({ length: count }, (_, i) => {
    const sign = signs[Math.floor((i * signs.length) / count)];
    const isLast = i === count - 1;
    if (isLast) step = /[?？]/.test(line) ? 5 : 0;
    else step = (step + [1, 2, 4, 5][sign % 4]) % scale.length;
    const length = pace * (isLast ? 1.7 : sign % 3 ? 1 : 1.35);
    // Some syllables are drawn together, others stand by themselves.
    const seconds = length * (sign % 2 ? 1 : 0.8);
    const tone = { at, seconds, pitch: hertz(lowest) * scale[step], strength: 0.65 + 0.05 * (sign % 5) };
    at += length;
    return tone;
  });
}
