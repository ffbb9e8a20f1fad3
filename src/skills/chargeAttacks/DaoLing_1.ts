import { DamageType } from '#battle/DamageType';
import { happens } from '#battle/happens';
import type { BulletInfo } from '#battle/shots/BulletInfo';
import { ArtifactCharge } from './ArtifactCharge';

/** How far over his hands the waves leave the bell. */
const RAISED = 40;

/** He floats, and every stroke of the bell sends a wave through the crowd. */
export class DaoLing_1 extends ArtifactCharge {
  protected readonly sound = 'bell_2';
  protected override readonly soundDelay = 0.4;

  protected override executeSkill(): void {
    const { role } = this;
    // One luck for all waves.
    const isCritical = happens(role.battleProperty.crit);
    this.gather('attack_bell_2', aim => {
      const { x, y } = role.firingPos.worldPosition;
      role.firebullet(aim, 0, 'bullet_hero_bell_2', { info: this.wave(isCritical), from: { x, y: y + RAISED } });
    });
  }

  private wave(isCritical: boolean): BulletInfo {
    const [, second, bulletPenetrations, least, hitRepel] = this.params;
    const { role } = this;
    return this.shot(role.getRangedAttackAddition(true) / role.harmCount, {
      isCritical,
      bulletPenetrations,
      hitRepel,
      hitSound: 'bell_2_jz',
      damageType: DamageType.ranged,
      chargeToughnessPierce: role.chargeAttackToughnessPierce,
      attackLowHpKillProb: role.attackLowHpKillProb,
      attackLowHpKillPercent: role.attackLowHpKillPercent,
      penetrationDamagePercent: 1 - second,
      minPenetrationDamagePercent: least,
    });
  }
}
