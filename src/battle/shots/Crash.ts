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

/** A sweep that strikes each demon it touches once, for some seconds or for one movement. */
export class Crash extends Component.links({ collider: Sensor, crashEffect: Puppet }) {
  animName = 'animation';
  hitEffectName = '';
  private readonly targets = new Set<BattleRole>();
  private value = new DamageValue();

  override onLoad(): void {
    this.collider.onBegin = (_, other) => this.strike(other.node.getComponent(BattleRole));
  }

  /** `group` is its maker's: it hurts the others. A `duration` below 0 is that of its movement. */
  init(group: SensorGroup, damage: number, duration = -1, source: BattleRole | null = null, toughness = 0): void {
    this.collider.group = group;
    this.targets.clear();
    this.value = fill(new DamageValue(damage), { source, toughness });
    const isOnce = duration < 0;
    this.crashEffect.onComplete = isOnce ? () => this.scheduleOnce(this.recycle, REST) : null;
    this.crashEffect.play(this.animName, { loop: !isOnce });
    if (!isOnce) this.scheduleOnce(this.recycle, duration);
  }

  readonly recycle = (): void => vell.pool.put(this.node);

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
