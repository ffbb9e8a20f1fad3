import { set, withMark } from '#drawing/emblems';
import { iconPicture } from '#drawing/iconPicture';
import { icon } from '#drawing/icons';
import { chest, experience } from '#drawing/items';
import { arrowUp, burst, drop, feather, heart, plus, shield, speedLines } from '#drawing/motifs';
import type { Pictures } from '#drawing/Picture';
import { weaponIcon } from '#drawing/weapons/weapons';

/** The chests for beaten demons, by their kind in the table `box_weapon`, shut and open. */
const bounties = (['copper', 'silver', 'golden', 'magnificent'] as const).flatMap((kind, i) => [
  [`bounty_${i + 1}`, () => iconPicture(chest(kind))],
  [`bounty_${i + 1}_open`, () => iconPicture(chest(kind, true))],
]);

/** The helps that can be taken into the next battles, and the chests of the tower. */
export default {
  ...Object.fromEntries(bounties),
  gqxz_icon_8: () => iconPicture(withMark(heart('green'), plus())), // healing
  gqxz_icon_9: () => iconPicture(set(burst('red', 9, 0.5), 1.04) + set(weaponIcon(1), 0.86)), // critical strikes
  gqxz_icon_10: () => iconPicture(withMark(drop('teal'), arrowUp())), // energy
  gqxz_icon_11: () => iconPicture(withMark(set(weaponIcon(3), 1.12), arrowUp('red'))), // attack
  gqxz_icon_12: () => iconPicture(withMark(experience(), arrowUp('gold'))), // experience
  gqxz_icon_13: () => iconPicture(set(speedLines('#e2ffb8'), 0.9, -24, 8) + set(feather(), 0.96, 6, -2)), // dodging
  gqxz_icon_14: () => iconPicture(withMark(shield(), arrowUp('gold'))), // defence
  gqxz_icon_16: () => iconPicture(withMark(icon('fangs', 'bone'), heart())), // life from blows
  gqxz_icon_17: () => iconPicture(withMark(heart(), arrowUp('gold'))), // HP
  gqxz_icon_18: () => iconPicture(chest('tower'), 55),
  gqxz_icon_19: () => iconPicture(chest('tower', true), 55),
} as Pictures;
