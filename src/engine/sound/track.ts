import { repeatChances } from './chance';
import type { Instrument } from './Instrument';
import { amplify, loudnessOf } from './levels';
import { oneOf, readNotes } from './notation';
import { Room } from './Room';
import { Tape } from './Tape';
import { type MakeWave, RATE, type Samples, type Wave } from './Wave';

/** One player of a piece. */
export interface Part {
  player: Instrument;
  /** See `notation.ts`. A sheet that is shorter than the piece is played again and again. */
  sheet: string;
  /** Decibels at his loudest moment: 0 for who leads, -6 for who goes along, -12 for who is only missed when he stops. */
  level?: number;
  /** Where he sits, from -1 on the left to 1 on the right. */
  seat?: number;
  /** Octaves above what is written. */
  octave?: number;
  /** How far away he sounds, from 0 to 1. */
  echo?: number;
}

export interface Piece {
  /** Its tonic and mode: "G gong". */
  mode: string;
  /** Beats a minute. */
  tempo: number;
  /** Beats of a bar; several numbers take turns. */
  beats?: number | readonly number[];
  /** Seconds until the echo of the place is gone. */
  room?: number;
  parts: Record<string, Part>;
}

/** Music is as loud as this for the ear, in decibels. */
const LOUDNESS = -23;

const CEILING = 0.9;
/** Seconds of a moment. */
const MOMENT = 0.4;

/** A piece of music that begins again where it ends: what still rings at its end is heard at its beginning. */
export function track(piece: Piece): MakeWave {
  return () => play(piece);
}

function play(piece: Piece): Wave {
  repeatChances();
  const { room = 1.6, parts } = piece;
  const sheets = Object.entries(parts).map(([name, part]) => readPart(name, part, piece));
  const seconds = Math.max(...sheets.map(sheet => sheet.seconds));
  const [left, right, sent] = [0, 1, 2].map(() => new Float32Array(Math.round(seconds * RATE)));
  for (const [i, part] of Object.values(parts).entries()) {
    const { level = 0, seat = 0, echo = 0.25 } = part;
    const sound = perform(part.player, sheets[i], seconds);
    const loudness = 10 ** ((level - loudnessOf([sound], MOMENT)) / 20);
    const angle = ((seat + 1) * Math.PI) / 4;
    add(sound, left, loudness * Math.cos(angle));
    add(sound, right, loudness * Math.sin(angle));
    add(sound, sent, loudness * echo);
  }
  const place = new Room(room);
  const lastEcho = sent.slice(-room * RATE);
  place.echo(lastEcho, lastEcho.slice(), lastEcho.slice(), 0);
  place.echo(sent, left, right, 1);
  const louder = 10 ** ((LOUDNESS - loudnessOf([left, right])) / 20);
  return { rate: RATE, channels: amplify([left, right], louder, CEILING) };
}

type Sheet = ReturnType<typeof readNotes>;

function readPart(name: string, { sheet, octave = 0 }: Part, { mode, tempo, beats = 4 }: Piece): Sheet {
  try {
    return readNotes(sheet, { one: oneOf(mode) * 2 ** octave, tempo, beats: [beats].flat() });
  } catch (error) {
    throw new Error(`The ${name} in ${mode}: ${(error as Error).message}`);
  }
}

function perform(player: Instrument, { tones, seconds }: Sheet, whole: number): Samples {
  const tape = new Tape(whole);
  const times = whole / seconds;
  if (Math.abs(times - Math.round(times)) > 0.001) throw new Error(`${seconds} seconds don't fit into ${whole}`);
  const all = Array.from({ length: Math.round(times) }, (_, i) =>
    tones.map(tone => ({ ...tone, at: tone.at + i * seconds })),
  );
  player.play(all.flat(), tape);
  return tape.sound;
}

function add(sound: Samples, to: Samples, loudness: number): void {
  for (let i = 0; i < sound.length; i++) to[i] += sound[i] * loudness;
}
