import { iconPicture } from '#drawing/iconPicture';
import type { Pictures } from '#drawing/Picture';
import { weaponIcon, weapons } from '#drawing/weapons/weapons';

/** Weapons in item slots: `weapon_<key>_<quality>`. */
const pictures: Pictures = {};

for (const key of Object.keys(weapons).map(Number)) {
  for (let quality = 1; quality <= 8; quality++) {
    pictures[`weapon_${key}_${quality}`] = () => iconPicture(weaponIcon(key, quality), 50);
  }
}

export default pictures;
