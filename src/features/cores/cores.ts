import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse, tell } from '#frame/screens/notices';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { levelInfo } from '#modes/campaign/levels';
import { gk_level_map_info } from '#tables/gk_level_map_info';
import { MonsterElixirDataManager } from './MonsterElixirDataManager';

/** Refining monster cores. */

/** Cores of today that can still be refined. */
export function coresLeft(): number {
  const { dailyMonsterElixirDropCount, dailyMonsterElixirReceiveCount } = MonsterElixirDataManager.getInstance().Data;
  return dailyMonsterElixirDropCount - dailyMonsterElixirReceiveCount;
}

/** The map that says what a core is worth outside the campaign: that of the player's level. */
export const coreMap = () => gk_level_map_info.row(levelInfo(GameDataManager.getInstance().Data.level).Map_ID);

/** Refines a core for a video; what the hero gains says the map. */
export function refineCore({ Dan_A, Dan_F, Dan_H, Dan_EXP }: gk_level_map_info, done: () => void): boolean {
  if (coresLeft() <= 0) return refuse('UIOpenMonsterElixir_n_2');
  SDKManager.showVideo(VideoType.monster_elixir_get, () => {
    RoleDataManager.getInstance().AddRoleExp(Dan_EXP);
    MonsterElixirDataManager.getInstance().AddAttribute(Dan_A, Dan_F, Dan_H);
    tell('UIOpenMonsterElixir_n_3');
    vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
    done();
  });
  return true;
}
