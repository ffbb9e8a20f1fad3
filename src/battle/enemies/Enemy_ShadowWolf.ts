import type { EnemyAnimType } from './EnemyAnimType';
import { EnemyRole } from './EnemyRole';
import { EnemyStateType } from './enemyKinds';

/** The Ink Wolf: it runs, or travels as a blot when it has melted. */
export class Enemy_ShadowWolf extends EnemyRole {
  protected override pose(state: EnemyStateType): EnemyAnimType | null {
    return state === EnemyStateType.move && !this.isVanish ? 'walk2' : super.pose(state);
  }
}
