import type { GameItemData } from '#frame/types/GameItemData';
import { RandomExtension } from '#frame/util/RandomExtension';
import { vell } from '#frame/vell';
import { GameItemManager } from '#items/GameItemManager';
import { listedRewards } from '#items/rewards';
import type { ChasmParam } from './ChasmParam';

/** What a stage of the abyss gives, fought or swept. */

const QUALITIES = [1, 2, 3, 4, 5] as const;

const gem = (weights: number[]) =>
  GameItemManager.instance.GetGemByQuality(RandomExtension.GetRandomIndex(weights) + 1);

/** The gem that a demon drops, if it does; `dropped` have been before it. */
export function demonGem(stage: ChasmParam, dropped: number, most = stage.D_MAX): GameItemData | null {
  if (dropped >= most || vell.random.fraction() > stage.D_g) return null;
  return gem(QUALITIES.map(quality => stage[`D_Type${quality}`]));
}

/** What is in the boss's box. */
export function bossBox(stage: ChasmParam): GameItemData[] {
  const [least, most] = stage.B_MAX;
  const weights = QUALITIES.map(quality => stage[`B_Type${quality}`]);
  const gems = Array.from({ length: vell.random.getRandomInt(least, most + 1) }, () => gem(weights));
  return [...gems, ...listedRewards(stage)];
}

/** What so many battles on a stage would have brought. */
export function sweepLoot(stage: ChasmParam, battles = 2): GameItemData[] {
  const gems: GameItemData[] = [];
  for (let demon = 0; demon < (stage.Monster_L + stage.Monster_R) * battles; demon++) {
    const found = demonGem(stage, gems.length, stage.D_MAX * battles);
    if (found) gems.push(found);
  }
  const boxes = Array.from({ length: battles }, () => bossBox(stage));
  return GameItemManager.instance.MergeAwardListSingle([...gems, ...boxes.flat()]);
}
