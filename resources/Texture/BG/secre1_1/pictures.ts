import { abyss } from '#drawing/regions/abyss';
import { regionPictures } from '#drawing/regions/strip';

/** The Abyss. */
export default regionPictures(abyss);
