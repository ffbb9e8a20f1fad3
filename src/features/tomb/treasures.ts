import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { refuse, tell } from '#frame/screens/notices';
import { GameEvent } from '#frame/types/GameEvent';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import { GameItemManager } from '#items/GameItemManager';
import { held, spend } from '#items/props';
import { treasure_info } from '#tables/treasure_info';
import { CollectionDataManager, MAGIC_STONES } from './CollectionDataManager';

/** What the player does with the treasures of the tomb. */

export function findTreasure(id: number): boolean {
  const treasures = CollectionDataManager.getInstance();
  if (!treasures.IsUnlock(id)) {
    vell.gui.toast(phrase(text('CollectionItem_n_3'), treasure_info.row(id).LV_js, text('CollectionItem_n_2')));
    return false;
  }
  if (treasures.IsUnlockCollection(id)) return false;
  treasures.UnlockCollection(id);
  tell('CollectionItem_n_4');
  return true;
}

/** Feeds magic stones of a kind: one, or as many as the next level takes. */
export function feedTreasure(id: number, stone: number): 'refused' | 'fed' | 'risen' {
  const treasures = CollectionDataManager.getInstance();
  const inBag = held(stone);
  if (inBag <= 0) {
    tell('UICollectionPopup_t_2');
    return 'refused';
  }
  const info = treasures.GetCollectionInfo(id);
  const missing = treasures.GetCollectionLevelExp(info) - info.collectionExp;
  const wanted = treasures.Data.isOneKeyGiveGift ? Math.ceil(missing / MAGIC_STONES[stone]) : 1;
  // A level may have been paid for already, by what was left over from the one before; it still takes a stone.
  const stones = Math.min(Math.max(wanted, 1), inBag);
  spend(stone, stones);
  const isRisen = treasures.AddCollectionExp(id, stones * MAGIC_STONES[stone]);
  tell('UICollectionPopup_n_4');
  vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
  return isRisen ? 'risen' : 'fed';
}

/** Levels whose diamonds wait. */
export function levelsToClaim(id: number): number[] {
  const treasures = CollectionDataManager.getInstance();
  const claimed = treasures.GetCollectionLevelAward(id);
  const { collectionLevel } = treasures.GetCollectionInfo(id);
  const reached = Array.from({ length: collectionLevel }, (_, i) => i + 1);
  return reached.filter(level => !claimed.includes(level));
}

/** Takes the diamonds for all of them. */
export function claimLevels(id: number): boolean {
  const levels = levelsToClaim(id);
  if (levels.length === 0) return refuse('UICollectionPopup_n_5');
  for (const level of levels) CollectionDataManager.getInstance().AddCollectionLevelAward(id, level);
  const diamonds = levels.length * treasure_info.row(id).LV_z;
  GameItemManager.instance.AddGameItem(GameItemData.of(GameItemType.Diamond, 0, diamonds), true);
  tell('UICollectionPopup_n_6');
  return true;
}
