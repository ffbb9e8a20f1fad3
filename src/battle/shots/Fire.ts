import { Component } from '../../engine/Component';
import { maybe } from '../../engine/links';
import type { Node } from '../../engine/Node';
import { Sensor, type SensorGroup } from '../../engine/sensors/Sensor';
import { Puppet } from '../../engine/skeleton/Puppet';
import { vell } from '../../frame/vell';
import { BattleRole } from '../BattleRole';
import { BuffType } from '../effects/BuffType';
import { happens } from '../happens';

/** Seconds until it hurts for the first time. */
const FIRST = 0.02;

/** A burning place: hurts whoever stands in it, every so many seconds, may set demons on fire and may burst at its end. */
export class Fire extends Component.links({
  collider: Sensor,
  fireEffects: [Puppet] as const,
  fireExplode: maybe(Puppet),
}) {
  private damage = 0;
  private duration = 0;
  private damageInterval = 1;
  private lifeTime = 0;
  /** Seconds since it hurt, and since it last set somebody on fire. */
  private elapsedTime = 0;
  private burningElapsedTime = 0;
  private burning: { chance: number; interval: number; attack: number } | null = null;
  private blastChance = 0;
  private explodeDamage: number | null = null;
  private hasBurst = false;
  private readonly targets = new Set<Node>();

  override onLoad(): void {
    this.collider.onBegin = (_, other) => this.targets.add(other.node);
    this.collider.onEnd = (_, other) => this.targets.delete(other.node);
  }

  /** `group` is its maker's: it burns the others. */
  init(group: SensorGroup, damage: number, duration: number, interval = 1): void {
    this.collider.group = group;
    Object.assign(this, { damage, duration, damageInterval: interval, elapsedTime: interval - FIRST, lifeTime: 0 });
    Object.assign(this, { burning: null, burningElapsedTime: 0, blastChance: 0, explodeDamage: null, hasBurst: false });
    this.targets.clear();
    this.burn(true);
  }

  /** Every `interval` seconds each demon in it may catch fire, as badly as its maker's attack says. */
  setBurning(chance: number, interval: number, attack: number): void {
    this.burning = { chance, interval, attack };
  }
  /** Whoever catches fire may burst instead. */
  setBurningExplode(chance: number): void {
    this.blastChance = chance;
  }
  /** It bursts when it has burned down. */
  setExplode(damage: number): void {
    this.explodeDamage = damage;
  }

  override update(dt: number): void {
    this.lifeTime += dt;
    if (this.lifeTime >= this.duration) {
      this.end();
      return;
    }
    this.elapsedTime += dt;
    if (this.elapsedTime >= this.damageInterval) {
      this.elapsedTime -= this.damageInterval;
      for (const role of this.inside()) role.hitDamage(this.damage);
    }
    const { burning } = this;
    if (!burning) return;
    this.burningElapsedTime += dt;
    if (this.burningElapsedTime < burning.interval) return;
    this.burningElapsedTime -= burning.interval;
    for (const role of this.inside()) if (happens(burning.chance)) this.ignite(role);
  }

  private ignite(role: BattleRole): void {
    const type = happens(this.blastChance) ? BuffType.Blast : BuffType.Burning;
    if (role.isEnemy()) role.addBuff(type, 0, null, this.burning?.attack);
  }

  private end(): void {
    if (this.hasBurst) return;
    this.hasBurst = true;
    const { fireExplode, explodeDamage } = this;
    if (!fireExplode || explodeDamage === null) {
      vell.pool.put(this.node);
      return;
    }
    this.burn(false);
    fireExplode.onComplete = () => vell.pool.put(this.node);
    fireExplode.play('animation');
    for (const role of this.inside()) {
      if (explodeDamage > 0) role.hitDamage(explodeDamage);
      this.ignite(role);
    }
  }

  private burn(isBurning: boolean): void {
    for (const flame of this.fireEffects) flame.node.active = isBurning;
    if (this.fireExplode) this.fireExplode.node.active = !isBurning;
  }

  /** Those who die of it leave it meanwhile. */
  private inside(): BattleRole[] {
    return [...this.targets].flatMap(node => node.getComponent(BattleRole) ?? []);
  }
}
