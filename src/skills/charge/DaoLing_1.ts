import { DamageType } from '../../battle/DamageType';
import { happens } from '../../battle/happens';
import { BulletInfo } from '../../battle/shots/BulletInfo';
import { ArtifactCharge } from './ArtifactCharge';

/** How far over his hands the waves leave the bell. */
const RAISED = 40;
const SPEED = 800;

/** He floats, and every stroke of the bell sends a wave through the crowd. */
export class DaoLing_1 extends ArtifactCharge {
  protected override executeSkill(): void {
    const { role } = this;
    // One luck for all waves.
    const isCritical = happens(role.battleProperty.crit);
    const factor = role.getTotalDamageAddition(role.getRangedAttackAddition(true), isCritical);
    this.scheduleOnce(() => this.playSound('bell_2'), 0.4);
    this.gather('attack_bell_2', aim => {
      const { x, y } = role.firingPos.worldPosition;
      const info = this.wave(isCritical, factor / role.harmCount);
      role.firebullet(aim, 0, 'bullet_hero_bell_2', { info, from: { x, y: y + RAISED } });
    });
  }

  private wave(isCritical: boolean, damageCorrection: number): BulletInfo {
    const [, second, bulletPenetrations, least, hitRepel] = this.params;
    const { role } = this;
    return Object.assign(new BulletInfo(role.battleProperty.attack, SPEED, role.bulletRange), {
      ...{ isCritical, damageCorrection, bulletPenetrations, hitRepel, hitSound: 'bell_2_jz' },
      damageType: DamageType.ranged,
      chargeToughnessPierce: role.chargeAttackToughnessPierce,
      attackLowHpKillProb: role.attackLowHpKillProb,
      attackLowHpKillPercent: role.attackLowHpKillPercent,
      penetrationDamagePercent: 1 - second,
      minPenetrationDamagePercent: least,
    });
  }
}
