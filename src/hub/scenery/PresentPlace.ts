import { Const } from '#frame/types/Const';
import { Showcase } from '#hub/widgets/Showcase';
import { GameDataManager } from '#modes/GameDataManager';
import { LevelSelectionDataManager } from '#modes/LevelSelectionDataManager';
import { GameBg } from './GameBg';

/** The landscape to which the player's way through the campaign has led him, standing still behind a page. */
export class PresentPlace extends Showcase {
  override onEnable(): void {
    const { level } = GameDataManager.getInstance().Data;
    const { Map_zjm } = LevelSelectionDataManager.getInstance().GetLevelInfoById(level);
    this.show(Const.Prefab_BG + Map_zjm, GameBg, () => {});
  }
}
