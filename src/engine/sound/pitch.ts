/** Hertz, or a name such as "A4", "F#3", "Bb5". */
export type Pitch = number | string;

const steps: Record<string, number> = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 };

export function hertz(pitch: Pitch): number {
  if (typeof pitch === 'number') return pitch;
  const [, letter, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(pitch)!;
  const semitones = steps[letter] + { '': 0, '#': 1, b: -1 }[sign]! + (Number(octave) - 4) * 12;
  return 440 * 2 ** (semitones / 12);
}
