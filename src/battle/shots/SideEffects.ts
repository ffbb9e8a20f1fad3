import type { BattleRole } from '#battle/BattleRole';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { happens } from '#battle/happens';

/** What hits may do to a demon besides, in the order in which it was asked for. */
export class SideEffects {
  private readonly acts: ((enemy: EnemyRole) => void)[] = [];

  add(chance: number, act: (enemy: EnemyRole) => void): void {
    this.acts.push(enemy => happens(chance) && act(enemy));
  }

  /** The dead feel nothing more. */
  on(target: BattleRole): void {
    if (target.isEnemy() && !target.isDie) for (const act of this.acts) act(target);
  }
}
