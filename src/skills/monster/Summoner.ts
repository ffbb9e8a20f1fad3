import { BattleManager } from '#battle/BattleManager';
import { showEffect } from '#battle/showEffect';
import type { Point } from '#engine/Node';
import { EnemyAppearType } from '#frame/types/battleKinds';
import { vell } from '#frame/vell';
import { EnemySkillBase } from './EnemySkillBase';

/** A demon calls others to its side, a few at a time. */
export abstract class Summoner extends EnemySkillBase {
  /** Whom it calls, a key of `monster_ty`. */
  protected abstract readonly summon: string;
  /** Seconds between two that come with the same call. */
  protected abstract readonly pace: number;
  /** Those who live or are on their way. */
  private enemyCount = 0;

  protected override executeSkill(): boolean {
    if (this.enemyCount >= this.skillData.param5) return false;
    this.takeAim();
    this.enemy.anim.skill(() => {
      this.call();
      this.onSkillEnd();
    });
    this.skillSound();
    return true;
  }

  private call(): void {
    const { param3, param4, param5 } = this.skillData;
    const wanted = vell.random.getRandomInt(param3, param4 + 1);
    const count = Math.min(wanted, param5 - this.enemyCount);
    for (let i = 0; i < count; i++) {
      this.enemyCount++;
      if (i === 0 || this.pace === 0) void this.bring();
      else this.enemy.scheduleOnce(() => void this.bring(), i * this.pace);
    }
  }

  /** It comes out of a puff of smoke in front of its master, and knows whom to go for. */
  private async bring(): Promise<void> {
    const { enemy, hero, skillData } = this;
    const { level } = BattleManager;
    const { x, y } = enemy.node.worldPosition;
    const place: Point = { x: x + enemy.forward * vell.random.getRandomFloat(skillData.param1, skillData.param2), y };
    const summon = await level.spawnEnemy(place, this.summon, EnemyAppearType.StandBy);
    if (!summon) {
      this.enemyCount--;
      return;
    }
    level.addEnemyCount(1);
    summon.setDieCallback(() => this.enemyCount--);
    summon.setOpenChase(true);
    if (hero) summon.faceTarget(hero.node.worldPosition);
    showEffect('skillEffect_j7', place);
  }
}
