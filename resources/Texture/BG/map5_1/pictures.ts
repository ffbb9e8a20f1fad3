import { kilnsPlaces } from '#drawing/places/kilns';
import { kilns } from '#drawing/regions/kilns';
import { placePictures, regionPictures } from '#drawing/regions/strip';

/** Ember Kiln Valley. */
export default { ...regionPictures(kilns), ...placePictures(kilnsPlaces) };
