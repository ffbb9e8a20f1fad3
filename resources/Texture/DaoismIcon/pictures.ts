/*
 * Makes two pictures per spell from one drawing: a plain icon, and a larger one on a glow in the
 * spell's own light.
 */
import { iconPicture } from '#drawing/iconPicture';
import type { Pictures } from '#drawing/Picture';
import { glow } from '#drawing/paint';
import { spellLight, spells } from '#drawing/spells';
import type { Language } from '#drawing/text';

/** `icon_daoism_<key>` lies in lists and slots, `zd_icon_daoism_<key>` glows on the card in battle. */
export function spellPictures(key: number, language: Language): Pictures {
  // Drawing waits until a picture is asked for, so building the table paints nothing.
  const draw = () => spells[key](language);
  return {
    [`icon_daoism_${key}`]: () => iconPicture(draw()),
    [`zd_icon_daoism_${key}`]: () => ({
      ...iconPicture(glow(0, 0, 66, spellLight(key), 0.8) + draw(), 66),
      width: 130,
      height: 130,
    }),
  };
}

/**
 * Object keys are strings, hence Number.
 */
export default Object.assign({}, ...Object.keys(spells).map(key => spellPictures(Number(key), 'zh'))) as Pictures;
