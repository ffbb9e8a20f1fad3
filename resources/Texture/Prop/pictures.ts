import { type Ground, roundEmblem, set } from '../../drawing/emblems';
import { iconPicture } from '../../drawing/iconPicture';
import { burst, chain, flame, heart, leaf, lotus, moon, taiji } from '../../drawing/motifs';
import type { Pictures } from '../../drawing/Picture';

/** The five groups of spells: damage, healing, control, blessing, secret art. */
const groups: [ground: Ground, art: () => string][] = [
  ['red', () => set(burst('gold', 10, 0.66), 1.1) + set(flame(), 0.72)],
  ['jade', () => set(heart('green'), 1) + set(leaf('paper'), 0.46, 0, -4)],
  ['blue', () => chain()],
  ['gold', () => lotus()],
  ['violet', () => set(moon(), 1) + set(taiji(), 0.44, 12, -6)],
];

export default Object.fromEntries(
  groups.map(([ground, art], i) => [`dj_icon_${i + 1}`, () => iconPicture(roundEmblem(ground, art()))]),
) as Pictures;
