import { Follow } from './Follow';

/** Trails behind another node: the further it falls back, the faster it follows. */
export class FollowSlowly extends Follow {
  followSpeed = 5;

  override lateUpdate(dt = 0): void {
    if (!this.target?.isValid) return;
    const goal = this.target.worldPosition;
    const { x, y } = this.node.worldPosition;
    const part = Math.min(1, dt * this.followSpeed);
    const { offset } = this;
    this.node.worldPosition = { x: x + (goal.x + offset.x - x) * part, y: y + (goal.y + offset.y - y) * part };
  }
}
