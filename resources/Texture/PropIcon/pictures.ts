import { fitted } from '#drawing/fitted';
import { iconPicture } from '#drawing/iconPicture';
import { icon } from '#drawing/icons';
import {
  book,
  chest,
  coins,
  crystal,
  egg,
  experience,
  fragmentMark,
  hammer,
  lawFragment,
  magicStone,
  monsterCore,
  padlockItem,
  peach,
  pearl,
  pill,
  snacks,
  soulStone,
  spade,
  spiritStone,
  tablet,
  token,
  unknownJade,
  vipPoint,
} from '#drawing/items';
import { qualities } from '#drawing/kit';
import { burst, claws, drop, person, shield, spiritFlame, taiji } from '#drawing/motifs';
import type { Pictures } from '#drawing/Picture';
import { petHead, petHeads } from '#drawing/pets/heads';
import { portrait } from '#drawing/portraits';
import { weaponIcon } from '#drawing/weapons/weapons';

/** Everything that can lie in the bag or in a shop, by the number in `icon_prop_dj_<number>`. */
const props: Record<number, () => string> = {
  1: () => token('wood', 'red', weaponIcon(3)), // Weapon Token
  2: () => token('indigo', 'paper', taiji()), // Spell Token
  3: spiritStone,
  4: coins,
  5: peach,
  6: () => token('gold', 'teal', icon('locked-chest', 'gold')), // Treasure Hunt Token
  7: hammer,
  8: spade,
  9: () => token('iron', 'purple', icon('pagoda', 'white')), // Tower Raiding Token
  10: () => tablet('teal', spiritFlame()), // Spirit Stone of Endowment
  11: () => tablet('violet', burst('gold', 8, 0.5)), // Orb of Fusing
  12: () => tablet('green', drop('white')), // Marrow Cleansing Stone
  13: lawFragment,
  14: () => magicStone(1),
  15: () => magicStone(2),
  16: () => magicStone(3),
  17: () => crystal(['#ffe9ff', '#e08af0', '#7a2fa8'], person('white')), // Soul Crystal
  18: () => book('indigo', person('saffron')), // a partner's Skill Book
  19: () => book('red', claws('paper')), // Attack Manual
  20: () => book('teal', shield('paper')), // Auxiliary Manual
  21: () => pill(['#ffe2a0', '#f08a3a', '#a03a2c']), // Marrow Cleansing Pill
  22: () => padlockItem('gold'),
  23: pearl,
  24: snacks,
  25: () => book('purple', burst('gold')), // Ultimate Secret Technique
  42: experience,
  43: () => egg('any'),
  44: () => book('jade', icon('paw-print', 'cream')), // any of the three
  45: () => egg(1),
  46: () => egg(2),
  47: () => egg(3),
  48: unknownJade,
  49: vipPoint,
  50: soulStone,
  93: monsterCore,
};

/** The partners in the order of their pictures, which is not that of their keys. */
const firstPartner = 26;
[1, 2, 3, 4, 6, 7, 5, 8].forEach((partner, i) => {
  props[firstPartner + i] = () => portrait(partner);
});

/** Fragments of quality 1 to 8 carry one of these at their corner. */
const firstFragmentMark = 34;
qualities.forEach(({ light, rim, shade }, i) => {
  props[firstFragmentMark + i] = () => fragmentMark([light, rim, shade]);
});

export default {
  ...Object.fromEntries(Object.entries(props).map(([key, draw]) => [`icon_prop_dj_${key}`, () => iconPicture(draw())])),
  icon_box_weapon_1: () => iconPicture(chest('copper')),
  icon_box_weapon_2: () => iconPicture(chest('silver')),
  icon_box_weapon_3: () => iconPicture(chest('golden')),
  icon_box_weapon_4: () => iconPicture(chest('magnificent')),
  ...Object.fromEntries(
    Object.keys(petHeads).map(pet => [`icon_pet_${pet}`, () => iconPicture(fitted(petHead(Number(pet)), 98))]),
  ),
  gbsd_icon_1: () => iconPicture(vipPoint()),
} as Pictures;
