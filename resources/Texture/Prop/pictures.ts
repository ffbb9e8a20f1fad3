import { trigrams } from '#drawing/effects/spirit';
import { type Ground, roundEmblem, set } from '#drawing/emblems';
import { iconPicture } from '#drawing/iconPicture';
import { burst, chain, flame, heart, leaf, lotus, moon, taiji } from '#drawing/motifs';
import type { Pictures } from '#drawing/Picture';
import { line, place } from '#drawing/paint';
import { rowPlate } from '#drawing/plates';

/** The five groups of spells: damage, healing, control, blessing, secret art. Each has a sign, and a row in its colour. */
const groups: [ground: Ground, row: [top: string, bottom: string], art: () => string][] = [
  ['red', ['#8f3350', '#4a1c3e'], () => set(burst('gold', 10, 0.66), 1.1) + set(flame(), 0.72)],
  ['jade', ['#2d7a6c', '#1d3f58'], () => set(heart('green'), 1) + set(leaf('paper'), 0.46, 0, -4)],
  ['blue', ['#3b62b4', '#232f76'], () => chain()],
  ['gold', ['#95663a', '#4f2f42'], () => lotus()],
  ['violet', ['#7145ae', '#38206c'], () => set(moon(), 1) + set(taiji(), 0.44, 12, -6)],
];

const ring = (radius: number, width: number) =>
  line(
    `M${-radius},0a${radius},${radius} 0 1 0 ${2 * radius},0a${radius},${radius} 0 1 0 ${-2 * radius},0`,
    width,
    '#ffe9a0',
  );

export default {
  ...Object.fromEntries(
    groups.map(([ground, , art], i) => [`dj_icon_${i + 1}`, () => iconPicture(roundEmblem(ground, art()))]),
  ),
  ...Object.fromEntries(groups.map(([, colours], i) => [`group_${i + 1}`, () => rowPlate(...colours)])),
  /** The eight trigrams, which circle around the moon. */
  trigrams: () => ({
    width: 420,
    height: 420,
    box: [-210, -210, 420, 420],
    svg: ring(200, 4) + ring(190, 2) + ring(144, 2.5) + place(0, 0, 0, 1.55, trigrams(99, '#ffe9a0')),
  }),
} as Pictures;
