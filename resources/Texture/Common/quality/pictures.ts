import { qualityBadges } from '#drawing/badges';
import { emptySlot, qualityFrame } from '#drawing/kit';
import type { Pictures } from '#drawing/Picture';
import { place } from '#drawing/paint';
import { qualityPlate } from '#drawing/plates';

/** What shows how good a thing is: the frame of its slot, the plate of its row, the word on its badge. */
const pictures: Pictures = { ...qualityBadges('zh') };

for (let quality = 0; quality <= 8; quality++) {
  // 120 wide in a picture of 144, for the glow of the best
  pictures[`ty_pzk_${quality}`] = () => ({
    width: 144,
    height: 144,
    svg: place(12, 12, 0, 1, quality ? qualityFrame(quality) : emptySlot()),
  });
  if (quality) pictures[`ty_pzd_${quality}`] = () => qualityPlate(quality);
}

export default pictures;
