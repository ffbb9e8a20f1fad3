import { Const } from '#frame/types/Const';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { role_info } from '#tables/role_info';

/** The prefab of the landscape to which the player's way through the campaign has led him. */
export function currentPlace(): string {
  const { level } = GameDataManager.getInstance().Data;
  return Const.Prefab_BG + LevelSelectionDataManager.getInstance().GetLevelInfoById(level).Map_zjm;
}

/** The prefab of the hero as he looks now; nothing when there is no such look. */
export function currentHero(): string {
  const worn = role_info.get(RoleSkinDataManager.getInstance().Data.usedSkinId);
  return worn ? Const.Prefab_HeroD + worn.Prefab : '';
}
