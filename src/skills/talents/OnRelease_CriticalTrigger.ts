import type { Bullet } from '#battle/shots/Bullet';
import { tween } from '#engine/time/Tweens';
import { GeniusSkillBase } from './GeniusSkillBase';

/** How high the claw starts. */
const SKY = 800;
const SPEED = 1200;

/** After every charge attack a claw comes down on his target. It hardly hurts, but it breaks toughness. */
export class OnRelease_CriticalTrigger extends GeniusSkillBase {
  protected override onInit(): void {
    this.role.setChargeAttackCallback(() => this.sendClaw());
  }

  private sendClaw(): void {
    const { targetEnemy, firingPos } = this.role;
    const { x, y } = firingPos.worldPosition;
    const aim = targetEnemy && !targetEnemy.isDie ? targetEnemy.node.worldPosition : { x, y: y - 100 };
    const info = this.shot(0, {
      damage: 0,
      damageCorrection: 0,
      isCritical: false,
      speed: SPEED,
      chargeToughnessPierce: this.skillData.effectValue1,
    });
    this.role.firebullet(aim, 0, 'wakanClaw', {
      info,
      from: { x: aim.x, y: aim.y + SKY },
      onSpawned: claw => this.grow(claw),
    });
  }

  private grow({ node }: Bullet): void {
    this.playSound('genius_2');
    node.scale = 0;
    tween(node).to(0.3, { scaleX: 1, scaleY: 1 }).start();
  }
}
