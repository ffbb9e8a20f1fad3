import { happens } from '#battle/happens';
import { BuffType } from '#battle/states/BuffType';
import { ChargeAttackSkillBace } from './ChargeAttackSkillBace';

const REACH = 200;
/** Seconds of spinning before the axe comes down. */
const SPIN = 1.1;

/** He spins with the axe and ends with a blow that stuns. */
export class Axe_1 extends ChargeAttackSkillBace {
  protected readonly sound = 'axe_3';
  protected override readonly soundDelay = 0.3;
  /** He spins, and reaches everybody around him. */
  private damageRange = false;

  protected override executeSkill(): void {
    this.damageRange = true;
    this.faceTarget();
    this.play('attack_axe_2', () => this.blow());
    this.scheduleOnce(() => {
      this.damageRange = false;
    }, SPIN);
    this.moveForwardWhileAttacking(this.params[1]);
  }

  private blow(): void {
    const [spin, , repel, last, stun] = this.params;
    if (this.damageRange) {
      this.strike(this.around(REACH), spin, enemy => this.role.push(enemy, repel));
      return;
    }
    this.shake();
    const canStun = happens(last);
    this.strike(this.before(REACH), last, enemy => {
      if (canStun && happens(stun)) enemy.addBuff(BuffType.Dizziness);
      this.role.push(enemy, repel);
    });
  }
}
