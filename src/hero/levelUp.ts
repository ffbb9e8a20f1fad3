import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse, tell } from '#frame/screens/notices';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { showAfterMoments } from '#hub/moments';
import type { level_info } from '#tables/level_info';
import { RoleDataManager } from './RoleDataManager';

/** Spending experience on levels, and videos on their growth. `done` runs when the hero has become stronger. */

/** From the level that the hero has to the one he takes. */
export interface LevelStep {
  from: level_info;
  to: level_info;
}

export function takeLevel(step: LevelStep): void {
  climb(step);
  showAfterMoments(() => tell('UIRoleLevelUp_t_1'));
  vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
}

/** Takes a level and its growth for a video. If the hero has reached the level by the end of it, only the growth is left. */
export function takeLevelWithGrowth(step: LevelStep, done: () => void): void {
  SDKManager.showVideo(VideoType.direct_role_promote_property, () => {
    climb(step);
    grow(step.to);
    showAfterMoments(() => tell('UIRoleLevelUp_t_2'));
    vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
    done();
  });
}

/** Takes the growth of a level that the hero has reached, for a video. */
export function takeGrowth(row: level_info, done: () => void): boolean {
  const hero = RoleDataManager.getInstance();
  if (hero.GetLevelGrowth(row.ID)) return refuse('GrowUpItem_t_1');
  if (row.ID > hero.GetRoleLevel()) return refuse('GrowUpItem_t_2');
  SDKManager.showVideo(VideoType.role_promote_property, () => {
    grow(row);
    vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
    done();
  });
  return true;
}

function climb({ from, to }: LevelStep): void {
  const hero = RoleDataManager.getInstance();
  if (hero.GetRoleLevel() >= to.ID) return;
  hero.ReduceRoleExp(from.EXP);
  hero.AddRoleLevel(1);
  vell.message.dispatchEvent(GameEvent.Event_FunctionUnlock);
}

function grow(row: level_info): void {
  const hero = RoleDataManager.getInstance();
  if (!hero.GetLevelGrowth(row.ID)) hero.SetLevelGrowth(row.ID);
}
