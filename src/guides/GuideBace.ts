import { Component } from '#engine/Component';
import { Button } from '#engine/controls/Button';
import type { Node, Point } from '#engine/Node';
import { idOf } from '#frame/screens/idOf';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { tabOf, UIMain } from '#hub/screens/UIMain';
import { isBeingRewarded } from '#items/isBeingRewarded';
import { tutorial_info } from '#tables/tutorial_info';
import { GuideDataManager } from './GuideDataManager';
import { GuideManager } from './GuideManager';
import { GuideType } from './GuideType';
import type { UIGuide } from './UIGuide';

/** Seconds at the beginning of each step in which no tap counts: the player sees first what is new. */
const LOCK = 0.5;
/** Seconds that taps are kept from the game for something that may never come. */
const PATIENCE = 30;
/** After a battle nothing comes that was to happen in it. */
const RESULTS = [UIID.UIBattleWin, UIID.UIBattleFail];

const always = () => true;

export type Step = () => void;
/** A button, a cell, or whatever else stands on a screen. */
type Target = { readonly node: Node };

/**
 * A guide's script: a list of steps, each of which says something, points at something, or presses it in the player's
 * stead. The next one runs when the player taps, or when a screen opens that waits for this guide (`goOnHere`). Steps
 * only use what stands here and the screens' own members. Whatever goes wrong ends the guide: it must never keep the
 * player from his game.
 */
