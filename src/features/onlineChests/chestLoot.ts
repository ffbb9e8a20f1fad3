import { GameItemData } from '#frame/types/GameItemData';
import { type BoxType, GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import { tierFor } from '#gear/dropTier';
import { GameItemManager } from '#items/GameItemManager';
import { equipByWeights } from '#items/itemMakers';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { box_weapon_g_info } from '#tables/box_weapon_g_info';
import { box_weapon_info } from '#tables/box_weapon_info';

/** What chests hold. The further the player has come in the campaign, the better it is. */

/** Bronze, silver, gold and diamond as the columns of the odds number them. */
const KINDS = [1, 2, 3, 4] as const;
const QUALITIES = [1, 2, 3, 4, 5, 6, 7, 8] as const;

const campaignLevel = () => GameDataManager.getInstance().Data.level;

/** The tier and the odds of chests at a campaign level. The endless levels share rows, each for a range of them. */
export function chestOdds(level = campaignLevel()): box_weapon_g_info {
  const rows = box_weapon_g_info.getAll();
  if (level <= rows.length - 2) return box_weapon_g_info.row(level);
  const shared = rows.filter(row => row.Circulation > 0);
  const isFor = ({ Gk_min, Gk_max }: box_weapon_g_info) =>
    Gk_min !== 0 && Gk_max !== 0 && Gk_min <= level && level <= Gk_max;
  return (shared.findLast(isFor) ?? shared.at(-1))!;
}

/** The weights of the qualities 1 to 8 in a kind of chest. */
export function chestWeights(kind: BoxType, odds = chestOdds()): number[] {
  if (!(kind in KINDS)) return [];
  return QUALITIES.map(quality => odds[`b${KINDS[kind]}_Type_${quality}`]);
}

/** What so many chests of a kind hold together. */
export function chestLoot(kind: BoxType, chests: number): GameItemData[] {
  const { Gold_min, Gold_max, Equip_min, Equip_max } = box_weapon_info.row(kind + 1);
  const odds = chestOdds();
  const [stage, level] = tierFor(odds);
  const isLowered = stage !== odds.Phase || level !== odds.LV;
  const weights = isLowered ? weightsOfTier(kind, stage, level, odds) : chestWeights(kind, odds);
  const items = Array.from({ length: chests }, () => [
    GameItemData.of(GameItemType.Gold, 1, vell.random.getRandomInt(Gold_min, Gold_max)),
    ...Array.from({ length: between(Equip_min, Equip_max) }, () => equipByWeights(weights, stage, level)),
  ]);
  return GameItemManager.instance.MergeAwardListSingle(items.flat());
}

/** A hero who lags behind finds what chests held when the campaign was at his tier. */
function weightsOfTier(kind: BoxType, stage: number, level: number, odds: box_weapon_g_info): number[] {
  const rows = box_weapon_g_info.getAll().filter(row => row.Phase === stage && row.LV === level);
  if (rows.length === 0) return chestWeights(kind, odds);
  const passed = rows.findLast(row => row.ID <= campaignLevel());
  return passed ? chestWeights(kind, passed) : [1];
}

const between = (least: number, most: number) => (least === most ? least : vell.random.getRandomInt(least, most));
