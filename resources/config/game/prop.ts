/*
 * Builds one row for each item kind by counting through the enum from gold to soul stones, so a
 * kind without links or description still gets a row with empty values. `prop_dj` takes name and
 * description of money from these rows and reuses `labelOf` for its own links.
 */
import { GameItemType as Item } from '#frame/types/GameItemType';
import { GoToType as GoTo } from '#items/GoToContent';
import type { ItemKindColumns } from '#tables/prop_info';

/** The kinds of items, and where to get more of them. */
const links: Partial<Record<Item, GoTo[]>> = {
  [Item.Gold]: [GoTo.StageChallenge, GoTo.DailyShop],
  [Item.Diamond]: [GoTo.StageChallenge, GoTo.DailyShop],
  [Item.vipintegral]: [GoTo.WatchAd, GoTo.VIPShop],
  [Item.BronzeBox]: [GoTo.OnlineChest],
  [Item.SilverBox]: [GoTo.OnlineChest],
  [Item.GoldBox]: [GoTo.OnlineChest],
  [Item.DiamondBox]: [GoTo.OnlineChest],
  [Item.PhysicalPower]: [GoTo.DailyShop],
  [Item.Gem]: [GoTo.TreasureVault, GoTo.GemSynthesis],
  [Item.TaoistMagicFragment]: [GoTo.ChestShop],
  [Item.TaoistMagicAdvancementMaterial]: [GoTo.ChestShop],
  [Item.Pet]: [GoTo.Pet],
  [Item.Skin]: [GoTo.Skin],
  [Item.TownTowerSoulStone]: [GoTo.DemonTower],
};

/** What has no table of its own is described here. */
const descriptions: Partial<Record<Item, string>> = {
  [Item.Gold]: 'prop_22',
  [Item.Diamond]: 'prop_23',
  [Item.vipintegral]: 'prop_24',
  [Item.PhysicalPower]: 'prop_25',
  [Item.TownTowerSoulStone]: 'prop_26',
};

const rows: Record<number, ItemKindColumns> = {};

for (let kind = Item.Gold; kind <= Item.TownTowerSoulStone; kind++) {
  const isSoulStone = kind === Item.TownTowerSoulStone;
  // `Jump` and `Jump_name` run parallel: the label at an index belongs to the target at the same
  // index.
  const Jump = links[kind] ?? [];
  rows[kind] = {
    Name: `prop_${kind}`,
    Quality: isSoulStone ? 5 : 0,
    Icon: isSoulStone ? 'ytsd_icon_1' : '',
    Des: descriptions[kind] ?? '',
    Jump,
    Jump_name: Jump.map(labelOf),
  };
}

export default rows;

/** The label of a link in the item information popup. */
export function labelOf(target: GoTo): string {
  // The descriptions end at text 26, so target 1 is labelled `prop_27`.
  return `prop_${26 + target}`;
}
