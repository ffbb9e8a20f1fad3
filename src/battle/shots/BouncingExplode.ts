import { BattleRole } from '#battle/BattleRole';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import { heading } from '#battle/heading';
import { vell } from '#frame/vell';
import { Explode } from './Explode';

/** How far away the next one may be. */
const REACH = 2000;

/** A blast that aims at somebody else after each one whom it has hurt, as long as it can pass through more. No ability uses it yet. */
export class BouncingExplode extends Explode {
  protected override reducePenetration(): void {
    super.reducePenetration();
    if (this.remainingPenetrations < 0) return;
    this.spawnHitEffect();
    const hurt = [...this.damagedTargets].map(node => node.getComponent(BattleRole)!).filter(role => role.isEnemy());
    const here = this.node.worldPosition;
    const next = EnemyManager.instance.getClosestEnemy(here, REACH, hurt);
    if (!next) {
      vell.log.info('没有可用的敌人，无法设置新的目标');
      return;
    }
    this.target = next.node.worldPosition;
    this.startPosition = here;
    this.direction = heading(here, this.target);
  }
}
