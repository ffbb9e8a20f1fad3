import { AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { vell } from '#frame/vell';
import { EnemySkillBase } from './EnemySkillBase';

/** Seconds in which it gathers speed. */
const START = 0.2;
/** How much faster its legs move. */
const LEGS = 4;

/** Express mail: for some seconds the Courier Corpse is several times as fast, with smoke at its heels. */
export class Zombie_d3 extends EnemySkillBase {
  private haste: AdditionInfo | null = null;

  protected override executeSkill(): boolean {
    const { enemy, skillData } = this;
    this.haste ??= new AdditionInfo(AdditionType.Speed, skillData.param1);
    enemy.addition(this.haste);
    enemy.anim.setAnimSpeed('walk', LEGS);
    if (enemy.moveEffectPos) enemy.addEffect('smoke2', null, enemy.moveEffectPos);
    else vell.log.warn('Zombie_d3 skill effect node is null');
    enemy.scheduleOnce(this.slowDown, skillData.param2);
    enemy.scheduleOnce(() => this.onSkillEnd(), START);
    return true;
  }

  private readonly slowDown = (): void => {
    const { enemy } = this;
    enemy.cancelAddition(this.haste);
    enemy.anim.setAnimSpeed('walk', 1);
    enemy.cancelEffect('smoke2');
  };

  override breakSkill(): void {
    super.breakSkill();
    this.enemy.unschedule(this.slowDown);
    this.slowDown();
  }
}
