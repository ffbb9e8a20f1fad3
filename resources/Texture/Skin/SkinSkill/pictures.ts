import { type Ground, roundEmblem, set, withMark } from '#drawing/emblems';
import { iconPicture } from '#drawing/iconPicture';
import { icon } from '#drawing/icons';
import { rays } from '#drawing/kit';
import { arrowUp, bolt, brokenShield, cash, crack, flame, leaf, snowflake, spiderWeb, talisman } from '#drawing/motifs';
import type { Pictures } from '#drawing/Picture';
import { weaponIcon } from '#drawing/weapons/weapons';

/**
 * The first and the second skill of each partner, `Icon_skin_skill_1` to 8 and 9 to 16: what he does with the weapon that
 * he likes best, and then how he masters it.
 */
const partners: [ground: Ground, weapon: () => string, gift: () => string][] = [
  ['gold', () => weaponIcon(1, 2), () => cash()],
  ['red', () => talisman(), () => flame()],
  ['jade', () => weaponIcon(4, 2), () => brokenShield()],
  ['earth', () => weaponIcon(7, 2), () => crack()],
  ['teal', () => weaponIcon(3, 2), () => leaf()],
  ['violet', () => weaponIcon(15, 2), () => spiderWeb()],
  ['blue', () => weaponIcon(17, 2), () => snowflake()],
  ['night', () => icon('scroll-unfurled', 'paper'), () => bolt()],
];

export default {
  ...Object.fromEntries(
    partners.map(([ground, weapon, gift], i) => [
      `Icon_skin_skill_${i + 1}`,
      () => iconPicture(roundEmblem(ground, withMark(set(weapon(), 1.1), gift()))),
    ]),
  ),
  ...Object.fromEntries(
    partners.map(([ground, weapon], i) => [
      `Icon_skin_skill_${i + 9}`,
      () =>
        iconPicture(
          roundEmblem(ground, rays(60, 12, '#fff3b0', 0.9) + set(weapon(), 1.05) + set(arrowUp('red'), 0.46, 28, 26)),
        ),
    ]),
  ),
} as Pictures;
