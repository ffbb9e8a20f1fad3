import { moundPlaces } from '#drawing/places/mound';
import { mound } from '#drawing/regions/mound';
import { placePictures, regionPictures } from '#drawing/regions/strip';

/** Locust Mound. */
export default { ...regionPictures(mound), ...placePictures(moundPlaces) };
