import { BoxSensor } from '#engine/sensors/BoxSensor';
import type { BattleInfo } from '#frame/types/BattleInfo';
import type { monster_ty_info } from '#tables/monster_ty_info';
import type { EnemyAnimType } from './EnemyAnimType';
import { EnemyRole } from './EnemyRole';
import { EnemyStateType } from './enemyKinds';

/** The Nuo Mask Doll: fierce behind its mask, shy as soon as it has lost it. */
export class Enemy_GhostDoll extends EnemyRole.links({
  /** What hurts during its dash. */
  skillBoxCollider: BoxSensor,
}) {
  private isWearMask = true;

  override init(stats: BattleInfo, info: monster_ty_info): void {
    this.isWearMask = true;
    this.skillBoxCollider.node.active = false;
    super.init(stats, info);
  }

  setWerMask(isWorn: boolean): void {
    this.isWearMask = isWorn;
  }

  protected override pose(state: EnemyStateType): EnemyAnimType | null {
    if (state === EnemyStateType.idle) return this.isWearMask ? 'idle1_1' : 'idle2';
    if (state === EnemyStateType.move) return this.isWearMask ? 'walk' : 'walk2';
    return super.pose(state);
  }
}
