import { gradeLetters } from '#drawing/badges';
import type { Pictures } from '#drawing/Picture';
import { qualityPlate, roundQualityFrame } from '#drawing/plates';

/** The grades of pets: rows, letters and the round frames of their skills. */
const pictures: Pictures = {};

for (let quality = 1; quality <= 8; quality++) {
  pictures[`cw_pz_${quality}`] = () => qualityPlate(quality);
  pictures[`cw_zi_${quality}`] = () => ({ width: 92, height: 60, box: [-46, -30, 92, 60], svg: gradeLetters(quality) });
  pictures[`cw_jnpz_${quality}`] = () => ({
    width: 116,
    height: 116,
    box: [-58, -58, 116, 116],
    svg: roundQualityFrame(quality),
  });
}

export default pictures;
