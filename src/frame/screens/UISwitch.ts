import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Sprite } from '#engine/visuals/Sprite';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';

/** Seconds for each movement of doors and hands. */
const MOVE = 0.25;
/** Seconds that the doors stay shut at least. */
const REST = 0.4;
/** Seconds that they wait at most for what is still on its way over the network. */
const PATIENCE = 15;
/** Where a shut door stands beside the middle; their edges interlock. */
const SHUT_X = 21.5;

type CloseAction = (doors: UISwitch) => void;

/**
 * Two doors that shut, let somebody change the screens behind them, and open again:
 *
 *     vell.gui.open(UIID.UISwitch, (doors: UISwitch) => { …; doors.Open(); });
 *
 * They move in real time, since they also lead out of paused battles. While they are on the screen nobody else can use them.
 */
export class UISwitch extends Component.links({
  left: Node,
  right: Node,
  light: Node,
  light2: Node,
  light3: Node,
  leftHand: Node,
  rightHand: Node,
  leftHandPos: Node,
  rightHandPos: Node,
  leftHandEndPos: Node,
  rightHandEndPos: Node,
  leftScratch: Sprite,
  rightScratch: Sprite,
}) {
  private closeAction: CloseAction | null = null;
  private openAction: (() => void) | null = null;

  onAdded(params: unknown): void {
    const { left, right, leftHand, rightHand, leftScratch, rightScratch } = this;
    for (const moving of [left, right, leftHand, rightHand, leftScratch, rightScratch]) {
      Engine.running.tweens.stop(moving);
    }
    this.shut();
    this.Init(typeof params === 'function' ? (params as CloseAction) : undefined);
  }

  /** What happens once, behind the shut doors. Without it they open by themselves. */
  Init(closeAction?: CloseAction): void {
    this.closeAction = closeAction ?? null;
    vell.audio.playEffect(`${Const.Audios}door`);
  }

  Open(): void {
    vell.timer.scheduleOnce(this.slideOpen, REST, 'real');
  }

  OpenWithCallback(openAction: () => void): void {
    this.openAction = openAction;
    this.Open();
  }

  /** Opens when everything behind the doors has arrived: nobody shall see a half empty place. */
  OpenWhenLoaded(): void {
    const latest = vell.timer.getClientTime() + 1000 * PATIENCE;
    const look = () => {
      const isReady = !Engine.running.loads.areComing || vell.timer.getClientTime() > latest;
      if (isReady) this.slideOpen();
      else vell.timer.scheduleOnce(look, 0, 'real');
    };
    vell.timer.scheduleOnce(look, REST, 'real');
  }

  private shut(): void {
    const { left, right, leftHand, rightHand, leftScratch, rightScratch } = this;
    this.setLights(false);
    // The edges of open doors would stand at the sides of the screen.
    left.active = right.active = leftHand.active = rightHand.active = false;
    leftHand.position = this.leftHandPos.position;
    rightHand.position = this.rightHandPos.position;
    left.x = -this.openX;
    right.x = this.openX;
    leftScratch.fill = { start: 1, range: 1 };
    rightScratch.fill = { start: 0, range: 0 };

    const quickly = { easing: 'quadOut' } as const;
    tween(left).delay(MOVE).to(MOVE, { x: -SHUT_X }, quickly).real().start();
    tween(right)
      .delay(MOVE)
      .call(() => {
        left.active = right.active = leftHand.active = rightHand.active = true;
      })
      .to(MOVE, { x: SHUT_X }, quickly)
      .call(() => this.grip())
      .real()
      .start();
    tween(leftScratch as Sprite)
      .delay(MOVE + 0.15)
      .to(0.4, { fill: { start: 0 } })
      .real()
      .start();
    tween(rightScratch as Sprite)
      .delay(MOVE + 0.15)
      .to(0.4, { fill: { range: 1 } })
      .real()
      .start();
  }

  /** The doors have met: it flashes, and hands reach through. */
  private grip(): void {
    this.setLights(true);
    this.light3.opacity = 0;
    tween(this.light3).to(0.15, { opacity: 255 }).real().start();
    const quickly = { easing: 'quadOut' } as const;
    tween(this.leftHand).to(MOVE, this.leftHandEndPos.position, quickly).real().start();
    tween(this.rightHand)
      .to(MOVE, this.rightHandEndPos.position, quickly)
      .call(() => this.behindTheDoors())
      .real()
      .start();
  }

  private behindTheDoors(): void {
    const { closeAction } = this;
    this.closeAction = null;
    if (closeAction) closeAction(this);
    else this.Open();
  }

  private readonly slideOpen = (): void => {
    const { left, right, leftHand, rightHand, openX } = this;
    this.setLights(false);
    left.x = -SHUT_X;
    right.x = SHUT_X;
    leftHand.position = this.leftHandEndPos.position;
    rightHand.position = this.rightHandEndPos.position;
    for (const node of [left, leftHand]) tween(node).to(MOVE, { x: -openX }).real().start();
    tween(rightHand).to(MOVE, { x: openX }).real().start();
    tween(right)
      .to(MOVE, { x: openX })
      .call(() => this.opened())
      .real()
      .start();
  };

  private opened(): void {
    const { openAction } = this;
    this.openAction = null;
    openAction?.();
    vell.gui.remove(UIID.UISwitch);
  }

  private setLights(on: boolean): void {
    for (const light of [this.light, this.light2, this.light3]) light.active = on;
  }

  /** Where an open door stands: just outside, also on a tablet. */
  private get openX(): number {
    return Math.max(375, this.node.width / 2);
  }
}
