type Stop = readonly [place: number, boss: string];

/**
 * The journey: from these levels on a place can be reached, and this boss waits there the first time. A region opens with its
 * gate (10n), at the levels 1, 3, 7, 14, 24 and 40. Behind them a new place still comes every few days for four weeks, the
 * hearts of the regions last.
 */
const openings: Record<number, Stop> = {
  1: [102, 'b2'],
  2: [221, 'b6'],
  3: [103, 'b2'],
  4: [231, 'b6'],
  6: [422, 'b2'],
  7: [104, 'b1'],
  8: [241, 'b6'],
  10: [232, 'b2'],
  12: [222, 'b4'],
  14: [105, 'b4'],
  17: [251, 'b1'],
  20: [242, 'b1'],
  24: [101, 'b5'],
  28: [211, 'b4'],
  34: [252, 'b4'],
  40: [106, 'b3'],
  46: [421, 'b6'],
  53: [261, 'b3'],
  61: [212, 'b5'],
  70: [431, 'b2'],
  80: [262, 'b3'],
  91: [451, 'b4'],
  103: [441, 'b1'],
  116: [411, 'b5'],
  129: [461, 'b3'],
  142: [432, 'b2'],
  155: [442, 'b1'],
  165: [412, 'b5'],
  174: [452, 'b4'],
  183: [462, 'b3'],
  192: [423, 'b6'],
  201: [433, 'b2'],
  211: [443, 'b1'],
  221: [453, 'b4'],
  231: [413, 'b5'],
  241: [463, 'b3'],
};

export const lastLevel = 250;
/** Behind the campaign come 256 and 512 endless levels. */
export const lastEndlessLevel = lastLevel + 256 + 512;
/** The endless levels repeat the campaign from here on. */
export const firstRepeated = 127;

/** Where nothing new opens, the hero goes back to the place, and meets the boss, that he has not seen for longest. */
function travel(): Stop[] {
  let places: number[] = [];
  let bosses: string[] = [];
  return Array.from({ length: lastLevel }, (_, i) => {
    const [place, boss] = openings[i + 1] ?? [places[0], bosses[0]];
    places = [...places.filter(seen => seen !== place), place];
    bosses = [...bosses.filter(seen => seen !== boss), boss];
    return [place, boss];
  });
}

const road = travel();

export function stopOf(level: number): { place: number; region: number; boss: string } {
  const [place, boss] = road[level - 1];
  return { place, region: place < 200 ? place - 100 : Math.floor((place % 100) / 10), boss };
}
