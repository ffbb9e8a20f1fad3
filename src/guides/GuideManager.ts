import { perGame } from '#engine/perGame';
import { QuickSDKManager } from '#frame/loginAndVideos/QuickSDKManager';
import { openScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { GuideDataManager } from './GuideDataManager';
import { GuideType } from './GuideType';

/** Battles after which the player learns what to do with all the equipment. */
const FULL_BAG = 3;

const isOpen = (feature: FunctionType) => () => isUnlocked(feature);

/** Whether a floor of the talent tower still has something to teach: they are lit one by one, from the ground up. */
const isUnlit = (floor: number) => RoleGeniusDataManager.getInstance().Data.litGeniusList.length < floor;

/** In his first life the hero comes to a new floor with every fifth level. */
const hasNewFloor = (floor: number) => () => {
  const hero = RoleDataManager.getInstance();
  const isReached = hero.GetRoleLevel() >= 5 * floor && hero.Data.reincarnationCount === 0;
  return isUnlocked(FunctionType.Talent) && isReached && isUnlit(floor);
};

/** Guides that start by themselves on the main panel, the most urgent first; the others start where they belong. */
const CHAIN: readonly (readonly [GuideType, isDue: () => boolean])[] = [
  [GuideType.UIRoleEquipDecomposeGuide, () => HistoryDataManager.getInstance().Data.battleCount >= FULL_BAG],
  [GuideType.OnlineBoxGuide, isOpen(FunctionType.OnlineBox)],
  [GuideType.TalentGuide, () => isUnlocked(FunctionType.Talent) && isUnlit(1)],
  [GuideType.StoreGuide, isOpen(FunctionType.Store)],
  [GuideType.SignInGuide, isOpen(FunctionType.SignIn)],
  [GuideType.TaskGuide, isOpen(FunctionType.Task)],
  [GuideType.TaoistMagicBoxGuide, isOpen(FunctionType.TaoistMagicBox)],
  [GuideType.DemonSealedTombGuide, isOpen(FunctionType.Chasm)],
  [GuideType.TreasureHuntGuide, isOpen(FunctionType.TreasureHunt)],
  [GuideType.TalentGuide_2, hasNewFloor(2)],
  [GuideType.TalentGuide_3, hasNewFloor(3)],
  [GuideType.TalentGuide_4, hasNewFloor(4)],
];

/** Starts the guides, each when it is due and one at a time. The rest of the game asks here whether one is running. */
export class GuideManager {
  static get instance(): GuideManager {
    return perGame(GuideManager, () => new GuideManager());
  }

  static get isDoing(): boolean {
    return GuideDataManager.getInstance().isRunning;
  }

  static get running(): GuideType | undefined {
    return GuideManager.isDoing ? GuideManager.instance.getCurrentGuideType() : undefined;
  }

  /** At the start of the game. The first guide comes with the first screen. */
  init(): void {
    this.rollback();
    vell.message.on(GameEvent.Event_TirggerGuide, this.triggerGuideEvent, this);
  }

  /** A guide that was running when the game was closed is over: the player has seen enough of it. */
  rollback(): void {
    const { isDoing, type } = this.data.Data.GuideState ?? {};
    if (!isDoing) {
      vell.log.info('没有中断引导，不触发回滚');
      return;
    }
    if (type) this.aheadFinishGuide(type);
    this.data.SaveGuideState(false);
  }

  aheadFinishGuide(type: GuideType): void {
    this.data.FinishGuide(type);
  }

  /** Starts the most urgent guide that is due. */
  judgeTriggerGuide(): void {
    if (GuideManager.isDoing) return;
    const due = CHAIN.find(([type, isDue]) => !this.isFinishGuide(type) && isDue());
    if (due) vell.message.dispatchEvent(GameEvent.Event_TirggerGuide, due[0]);
  }

  readonly triggerGuideEvent = (_event: string, type: GuideType): void => {
    this.triggerGuide(type);
  };

  /** Answers whether the guide starts: one runs at a time, and each once. `onReady` runs when it stands, or can't be shown. */
  triggerGuide(type: GuideType, onReady: () => void = () => {}): boolean {
    if (GuideManager.isDoing) return false;
    if (this.isFinishGuide(type)) {
      vell.log.warn(`引导 ${type} 已经完成，无法重复触发`);
      return false;
    }
    this.startGuide(type, onReady);
    return true;
  }

  startGuide(type: GuideType, onReady: () => void): void {
    if (GuideManager.isDoing) return;
    this.setRunning(true);
    vell.log.info(`开始引导${GuideType[type]}`);
    this.data.SaveGuideStateByType(type);
    const giveUp = () => {
      this.abandonGuide();
      onReady();
    };
    openScreen('UIGuide', screen => screen.init(type, onReady, giveUp), giveUp);
    QuickSDKManager.customEvent(`guide_${type}`);
  }

  /** The player has seen the guide, or as much of it as there was to see. */
  finishGuide(type: GuideType): void {
    this.data.FinishGuide(type);
    if (type === GuideManager.running) this.abandonGuide();
  }

  /** Ends the running guide; it counts as never shown and may start again. */
  abandonGuide(): void {
    vell.gui.remove(UIID.UIGuide);
    this.setRunning(false);
  }

  isFinishGuide(type: GuideType): boolean {
    return this.data.isFinished(type);
  }

  /** The running guide, or the last one that ran; nothing before the first. */
  getCurrentGuideType(): GuideType | undefined {
    const state = this.data.Data.GuideState;
    return state ? state.type : GuideType.StartGuide;
  }

  /** For developers. */
  completeAllGuide(): void {
    const guides = Object.values(GuideType).filter(type => typeof type === 'number');
    for (const type of guides) if (!this.isFinishGuide(type)) this.finishGuide(type);
  }

  private get data(): GuideDataManager {
    return GuideDataManager.getInstance();
  }

  private setRunning(isRunning: boolean): void {
    this.data.isRunning = isRunning;
    this.data.SaveGuideState(isRunning);
  }
}
