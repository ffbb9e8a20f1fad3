import { GeniusSkillBase } from './GeniusSkillBase';

/** A burning paper flies after every charge attack. */
export class OnRelease_TriggerExtraDamage extends GeniusSkillBase {
  protected override onInit(): void {
    this.role.setChargeAttackCallback(() => this.throwPaper());
  }

  private throwPaper(): void {
    const { firingPos, node, forward } = this.role;
    const from = { x: node.worldPosition.x, y: firingPos.worldPosition.y };
    const info = this.shot(this.skillData.effectValue1, { isCritical: false, bulletExplosionRange: 200 });
    this.role.firebullet({ x: from.x + 100 * forward, y: from.y }, 0, 'fireTalisman', { info, from });
  }
}
