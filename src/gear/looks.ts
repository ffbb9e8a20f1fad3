import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import type { EquipType } from '#frame/types/EquipData';
import type { Equipment } from '#frame/types/GameItemData';
import type { WeaponType } from '#frame/types/WeaponData';
import { equip_icon_info } from '#tables/equip_icon_info';
import type { weapon_info } from '#tables/weapon_info';
import { findTier } from './tables';

/** Names and pictures of equipment and weapons. */

/** "【Epic·Gloves】" */
export function equipQualityName(type: EquipType, quality: number): string {
  return inBrackets(quality, type >= 1 && type <= 6 ? type : null);
}

export function weaponQualityName(type: WeaponType, quality: number): string {
  return inBrackets(quality, type >= 1 && type <= 6 ? type + 6 : null);
}

function inBrackets(quality: number, kind: number | null): string {
  const word = quality >= 1 ? text(`GameItemManager_n_${Math.min(quality, 8)}`) : '';
  return `【${word}·${kind === null ? '' : text(`RoleEquipDataManager_n_${kind}`)}】`;
}

export function equipName(item: Equipment): string {
  const key = ofSlot(item, 'Type_n_');
  return key && text(key);
}

/** The bare name of the picture; `equipIconPath` is where it lies. */
export const equipIcon = (item: Equipment) => ofSlot(item, 'Type_zb_');

export function equipIconPath(item: Equipment): string {
  const icon = equipIcon(item);
  return icon && Const.Texture_EquipIcon + icon + Const.SpriteFrame;
}

function ofSlot({ equipData }: Equipment, column: 'Type_n_' | 'Type_zb_'): string {
  const { equipStage, equipLevel, equipType } = equipData;
  return findTier(equip_icon_info.getAll(), equipStage, equipLevel)?.[`${column}${equipType as 1}`] ?? '';
}

const isStarred = (quality: number) => quality < 1 || quality > 7;

export function weaponName(row: weapon_info, quality: number): string {
  return text(isStarred(quality) ? row.Name_x : row[`Name_${quality as 1}`]);
}

export const weaponIcon = (row: weapon_info, quality: number) =>
  isStarred(quality) ? row.Type_icon_8 : row[`Type_icon_${quality as 1}`];

export const weaponIconPath = (row: weapon_info, quality: number) =>
  Const.Texture_WeaponIcon + weaponIcon(row, quality) + Const.SpriteFrame;

/** The band behind the name on a card; there are eight, and whatever is better has the last one. */
export const titleBandPath = (quality: number) =>
  `${Const.Texture_RoleEquip_EquipContrast}zbdb_bg_${Math.min(quality, 8)}`;

/** The mark of a quality beside what comes with it. */
export const equipFramePath = (quality: number) =>
  `${Const.Texture_RoleEquip_EquipContrast}zbdb_icon_${quality}${Const.SpriteFrame}`;
