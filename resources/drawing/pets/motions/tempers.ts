/*
 * Builds the table of idle performances, keyed by pet number, that petRig looks up and hands to
 * idle or hovering. An entry's keys pair a time with a partial pose and an optional easing, while
 * eyes switches the eye picture at set times and returns it to 'open' last. Repeated gestures are
 * generated, by nods, hops or a map over start times, and spread in place so that times keep
 * rising. In those maps i % 2 picks the side: pet 10 holds its head at -22 at 1560 and -14 at
 * 1650, as its neck creeps from 8 to 13.
 */
import { type PetKey, rest, type Temper } from './pets';

/**
 * Each nod is two keys, head level at its start and head at deep half a period later. nods(1600,
 * 3, 280, 10) gives level at 1600, 1880 and 2160 and deep at 1740, 2020 and 2300. There is no
 * closing key, so the series ends with the head down, at from + (count - .5) * every. Whatever
 * follows has to lift the head, as the key at 2500 does for pet 20; for pet 26 the deep nod at
 * 2425 is the last key. The small squash is set only in the deep key. A count of 0 yields no keys.
 */
const nods = (from: number, count: number, every: number, deep: number): PetKey[] =>
  Array.from({ length: count }, (_, i): PetKey[] => [
    [from + i * every, { head: 0 }, 'both'],
    [from + i * every + every * .5, { head: deep, squash: .03 }, 'both'],
  ]).flat();
/**
 * Each hop is three keys: crouch at its start, peak at 45 % of the period, landing 20 before the
 * next start. hops(1250, 3, 340, 12) crouches at 1250, peaks at 1403 and lands at 1570, ahead of
 * the crouch at 1590; the last landing is at 2250. The fore feet get 80 % and the hind feet 70 %
 * of high, here 9.6 and 8.4. The landing key must bring feet and wings back to zero, because the
 * next crouch names only at and squash. Keep every above about 37, or the landing would no longer
 * come after the peak.
 */
const hops = (from: number, count: number, every: number, high: number): PetKey[] =>
  Array.from({ length: count }, (_, i): PetKey[] => [
    [from + i * every, { at: [0, 0], squash: .1 }, 'in'],
    [from + i * every + every * .45, { at: [0, high], squash: -.07, wings: 30, foreL: [0, high * .8], foreR: [0, high * .8], hindL: [0, high * .7], hindR: [0, high * .7] }, 'out'],
    [from + (i + 1) * every - 20, { at: [0, 0], squash: .06, wings: 0, foreL: [0, 0], foreR: [0, 0], hindL: [0, 0], hindR: [0, 0] }, 'in'],
  ]).flat();

