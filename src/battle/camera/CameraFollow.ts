import { BattleWorld } from '#battle/BattleWorld';
import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import type { Node, Point, Size } from '#engine/Node';
import { perGame } from '#engine/perGame';
import { tween } from '#engine/time/Tweens';
import { LensesPositionType } from '#frame/types/battleKinds';
import { vell } from '#frame/vell';

/** Part of the way to its target that the camera goes in each step. */
const PULL = 0.05;
/** How far it looks ahead to where the demons are. */
const AHEAD = 150;
/** How high above the feet of whoever stands on the ground the middle of the picture is. */
export const EYE_LEVEL = 255;
/** The screen that everything is made for. */
const DESIGN: Size = { width: 750, height: 1334 };

/** Where the picture stands in each twentieth of a second of a shake. */
const JOLTS: readonly (readonly [x: number, y: number])[] = [
  [5, 7],
  [-6, 7],
  [-13, 3],
  [3, -6],
  [-5, 5],
  [2, -8],
  [-8, -10],
  [3, 10],
  [0, 0],
];

/** The battle's camera: follows the hero, looks to where the demons are, stays in the room, glides, zooms and shakes. */
export class CameraFollow extends Component {
  target: Node | null = null;
  followEnabled = true;
  lensesPosition = LensesPositionType.Middle;
  /** From the target to the middle of the picture. */
  currentOffset: Point = { x: 0, y: EYE_LEVEL };
  /** What the picture must not show more of. */
  leftBoundary = -500;
  rightBoundary = 500;
  /** The middle of the picture, without shaking. */
  place: Point = { x: 0, y: 0 };

  /** It glides, and no room holds it. */
  private isGnoreBoundaries = false;
  private readonly jolt = { x: 0, y: 0 };
  /** Half the height of the picture; 0 while it is the screen's. */
  private readonly lens = { height: 0 };

  static get instance(): CameraFollow {
    return perGame(CameraFollow, () => BattleWorld.running.addComponent(CameraFollow));
  }

  // ---- where it looks ----------------------------------------------------------------------------------------------

  setTarget(target: Node | null): void {
    this.target = target;
  }

  setCameraBoundaries(left: number, right: number): void {
    this.leftBoundary = left;
    this.rightBoundary = right;
  }

  /** Looks ahead to a side. */
  setLensesPosition(side: LensesPositionType, offset: Point = { x: 0, y: 0 }): void {
    if (side === this.lensesPosition) return;
    this.lensesPosition = side;
    const ahead = {
      [LensesPositionType.Left]: -AHEAD,
      [LensesPositionType.Right]: AHEAD,
      [LensesPositionType.Middle]: 0,
    };
    this.currentOffset.x = offset.x + ahead[side];
  }

  startFollow(): void {
    this.followEnabled = true;
  }

  stopFollow(): void {
    this.followEnabled = false;
  }

  /** Glides to a point, `speed` units a second; meanwhile it follows nobody and no room holds it. */
  moveToPosition(goal: Point, speed = 200, onDone: () => void = () => {}): void {
    const wasFollowing = this.followEnabled;
    this.followEnabled = false;
    this.isGnoreBoundaries = true;
    const way = Math.hypot(goal.x - this.place.x, goal.y - this.place.y);
    tween(this as CameraFollow)
      .to(way / speed, { place: { x: goal.x, y: goal.y } }, { easing: 'sineOut' })
      .call(() => {
        this.followEnabled = wasFollowing;
        this.isGnoreBoundaries = false;
        onDone();
      })
      .start();
  }

  /** Where it would stand so that nothing beyond the room is seen; the height is the target's. */
  getClampedCameraPosition(): Point {
    const { target, place, currentOffset } = this;
    if (!target) {
      vell.log.warn('相机组件未设置');
      return { ...place };
    }
    const half = this.visible.width / 2;
    const x = Math.max(this.leftBoundary + half, Math.min(place.x, this.rightBoundary - half));
    return { x, y: target.worldPosition.y + currentOffset.y };
  }

  /** Ends everything of the last battle. */
  park(): void {
    for (const moving of [this, this.jolt, this.lens]) Engine.running.tweens.stop(moving);
    this.target = null;
    this.followEnabled = true;
    this.isGnoreBoundaries = false;
    this.place = { x: 0, y: 0 };
    this.jolt.x = this.jolt.y = this.lens.height = 0;
    this.show();
  }

  // ---- effects -----------------------------------------------------------------------------------------------------

  /** `strength` times a few units, `stepTime` seconds for each jolt, `repeats` rounds of them. */
  shakeCamera(strength = 1, stepTime = 0.02, repeats = 2): void {
    if (strength <= 0 || stepTime <= 0 || repeats <= 0) {
      vell.log.warn('无效的镜头抖动参数');
      return;
    }
    const { jolt } = this;
    Engine.running.tweens.stop(jolt);
    const shake = tween(jolt);
    for (const [x, y] of JOLTS) shake.to(stepTime, { x: x * strength, y: y * strength });
    shake.repeat(repeats).start();
  }

  /** Zooms until half the picture is so high. */
  setLensesSize(height: number, duration = 0.5): void {
    if (height <= 0) return;
    Engine.running.tweens.stop(this.lens);
    this.lens.height ||= this.screen.height / 2;
    tween(this.lens).to(duration, { height }).start();
  }

  // ---- between the battle and the screen ---------------------------------------------------------------------------

  /** From a place in the battle to the place on the screens where it is seen. */
  toScreen({ x, y }: Point): Point {
    const { node } = this;
    return node.parent!.toWorld({ x: node.x + x * node.scaleX, y: node.y + y * node.scaleY });
  }

  /** From a place on the screens to what is seen there of the battle. */
  toBattle(point: Point): Point {
    const { node } = this;
    const { x, y } = node.parent!.toLocal(point);
    return { x: (x - node.x) / node.scaleX, y: (y - node.y) / node.scaleY };
  }

  /** Whether the picture shows somebody at a place of the battle who reaches so far to both sides. */
  shows({ x }: Point, reach: number): boolean {
    return Math.abs(x - this.place.x) < this.visible.width / 2 + reach;
  }

  getScreenAspect(): number {
    const { width, height } = this.screen;
    return width / height;
  }

  /** Half the height, and half the width, that show the 750 units which the game is made for. */
  getMinOrthoHeight(): number {
    return DESIGN.width / this.getScreenAspect() / 2;
  }

  getMinOrthoWidth(): number {
    return (DESIGN.width * this.getScreenAspect()) / 2;
  }

  // ---- every step --------------------------------------------------------------------------------------------------

  override lateUpdate(): void {
    const { target, place, currentOffset } = this;
    if (target && this.followEnabled) {
      const { x, y } = target.worldPosition;
      place.x += (x + currentOffset.x - place.x) * PULL;
      place.y += (y + currentOffset.y - place.y) * PULL;
    }
    if (target && !this.isGnoreBoundaries) this.place = this.getClampedCameraPosition();
    this.show();
  }

  private show(): void {
    const { node, place, jolt, zoom } = this;
    node.scale = zoom;
    node.position = { x: -(place.x + jolt.x) * zoom, y: -(place.y + jolt.y) * zoom };
  }

  /** Larger shows less. */
  private get zoom(): number {
    return this.lens.height === 0 ? 1 : this.screen.height / 2 / this.lens.height;
  }

  /** How much of the battle is seen. */
  private get visible(): Size {
    const { width, height } = this.screen;
    return { width: width / this.zoom, height: height / this.zoom };
  }

  private get screen(): Size {
    const layer = this.node.parent!;
    return layer.width > 0 ? layer.size : DESIGN;
  }
}
