import { DamageValue } from '#battle/DamageValue';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import { fill } from '#engine/fill';
import { GeniusSkillBase } from './GeniusSkillBase';

/** How far the array bursts, and how many seconds after the blow that woke it. */
const REACH = 300;
const DELAY = 0.15;

/** Golden Bell Array: he gathers spirit as he gives and takes blows; one from nearby makes it burst and throws everybody back. */
export class GainSpiritOnHit_ShieldAndKnockback extends GeniusSkillBase {
  private energyCost = 0;
  private knockbackDistance = 0;
  /** Share of his attack that the burst does. */
  private damage = 0;
  private onBurst: (() => void) | null = null;

  protected override onInit(): void {
    const { effectValue1, effectValue2, effectValue3 } = this.skillData;
    this.energyCost = effectValue2;
    this.knockbackDistance = effectValue3;
    this.role.setAttackGainEnergy(effectValue1);
    this.role.setHitGainEnergy(effectValue1);
    this.role.setEnergyChangeCallback(spirit => this.show(spirit));
  }

  /** The array on the ground says that it can burst. */
  private show(spirit: number): void {
    if (spirit >= this.energyCost) this.role.addEffect('daoism_16', null, null, undefined, 0);
    this.buffItem?.udpateText(`${spirit}`);
  }

  protected override executeSkill(): boolean {
    if (!this.role.useEnergy(this.energyCost)) return false;
    this.role.cancelEffect('daoism_16');
    this.role.scheduleOnce(() => this.burst(), DELAY);
    this.onBurst?.();
    return true;
  }

  private burst(): void {
    const { role } = this;
    const { attack } = role.battleProperty;
    const finalDamageRatio = role.getTotalDamageAddition(this.damage, false);
    for (const enemy of EnemyManager.instance.getEnemiesInRange(role.node.worldPosition, REACH)) {
      role.push(enemy, this.knockbackDistance);
      enemy.hit(fill(new DamageValue(attack), { source: role, finalDamageRatio }));
    }
  }

  SetEnergyCost(spirit: number): void {
    this.energyCost = spirit;
  }
  setKnockbackDistance(distance: number): void {
    this.knockbackDistance = distance;
  }
  setDamage(share: number): void {
    this.damage = share;
  }

  /** With every burst. */
  setTriggerCallback(action: () => void): void {
    this.onBurst = action;
  }
}
