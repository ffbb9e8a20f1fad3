import { BattleManager } from '#battle/BattleManager';
import { Component } from '#engine/Component';
import { tell } from '#frame/screens/notices';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import type { GameItemData } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { HintFinger } from '#frame/widgets/HintFinger';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { GuideManager } from '#guides/GuideManager';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { HubPage } from '#hub/HubPage';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked, refuseLocked } from '#hub/unlocks/unlocked';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { Loot } from './Loot';

/** Up to this level of the campaign the guides say how to grow stronger. */
const GUIDED = 3;
/** Seconds in which a tap beside the board does nothing: the player may still be casting spells. */
const LATE_TAPS = 1;

/** The defeat: what was found all the same, and three ways to come back stronger. */
export class UIBattleFail extends Component.links({
  bg: ButtonExt,
  loot: Loot,
  roleTo: ButtonExt,
  openBox: ButtonExt,
  goPet: ButtonExt,
  hint: HintFinger,
}) {
  UpdateItem(items: readonly GameItemData[], experience: GameItemData | null): void {
    vell.audio.playEffect(`${Const.Audios}lose`);
    this.loot.show(items, experience);
    this.bg.interactable = false;
    vell.timer.scheduleOnce(this.listen, LATE_TAPS, 'real');
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
    this.roleTo.onClick(() => (GuideManager.isDoing ? tell('UIBattleFail_t_1') : this.Hide(HubPage.Hero)));
    this.openBox.onClick(() => this.growWith(FunctionType.Store, HubPage.Shop));
    this.goPet.onClick(() => this.growWith(FunctionType.Pet, HubPage.Hero));
  }

  override onEnable(): void {
    const isGuided = GuideManager.isDoing;
    goOnHere(GuideType.StartGuide);
    this.roleTo.node.grey = isGuided;
    this.openBox.node.grey = !isUnlocked(FunctionType.Store);
    this.goPet.node.grey = !isUnlocked(FunctionType.Pet);
    if (isGuided || GameDataManager.getInstance().Data.level <= GUIDED) return;
    this.hint.pointAt(this.roleTo.node);
    const gear = RoleEquipDataManager.getInstance();
    gear.isFailWeakGuide = gear.isFailWeakGuideDetail = true;
  }

  /** Leaves the battle for a page of the hub. */
  Hide(page = HubPage.Adventure): void {
    BattleManager.instance.exitGame(page);
    vell.gui.remove(UIID.UIBattleFail);
  }

  private readonly listen = (): void => {
    this.bg.interactable = true;
  };

  private growWith(feature: FunctionType, page: HubPage): void {
    if (isUnlocked(feature)) this.Hide(page);
    else refuseLocked(feature);
  }
}
