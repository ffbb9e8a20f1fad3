import type { BattleRole } from '#battle/BattleRole';
import type { Bullet } from '#battle/shots/Bullet';
import { Explode } from '#battle/shots/Explode';
import { BuffType } from '#battle/states/BuffType';
import { tween } from '#engine/time/Tweens';
import { vell } from '#frame/vell';
import { ArtifactCharge } from './ArtifactCharge';

/** How large the orb becomes on its way, and how soon. */
const GROWN = 2;
const GROWTH = 0.25;

/** The orb lifts him off his feet before he throws it down on them. */
export class FaZhu_1 extends ArtifactCharge {
  protected readonly sound = 'orb_2';

  protected override executeSkill(): void {
    this.gather('attack_orb_2', () => this.throwBullet());
    this.fireBullet();
  }

  /** It comes into his hand. */
  private fireBullet(): void {
    const [direct, splash, , , hitRepel] = this.params;
    const { role } = this;
    role.firebullet(this.aim(), role.getRangedAttackAddition(true), 'bullet_hero_orb_2', {
      isCharge: true,
      canExecute: true,
      hitRepel,
      hitSound: 'orb_2_jz',
      onDamage: (orb, target) => this.damageComplete(orb, target),
      onSpawned: orb => {
        if (role.anim.animType !== 'attack_orb_2') {
          orb.recycle();
          return;
        }
        if (orb instanceof Explode) {
          orb.setDamageRatio(direct, splash);
          if (orb.build) orb.build.scale = 1;
        }
        role.holdBullet(orb);
      },
    });
  }

  private throwBullet(): void {
    const orb = this.role.fireWaitingBullet();
    if (orb instanceof Explode && orb.build) {
      tween(orb.build).to(GROWTH, { scaleX: GROWN, scaleY: GROWN }).start();
    }
  }

  private damageComplete(orb: Bullet, target: BattleRole): void {
    if (target.isEnemy() && !target.isDie && vell.random.fraction() <= this.params[2]) {
      target.addBuff(BuffType.Shockwave);
    }
    this.role.triggerRangedAttackCallbacks(orb, target);
  }
}
