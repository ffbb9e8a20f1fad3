import { BattleManager } from '#battle/BattleManager';
import { BattleType } from '#battle/BattleType';
import { grantLoot } from '#battle/grantLoot';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { tell } from '#frame/screens/notices';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { type GameItemData, isOfKind } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { FloatExtension } from '#frame/util/FloatExtension';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { GameItemManager } from '#items/GameItemManager';
import { unveil } from '#items/widgets/unveil';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { Loot } from './Loot';

/** Seconds in which a tap beside the board does nothing: the player may still be casting spells. */
const LATE_TAPS = 1;
/** Seconds until the board with the rewards has appeared below the great word. */
const BOARD = 0.7;

/** What was won; a video doubles it once, also when the player has left this screen by the time it ends. */
interface Spoils {
  items: GameItemData[];
  experience: GameItemData | null;
  isDoubled: boolean;
}

/** The victory, and what it has brought the player. */
export class UIBattleWin extends Component.links({
  bg: ButtonExt,
  loot: Loot,
  harmBg: Node,
  harm: Label,
  continue: ButtonExt,
  doubleAward: ButtonExt,
  /** Covers the button once it is used. */
  alreadyGet: Node,
}) {
  private spoils: Spoils = { items: [], experience: null, isDoubled: false };
  /** Leaving the screen also leaves the battle; a sweep of the tower has none. */
  private isInBattle = true;

  UpdateItem(
    items: GameItemData[],
    damage: number,
    experience: GameItemData | null,
    type: BattleType,
    isInBattle = true,
  ): void {
    vell.audio.playEffect(`${Const.Audios}win`);
    this.spoils = { items, experience, isDoubled: false };
    this.isInBattle = isInBattle;
    this.harmBg.active = type === BattleType.Tower;
    this.harm.text = FloatExtension.ToFiveNum(Math.floor(damage));
    this.showSpoils();
    this.bg.interactable = false;
    vell.timer.scheduleOnce(this.listen, LATE_TAPS, 'real');
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
    this.continue.onClick(() => this.Hide());
    this.doubleAward.onClick(() => this.onDoubleClick());
  }

  Hide(): void {
    if (this.isInBattle) {
      LevelSelectionDataManager.getInstance().ClearSavedBuffInfo();
      BattleManager.instance.exitGame();
    }
    vell.gui.remove(UIID.UIBattleWin);
  }

  private readonly listen = (): void => {
    this.bg.interactable = true;
  };

  private onDoubleClick(): void {
    const { spoils } = this;
    if (spoils.isDoubled) {
      tell('UIBattleWin_t_1');
      this.Hide();
      return;
    }
    SDKManager.showVideo(VideoType.battle_win_double_award, () => {
      spoils.isDoubled = true;
      const { items, experience } = spoils;
      const second = items.map(again);
      grantLoot(second, experience);
      GameItemManager.instance.MergeAwardList(items, second);
      if (experience) experience.count *= 2;
      if (this.spoils === spoils) this.showSpoils();
    });
  }

  private showSpoils(): void {
    const { items, experience, isDoubled } = this.spoils;
    unveil(this.loot.show(items, experience), isDoubled ? 0 : BOARD);
    this.alreadyGet.active = isDoubled;
  }
}

const copy = (item: GameItemData) => GameItemManager.instance.roleClone(item);

/** The same once more; of equipment another piece that is as good. */
function again(item: GameItemData): GameItemData {
  if (!isOfKind(item, GameItemType.Equip)) return copy(item);
  const { equipStage, equipLevel } = item.equipData;
  return GameItemManager.instance.GetEquipByQualityStageLevel(item.quality, equipStage, equipLevel);
}
