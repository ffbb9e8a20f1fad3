type Stop = readonly [place: number, boss: string];

/**
 * The journey: from these levels on a place can be reached, and this boss waits there the first time. A region opens with its
 * gate (10n), at the levels 1, 3, 7, 14, 24 and 40; new places get rarer, and come to the end.
 */
const openings: Record<number, Stop> = {
  1: [102, 'b2'],
  2: [221, 'b6'],
  3: [103, 'b2'],
  4: [422, 'b6'],
  6: [231, 'b2'],
  7: [104, 'b1'],
  8: [241, 'b6'],
  10: [232, 'b2'],
  12: [222, 'b4'],
  14: [105, 'b4'],
  16: [251, 'b1'],
  18: [242, 'b1'],
  21: [431, 'b2'],
  24: [101, 'b5'],
  27: [211, 'b4'],
  30: [252, 'b4'],
  33: [421, 'b6'],
  36: [212, 'b5'],
  40: [106, 'b3'],
  43: [261, 'b5'],
  47: [441, 'b1'],
  52: [262, 'b3'],
  57: [451, 'b4'],
  62: [411, 'b3'],
  68: [432, 'b2'],
  74: [461, 'b3'],
  81: [442, 'b1'],
  89: [412, 'b5'],
  98: [452, 'b4'],
  108: [462, 'b3'],
};

/** The last seven levels, which the endless ones repeat: the heart of every region, and the village where it began. */
const finale: Stop[] = [
  [413, 'b5'],
  [423, 'b6'],
  [433, 'b2'],
  [443, 'b1'],
  [453, 'b4'],
  [222, 'b2'],
  [463, 'b3'],
];

export const lastLevel = 133;
/** Behind the campaign come 256 and 512 endless levels. */
export const lastEndlessLevel = lastLevel + 256 + 512;

export const isFinale = (level: number) => level > lastLevel - finale.length;

/** Where nothing new opens, the hero goes back to the place, and meets the boss, that he has not seen for longest. */
function travel(): Stop[] {
  const places: number[] = [];
  const bosses: string[] = [];
  return Array.from({ length: lastLevel - finale.length }, (_, i) => {
    const stop = openings[i + 1] ?? [places[0], bosses[0]];
    [places, bosses].forEach((seen: unknown[], kind) => {
      if (seen.includes(stop[kind])) seen.splice(seen.indexOf(stop[kind]), 1);
      seen.push(stop[kind]);
    });
    return stop;
  });
}

const road = [...travel(), ...finale];

export function stopOf(level: number): { place: number; region: number; boss: string } {
  const [place, boss] = road[level - 1];
  return { place, region: place < 200 ? place - 100 : Math.floor((place % 100) / 10), boss };
}