export abstract class GuideBace extends Component.links({
  /** Everything there is: it takes the tap that leads on. */
  nextBtn: Button,
}) {
  protected abstract readonly actionList: readonly Step[];
  private guideType!: GuideType;
  protected guidePanel!: UIGuide;
  private tutorialList: tutorial_info[] = [];
  /** The next step, and the next line. */
  protected actionIndex = 0;
  protected hintStepNum = 0;
  /** Whether what the guide waits for can still come. A tap always can. */
  private isToCome = always;

  init(type: GuideType, panel: UIGuide): void {
    this.guideType = type;
    this.guidePanel = panel;
    this.initTipText();
    this.nextBtn.onClick(this.nextStep);
    vell.message.on(GameEvent.Event_GuideNextStep, this.nextAction, this);
    vell.log.info(`${GuideType[type]}引导初始化`);
    this.whenDoorsAreOpen(this.nextStep);
  }

  /** Its lines, in their order. */
  initTipText(): void {
    this.tutorialList = tutorial_info.getAll().filter(({ Type }) => Type === GuideType[this.guideType]);
  }

  /** Something that this guide waits for has happened. */
  private readonly nextAction = (): void => {
    vell.log.info('下一步');
    this.nextStep();
  };

  readonly nextStep = (): void => {
    if (!this.isValid) return;
    vell.audio.playEffect(`${Const.Audios}button`);
    this.closeHeroAndTip();
    this.closeFingerAnim();
    // What the last step had planned, and waited for.
    this.unscheduleAll();
    this.isToCome = always;
    const step = this.actionList[this.actionIndex];
    if (!step) {
      this.finishGuide();
      return;
    }
    const progress = GuideDataManager.getInstance();
    progress.SaveGuideStep(this.actionIndex);
    progress.SaveGuideHintStep(this.hintStepNum);
    this.closeShade();
    this.guidePanel.openShade();
    vell.timer.scheduleOnce(this.closeShade, LOCK, 'real');
    // A step may bring the next one before it has ended.
    this.actionIndex++;
    this.attempt(step);
  };

  /** The guide is over, and never comes again. */
  readonly finishGuide = (): void => {
    if (this.isValid) GuideManager.instance.finishGuide(this.guideType);
  };

  /** Who waits in vain gives up: as long as a guide runs, bag and pause are shut, and nobody could see why. */
  override update(): void {
    if (!this.isToCome()) this.finishGuide();
    // A reward that has appeared is for the player to close.
    else if (vell.gui.get(UIID.UIAwardPopup)) this.closeShade();
  }

  override onDestroy(): void {
    vell.message.off(GameEvent.Event_GuideNextStep, this.nextAction, this);
    vell.timer.unschedule(this.closeShade);
    vell.timer.unschedule(this.finishGuide);
  }

  // ---- what steps are made of: words and pointing, after which the player taps -----------------------------------------

  /** The next line; `place` moves the box out of the way of what it speaks of. */
  showHeroAndTip(place: Point = { x: 0, y: 0 }): void {
    this.nextBtn.node.active = true;
    const line = this.tutorialList[this.hintStepNum];
    if (!line) {
      vell.log.error(`引导文本数据不存在，步骤号：${this.hintStepNum}`);
      return;
    }
    this.hintStepNum++;
    if (line.Music) {
      vell.audio.stopEffect();
      vell.audio.playEffect(Const.AudiosDialogue + line.Music);
    }
    this.guidePanel.showHeroAndTip(vell.language.getLangByID(line.Des), place, line.role === 1);
  }

  closeHeroAndTip(): void {
    this.guidePanel.hideHeroAndTip();
  }

  /** Points at something, or so far above its middle. */
  pointAt({ node }: Target, above = 0): void {
    this.nextBtn.node.active = true;
    this.guidePanel.setFingerPosition(node, above);
  }

  closeFingerAnim(): void {
    this.guidePanel.closeFingerAnim();
  }

  /** Points at the tab of a page of the hub. */
  pointAtTab(page: UIID): void {
    this.pointAt(this.screen(UIMain).toggleGroup[tabOf(page)]);
  }

  /** Lets the player look for as long as he likes. */
  waitForTap(): void {
    this.closeShade();
    this.nextBtn.node.active = true;
  }

  // ---- pressing something, after which a screen leads on ---------------------------------------------------------------

  /**
   * Does something that brings the next step by itself. No tap counts until then. The guide is over when none of `signs` is open or
   * on its way any more, or when a battle has ended meanwhile.
   */
  waitFor(action: Step, ...signs: UIID[]): void {
    this.openShade();
    this.isToCome = () => isAnyThere(signs) && !RESULTS.some(result => vell.gui.get(result));
    action();
  }

  /** Presses something that brings a reward; when the player has seen it, the guide goes on. Without one it is over. */
  waitForReward(press: Step): void {
    this.nextBtn.node.active = false;
    this.openShade();
    this.isToCome = isBeingRewarded;
    press();
  }

  /**
   * Says nothing, and lets the player do what he likes, until that brings the next step. The guide is over when none of `signs` is
   * open or on its way any more.
   */
  standBack(...signs: UIID[]): void {
    this.nextBtn.node.active = false;
    this.closeShade();
    this.isToCome = () => isAnyThere(signs);
  }

  /** Goes to a page of the hub as a tap on its tab would. */
  goTo(page: UIID): void {
    this.screen(UIMain).UpdatePanel(tabOf(page));
  }

  /** The same; the page leads on when it stands. */
  visit(page: UIID): void {
    this.waitFor(() => this.goTo(page), page);
  }

  /** Leaves out the next steps. */
  skip(steps: number): void {
    this.actionIndex += steps;
    this.nextStep();
  }

  /** The end of many guides: the next one may be waiting on the main panel. */
  goHome(): void {
    this.goTo(UIID.UIMainPanel);
    this.nextStep();
  }

  // ---- for everything else -----------------------------------------------------------------------------------------

  /** An open screen by its class. */
  find<T extends Component>(kind: abstract new () => T): T | null {
    return vell.gui.get(idOf(kind))?.getComponent(kind) ?? null;
  }

  /** The same; without it the guide has nothing more to show. */
  screen<T extends Component>(kind: abstract new () => T): T {
    const found = this.find(kind);
    if (!found) throw new Error(`${GuideType[this.guideType]}引导出错，步骤:${this.actionIndex}`);
    return found;
  }

  /** Does the rest of a step some seconds later. */
  after(seconds: number, action: Step): void {
    this.scheduleOnce(() => this.attempt(action), seconds);
  }

  /** Nobody speaks before shut doors. */
  whenDoorsAreOpen(action: Step): void {
    this.nextBtn.node.active = false;
    if (vell.gui.has(UIID.UISwitch)) this.scheduleOnce(() => this.whenDoorsAreOpen(action));
    else this.attempt(action);
  }

  openShade(): void {
    this.closeShade();
    this.guidePanel.openShade();
    vell.timer.scheduleOnce(this.finishGuide, PATIENCE, 'real');
  }

  readonly closeShade = (): void => {
    vell.timer.unschedule(this.closeShade);
    vell.timer.unschedule(this.finishGuide);
    this.guidePanel.closeShade();
  };

  private attempt(action: Step): void {
    try {
      action();
    } catch (error) {
      vell.log.error(`引导步骤执行错误：${error}`);
      this.finishGuide();
    }
  }
}

const isAnyThere = (screens: readonly UIID[]) => screens.some(screen => vell.gui.has(screen));
