import { chestsForVideo, claimPointsChest, openChests } from '#features/onlineChests/onlineChests';
import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { BoxType } from '#frame/types/GameItemType';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { claimBountyChest, claimGrandPrize, claimLevelReward } from '#modes/campaign/levelRewards';
import { gk_box_info } from '#tables/gk_box_info';
import type { Player } from '#tools/life/Life';

/** Takes everything that waits on the level map, and opens the online chests, two videos included. */
export function openEverything(player: Player): void {
  const map = LevelSelectionDataManager.getInstance();
  for (let level = 1; level < GameDataManager.getInstance().Data.level; level++) {
    if (!map.IsLevelRewardReceived(level)) claimLevelReward(level);
  }
  for (const row of gk_box_info.getAll()) (row.BoxType === 1 ? claimBountyChest : claimGrandPrize)(row);

  if (!isUnlocked(FunctionType.OnlineBox)) return;
  for (let video = 0; video < 2; video++) player.watch(() => chestsForVideo(BoxType.BronzeBox, () => {}));
  const chests = SweepBoxDataManager.getInstance();
  while (chests.hasBox()) {
    for (const kind of [BoxType.BronzeBox, BoxType.SilverBox, BoxType.GoldBox, BoxType.DiamondBox]) openChests(kind);
    while (claimPointsChest());
  }
}
