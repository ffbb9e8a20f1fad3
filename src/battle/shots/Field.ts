import { BattleRole } from '#battle/BattleRole';
import { happens } from '#battle/happens';
import { BuffType } from '#battle/states/BuffType';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { Sensor, type SensorGroup } from '#engine/sensors/Sensor';

/** Seconds until it hurts for the first time: with none, it would hurt once more as it ends. */
const FIRST = 0.02;

interface Beat {
  interval: number;
  /** Since it last came. */
  elapsed: number;
  /** It does not pass over an empty place but waits for the next one to come in. */
  waits: boolean;
  act: (inside: BattleRole[]) => void;
}

/** A place that does something to whoever stands in it, again and again, until its time is over. */
export abstract class Field extends Component.links({ collider: Sensor }) {
  private lifeTime = 0;
  private duration = 0;
  private isEnding = false;
  private beats: Beat[] = [];
  private readonly targets = new Set<Node>();

  override onLoad(): void {
    this.collider.onBegin = (_, { node }) => {
      this.targets.add(node);
      const role = node.getComponent(BattleRole);
      if (role) this.onEnter(role);
    };
    this.collider.onEnd = (_, { node }) => {
      this.targets.delete(node);
      const role = node.getComponent(BattleRole);
      if (role) this.onLeave(role);
    };
  }

  protected onEnter(_role: BattleRole): void {}
  protected onLeave(_role: BattleRole): void {}

  /** `group` is its maker's: it does something to the others. */
  protected lay(group: SensorGroup, duration: number): void {
    this.collider.group = group;
    this.targets.clear();
    this.duration = duration;
    this.lifeTime = 0;
    this.isEnding = false;
    this.beats = [];
  }

  /** Everybody in it, past all defence. */
  protected hurt(interval: number, damage: number): void {
    this.every(interval, inside => inside.forEach(role => role.hitDamage(damage)), { elapsed: interval - FIRST });
  }
  /** Perhaps; how badly grows with `attack`. */
  protected poison(interval: number, chance: number, attack: number): void {
    const act = (inside: BattleRole[]) => {
      for (const role of inside) {
        if (role.isEnemy() && happens(chance)) role.addBuff(BuffType.RolePoison, 0, null, attack);
      }
    };
    this.every(interval, act, { elapsed: interval - FIRST });
  }

  /** Its time is over: shows its end and goes back to the pool. */
  protected abstract end(): void;

  protected every(interval: number, act: Beat['act'], { elapsed = 0, waits = false } = {}): void {
    this.beats.push({ interval, act, elapsed, waits });
  }

  override update(dt: number): void {
    this.lifeTime += dt;
    if (this.isEnding) return;
    if (this.lifeTime >= this.duration) {
      this.isEnding = true;
      this.end();
      return;
    }
    for (const beat of this.beats) {
      beat.elapsed += dt;
      if (beat.elapsed < beat.interval) continue;
      const inside = this.inside();
      if (beat.waits && inside.length === 0) continue;
      beat.elapsed = beat.waits ? 0 : beat.elapsed - beat.interval;
      beat.act(inside);
    }
  }

  protected inside(): BattleRole[] {
    return [...this.targets].flatMap(node => node.getComponent(BattleRole) ?? []);
  }
}
