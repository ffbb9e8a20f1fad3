import { describe, expect, test } from 'vitest';
import { oneOf, readNotes } from '#engine/sound/notation';

/** Semitones above 1, as [semitones, beats after the beginning, beats long]. */
const read = (sheet: string) =>
  readNotes(sheet, { one: 100, tempo: 60, beats: sheet.includes('|') ? [4] : undefined }).tones.map(
    ({ pitch, at, seconds }) => [pitch && Math.round(Math.log2(pitch / 100) * 12), at, seconds],
  );

describe('written music', () => {
  test.each([
    ["5 6 1' 3,", [7, 0, 1], [9, 1, 1], [12, 2, 1], [-8, 3, 1]],
    ["56 1'-65", [7, 0, 0.5], [9, 0.5, 0.5], [12, 1, 0.5], [9, 1.5, 0.25], [7, 1.75, 0.25]],
    ['5 - 0 x', [7, 0, 2], [0, 3, 1]],
    ['1+5 - 3', [0, 0, 2], [7, 0, 2], [4, 2, 1]],
    ['(2) | #4 b7 0 0', [6, 8, 1], [10, 9, 1]],
  ])('%s', (sheet, ...tones) => {
    expect(read(sheet)).toEqual(tones);
  });

  test('a slide belongs to the tone before it', () => {
    const [tone, ...others] = readNotes("5 /6 /1'", { one: 100, tempo: 60 }).tones;
    expect(others).toEqual([]);
    expect([tone.seconds, tone.slides?.map(([after]) => after)]).toEqual([3, [1, 2]]);
  });

  test('strength grows from mark to mark', () => {
    const [, ...grown] = readNotes('p 1 < 1 1 1 ff 1', { one: 100, tempo: 60 }).tones.map(tone => tone.strength);
    expect(grown).toEqual(grown.toSorted((a, b) => a - b));
    expect(grown[2]).toBeGreaterThan(grown[0] * 1.5);
  });

  test.each([
    ['1 2 3 5 | 6 5 3 |', 'Bar 2 has 3 beats, not 4'],
    ['1 2 3 8 |', '"8" can\'t be played'],
    ['1 2 < 3 5 |', 'A swell leads nowhere'],
  ])('%s is refused', (sheet, why) => {
    expect(() => read(sheet)).toThrow(why);
  });

  test('modes agree on where their 1 lies', () => {
    // The five tones of C, begun on each of them.
    for (const mode of ['C gong', 'D shang', 'E jue', 'G zhi', 'A yu']) expect(oneOf(mode)).toBeCloseTo(261.63, 1);
  });
});
