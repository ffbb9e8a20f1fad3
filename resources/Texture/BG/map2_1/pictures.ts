import { villagePlaces } from '#drawing/places/village';
import { placePictures, regionPictures } from '#drawing/regions/strip';
import { village } from '#drawing/regions/village';

/** Bamboo Lantern Village. */
export default { ...regionPictures(village), ...placePictures(villagePlaces) };
