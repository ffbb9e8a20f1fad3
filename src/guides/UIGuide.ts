import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { Node, type Point } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { GuideBace } from './GuideBace';
import { GuideType } from './GuideType';

/** Seconds in which the text box springs up, and from how far below. */
const RISE = 0.65;
const DEPTH = 400;
/** Whoever speaks comes in from the side, just as the box lands. */
const ENTRANCE = { after: 0.35, seconds: 0.3, way: 400 };
const EXIT = { seconds: 0.25, way: 500 };

/** So near to the right and to the lower edge the hand comes from the other side. */
const RIGHT_EDGE = 110;
const LOWER_EDGE = 220;
/** How far the hand draws back before it taps again. */
const SWING = { x: 14, y: -20 };

/**
 * Stands above everything while a guide runs: whoever speaks, the hand that points, and a shade that keeps taps from the game.
 * It moves in real time, since a guide may slow the battle down.
 */
export class UIGuide extends Component.links({
  /** The running script stands here, below all others. */
  guideGroup: Node,
  bg: Node,
  guideTip: Node,
  tipBg: Node,
  tipText: Label,
  namePlate: Node,
  nameLabel: Label,
  leftRole: Puppet,
  rightRole: Puppet,
  finger: Node,
  hand: Node,
  shade: Node,
}) {
  /** How fast people talk and go. */
  animSpeed = 1;
  /** Where speakers and box stand when nothing moves them. */
  private readonly homes = new Map<Node, Point>();

  /** The guide whose script is on its way. */
  private coming: GuideType | null = null;

  /** Brings the script of a guide; `onReady` runs after its first step. */
  init(type: GuideType, onReady: () => void, onFailure: () => void): void {
    this.openShade();
    this.bg.active = this.guideTip.active = this.finger.active = false;
    this.coming = type;
    const begin = (script: Node) => {
      if (this.coming !== type) {
        script.destroy();
        return;
      }
      this.coming = null;
      this.guideGroup.add(script);
      script.getComponent(GuideBace)!.init(type, this);
      onReady();
    };
    vell.res.make(Const.Prefab_UI_Guide + GuideType[type], begin, onFailure);
  }

  override onLoad(): void {
    for (const node of [this.tipBg, this.leftRole.node, this.rightRole.node]) this.homes.set(node, node.position);
  }

  /** However a guide ends, nothing of it is left. */
  override onDisable(): void {
    this.coming = null;
    this.guideGroup.destroyChildren();
  }

  /** Whoever speaks keeps his own pace, however slow the battle is. */
  override update(): void {
    const { value } = vell.game;
    this.leftRole.speed = this.rightRole.speed = this.animSpeed / (value || 1);
  }

  // ---- the shade ---------------------------------------------------------------------------------------------------

  openShade(): void {
    this.shade.active = true;
  }

  closeShade(): void {
    this.shade.active = false;
  }

  // ---- the hand ----------------------------------------------------------------------------------------------------

  /** What it points at, or so far above the middle of it. */
  private aim: { target: Node; above: number } | null = null;

  /** Points at something, wherever that moves, until somebody takes the hand away. */
  setFingerPosition(target: Node, above: number): void {
    const { finger, hand } = this;
    this.closeFingerAnim();
    this.aim = { target, above };
    finger.active = true;
    hand.position = SWING;
    tween(hand)
      .to(0.3, { x: 0, y: 0 }, { easing: 'quadIn' })
      .delay(0.12)
      .to(0.45, SWING, { easing: 'quadOut' })
      .repeat()
      .real()
      .start();
  }

  closeFingerAnim(): void {
    this.aim = null;
    this.finger.active = false;
    Engine.running.tweens.stop(this.hand);
  }

  /** Popups grow to their size, and lists find their places, while the hand points at them. */
  override lateUpdate(): void {
    if (!this.aim) return;
    const { finger, node } = this;
    const { x, y } = this.aim.target.middle;
    finger.worldPosition = { x, y: y + this.aim.above };
    finger.scaleX = finger.x > node.width / 2 - RIGHT_EDGE ? -1 : 1;
    finger.scaleY = finger.y < LOWER_EDGE - node.height / 2 ? -1 : 1;
  }

  // ---- the dialogue ------------------------------------------------------------------------------------------------

  /** Somebody says a line; `place` is where the box comes to rest, counted from the middle of the screen. */
  showHeroAndTip(text: string, place: Point, isLeft: boolean): void {
    const { bg, guideTip, tipBg, tipText, namePlate, nameLabel } = this;
    this.stopDialogue();
    bg.active = guideTip.active = true;
    guideTip.position = { x: 0, y: -DEPTH };
    tween(guideTip).to(RISE, { x: place.x, y: place.y }, { easing: 'bounceOut' }).real().start();

    tipBg.position = this.homes.get(tipBg)!;
    tipText.text = text;
    const side = isLeft ? -1 : 1;
    namePlate.x = side * Math.abs(namePlate.x);
    nameLabel.text = vell.language.getLangByID(isLeft ? 'UIGuide_n_1' : 'UIGuide_n_2');

    this.leftRole.node.active = isLeft;
    this.rightRole.node.active = !isLeft;
    const { speaker } = this;
    const { x, y } = this.homes.get(speaker)!;
    speaker.position = { x: x + side * ENTRANCE.way, y };
    tween(speaker).delay(ENTRANCE.after).to(ENTRANCE.seconds, { x }, { easing: 'quadOut' }).real().start();
  }

  hideHeroAndTip(): void {
    const { bg, guideTip, tipBg, speaker } = this;
    if (!bg.active) return;
    this.stopDialogue();
    bg.active = false;
    const side = this.leftRole.node.active ? -1 : 1;
    const seconds = EXIT.seconds / this.animSpeed;
    tween(speaker)
      .by(seconds, { x: side * EXIT.way })
      .real()
      .start();
    tween(tipBg)
      .to(seconds, { y: this.homes.get(tipBg)!.y - DEPTH })
      .call(() => {
        guideTip.active = false;
      })
      .real()
      .start();
  }

  /** Nobody speaks: the player looks at the game, or at the hand. */
  get isSilent(): boolean {
    return this.coming === null && !this.bg.active;
  }

  private get speaker(): Node {
    return (this.leftRole.node.active ? this.leftRole : this.rightRole).node;
  }

  private stopDialogue(): void {
    const { tweens } = Engine.running;
    for (const node of [this.guideTip, this.tipBg, this.leftRole.node, this.rightRole.node]) tweens.stop(node);
  }
}
