import { kilns } from '#drawing/regions/kilns';
import { regionPictures } from '#drawing/regions/strip';

/** Ember Kiln Valley. */
export default regionPictures(kilns);
