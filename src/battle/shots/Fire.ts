import type { BattleRole } from '#battle/BattleRole';
import { happens } from '#battle/happens';
import { BuffType } from '#battle/states/BuffType';
import { maybe } from '#engine/links';
import type { SensorGroup } from '#engine/sensors/Sensor';
import { Puppet } from '#engine/skeleton/Puppet';
import { vell } from '#frame/vell';
import { Field } from './Field';

/** Burning ground. It may set demons on fire, and burst when it has burned down. */
export class Fire extends Field.links({ fireEffects: [Puppet] as const, fireExplode: maybe(Puppet) }) {
  /** How badly demons burn grows with this. */
  private attack = 0;
  private blastChance = 0;
  private explodeDamage: number | null = null;

  init(group: SensorGroup, damage: number, duration: number, interval = 1): void {
    this.lay(group, duration);
    this.hurt(interval, damage);
    this.attack = 0;
    this.blastChance = 0;
    this.explodeDamage = null;
    this.burn(true);
  }

  /** Every `interval` seconds each demon in it may catch fire. */
  setBurning(chance: number, interval: number, attack: number): void {
    this.attack = attack;
    this.every(interval, inside => inside.forEach(role => happens(chance) && this.ignite(role)));
  }
  /** Whoever catches fire may burst instead. */
  setBurningExplode(chance: number): void {
    this.blastChance = chance;
  }
  setExplode(damage: number): void {
    this.explodeDamage = damage;
  }

  private ignite(role: BattleRole): void {
    const type = happens(this.blastChance) ? BuffType.Blast : BuffType.Burning;
    if (role.isEnemy()) role.addBuff(type, 0, null, this.attack);
  }

  protected override end(): void {
    const { fireExplode, explodeDamage } = this;
    if (!fireExplode || explodeDamage === null) {
      this.recycle();
      return;
    }
    this.burn(false);
    fireExplode.onComplete = () => this.recycle();
    fireExplode.play('animation');
    for (const role of this.inside()) {
      if (explodeDamage > 0) role.hitDamage(explodeDamage);
      this.ignite(role);
    }
  }

  recycle(): void {
    vell.pool.put(this.node);
  }

  private burn(isBurning: boolean): void {
    for (const flame of this.fireEffects) flame.node.active = isBurning;
    if (this.fireExplode) this.fireExplode.node.active = !isBurning;
  }
}
