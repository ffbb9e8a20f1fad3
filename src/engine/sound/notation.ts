import { hertz } from './pitch';
import type { Tone } from './Tone';

/**
 * Music is written in numbers, as in Chinese song books: 1 2 3 5 6 are the five tones, 4 and 7 the two that are seldom used.
 *
 * | written    | played                                                                          |
 * |------------|---------------------------------------------------------------------------------|
 * | `5 6 1' 3,`| one beat each; ' is an octave up, a comma an octave down                        |
 * | `56 1'65`  | what stands together shares a beat evenly                                       |
 * | `5 - 0`    | - holds the tone, 0 is silent                                                   |
 * | `x`        | a stroke on what has no pitch                                                   |
 * | `1+5+1'`   | together                                                                        |
 * | `5 /6`     | slides there without a new stroke or breath                                     |
 * | `5! 5~ 5.` | accent; rolled or shaken; short                                                 |
 * | `#4 b7`    | a semitone up, down                                                             |
 * | `pp … ff`  | from here on so strong; < or > before it: getting there little by little        |
 * | `|` `(4)`  | the end of a bar; four bars of rest                                             |
 */
export interface Measure {
  /** Hertz of 1. */
  one: number;
  /** Beats a minute. */
  tempo: number;
  /** Beats of each bar; several numbers take turns. Without them there are no bars. */
  beats?: readonly number[];
}

const strengths: Record<string, number> = { pp: 0.28, p: 0.4, mp: 0.5, mf: 0.62, f: 0.76, ff: 0.92 };
const semitones = [0, 0, 2, 4, 5, 7, 9, 11];
const note = /(\/?)(?:(x)|([#b]?)([1-7])([',]*))([!~.]*)(\+?)|-|0/y;

/** Pitch of 1 in a mode such as "D yu": the mode names the tonic and which of the five tones it is. 1 lies between C4 and B4. */
export function oneOf(mode: string): number {
  const [tonic, name] = mode.split(' ');
  const degree = { gong: 0, shang: 2, jue: 4, zhi: 7, yu: 9 }[name];
  if (degree === undefined) throw new Error(`${mode} is no mode`);
  const one = hertz(`${tonic}4`) * 2 ** (-degree / 12);
  return one < hertz('C4') * 0.99 ? one * 2 : one;
}

/** Reads a sheet of music; says which bar is too short or too long. */
export function readNotes(sheet: string, measure: Measure): { tones: Tone[]; bars: number; seconds: number } {
  const reader = new Reader(measure);
  for (const word of sheet.match(/\||[^\s|]+/g) ?? []) reader.read(word);
  return reader.finish();
}

class Reader {
  private readonly tones: Tone[] = [];
  /** The tones that sound now. */
  private sounding: Tone[] = [];
  private readonly beat: number;
  private time = 0;
  private bar = 0;
  private beatsInBar = 0;
  private strength = strengths.mf;
  /** Where a gradual change began. */
  private swell: { from: number; since: number } | null = null;

  constructor(private readonly measure: Measure) {
    this.beat = 60 / measure.tempo;
  }

  read(word: string): void {
    if (word === '|') this.endBar();
    else if (word === '<' || word === '>') this.swell = { from: this.strength, since: this.tones.length };
    else if (word in strengths) this.turnTo(strengths[word]);
    else if (/^\(\d+\)$/.test(word)) this.rest(Number(word.slice(1, -1)));
    else this.readBeat(word);
  }

  finish(): { tones: Tone[]; bars: number; seconds: number } {
    if (this.beatsInBar > 0) this.endBar();
    return { tones: this.tones, bars: this.bar, seconds: this.time };
  }

  private get beatsWanted(): number {
    const { beats = [this.beatsInBar] } = this.measure;
    return beats[this.bar % beats.length];
  }

  private endBar(): void {
    if (this.beatsInBar !== this.beatsWanted) {
      throw new Error(`Bar ${this.bar + 1} has ${this.beatsInBar} beats, not ${this.beatsWanted}`);
    }
    this.bar++;
    this.beatsInBar = 0;
  }

  private rest(bars: number): void {
    this.sounding = [];
    for (let i = 0; i < bars; i++) {
      if (i > 0) this.endBar();
      this.beatsInBar = this.beatsWanted;
      this.time += this.beat * this.beatsInBar;
    }
  }

  private turnTo(strength: number): void {
    if (this.swell) {
      const { from, since } = this.swell;
      const swelling = this.tones.slice(since);
      for (const [i, tone] of swelling.entries()) tone.strength *= 1 + (strength / from - 1) * (i / swelling.length);
    }
    this.swell = null;
    this.strength = strength;
  }

  /** Everything in the word takes an equal part of the beat. */
  private readBeat(word: string): void {
    const notes = notesOf(word);
    const share = this.beat / notes.filter(match => !match[7]).length;
    let isChord = false;
    for (const match of notes) {
      this.readNote(match, share, isChord);
      isChord = match[7] === '+';
      if (!isChord) this.time += share;
    }
    this.beatsInBar++;
  }

  private readNote(
    [text, slide, own, sign, digit, octaves = '', manner = '']: RegExpExecArray,
    share: number,
    isChord: boolean,
  ): void {
    if (text === '0') this.sounding = [];
    if (text === '-' || slide) for (const tone of this.sounding) tone.seconds += share;
    if (text === '0' || text === '-') return;

    const steps = own ? 0 : semitones[Number(digit)] + { '': 0, '#': 1, b: -1 }[sign]!;
    const height = octaves.split("'").length - octaves.split(',').length;
    const pitch = own ? 0 : this.measure.one * 2 ** (steps / 12 + height);
    if (slide) {
      for (const tone of this.sounding) tone.slides = [...(tone.slides ?? []), [this.time - tone.at, pitch]];
      return;
    }
    const tone: Tone = {
      at: this.time,
      seconds: manner.includes('.') ? share * 0.45 : share,
      pitch,
      strength: Math.min(1, this.strength * (manner.includes('!') ? 1.25 : 1)),
      isRolled: manner.includes('~'),
    };
    this.tones.push(tone);
    this.sounding = isChord ? [...this.sounding, tone] : [tone];
  }
}

function notesOf(word: string): RegExpExecArray[] {
  const notes: RegExpExecArray[] = [];
  note.lastIndex = 0;
  while (note.lastIndex < word.length) {
    const match = note.exec(word);
    if (!match) throw new Error(`"${word}" can't be played`);
    notes.push(match);
  }
  return notes;
}
