import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import { type ByKind, doByKind, type GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { equipIconPath, equipName, weaponIconPath, weaponName } from '#gear/looks';
import { starsOf } from '#gear/tables';
import { GemDataManager } from '#gems/GemDataManager';
import { box_weapon_info } from '#tables/box_weapon_info';
import { daoism_info } from '#tables/daoism_info';
import { jade_info } from '#tables/jade_info';
import { pet_tj_info } from '#tables/pet_tj_info';
import { prop_dj_info } from '#tables/prop_dj_info';
import { prop_info } from '#tables/prop_info';
import { role_info } from '#tables/role_info';
import { skin_info } from '#tables/skin_info';
import { weapon_info } from '#tables/weapon_info';
import { propIcon, spellIcon } from './icons';

/** How an item looks in a slot. */
export interface ItemLook {
  name: string;
  /** Path of the picture. */
  icon: string;
  /** Decides the frame. */
  quality: number;
  isCounted?: boolean;
  /** Marks the thing as a fragment of what the picture shows. */
  isFragment?: boolean;
  /** How often a piece of equipment has been strengthened. */
  strengthened?: number;
  stars?: number;
  isPerfect?: boolean;
}

type Look = (item: GameItemData) => ItemLook | null;

/** Fragments of partners and of pets. */
const isFragment = (prop: number) => (prop >= 38 && prop <= 45) || (prop >= 48 && prop <= 72);

const prop = (id: number): ItemLook | null => {
  const row = prop_dj_info.get(id);
  const look = row && { name: text(row.Name), icon: propIcon(row), quality: row.Quality, isCounted: true };
  return look && { ...look, isFragment: isFragment(id) };
};

const money =
  (row: number): Look =>
  () =>
    prop(row);

const chest =
  (id: number): Look =>
  () => {
    const row = box_weapon_info.get(id);
    if (!row) return null;
    return { name: text(row.Name), icon: Const.Texture_PropIcon + row.Box_icon, quality: row.Box_px, isCounted: true };
  };

const spell =
  (more: Partial<ItemLook>): Look =>
  ({ id, quality }) => {
    const row = daoism_info.get(id);
    return row && { name: text(row.Name), icon: spellIcon(row), quality, ...more };
  };

const LOOKS: ByKind<ItemLook | null> = {
  [GameItemType.Gold]: money(9),
  [GameItemType.Diamond]: money(14),
  [GameItemType.vipintegral]: money(89),
  [GameItemType.PhysicalPower]: money(10),
  [GameItemType.BronzeBox]: chest(1),
  [GameItemType.SilverBox]: chest(2),
  [GameItemType.GoldBox]: chest(3),
  [GameItemType.DiamondBox]: chest(4),
  [GameItemType.Prop]: ({ id }) => prop(id),

  [GameItemType.Gem](item) {
    const row = jade_info.get(item.id);
    const icon = Const.Texture_GemCompound_GemIcon + GemDataManager.getInstance().GetGemQuality(item);
    return row && { name: text(row.Name), icon, quality: item.quality, isCounted: true };
  },

  [GameItemType.Equip]: item => ({
    name: equipName(item),
    icon: equipIconPath(item),
    quality: item.quality,
    strengthened: item.equipData.equipEnhanceLevel,
    isPerfect: item.equipData.isPerfect,
  }),

  /** Stars begin above the highest colour. */
  [GameItemType.Weapon]({ id, quality }) {
    const row = weapon_info.get(id);
    if (!row) return null;
    return { name: weaponName(row, quality), icon: weaponIconPath(row, quality), quality, stars: starsOf(quality) };
  },

  [GameItemType.Skin]({ id }) {
    const [partner, role] = [skin_info.get(id), role_info.get(id)];
    if (!partner || !role) return null;
    return { name: text(partner.Name), icon: Const.Texture_PropIcon + role.Icon, quality: partner.Type };
  },

  [GameItemType.TaoistMagic]: spell({}),
  [GameItemType.TaoistMagicFragment]: spell({ isCounted: true, isFragment: true }),
  [GameItemType.TaoistMagicAdvancementMaterial]: spell({ isCounted: true }),

  [GameItemType.Pet]({ id }) {
    const row = pet_tj_info.get(id);
    return row && { name: text(row.Name), icon: Const.Texture_PropIcon + row.Icon, quality: row.Type };
  },

  [GameItemType.TownTowerSoulStone]({ type }) {
    const row = prop_info.get(type);
    if (!row) return null;
    return { name: text(row.Name), icon: Const.Texture_TownTower + row.Icon, quality: row.Quality, isCounted: true };
  },
};

/** Null for kinds that are never shown in a slot, and for items that no table knows. */
export const lookOf = (item: GameItemData): ItemLook | null => doByKind(LOOKS, item) ?? null;
