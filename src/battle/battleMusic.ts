import { Const } from '#frame/types/Const';
import type { LevelParam } from '#modes/campaign/LevelParam';
import { gk_level_map_info } from '#tables/gk_level_map_info';

/** The piece to which a level of the campaign is fought: each region has its own. */
export function battleMusic(level: LevelParam): string {
  const region = /^map([1-6])_1$/.exec(gk_level_map_info.get(level.Map_ID)?.MapPrefab ?? '')?.[1] ?? '1';
  return `${Const.AudiosBG}fight_${region}`;
}
