import type { Pictures } from '#drawing/Picture';
import { qualityBand, qualityStone } from '#drawing/plates';

/** The band behind a thing's name and the stone before each of its abilities. */
const pictures: Pictures = {};

for (let quality = 1; quality <= 8; quality++) {
  pictures[`zbdb_bg_${quality}`] = () => qualityBand(quality);
  pictures[`zbdb_icon_${quality}`] = () => ({
    width: 52,
    height: 56,
    box: [-26, -28, 52, 56],
    svg: qualityStone(quality),
  });
}

export default pictures;
