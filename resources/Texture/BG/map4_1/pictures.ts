import { ferry } from '#drawing/regions/ferry';
import { regionPictures } from '#drawing/regions/strip';

/** Sunken Moon Ferry. */
export default regionPictures(ferry);
