import { BattleRole } from '#battle/BattleRole';
import { DamageValue } from '#battle/DamageValue';
import { showEffect } from '#battle/showEffect';
import { Component } from '#engine/Component';
import { fill } from '#engine/fill';
import { Sensor, type SensorGroup } from '#engine/sensors/Sensor';
import { Puppet } from '#engine/skeleton/Puppet';
import { vell } from '#frame/vell';

/** Seconds that it still hurts after its movement. */
const REST = 0.1;

/** A sweep that strikes each demon it touches once. */
export class Crash extends Component.links({ collider: Sensor, crashEffect: Puppet }) {
  hitEffectName = '';
  private readonly targets = new Set<BattleRole>();
  private value = new DamageValue();

  override onLoad(): void {
    this.collider.onBegin = (_, other) => this.strike(other.node.getComponent(BattleRole));
    this.crashEffect.onComplete = () => this.scheduleOnce(() => vell.pool.put(this.node), REST);
  }

  /** `group` is its maker's: it hurts the others. */
  init(group: SensorGroup, damage: number, source: BattleRole, toughness: number): void {
    this.collider.group = group;
    this.targets.clear();
    this.value = fill(new DamageValue(damage), { source, toughness });
    this.crashEffect.play('animation');
  }

  private strike(role: BattleRole | null): void {
    if (!role?.isEnemy() || this.targets.has(role)) return;
    this.targets.add(role);
    role.hit(this.value);
    if (this.hitEffectName === '') return;
    const { x } = role.node.worldPosition;
    showEffect(this.hitEffectName, { x, y: this.node.worldPosition.y }, node => {
      node.scaleX = -Math.sign(this.node.scaleX);
    });
  }
}
