import { Node } from '#engine/Node';
import { MonsterSoundType } from '#frame/types/battleKinds';
import { EnemyRole } from './EnemyRole';

/** The Thunder Apprentice: three bolts, each from another place. */
export class Enemy_ThunderDemon_j11 extends EnemyRole.links({ firingPos2: Node, firingPos3: Node }) {
  override rangedAttack(ratio = 1): void {
    this.setAttackCount(3);
    const places = [this.firingPos, this.firingPos2, this.firingPos3];
    const hitSound = this.getAudioByID(MonsterSoundType.AttackHit);
    const shoot = () => {
      const from = places.shift()?.worldPosition;
      if (from) void this.shootBullet(this.targetRole?.getColliderCenterWorldPos() ?? null, ratio, { from, hitSound });
    };
    this.anim.attack(this.attackEnd, shoot, hits => this.setAttackCount(hits));
    this.playAttackAudio();
  }
}
