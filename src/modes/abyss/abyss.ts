import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { TaskType } from '#features/tasks/TaskType';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse } from '#frame/screens/notices';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { RedPointType } from '#frame/types/RedPointType';
import { RedPointManager } from '#hub/badges/RedPointManager';
import type { FlotageParam } from '#items/flights/FlotageParam';
import { GameItemManager } from '#items/GameItemManager';
import { giveForVideo } from '#items/giveForVideo';
import { held, spend } from '#items/props';
import { sweepLoot } from './abyssLoot';
import { ChasmDataManager } from './ChasmDataManager';
import type { ChasmParam } from './ChasmParam';
import { layerCount } from './stages';

/** What the player does in the abyss: fight for a token, sweep what he has beaten, open the chest of a cleared relic. */

export const SWEEP_PRICE = 2;
export const TOKENS_FOR_VIDEO = 2;

export function currentStage(): ChasmParam {
  const abyss = ChasmDataManager.getInstance();
  return abyss.GetAbyssInfo(abyss.Data.currentLevel, abyss.Data.currentSubLevel);
}

/** The stage before the current one; on the first the player hears that there is none. */
export function previousStage(): ChasmParam | null {
  const abyss = ChasmDataManager.getInstance();
  const { currentLevel, currentSubLevel } = abyss.Data;
  if (currentStage().ID > 1) return abyss.GetAbyssInfo(...abyss.GetPreviousLevel(currentLevel, currentSubLevel));
  refuse('UIChasm_t_2');
  return null;
}

/** Whether the player has so many tokens. If not, `offer` leads him to more, as long as there are any today. */
export function hasTokens(count: number, offer: () => void): boolean {
  if (held(PropId.AbyssToken) >= count) return true;
  if (tokenVideosLeft() <= 0) return refuse('UIChasm_t_1');
  offer();
  return false;
}

/** Takes the token for a battle. Going on, rather than back, is a task of the day and of the week. */
export function spendToken(isCurrentStage: boolean): boolean {
  if (!spendTokens(1)) return false;
  if (isCurrentStage) TaskDataManager.getInstance().AddTaskProgress(TaskType.AbyssChallenge);
  return true;
}

function spendTokens(count: number): boolean {
  const isPaid = spend(PropId.AbyssToken, count);
  RedPointManager.instance.updateRedPointEvent(RedPointType.Chasm, RedPointType.MysticRealm);
  return isPaid;
}

/** Gathers what two battles on the previous stage would bring. */
export function sweep(offer: () => void): boolean {
  const stage = hasTokens(SWEEP_PRICE, offer) && previousStage();
  if (!stage || !spendTokens(SWEEP_PRICE)) return false;
  GameItemManager.instance.AddGameItems(sweepLoot(stage), true);
  return true;
}

/** Whether all layers of the relic are cleared, so that its chest waits. */
export const isRelicCleared = () => ChasmDataManager.getInstance().Data.currentSubLevel > layerCount();

/** Opens that chest, which leads on to the next relic. */
export function openRelicChest(): boolean {
  if (!isRelicCleared()) return false;
  const abyss = ChasmDataManager.getInstance();
  const { Name_1, Levelprop_1, LevelType_1, LevelCount_1 } = currentStage();
  abyss.AddReceivedBoxReward(Name_1);
  abyss.AddMainLevel();
  GameItemManager.instance.AddGameItem(GameItemData.of(Levelprop_1, LevelType_1, LevelCount_1), true);
  return true;
}

export function tokenVideosLeft(): number {
  const abyss = ChasmDataManager.getInstance();
  return abyss.maxAdChallengeCount - abyss.Data.adChallengeCount;
}

/** The abyss itself and the popup for tokens both show videos for them, and share those of the day. */
const TOKEN_VIDEOS = {
  abyss: { placement: VideoType.chasm_challenge_ticket, noneLeft: 'UIChasm_t_5' },
  popup: { placement: VideoType.treasure_hunting_order, noneLeft: 'UIDiamond_n_1' },
};

/** `flight` shows the way to the counter of tokens. */
export function tokensForVideo(
  place: keyof typeof TOKEN_VIDEOS,
  flight: FlotageParam | null,
  done: () => void,
): boolean {
  const gift = GameItemData.of(GameItemType.Prop, PropId.AbyssToken, TOKENS_FOR_VIDEO);
  const count = () => ChasmDataManager.getInstance().AddAdChallengeCount();
  return giveForVideo({ ...TOKEN_VIDEOS[place], gift, flight, timesLeft: tokenVideosLeft(), count }, done);
}
