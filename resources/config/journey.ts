/** The places that the campaign visits, in order, and the boss who waits there. */
type Stop = [place: number, boss: string];

/** First the gates of the six regions, then two places in each, then three deeper ones; home bosses and visitors in turn. */
const tour: Stop[] = [
  ...([
    [102, 'b2'],
    [103, 'b6'],
    [104, 'b1'],
    [105, 'b4'],
    [106, 'b3'],
    [101, 'b5'],
  ] as Stop[]),
  ...([
    [211, 'b5'],
    [212, 'b1'],
    [231, 'b2'],
    [232, 'b6'],
    [221, 'b6'],
    [222, 'b4'],
  ] as Stop[]),
  ...([
    [241, 'b1'],
    [242, 'b5'],
    [251, 'b4'],
    [252, 'b2'],
    [261, 'b3'],
    [262, 'b1'],
  ] as Stop[]),
  ...([
    [411, 'b5'],
    [412, 'b4'],
    [413, 'b5'],
    [421, 'b6'],
    [422, 'b2'],
    [423, 'b6'],
  ] as Stop[]),
  ...([
    [431, 'b2'],
    [432, 'b3'],
    [433, 'b2'],
    [441, 'b1'],
    [442, 'b6'],
    [443, 'b1'],
  ] as Stop[]),
  ...([
    [451, 'b4'],
    [452, 'b5'],
    [453, 'b4'],
    [461, 'b3'],
    [462, 'b4'],
    [463, 'b3'],
  ] as Stop[]),
];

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

export function stopOf(level: number): { place: number; region: number; boss: string } {
  const [place, boss] = isFinale(level)
    ? finale[level - lastLevel + finale.length - 1]
    : tour[(level - 1) % tour.length];
  return { place, region: place < 200 ? place - 100 : Math.floor((place % 100) / 10), boss };
}
