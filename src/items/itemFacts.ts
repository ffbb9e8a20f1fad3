import { fill } from '#engine/fill';
import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { type ByKind, doByKind, type GameItemData } from '#frame/types/GameItemData';
import { BoxType, GameItemType } from '#frame/types/GameItemType';
import { FormatTool } from '#frame/util/FormatTool';
import { percent } from '#frame/util/percent';
import { vell } from '#frame/vell';
import { GemDataManager } from '#gems/GemDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { box_weapon_info } from '#tables/box_weapon_info';
import { daoism_id_info } from '#tables/daoism_id_info';
import { jade_info } from '#tables/jade_info';
import { pet_tj_info } from '#tables/pet_tj_info';
import { prop_dj_info } from '#tables/prop_dj_info';
import { prop_info } from '#tables/prop_info';
import { skin_info } from '#tables/skin_info';
import { GoToContent } from './GoToContent';
import { held } from './props';

/** What the player can read about an item. */
export interface ItemFacts {
  name: string;
  description: string;
  /** How much of it he has. */
  owned: number;
}

/** The texts of a row. */
interface Described {
  readonly Name: string;
  readonly Des: string;
}

type Facts = (item: GameItemData) => ItemFacts | null;

/** The facts of a row; one that is missing is reported by what it should have described. */
function about(row: Described | null | undefined, owned: number, what: string, id: number): ItemFacts | null {
  if (row) return { name: text(row.Name), description: text(row.Des), owned };
  vell.log.error(`没有找到对应的${what}信息，id为：${id}`);
  return null;
}

const rowOfKind = (type: GameItemType): prop_info | null => {
  const row = prop_info.get(type);
  if (!row) vell.log.error(`没有找到对应Type的信息，type为：${type}`);
  return row;
};

/** What is only counted has its texts in the table of kinds. */
const counted =
  (owned: () => number): Facts =>
  ({ type }) => {
    const row = rowOfKind(type);
    return row && { name: text(row.Name), description: text(row.Des), owned: owned() };
  };

const chest =
  (kind: BoxType): Facts =>
  () =>
    about(box_weapon_info.get(kind + 1), SweepBoxDataManager.getInstance().getBoxCount(kind), '宝箱', kind + 1);

const wallet = () => PlayerDataManager.getInstance().Data;
const spells = () => RoleTaoistMagicDataManager.getInstance();

const FACTS: ByKind<ItemFacts | null> = {
  [GameItemType.Gold]: counted(() => wallet().gold),
  [GameItemType.Diamond]: counted(() => wallet().diamond),
  [GameItemType.vipintegral]: counted(() => wallet().vipIntegral),
  [GameItemType.PhysicalPower]: counted(() => PhysicalPowerDataManager.getInstance().Data.physicalPower),
  [GameItemType.TownTowerSoulStone]: counted(() => TownTowerDataManager.getInstance().Data.townTowerCurrency),
  [GameItemType.BronzeBox]: chest(BoxType.BronzeBox),
  [GameItemType.SilverBox]: chest(BoxType.SilverBox),
  [GameItemType.GoldBox]: chest(BoxType.GoldBox),
  [GameItemType.DiamondBox]: chest(BoxType.DiamondBox),
  [GameItemType.Prop]: ({ id }) => about(prop_dj_info.get(id), held(id), '道具', id),
  [GameItemType.Gem]: gemFacts,
  [GameItemType.TaoistMagicFragment]: ({ id }) =>
    about(daoism_id_info.get(id), spells().GetTaoistMagicMaterialCount(id), '道术碎片', id),
  [GameItemType.TaoistMagicAdvancementMaterial]({ id }) {
    const row = daoism_id_info.getAll().findLast(({ Type }) => Type === id);
    return about(row, spells().GetHaveAdvancementMaterialCount(id)?.count ?? 0, '道术进阶道具', id);
  },
  [GameItemType.Pet]: ({ id, count }) => about(pet_tj_info.get(id), count, '宠物', id),
  [GameItemType.Skin]: ({ id, count }) => about(skin_info.get(id), count, '皮肤', id),
};

/** Null for kinds that nobody reads about, and for items that no table knows. */
export const factsOf = (item: GameItemData): ItemFacts | null => doByKind(FACTS, item) ?? null;

/** What an item does; nothing when no table knows it. */
export const effectOf = (item: GameItemData): string => factsOf(item)?.description ?? '';

/** Where more of an item can be had. Props say so themselves, all else by its kind. */
export function waysTo({ type, id }: GameItemData): GoToContent[] {
  const { Jump, Jump_name } = (type === GameItemType.Prop ? prop_dj_info.get(id) : rowOfKind(type)) ?? {
    Jump: [],
    Jump_name: [],
  };
  return Jump.map((goToType, i) => fill(new GoToContent(), { goToType, goToName: text(Jump_name[i]) }));
}

function gemFacts(gem: GameItemData): ItemFacts | null {
  const facts = about(jade_info.get(gem.id), gem.count, '宝石', gem.id);
  if (!facts) return null;
  const worth = percent(GemDataManager.getInstance().GetGemAddValue(gem));
  return {
    ...facts,
    name: phrase(facts.name, `Lv${gem.quality}`),
    description: FormatTool.FormatString(facts.description, worth),
  };
}
