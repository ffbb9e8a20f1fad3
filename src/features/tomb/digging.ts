import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { TaskType } from '#features/tasks/TaskType';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse, tell } from '#frame/screens/notices';
import { GameItemType } from '#frame/types/GameItemType';
import { RedPointType } from '#frame/types/RedPointType';
import { RedPointManager } from '#hub/badges/RedPointManager';
import type { FlotageParam } from '#items/flights/FlotageParam';
import { GameItemManager } from '#items/GameItemManager';
import { giveForVideo } from '#items/giveForVideo';
import { PropDataManager } from '#items/PropDataManager';
import { spades, spadesHeld, TreasureHuntDataManager } from './TreasureHuntDataManager';
import type { Axle, TreasureHuntInfo, TreasureHuntReward } from './TreasureHuntInfo';

/** What the player does in the sealed demon tomb: dig, collect what lies bare, and go deeper past the statue. */

/** Bricks that a layer has: six rows. */
export const BRICKS = 30;
export const SPADES_FOR_VIDEO = 30;

export interface Layer {
  bricks: TreasureHuntInfo[];
  rewards: TreasureHuntReward[];
}

/** The layer that the player is on. It is laid out when somebody first looks at it, and stays so. */
export function currentLayer(brickCount = BRICKS): Layer {
  const tomb = TreasureHuntDataManager.getInstance();
  if (!tomb.Data.treasureHuntList?.length) tomb.SetTreasureHuntList(tomb.GetNewTreasureHuntList(brickCount));
  if (!Array.isArray(tomb.Data.treasureHuntAwardList))
    tomb.SetTreasureHuntAwardList(tomb.GetNewTreasureHuntAwardList(brickCount));
  return { bricks: tomb.Data.treasureHuntList!, rewards: tomb.Data.treasureHuntAwardList! };
}

const isSame = (a: Axle, b: Axle) => a.xAxle === b.xAxle && a.yAxle === b.yAxle;

export const brickAt = (place: Axle) => currentLayer().bricks.find(({ axle }) => isSame(axle, place));
export const rewardAt = (place: Axle) =>
  currentLayer().rewards.find(({ axleList }) => axleList.some(axle => isSame(axle, place)));

/** Whether nothing lies over a reward any more. */
export const isBare = ({ axleList }: TreasureHuntReward) => axleList.every(place => brickAt(place)?.isOpen ?? true);

// ---- digging --------------------------------------------------------------------------------------------------------

/** Strokes of the spade that a brick takes: it sits as hard as what lies under it. */
export function strokesFor({ axle }: TreasureHuntInfo): number {
  const layer = TreasureHuntDataManager.getInstance().GetTreasureHuntList();
  const reward = rewardAt(axle);
  if (!reward) return 1;
  if (reward.isTreasure) return layer.Treasure_w;
  if (reward.isBomb) return layer.Article_4_w;
  if (reward.itemData!.type === GameItemType.Gold) return layer.Article_1_w;
  return reward.itemData!.type === GameItemType.Diamond ? layer.Article_2_w : layer.Article_3_w;
}

/** One stroke, for one spade. Without any, `offer` leads the player to more, as long as there are any today. */
export function dig(brick: TreasureHuntInfo, offer: () => void): boolean {
  if (brick.isOpen) return refuse('TreasureHuntItem_t_1');
  if (spadesHeld() === 0 && spadeVideosLeft() > 0) {
    offer();
    return false;
  }
  if (!PropDataManager.getInstance().UseProp(spades(1), 1)) return refuse('TreasureHuntItem_t_3');
  brick.clickCount++;
  brick.isOpen = brick.clickCount >= strokesFor(brick);
  store(brick);
  TreasureHuntDataManager.getInstance().RefreshIsRecoverShovel();
  TaskDataManager.getInstance().AddTaskProgress(TaskType.ConsumeLuoyangShovel);
  const { MysticRealm, DemonSealedTomb, LuoYangShovel } = RedPointType;
  RedPointManager.instance.updateRedPointEvent(MysticRealm, DemonSealedTomb, LuoYangShovel);
  return true;
}

/** Opens every brick in the column and in the row of a bomb; answers all that shake. */
export function explode(bomb: TreasureHuntReward): TreasureHuntInfo[] {
  TreasureHuntDataManager.getInstance().SetTreasureHuntAwardIsGet(bomb);
  const [{ xAxle, yAxle }] = bomb.axleList;
  const hit = currentLayer().bricks.filter(({ axle }) => axle.xAxle === xAxle || axle.yAxle === yAxle);
  for (const brick of hit) {
    if (brick.isOpen) continue;
    brick.clickCount = strokesFor(brick);
    brick.isOpen = true;
    store(brick);
  }
  return hit;
}

const store = (brick: TreasureHuntInfo) =>
  TreasureHuntDataManager.getInstance().UpdateTreasureHuntList(brick.axle.xAxle, brick.axle.yAxle, brick);

// ---- collecting -----------------------------------------------------------------------------------------------------

/** Takes everything that lies bare, all in one popup; answers whether there was anything. */
export function collectFinds(): boolean {
  const found = currentLayer().rewards.filter(reward => !reward.isGet && reward.itemData && isBare(reward));
  for (const reward of found) TreasureHuntDataManager.getInstance().SetTreasureHuntAwardIsGet(reward);
  const items = GameItemManager.instance;
  const finds = found.map(({ itemData }) => itemData!);
  if (finds.length > 0) items.AddGameItems(items.MergeAwardListSingle(finds), true);
  return finds.length > 0;
}

/** Takes along what lies bare and leaves the rest behind. Answers whether anything was taken along. */
export function goDeeper(): boolean {
  const tomb = TreasureHuntDataManager.getInstance();
  const hasFound = collectFinds();
  tomb.AddTier();
  tomb.ClearTreasureHuntList();
  tomb.ClearTreasureHuntAwardList();
  tell('UITreasureHunt_n_4');
  return hasFound;
}

// ---- spades for videos ----------------------------------------------------------------------------------------------

export function spadeVideosLeft(): number {
  const tomb = TreasureHuntDataManager.getInstance();
  return Math.max(tomb.maxGetShovelCount - tomb.Data.getAddShovelCount, 0);
}

/** The tomb itself and the popup for spades both show videos for them, and share those of the day. */
const SPADE_VIDEOS = {
  tomb: { placement: VideoType.treasure_hunt_shovel, noneLeft: 'UITreasureHunt_n_5' },
  popup: { placement: VideoType.treasure_hunting_order, noneLeft: 'UIDiamond_n_1' },
};

/** `flight` shows the way to the counter of spades. */
export function spadesForVideo(
  place: keyof typeof SPADE_VIDEOS,
  flight: FlotageParam | null,
  done: () => void,
): boolean {
  const gift = spades(SPADES_FOR_VIDEO);
  const count = () => TreasureHuntDataManager.getInstance().AddGetShovelCount(1);
  return giveForVideo({ ...SPADE_VIDEOS[place], gift, flight, timesLeft: spadeVideosLeft(), count }, done);
}
