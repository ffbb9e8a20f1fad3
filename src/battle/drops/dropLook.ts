import { Const } from '#frame/types/Const';
import { type ByKind, doByKind, type GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { equipIconPath } from '#gear/looks';
import { GemDataManager } from '#gems/GemDataManager';
import { propIcon } from '#items/icons';
import { prop_dj_info } from '#tables/prop_dj_info';

/** A glow in the colour of each quality; everything above has all colours. */
const GLOWS = ['pz_bai', 'pz_lv', 'pz_lan', 'pz_zi', 'pz_jin', 'pz_fen', 'pz_qing'];

export const getEffectName = (quality: number): string => GLOWS[quality - 1] ?? 'pz_cai';

interface Look {
  /** Animation of the light behind the picture. */
  glow: string;
  picture: string;
}

const looks: ByKind<Look> = {
  [GameItemType.Gold]: () => ({ glow: 'pz_zi', picture: `${Const.Texture_Common_Icon}ty_icon_5` }),
  [GameItemType.TowerBox]: () => ({ glow: 'pz_zi', picture: `${Const.Texture_Common_Icon}ty_icon_18` }),
  [GameItemType.Equip]: item => ({
    glow: getEffectName(item.quality),
    picture: equipIconPath(item),
  }),
  [GameItemType.Gem]: item => {
    const icon = GemDataManager.getInstance().GetGemQuality(item);
    return { glow: getEffectName(item.quality), picture: icon && Const.Texture_GemCompound_GemIcon + icon };
  },
  [GameItemType.Prop]: item => ({ glow: getEffectName(item.quality), picture: propPicture(item.id) }),
};

/** How an item looks while it lies on the ground; nothing for what never drops. */
export const dropLook = (item: GameItemData): Look => doByKind(looks, item) ?? { glow: '', picture: '' };

/** A core, which is no item yet. */
export const coreLook: Look = { glow: getEffectName(8), picture: `${Const.Texture_PropIcon}icon_prop_dj_93` };

function propPicture(id: number): string {
  const row = prop_dj_info.get(id);
  return row ? propIcon(row) : '';
}
