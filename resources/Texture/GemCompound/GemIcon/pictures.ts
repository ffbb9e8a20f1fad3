/*
 * Fills a table with one icon for each jade in each quality, named by prefix and quality, such as
 * gjbs_icon_1.
 */
import { type GemName, jade } from '#drawing/gems';
import { iconPicture } from '#drawing/iconPicture';
import type { Pictures } from '#drawing/Picture';

/** The fifteen jades by the prefix of their icons, each in eight qualities. */
const kinds: Record<string, GemName> = {
  gjbs: 'attack',
  fybs: 'defence',
  smbs: 'hp',
  jzbs: 'melee',
  fqbs: 'artifact',
  dsbs: 'spell',
  jxbs: 'metal',
  mxbs: 'wood',
  sxbs: 'water',
  hxbs: 'fire',
  txbs: 'earth',
  bjbs: 'crit',
  bsbs: 'savage',
  sbbs: 'dodge',
  gdbs: 'block',
};

const pictures: Pictures = {};

for (const [prefix, gem] of Object.entries(kinds)) {
  for (let quality = 1; quality <= 8; quality++) {
    // Each turn of the loops has its own gem and quality, so a late call still draws the right
    // jade.
    pictures[`${prefix}_icon_${quality}`] = () => iconPicture(jade(gem, quality), 50);
  }
}

export default pictures;
