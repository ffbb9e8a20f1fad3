import { emptySlot, qualityFrame } from '../../../drawing/kit';
import type { Pictures } from '../../../drawing/Picture';
import { place } from '../../../drawing/paint';

/** The frames of items, 120 wide in a picture of 144: 0 is the empty slot, 1 to 8 are the qualities. */
const frames: Pictures = Object.fromEntries(
  [0, 1, 2, 3, 4, 5, 6, 7, 8].map(quality => [
    `ty_pzk_${quality}`,
    () => ({ width: 144, height: 144, svg: place(12, 12, 0, 1, quality ? qualityFrame(quality) : emptySlot()) }),
  ]),
);

export default frames;
