import { Engine } from '#engine/Engine';
import { Node, type Point } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { GuideBace } from './GuideBace';
import type { GuideType } from './GuideType';
import type { UIGuide } from './UIGuide';

/** Seconds in which the hand strokes once over the screen. */
const STROKE = 1.2;

/** For guides in which the player does more than tap: he strokes, or presses something himself. */
export abstract class GuideGestures extends GuideBace {
  /** What the hand follows. */
  private readonly lead = new Node('lead');

  /** Begins in the middle: with a step and a line, counted from 0. */
  initWithSteps(type: GuideType, panel: UIGuide, step: number, line: number): void {
    this.actionIndex = step;
    this.hintStepNum = line;
    this.init(type, panel);
  }

  /** Points where the hand was last. */
  showFinger(): void {
    if (!this.lead.parent) this.node.add(this.lead);
    this.guidePanel.setFingerPosition(this.lead, 0);
  }

  /** Points at a place of the world. */
  setFingerPosition(place: Point): void {
    this.showFinger();
    this.lead.worldPosition = place;
  }

  /** After `delay` seconds the hand strokes from one place of the world to another, again and again. */
  setToFingerAnim(from: Point, to: Point, delay: number): void {
    this.setFingerPosition(from);
    const { lead } = this;
    const stroke = tween(lead)
      .to(STROKE, { worldPosition: { ...to } })
      .call(() => {
        lead.worldPosition = from;
      });
    tween(lead).delay(delay).parallel(stroke.repeat()).real().start();
  }

  /** Nothing is highlighted: the hand shows what is meant. */
  showGuideView(): void {}
  showGuideViewWithTransform(): void {}

  showGuideViewAndFingerAnim(from: Point, to: Point, delay: number): void {
    this.showGuideView();
    this.setToFingerAnim(from, to, delay);
  }

  closeGuideViewAndFingerAnim(): void {
    this.closeFingerAnim();
  }

  /** The next touch that ends on something leads on, and does what it would have done. */
  setTempBtn(button: Node): void {
    this.nextBtn.node.active = false;
    const stop = Engine.running.touches.listen(
      button,
      ({ phase }) => {
        if (phase !== 'end') return;
        stop();
        this.clickBtn();
      },
      () => true,
    );
  }
  clickBtn(): void {
    this.nextStep();
  }

  setFingerAnimSpeed(speed: number): void {
    this.guidePanel.animSpeed = speed;
  }
}
