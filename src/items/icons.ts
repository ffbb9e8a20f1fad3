import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import type { daoism_info } from '#tables/daoism_info';
import type { gk_buff_info } from '#tables/gk_buff_info';
import type { lock_t_info } from '#tables/lock_t_info';
import type { prop_dj_info } from '#tables/prop_dj_info';

/** Paths of the icons that rows of design tables name. Those with writing on them lie in a folder for each language. */

type Icon = { readonly Icon: string; readonly Icon_Tyoe: number };

/** The texts that name the folders of a language. */
const BADGES = 'Const_1';
const SPELLS = 'Const_2';
const PROPS = 'Const_3';

const pathOf = ({ Icon, Icon_Tyoe }: Icon, folder: string, written: string): string =>
  (Icon_Tyoe === 1 ? text(written) : folder) + Icon;

export const spellIcon = (row: Icon) => pathOf(row, Const.Texture_DaoismIcon, SPELLS);
export const spellCardIcon = ({ Icon_Battle: Icon, Icon_Tyoe }: daoism_info) => spellIcon({ Icon, Icon_Tyoe });
export const propIcon = (row: prop_dj_info) => pathOf(row, Const.Texture_PropIcon, PROPS);
export const unlockIcon = (row: lock_t_info) => pathOf(row, row.Icon_path, SPELLS);
export const levelBuffIcon = ({ Buff_icon }: gk_buff_info) => Const.Texture_LevelSelection + Buff_icon;

/** The mark of fragments and materials, by quality; there are eight, and whatever is better has the last one. */
export const fragmentMark = (quality: number) => `${Const.Texture_PropIcon}icon_prop_dj_${33 + Math.min(quality, 8)}`;

/** The word for a quality on its badge. */
export const qualityBadge = (quality: number) => `${text(BADGES)}ty_pzbq_${quality}`;
