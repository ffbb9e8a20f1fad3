import { repeatChances } from './chance';
import { amplify, EAR, loudnessOf, peakOf } from './levels';
import { Room } from './Room';
import { Tape } from './Tape';
import { type MakeWave, RATE, type Samples, type Wave } from './Wave';

/** One thing that is heard in an effect: from which second on, how loud beside the others, and what. */
export type Layer = readonly [at: number, loudness: number, sound: Samples];
type Layers = () => readonly Layer[];

/** Effects are heard a hundred times a day: what comes often is soft. Decibels for the ear, see `loudnessOf`. */
const LOUDNESS = { quiet: -22, plain: -18, loud: -14 };
/** The loudest sample of any effect; several are heard at once. */
const PEAK = 0.5;
/** A blow may lose half of its first peak; more would be heard as a crackle. */
const MOST_BENT = 2;

/** All effects happen in the same night air: its echo is short and soft. `echo` is its share, 0 for what is close to the ear. */
const ECHO_SECONDS = 0.8;

/** What is heard with every step and every tap: a little different each time. */
export function quiet(layers: Layers, echo = 0): MakeWave {
  return () => ({ ...mix(layers, LOUDNESS.quiet, echo), varies: true });
}

/** Somebody's words. He always has the same voice. */
export function spoken(layers: Layers): MakeWave {
  return () => mix(layers, LOUDNESS.quiet, 0.04);
}

/** Blows, shots and everything else that happens now and then. */
export function plain(layers: Layers, echo = 0.05): MakeWave {
  return () => mix(layers, LOUDNESS.plain, echo);
}

/** The hero's weapons, as loud and a little different each time. Not for what has to be in tune. */
export function swing(layers: Layers, echo = 0.05): MakeWave {
  return () => ({ ...mix(layers, LOUDNESS.plain, echo), varies: true });
}

/** What a player has waited for. */
export function loud(layers: Layers, echo = 0.12): MakeWave {
  return () => mix(layers, LOUDNESS.loud, echo);
}

function mix(layers: Layers, loudness: number, echo: number): Wave {
  repeatChances();
  const tape = new Tape();
  for (const [at, share, sound] of layers()) tape.lay(sound, at, share);
  const sound = withoutSilence(echo > 0 ? inNightAir(tape.sound, echo) : tape.sound);
  const louder = 10 ** ((loudness - loudnessOf([sound], EAR)) / 20);
  return { rate: RATE, channels: amplify([sound], Math.min(louder, (MOST_BENT * PEAK) / peakOf(sound)), PEAK) };
}

function inNightAir(sound: Samples, echo: number): Samples {
  const dry = new Float32Array(sound.length + ECHO_SECONDS * RATE);
  dry.set(sound);
  const wet = dry.slice();
  new Room(ECHO_SECONDS, 0.45).echo(dry, wet, wet, echo);
  return wet;
}

/** Cut where nothing more is heard, with a few milliseconds to fall silent. */
function withoutSilence(sound: Samples): Samples {
  const silence = peakOf(sound) * 0.003;
  const end = Math.min(sound.findLastIndex(sample => Math.abs(sample) > silence) + 1, sound.length);
  const fade = Math.min(0.008 * RATE, end);
  for (let i = 0; i < fade; i++) sound[end - 1 - i] *= i / fade;
  return sound.slice(0, end);
}
