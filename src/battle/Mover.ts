import { Component } from '#engine/Component';
import type { Point } from '#engine/Node';
import { vell } from '#frame/vell';

/** A distance that no step can miss. */
const THERE = 0.1;

/** Legs: walk an actor along the ground, to the left or to the right. Whoever flies or falls sees to his height himself. */
export class Mover extends Component {
  /** Units a second. */
  speed = 100;
  isMoving = false;

  private goal: Point | null = null;
  private arrived: (() => void) | null = null;
  private turned: ((direction: Point) => void) | null = null;
  private direction: Point = { x: 0, y: 0 };

  /** Walks to the x of a point of the world; says so in the step after the last one. */
  moveTo(goal: Point, onArrive: (() => void) | null = null): void {
    if (!goal) {
      vell.log.warn('移动目标无效');
      return;
    }
    this.goal = goal;
    this.arrived = onArrive;
    this.isMoving = true;
  }

  /** Goes on to the last goal. */
  startMoving(): void {
    this.isMoving = true;
  }

  stop(): void {
    this.isMoving = false;
  }

  setSpeed(speed: number): void {
    this.speed = speed;
  }

  /** Where the last step went: x is -1, 0 or 1. */
  getDirection(): Point {
    return { ...this.direction };
  }

  /** Told the direction of every step. */
  setOrientation(onStep: (direction: Point) => void): void {
    this.turned = onStep;
  }

  override update(dt: number): void {
    if (!this.isMoving) return;
    if (!this.goal) {
      vell.log.warn('移动目标无效');
      return;
    }
    const { x, y } = this.node.worldPosition;
    const way = this.goal.x - x;
    if (Math.abs(way) < THERE) {
      this.isMoving = false;
      this.arrived?.();
      return;
    }
    const side = Math.sign(way);
    this.direction = { x: side, y: 0 };
    this.node.worldPosition = { x: x + side * Math.min(this.speed * dt, Math.abs(way)), y };
    if (dt !== 0) this.turned?.(this.getDirection());
  }
}
