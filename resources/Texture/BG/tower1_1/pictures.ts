import { regionPictures } from '#drawing/regions/strip';
import { tower } from '#drawing/regions/tower';

/** The Demon Suppression Tower, from inside. */
export default regionPictures(tower);
