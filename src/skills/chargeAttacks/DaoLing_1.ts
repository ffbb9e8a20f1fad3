import { DamageType } from '#battle/DamageType';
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
    // All waves are as strong as he is when he begins, and share one luck.
    const wave = this.wave();
    this.gather('attack_bell_2', aim => {
      const { x, y } = role.getFiringPos();
      const info = { ...wave, damageCorrection: wave.damageCorrection / role.harmCount };
      role.firebullet(aim, 0, 'bullet_hero_bell_2', { info, from: { x, y: y + RAISED } });
    });
  }

  private wave(): BulletInfo {
    const [, second, bulletPenetrations, least, hitRepel] = this.params;
    const { role } = this;
    return this.shot(role.getRangedAttackAddition(true), {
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
