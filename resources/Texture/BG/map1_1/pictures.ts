import { ridgePlaces } from '#drawing/places/ridge';
import { ridge } from '#drawing/regions/ridge';
import { placePictures, regionPictures } from '#drawing/regions/strip';

/** Cinnabar Ridge. */
export default { ...regionPictures(ridge), ...placePictures(ridgePlaces) };
