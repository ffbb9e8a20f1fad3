import { EAR, loudnessOf, onPhone } from '#engine/sound/levels';
import { RATE, type Samples, type Wave } from '#engine/sound/Wave';
import { makeWave } from '#resources/sounds';
import player from '#tests/saves/0.1.0.json';
import { fightLevel } from '#tools/sim/fightLevel';
import { openBattles } from '#tools/sim/openBattles';

interface Heard {
  name: string;
  at: number;
  sound: Samples;
}

/** What somebody does in a battle, by the names of its sounds. */
const DEEDS: readonly [who: string, names: RegExp][] = [
  ['light blows', /^(sword|spear|axe)_1$/],
  ['heavy blows', /^(sword|spear|axe)_[23]$/],
  ['shots', /^(tailsman|bell|orb)_\d$/],
  ['hits of shots', /^(tailsman|bell|orb)_\d_jz$/],
  ['spells', /^daoism_\d+$/],
  ['pets', /^Pet_/i],
  ['demons', /^(d|j|b)\d/],
];

/**
 * Fights a level of the campaign and answers how far each kind of deed stands above everything else that a phone plays at its
 * moment, in decibels.
 */
export async function battleMix(level: number): Promise<Record<string, object>> {
  const { effects, music } = await record(level);
  const end = Math.max(...effects.map(({ at, sound }) => at + sound.length / RATE));
  const mix = new Float32Array(Math.ceil(end * RATE));
  for (let i = 0; i < mix.length; i++) mix[i] = music[i % music.length];
  for (const { at, sound } of effects) lay(sound, mix, Math.round(at * RATE), 1);

  const table: Record<string, object> = {};
  for (const [who, names] of DEEDS) {
    const gaps = effects.filter(({ name }) => names.test(name)).map(effect => above(effect, mix));
    if (gaps.length === 0) continue;
    gaps.sort((a, b) => a - b);
    table[who] = { heard: gaps.length, 'above the rest (dB)': Number(gaps[Math.floor(gaps.length / 2)].toFixed(1)) };
  }
  return table;
}

/** All effects of the battle and its music, as a phone plays them. */
async function record(level: number): Promise<{ effects: Heard[]; music: Samples }> {
  const game = await openBattles({ seed: level, device: new Map(Object.entries(player)) });
  const effects: Heard[] = [];
  let music: Samples = new Float32Array(1);
  const made = new Map<string, Samples | null>();
  const phone = (path: string) => {
    const wave = made.has(path) ? null : makeWave(path);
    if (wave) made.set(path, onPhone(mono(wave)));
    return made.get(path);
  };
  const { timer } = game.services;
  const begun = timer.getClientTime();
  const play = game.speakers.play.bind(game.speakers);
  game.speakers.play = (path, volume, ended, from = 0) => {
    const sound = phone(path);
    const name = path.slice(path.lastIndexOf('/') + 1);
    const at = (timer.getClientTime() - begun) / 1000;
    if (sound) effects.push({ name, at, sound: sound.subarray(from * RATE) });
    return play(path, volume, ended);
  };
  game.speakers.music.play = path => {
    music = phone(path) ?? music;
  };
  await fightLevel(game, level);
  return { effects, music };
}

/** How much louder the loudest moment of an effect is than what else is heard then. */
function above({ at, sound }: Heard, mix: Samples): number {
  const length = Math.min(Math.round(EAR * RATE), sound.length);
  let [loudest, from] = [Number.NEGATIVE_INFINITY, 0];
  for (let start = 0; start + length <= sound.length; start += length >> 2) {
    const loudness = loudnessOf([sound.subarray(start, start + length)]);
    if (loudness > loudest) [loudest, from] = [loudness, start];
  }
  const begin = Math.round(at * RATE) + from;
  const rest = mix.slice(begin, begin + length);
  lay(sound.subarray(from, from + length), rest, 0, -1);
  return loudest - loudnessOf([rest]);
}

function lay(sound: Samples, on: Samples, from: number, share: number): void {
  for (let i = 0; i < sound.length; i++) on[from + i] += share * sound[i];
}

/** A phone held upright has one loudspeaker. */
const mono = ({ channels: [left, right = left] }: Wave): Samples => left.map((sample, i) => (sample + right[i]) / 2);
