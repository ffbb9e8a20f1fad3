import type { PictureInfo } from '#engine/resources/Manifest';
import type { Sheet } from './Sheet';

/** An upright rectangle, y upwards. */
export interface Box {
  left: number;
  bottom: number;
  right: number;
  top: number;
}

/** A picture on its sheet. */
export class Piece {
  /** Its pixels in shares of the sheet; the sheet's first row is 0, so `top` is the smaller number. */
  readonly cut: Box;
  /** Where they lie in the whole picture, in shares of that: its empty edges were cut away. */
  readonly within: Box;
  /** The same from the picture's middle. */
  readonly around: Box;

  constructor(
    readonly info: PictureInfo,
    readonly sheet: Sheet,
  ) {
    const { width, height, frame, offset = [0, 0] } = info;
    const [x, y, w, h] = frame;
    this.cut = {
      left: x / sheet.width,
      right: (x + w) / sheet.width,
      top: y / sheet.height,
      bottom: (y + h) / sheet.height,
    };
    const left = offset[0] / width;
    const top = 1 - offset[1] / height;
    const right = left + w / sheet.density / width;
    const bottom = top - h / sheet.density / height;
    this.within = { left, bottom, right, top };
    this.around = { left: left - 0.5, bottom: bottom - 0.5, right: right - 0.5, top: top - 0.5 };
  }
}
