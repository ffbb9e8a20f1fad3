import { ferryPlaces } from '#drawing/places/ferry';
import { ferry } from '#drawing/regions/ferry';
import { placePictures, regionPictures } from '#drawing/regions/strip';

/** Sunken Moon Ferry. */
export default { ...regionPictures(ferry), ...placePictures(ferryPlaces) };
