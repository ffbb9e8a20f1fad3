import { ChargeAttackSkillBace } from './ChargeAttackSkillBace';

/** Seconds of the whirl before the thrust, and how far the thrust goes. */
const WHIRL = 0.8;
const THRUST = 350;
/** The whirl reaches high. */
const OVERHEAD = 200;

/** The spear whirls around and over him, then goes through everybody before him. */
export class Spear_1 extends ChargeAttackSkillBace {
  protected readonly sound = 'spear_3';
  /** The spear whirls, and reaches everybody around him. */
  private damageRange = false;

  protected override executeSkill(): void {
    this.damageRange = true;
    this.faceTarget();
    this.play('attack_spear_2', () => this.blow());
    this.scheduleOnce(() => {
      this.damageRange = false;
    }, WHIRL);
  }

  private blow(): void {
    const [around, above, whirl, thrust] = this.params;
    if (this.damageRange) {
      // Whoever stands close and tall is hit by both.
      const near = this.around(around + this.role.collider.worldWidth);
      this.strike([...near, ...this.around(above, OVERHEAD)], whirl);
      return;
    }
    this.shake();
    this.strike(this.before(THRUST), thrust);
  }
}
