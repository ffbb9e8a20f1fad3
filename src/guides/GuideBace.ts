import { Component } from '#engine/Component';
import { Button } from '#engine/controls/Button';
import type { Node, Point } from '#engine/Node';
import { idOf } from '#frame/screens/idOf';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { GuideType } from '#frame/types/GuideType';
import { vell } from '#frame/vell';
import { tabOf, UIMain } from '#hub/screens/UIMain';
import { tutorial_info } from '#tables/tutorial_info';
import { GuideDataManager } from './GuideDataManager';
import { GuideManager } from './GuideManager';
import type { UIGuide } from './UIGuide';

/** Seconds at the beginning of each step in which no tap counts: the player sees first what is new. */
const LOCK = 0.5;
/** Seconds that taps are kept from the game for something that may never come. */
const PATIENCE = 30;
/** Seconds in which a reward shows itself: boxes take their time. */
const REWARD = 2;
/** After a battle nothing comes that was to happen in it. */
const RESULTS = [UIID.UIBattleWin, UIID.UIBattleFail];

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
  /** While taps are kept from the game: the screens by which one can tell that the next step is still to come. */
  private signs: readonly UIID[] | null = null;

  init(type: GuideType, panel: UIGuide): void {
    this.guideType = type;
    this.guidePanel = panel;
    this.tutorialList = tutorial_info.getAll().filter(({ Type }) => Type === GuideType[type]);
    this.nextBtn.onClick(this.nextStep);
    vell.message.on(GameEvent.Event_GuideNextStep, this.nextAction, this);
    vell.log.info(`${GuideType[type]}引导初始化`);
    this.whenDoorsAreOpen(this.nextStep);
  }

  /** Something that this guide waits for has happened. */
  private readonly nextAction = (): void => {
    vell.log.info('下一步');
    this.nextStep();
  };

  readonly nextStep = (): void => {
    if (!this.isValid) return;
    vell.audio.playEffect(`${Const.Audios}button`);
    this.guidePanel.hideHeroAndTip();
    this.guidePanel.closeFingerAnim();
    // What the last step had planned.
    this.unscheduleAll();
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

  /** The waiting comes to nothing when none of the signs is there any more, or when the battle has ended meanwhile. */
  override update(): void {
    const { signs } = this;
    if (!signs) return;
    const isLost = signs.length > 0 && !signs.some(screen => vell.gui.has(screen));
    if (isLost || RESULTS.some(result => vell.gui.get(result))) this.finishGuide();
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

  /** Points at something, or so far above its middle. */
  pointAt({ node }: Target, above = 0): void {
    this.nextBtn.node.active = true;
    this.guidePanel.setFingerPosition(node, above);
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

  /** Does something that brings the next step by itself, as long as one of `signs` is open or on its way. No tap counts. */
  waitFor(action: Step, ...signs: UIID[]): void {
    this.openShade(...signs);
    action();
  }

  /** Presses something that brings a reward; when the player has seen it, the guide goes on. Without one it is over. */
  waitForReward(press: Step): void {
    this.nextBtn.node.active = false;
    press();
    this.after(REWARD, () => {
      if (!vell.gui.has(UIID.UIAwardPopup)) this.finishGuide();
    });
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

  openShade(...signs: UIID[]): void {
    vell.timer.unschedule(this.closeShade);
    this.guidePanel.openShade();
    if (!this.signs) vell.timer.scheduleOnce(this.finishGuide, PATIENCE, 'real');
    this.signs = signs;
  }

  readonly closeShade = (): void => {
    vell.timer.unschedule(this.closeShade);
    vell.timer.unschedule(this.finishGuide);
    this.signs = null;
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
