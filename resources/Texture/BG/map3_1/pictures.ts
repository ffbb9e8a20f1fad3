import { mound } from '#drawing/regions/mound';
import { regionPictures } from '#drawing/regions/strip';

/** Locust Mound. */
export default regionPictures(mound);
