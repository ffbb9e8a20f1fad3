import type { Bullet } from '#battle/shots/Bullet';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { tween } from '#engine/time/Tweens';
import { MonsterSoundType } from '#frame/types/battleKinds';
import { vell } from '#frame/vell';
import { EnemyRole } from './EnemyRole';
import { EnemyStateType } from './enemyKinds';

/** Seconds from needle to needle, and in which each grows. */
const PACE = 0.25;
const GROWTH = 0.5;
/** How much higher or lower than their target they may fly. */
const SPREAD = 50;

/** The Umbrella Witch: four rib needles appear round her, one by one, and fly with her blows. */
export class Enemy_SoulWitch extends EnemyRole.links({ firingPos2: Node, firingPos3: Node, firingPos4: Node }) {
  private needles: Bullet[] = [];

  override rangedAttack(ratio = 1): void {
    const aim = this.targetRole!.getColliderCenterWorldPos();
    const places = [this.firingPos, this.firingPos2, this.firingPos3, this.firingPos4];
    this.setAttackCount(places.length);
    const hitSound = this.getAudioByID(MonsterSoundType.AttackHit);
    for (const [i, { worldPosition: from }] of places.entries()) {
      const target = { x: aim.x, y: aim.y + vell.random.getRandomFloat(-SPREAD, SPREAD) };
      const onSpawned = (needle: Bullet) => this.ready(needle, i * PACE);
      void this.shootBullet(target, ratio, { from, hitSound, keepsAim: true, onSpawned });
    }
    this.anim.attack(
      this.attackEnd,
      () => this.release(),
      hits => this.setAttackCount(hits),
    );
    this.playAttackAudio();
  }

  private ready(needle: Bullet, delay: number): void {
    if (this.state !== EnemyStateType.attack) {
      needle.recycle();
      return;
    }
    this.needles.push(needle);
    needle.stopMovement();
    needle.node.getComponentInChildren(Puppet)?.play('fly1', { loop: true });
    needle.node.scale = 0;
    tween(needle.node).delay(delay).to(GROWTH, { scaleX: 1, scaleY: 1 }).start();
  }

  private release(): void {
    const needle = this.needles.shift();
    needle?.startMovement();
    needle?.node.getComponentInChildren(Puppet)?.play('fly2', { loop: true });
  }

  /** An attack that is cut short leaves no needle behind. */
  override switchState(state: EnemyStateType): void {
    super.switchState(state);
    if (state === EnemyStateType.attack) return;
    for (const needle of this.needles.splice(0)) needle.recycle();
  }
}
