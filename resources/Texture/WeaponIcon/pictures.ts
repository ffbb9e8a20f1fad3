import type { Pictures } from '../../drawing/Picture';
import { place } from '../../drawing/paint';
import { weapons } from '../../drawing/weapons/weapons';

/** Weapons in item slots: `weapon_<key>_<quality>`. Blades lean so that they fill the square. */
const pictures: Pictures = {};

const size = 100;

for (const [key, weapon] of Object.entries(weapons)) {
  const [left, top, right, bottom] = weapon.reach;
  const [width, height] = [right - left, bottom - top];
  const isLong = height > 1.5 * width;
  const lean = isLong && Number(key) < 10 ? 45 : 8;
  const scale = lean === 45 ? size / ((width * 0.45 + height) / Math.SQRT2) : (size * 0.98) / Math.max(width, height);
  // A blade is shown a little broader than in the hand, or it would be a line at this size.
  const broad = lean === 45 ? 1.25 : 1;
  for (let quality = 1; quality <= 8; quality++) {
    pictures[`weapon_${key}_${quality}`] = () => ({
      width: size,
      height: size,
      box: [-size / 2, -size / 2, size, size],
      svg: place(
        0,
        0,
        lean,
        [scale * broad, scale],
        place(-(left + right) / 2, -(top + bottom) / 2, 0, 1, weapon.draw(quality, true)),
      ),
    });
  }
}

export default pictures;
