import { Component } from '../../engine/Component';
import type { Node, Point } from '../../engine/Node';
import type { Sensor } from '../../engine/sensors/Sensor';
import type { BattleRole } from '../BattleRole';
import type { BulletInfo } from './BulletInfo';

export type BulletHit = (bullet: Bullet, target: BattleRole) => void;

/** Something shot or thrown. */
export abstract class Bullet extends Component {
  info!: BulletInfo;
  role: BattleRole | null = null;
  /** Unit vector of its flight. */
  direction: Point = { x: 0, y: 0 };
  declare collider: Sensor;

  /** Starts a flight; callbacks are attached after it. */
  abstract init(info: BulletInfo, role: BattleRole | null, targetPos: Point, startPos: Point, prefabName: string): void;
  abstract startMovement(): void;
  abstract stopMovement(): void;
  /** Aims anew. */
  abstract resetTarget(point: Point, smooth?: boolean): void;
  abstract recycle(): void;

  /** After each hit. The list itself is kept: what is added to it later counts, too. */
  abstract setDamageComplete(onHit: BulletHit): void;
  abstract setDamageCompleteList(onHit: BulletHit[]): void;
  abstract setBeforeDamageComplete(onHit: BulletHit[] | null): void;
  abstract setRecycleComplete(onEnd: ((bullet: Bullet) => void) | null): void;
  abstract removeRecycleComplete(onEnd: (bullet: Bullet) => void): void;

  abstract addPenetration(targets: number): void;
  abstract setDamagePercent(share: number): void;
  abstract isBulletCritical(): boolean;
  abstract setBulletCritical(isCritical: boolean): void;
  abstract addHitRepel(distance: number): void;
  /** This shot will not hit that node. */
  abstract addDamagedTarget(node: Node): void;
}
