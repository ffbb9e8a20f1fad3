import { undawnPlaces } from '#drawing/places/undawn';
import { placePictures, regionPictures } from '#drawing/regions/strip';
import { undawn } from '#drawing/regions/undawn';

/** Undawn City. */
export default { ...regionPictures(undawn), ...placePictures(undawnPlaces) };
