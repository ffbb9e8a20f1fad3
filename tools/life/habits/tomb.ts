import { CollectionDataManager, MAGIC_STONES } from '#features/tomb/CollectionDataManager';
import { brickAt, collectFinds, currentLayer, dig, explode, goDeeper, isBare } from '#features/tomb/digging';
import { Statue } from '#features/tomb/Statue';
import { spadesHeld } from '#features/tomb/TreasureHuntDataManager';
import { claimLevels, feedTreasure, findTreasure, levelsToClaim } from '#features/tomb/treasures';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { held } from '#items/props';
import { treasure_info } from '#tables/treasure_info';

const nothing = () => {};

/** Digs as long as he has spades: brick by brick until the statue lies bare, and then on the next layer. */
export function digInTheTomb(): void {
  if (!isUnlocked(FunctionType.Chasm)) return;
  while (spadesHeld() > 0) {
    const { bricks, rewards } = currentLayer();
    const [statue] = rewards;
    const bomb = rewards.find(reward => reward.isBomb && !reward.isGet && isBare(reward));
    if (bomb) explode(bomb);
    if (isBare(statue)) {
      new Statue(5).take(nothing);
      goDeeper();
      continue;
    }
    // Once a corner of the statue is seen, he digs there.
    const isSeen = statue.axleList.some(place => brickAt(place)!.isOpen);
    const wanted = isSeen ? statue.axleList.map(place => brickAt(place)!) : bricks;
    dig(wanted.find(({ isOpen }) => !isOpen)!, nothing);
  }
  collectFinds();
}

/** Feeds the treasures he has found, one after the other. */
export function tendTreasures(): void {
  const treasures = CollectionDataManager.getInstance();
  for (const { ID } of treasure_info.getAll()) {
    if (!treasures.IsUnlockCollection(ID) && (!treasures.IsUnlock(ID) || !findTreasure(ID))) continue;
    while (treasures.CanTreasureUpgrade(ID)) {
      const stone = Object.keys(MAGIC_STONES)
        .map(Number)
        .find(id => held(id) > 0)!;
      feedTreasure(ID, stone);
    }
    if (levelsToClaim(ID).length > 0) claimLevels(ID);
  }
}
