import { Component } from '#engine/Component';
import type { Point } from '#engine/Node';

/** Units a second of a tile with speed 1. */
const PACE = 100;

/** A tile of a landscape, or something that drifts in it: it glides to the left and begins again after some way. */
export class BgItem extends Component {
  /** Units until it is back, or has arrived. */
  moveDic = 750;
  /** Below 0 it glides to the right. */
  moveSpeed = 0;

  private isMoving = false;
  private startPos: Point = { x: 0, y: 0 };
  private startSpeed = 0;
  private onArrival: (() => void) | null = null;

  override start(): void {
    this.startPos = this.node.position;
    this.startSpeed = this.moveSpeed;
  }

  play(): void {
    this.isMoving = true;
  }

  stop(): void {
    this.isMoving = false;
  }

  setSpeed(speed: number): void {
    this.moveSpeed = speed;
  }

  resetSpeed(): void {
    this.moveSpeed = this.startSpeed;
  }

  resetPos(): void {
    this.node.position = this.startPos;
  }

  /** Glides once, and stops there. */
  moveTargetX(distance: number, arrived: () => void): void {
    this.onArrival = arrived;
    this.moveDic = distance;
    this.play();
  }

  override update(dt: number): void {
    if (!this.isMoving) return;
    const { node, startPos, moveDic } = this;
    node.x -= PACE * this.moveSpeed * dt;
    const way = Math.abs(node.x - startPos.x);
    if (way < moveDic) return;
    if (this.onArrival) {
      this.stop();
      this.onArrival();
      return;
    }
    // What it went too far belongs to the next lap: the tiles of a layer must not drift apart.
    node.x += Math.sign(this.moveSpeed) * moveDic;
  }
}
