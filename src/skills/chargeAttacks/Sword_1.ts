import { ChargeAttackSkillBace } from './ChargeAttackSkillBace';

const REACH = 200;

/** A whirl through the crowd, then the big cut. */
export class Sword_1 extends ChargeAttackSkillBace {
  protected readonly sound = 'sword_3';
  private attackCount = 0;

  protected override executeSkill(): void {
    this.attackCount = 0;
    this.faceTarget();
    this.play('attack_sword_2', () => this.blow());
    this.moveForwardWhileAttacking(this.params[1]);
  }

  private blow(): void {
    const [ratio, , repel] = this.params;
    if (++this.attackCount === 2) this.shake();
    this.strike(this.around(REACH), ratio, enemy => this.role.push(enemy, repel));
  }
}
