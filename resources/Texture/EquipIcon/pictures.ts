import { gear, tiers } from '#drawing/gear';
import { iconPicture } from '#drawing/iconPicture';
import type { Pictures } from '#drawing/Picture';

/** `icon_<slot>_<life>_<tier in it>`: tiers 1 to 10 belong to the first life (1), 11 to 20 to those after it (2). */
const slots = ['yf', 'kz', 'st', 'xz', 'jz', 'gz'];
const tiersOfOneLife = 10;

const pictures: Pictures = {};

slots.forEach((name, slot) => {
  for (let tier = 1; tier <= tiers.length; tier++) {
    const life = tier > tiersOfOneLife ? 2 : 1;
    pictures[`icon_${name}_${life}_${tier - (life - 1) * tiersOfOneLife}`] = () => iconPicture(gear(slot + 1, tier));
  }
});

export default pictures;