/** What each pet does when nobody needs it. */
export const tempers: Record<number, Temper> = {
  // stubborn, sneezes
  1: {
    eyes: [[1500, 'shut'], [2150, 'open']],
    keys: [
      [1500, { head: -14, neck: [-4, 4], pitch: -4 }, 'out'],
      [1780, { head: -24, neck: [-8, 8], squash: -.05 }, 'out'],
      [1850, { at: [8, 4], head: 26, neck: [10, -6], squash: .13, pitch: 8 }, 'in'],
      [1960, { at: [-10, 0], head: 4, neck: [0, 0], squash: -.03, pitch: 0 }, 'out'],
    ],
  },
  // curious, vain about the tails
  2: { wag: 12, keys: [[1500, { head: -9, neck: [2, 3], ears: 0 }], [1560, { ears: -16 }, 'both'], [1640, { ears: 4 }, 'both'], [1710, { ears: -10 }, 'both'], [1800, { ears: 0 }], [2200, { head: -16, neck: [-14, 4], tail: 26 }, 'both'], [2600, { head: -15, neck: [-14, 4], tail: 18 }]] },
  // busy: pounds something, always
  3: { keys: [...[1250, 1550, 1850, 2150].flatMap((ms): PetKey[] => [[ms, { foreL: [10, 20], pitch: -6, head: -4 }, 'out'], [ms + 110, { foreL: [12, 0], pitch: 5, head: 8, squash: .05 }, 'in']]), [2450, { foreL: [0, 0], ears: -20, head: -12 }, 'both'], [2650, { ears: 10 }, 'both']] },
  // warm, falls asleep on its feet
  4: { eyes: [[1300, 'shut'], [2420, 'open']], keys: [[1700, { head: 16, neck: [2, -10], squash: .05 }, 'both'], [2000, { head: 12, neck: [2, -7] }, 'both'], [2330, { head: 26, neck: [4, -16], squash: .09 }, 'in'], [2420, { at: [0, 12], head: -10, neck: [0, 4], squash: -.07 }, 'out'], [2540, { at: [0, 0], head: 0, neck: [0, 0], squash: .04 }, 'in']] },
  // polite, bows too deep
  5: { eyes: [[1500, 'shut'], [2300, 'open']], keys: [[1600, { pitch: 14, head: 26, neck: [4, -16], foreL: [14, 0], foreR: [16, 0] }, 'both'], [1900, { pitch: 24, head: 40, neck: [8, -24], at: [6, -4] }, 'both'], [2060, { pitch: 40, at: [20, 22], head: 50, hindL: [8, 22], hindR: [8, 26] }, 'in'], [2300, { pitch: 36, at: [18, 18], hindL: [8, 18], hindR: [8, 20] }], [2480, { ...rest, squash: .09 }, 'in']] },
  // counts aloud
  6: { keys: [...hops(1250, 3, 340, 12), [2400, { head: -10, neck: [0, 4] }, 'both'], [2650, { head: -10 }]] },
  // mixes up the letters
  7: { keys: [[1350, { head: -14, neck: [-10, 2] }, 'out'], [1600, { head: -14 }], [1680, { head: 12, neck: [8, -2] }, 'out'], [1950, { head: 12 }], [2020, { head: -14, neck: [-10, 2] }, 'out'], [2300, { head: -14, wings: 0 }], ...hops(2400, 1, 260, 14)] },
  // sings
  8: { eyes: [[1250, 'shut'], [2600, 'open']], wag: 14, keys: [[1500, { pitch: -14, head: -8, wings: 24 }, 'both'], [1850, { pitch: -6, head: 4, wings: -6 }, 'both'], [2200, { pitch: -16, head: -10, wings: 26 }, 'both'], [2550, { pitch: -4, head: 2 }, 'both']] },
  // hiccups
  9: { keys: [[1500, { head: -4 }], [1570, { at: [0, 16], squash: -.1, head: -18, ears: -24 }, 'out'], [1690, { at: [0, 0], squash: .09, head: 6, ears: 20 }, 'in'], [2000, { head: 0, squash: 0, neck: [0, 0] }, 'both'], [2180, { at: [0, 22], squash: -.12, head: -22, ears: -28 }, 'out'], [2320, { at: [0, 0], squash: .12, head: 10, ears: 20 }, 'in']] },
  // smells dinner
  10: { wag: 14, keys: [[1450, { head: -18, neck: [6, 8], pitch: -5 }, 'both'], ...[1560, 1650, 1740, 1830, 1920, 2010].map((ms, i): PetKey => [ms, { head: i % 2 ? -14 : -22, neck: [8 + i, 8] }, 'both']), [2250, { at: [8, 0], head: -6, neck: [16, 4], squash: .05 }, 'both'], [2550, { at: [8, 0], neck: [16, 4] }]] },
  // sits in judgement
  11: { wag: 3, keys: [[1450, { pitch: -16, head: -6, hindL: [12, 0], hindR: [12, 0], at: [0, -4] }, 'both'], [2000, { pitch: -17, head: -8 }], [2150, { head: 18 }, 'in'], [2280, { head: 15 }, 'both'], [2600, { head: 14 }]] },
  // shy
  12: { wag: 5, eyes: [[1400, 'shut'], [1900, 'open']], keys: [[1500, { head: 16, neck: [-22, -20], squash: .06 }, 'out'], [1900, { head: 14, neck: [-22, -20] }], [2150, { head: 2, neck: [-12, -8] }, 'both'], [2420, { head: 2, neck: [-12, -8] }], [2520, { head: 12, neck: [-18, -16] }, 'out']] },
  // has wet feet
  13: { keys: [[1400, { foreL: [10, 22], head: 10, neck: [2, -4] }, 'both'], ...[1480, 1550, 1620, 1690].map((ms, i): PetKey => [ms, { foreL: [i % 2 ? 16 : 4, 22] }, 'both']), [1850, { foreL: [0, 0], hindL: [0, 0], head: 0 }, 'both'], [2050, { hindL: [-10, 20], head: -10, neck: [-8, 2] }, 'both'], ...[2120, 2190, 2260, 2330].map((ms, i): PetKey => [ms, { hindL: [i % 2 ? -18 : -4, 20] }, 'both'])] },
  // keeps its balance, nearly
  14: { keys: [[1450, { pitch: 12, wings: 30, head: -8 }, 'both'], [1700, { pitch: -15, wings: 60, head: 12 }, 'both'], [1920, { pitch: 13, wings: 40, head: -10 }, 'both'], [2120, { pitch: -9, wings: 56, head: 8 }, 'both'], ...hops(2250, 1, 280, 14)] },
  // listens to the ground
  15: { eyes: [[1600, 'shut'], [2400, 'open']], wag: 4, keys: [[1650, { pitch: 20, head: 44, neck: [6, -26], foreL: [16, 0], foreR: [18, 0], ears: 30 }, 'both'], [2050, { head: 46, ears: 36 }], [2350, { head: 44, ears: 24 }], [2480, { pitch: -6, head: -14, neck: [0, 6], ears: -10, foreL: [0, 0], foreR: [0, 0] }, 'out'], [2650, { head: -12 }]] },
  // swallows something golden and looks innocent
  16: { eyes: [[1750, 'shut'], [2100, 'open']], keys: [[1400, { head: 26, neck: [10, -18], pitch: 8 }, 'in'], [1600, { head: -20, neck: [0, 8], pitch: -6 }, 'out'], [1760, { squash: -.06, head: -22 }, 'both'], [1900, { squash: .1, head: -4, neck: [0, 0] }, 'in'], [2050, { squash: .06 }, 'both'], [2300, { head: -10, neck: [-6, 2] }, 'both'], [2600, { head: -10 }]] },
  // slow to anger: scrapes three times, then forgets why
  17: { wag: 5, eyes: [[1300, 'fierce'], [2250, 'open']], keys: [...[1300, 1600, 1900].flatMap((ms): PetKey[] => [[ms, { foreL: [16, 14], head: 14 }, 'out'], [ms + 160, { foreL: [-14, 0], head: 18, pitch: 6 }, 'in']]), [2250, { foreL: [0, 0], head: -8, pitch: 0 }, 'both'], [2600, { head: -8, neck: [0, 3] }]] },
  // looks up: is that rain?
  18: { keys: [[1450, { pitch: -20, head: -18, neck: [0, 6] }, 'both'], [2050, { pitch: -22, head: -20 }], ...[2120, 2190, 2260, 2330].map((ms, i): PetKey => [ms, { pitch: i % 2 ? -8 : 6, wings: i % 2 ? 30 : -10, head: i % 2 ? -6 : 8 }, 'both'])] },
  // naps
  19: { wag: 3, eyes: [[1200, 'shut'], [2800, 'open']], keys: [[1600, { at: [0, -16], squash: .1, head: 14, neck: [4, -12], foreL: [22, 14], foreR: [24, 14], hindL: [10, 14], hindR: [10, 14] }, 'both'], [2000, { squash: .14, head: 17 }], [2400, { squash: .09, head: 14 }], [2650, { at: [0, -15], squash: .13, head: 16, foreL: [22, 14], foreR: [24, 14], hindL: [10, 14], hindR: [10, 14] }]] },
  // quotes
  20: { wag: 3, eyes: [[1400, 'shut'], [2450, 'open']], keys: [[1450, { head: -14, neck: [8, 10] }, 'both'], ...nods(1600, 3, 280, 10), [2500, { head: -6, neck: [6, 8] }, 'both']] },
  // stretches, one end after the other
  21: { eyes: [[1400, 'shut'], [2000, 'open']], wag: 12, keys: [[1600, { pitch: 24, squash: .1, head: -4, neck: [6, -10], at: [-8, -4], foreL: [26, 0], foreR: [28, 0], ears: 16 }, 'both'], [1950, { pitch: 26, squash: .12 }], [2250, { pitch: -10, squash: .1, head: -10, at: [8, 0], foreL: [0, 0], foreR: [0, 0], hindL: [-22, 0], hindR: [-24, 0], ears: 0 }, 'both'], [2500, { pitch: -11 }]] },
  // bored by spring
  22: { eyes: [[1500, 'shut'], [2150, 'open']], wag: 16, keys: [[1600, { pitch: -16, head: -26, neck: [-2, 8], squash: -.08 }, 'both'], [1950, { head: -28, squash: -.1 }], [2200, { pitch: 6, head: 12, neck: [4, -8], squash: .07 }, 'both'], [2600, { head: 14 }]] },
  // one wants to go right, the other left
  23: { wag: 3, keys: [[1450, { at: [12, 0], head: -4, neck: [12, 2], tail: -20 }, 'both'], [1700, { at: [-8, 0], neck: [4, 0], tail: 30, pitch: -4 }, 'both'], [1950, { at: [12, 0], neck: [14, 2], tail: -20, pitch: 2 }, 'both'], [2200, { at: [-8, 0], neck: [4, 0], tail: 30 }, 'both'], [2450, { at: [0, 0], head: 14, neck: [2, -6] }, 'both']] },
  // it is always noon somewhere
  24: { eyes: [[1550, 'fierce'], [2500, 'open']], keys: [[1350, { squash: .09, head: 12, wings: -24 }, 'out'], [1580, { at: [0, 14], pitch: -16, squash: -.1, head: -22, neck: [0, 8], wings: 86, tail: 20 }, 'out'], [2300, { at: [0, 12], pitch: -17, head: -24, wings: 80 }], [2480, { at: [0, 0], pitch: 0, squash: .07, wings: -6, neck: [0, 0] }, 'in']] },
  // lets the ant pass
  25: { wag: 5, keys: [[1400, { foreL: [14, 26], head: 22, neck: [6, -8] }, 'both'], [1950, { foreL: [14, 28], head: 24 }], [2150, { foreL: [26, 24], head: 20 }, 'both'], [2330, { foreL: [24, 0], head: 8 }, 'both'], [2560, { foreL: [22, 0], head: 0 }]] },
  // tries to remember a name. Ah.
  26: { wag: 4, keys: [[1450, { head: -20, neck: [-4, 6], pitch: -4 }, 'both'], [2000, { head: -22, neck: [-5, 7] }], ...nods(2080, 2, 230, 16)] },
  // sleeps: when it opens its eyes, it is day
  27: { wag: 10, keys: [[1500, { squash: .06, head: 10, neck: [0, -8] }, 'both'], [2100, { squash: -.05, head: -4, neck: [0, 4] }, 'both'], [2550, { squash: .05, head: 8, neck: [0, -6] }, 'both']] },
};
