import type { DialogueColumns } from '#tables/dialogue_info';

/** Who says how many lines where, in the order of the texts. Bosses speak without a voice. */
const speeches: [type: number, speaker: string, lines: number, voice?: string][] = [
  // abyss, above the boss
  [1, '0', 4],
  [1, 'b1', 5],
  [1, 'b2', 5],
  [1, 'b3', 5],
  [1, 'b4', 5],
  [1, 'b5', 5],
  [1, 'b6', 5],
  // abyss, when challenged
  [2, '0', 4],
  [2, 'b1', 1],
  [2, 'b2', 1],
  [2, 'b3', 1],
  [2, 'b4', 1],
  [2, 'b5', 1],
  [2, 'b6', 1],
  // the merchants of the box, daily, VIP and tower shop
  [3, '0', 10, 'bxsd'],
  [4, '0', 10, 'djsd'],
  [5, '0', 10, 'zssd'],
  [6, '0', 10, 'zyt'],
  // battle, as a boss appears
  [7, 'b1', 5],
  [7, 'b2', 5],
  [7, 'b3', 5],
  [7, 'b4', 5],
  [7, 'b5', 5],
  [7, 'b6', 5],
  // camp: stone lion, echo, mole
  [8, 'mj1', 5, 'zyths'],
  [8, 'mj2', 5, 'bbz'],
  [8, 'mj3', 5, 'fmm'],
  // hero screen
  [9, '1', 10, 'xsd_js'],
];

const rows: Record<number, DialogueColumns> = {};
let id = 0;

for (const [Type, speaker, lines, voice] of speeches) {
  for (let line = 1; line <= lines; line++) {
    id++;
    rows[id] = { Des: `dialogue_${id}`, Type, Music: voice ? `${voice}_${line}` : '', RoleType: [speaker] };
  }
}

export default rows;
