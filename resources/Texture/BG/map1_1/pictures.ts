import { ridge } from '#drawing/regions/ridge';
import { regionPictures } from '#drawing/regions/strip';

/** Cinnabar Ridge. */
export default regionPictures(ridge);
