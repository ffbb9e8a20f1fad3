import { spellPictures } from '#Texture/DaoismIcon/pictures';

/** The healing spell carries a word. */
export default spellPictures(4, 'zh_tw');
