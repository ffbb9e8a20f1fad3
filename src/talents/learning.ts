import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { tell } from '#frame/screens/notices';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import type { genius_info } from '#tables/genius_info';
import { RoleGeniusDataManager } from './RoleGeniusDataManager';

/** Learning talents in the talent tower, and forgetting them. */

/** Whether the hero has come far enough for a talent; whoever has been reborn has. */
export function isTalentReached({ Level }: genius_info): boolean {
  const hero = RoleDataManager.getInstance();
  return hero.Data.reincarnationCount > 0 || hero.GetRoleLevel(0) >= Level;
}

export function learnTalent(row: genius_info): boolean {
  const tower = RoleGeniusDataManager.getInstance();
  if (!isTalentReached(row) || !tower.CanLitGenius(row.ID, true)) return false;
  tower.AddLitGenius(row.ID);
  tell('UIRoleGenius_n_2');
  tower.UseGeniusPoints(row.Cost1);
  vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
  return true;
}

/** Forgets the talents from a tier upwards, for a video; their points come back. */
export function forgetTalents(tier: number, done: () => void): void {
  SDKManager.showVideo(VideoType.genius_reset, () => {
    const tower = RoleGeniusDataManager.getInstance();
    tower.ClearLitGeniusAfterTier(tier);
    tower.RestoreUnusedGeniusPoints();
    tell('UIRoleGenius_n_3');
    vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
    done();
  });
}
