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
 * | `^5`       | with a quick touch of the tone above before it                                  |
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
/** Where the next of the five tones lies. */
const stepsAbove = [0, 2, 4, 7, 7, 9, 12, 12];
const note =
  /(?<slide>\/)?(?<grace>\^)?(?:x|(?<sign>[#b])?(?<digit>[1-7])(?<octaves>[',]*))(?<manner>[!~.]*)(?<chord>\+)?|-|0/y;
type Note = Partial<Record<'slide' | 'grace' | 'sign' | 'digit' | 'octaves' | 'manner' | 'chord', string>> & {
  text: string;
};
/** Seconds of a grace note. */
const GRACE = 0.055;
/** How strong a tone is beside its neighbours: at the beginning of a bar, of a beat, and in between. */
const WEIGHTS = { bar: 1.06, beat: 1, between: 0.9 };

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
    if (this.swell) throw new Error('A swell leads nowhere');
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
    const share = this.beat / notes.filter(({ chord }) => !chord).length;
    let weight = this.beatsInBar === 0 ? WEIGHTS.bar : WEIGHTS.beat;
    let isInChord = false;
    for (const note of notes) {
      if (note.text === '0') this.sounding = [];
      else if (note.text === '-') this.hold(share);
      else if (note.slide) this.slide(note, share);
      else this.begin(note, share, weight, isInChord);
      isInChord = !!note.chord;
      if (isInChord) continue;
      this.time += share;
      weight = WEIGHTS.between;
    }
    this.beatsInBar++;
  }

  private hold(share: number): void {
    for (const tone of this.sounding) tone.seconds += share;
  }

  private slide(note: Note, share: number): void {
    this.hold(share);
    for (const tone of this.sounding) tone.slides = [...(tone.slides ?? []), [this.time - tone.at, this.pitchOf(note)]];
  }

  private begin(note: Note, share: number, weight: number, isInChord: boolean): void {
    const { grace, manner = '' } = note;
    const pitch = this.pitchOf(note);
    const strength = Math.min(1, this.strength * weight * (manner.includes('!') ? 1.25 : 1));
    const late = grace ? GRACE : 0;
    const at = this.time + late;
    if (grace)
      this.tones.push({ at: this.time, seconds: late, pitch: this.pitchOf(note, true), strength: strength * 0.8 });
    const seconds = share * (manner.includes('.') ? 0.45 : 1) - late;
    const tone: Tone = { at, seconds, pitch, strength, isRolled: manner.includes('~') };
    this.tones.push(tone);
    this.sounding = isInChord ? [...this.sounding, tone] : [tone];
  }

  /** Hertz of a written tone, or of the one above it; 0 for what has no pitch. */
  private pitchOf({ digit, sign = '', octaves = '' }: Note, isAbove = false): number {
    if (!digit) return 0;
    const steps = isAbove ? stepsAbove[Number(digit)] : semitones[Number(digit)] + { '': 0, '#': 1, b: -1 }[sign]!;
    const height = octaves.split("'").length - octaves.split(',').length;
    return this.measure.one * 2 ** (steps / 12 + height);
  }
}

function notesOf(word: string): Note[] {
  const notes: Note[] = [];
  note.lastIndex = 0;
  while (note.lastIndex < word.length) {
    const match = note.exec(word);
    if (!match) throw new Error(`"${word}" can't be played`);
    notes.push({ text: match[0], ...match.groups });
  }
  return notes;
}
