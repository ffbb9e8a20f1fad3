import type { BattleRole } from '../../battle/BattleRole';
import { BuffType } from '../../battle/effects/BuffType';
import type { EnemyRole } from '../../battle/enemies/EnemyRole';
import { Field } from '../../battle/shots/Field';
import type { SensorGroup } from '../../engine/sensors/Sensor';
import { Puppet } from '../../engine/skeleton/Puppet';
import { AdditionInfo, AdditionType } from '../../frame/types/AdditionInfo';
import { StringExtension } from '../../frame/util/StringExtension';
import { vell } from '../../frame/vell';
import { skill_buff_info } from '../../tables/skill_buff_info';

/** A mire: the longer demons wade in it, the slower they get. */
export class TianBengDiLieItem extends Field.links({ anim: Puppet }) {
  private readonly slowed = new Map<EnemyRole, AdditionInfo>();

  override init(group: SensorGroup, damage: number, seconds: number, interval = 1): void {
    super.init(group, damage, seconds, interval);
    const { Param0, Param1, Param2 } = skill_buff_info.get(BuffType.Muddy)!;
    const [pace, step, most] = [Param0, Param1, Param2].map(StringExtension.ToFloat);
    this.every(pace, () => this.slowDown(step, most), { elapsed: pace });
    this.anim.play('rise');
    this.anim.playNext('animation', { loop: true });
  }

  protected override onEnter(role: BattleRole): void {
    if (!role.isEnemy()) return;
    this.slowed.set(role, new AdditionInfo(AdditionType.Speed, 0));
    role.addEffect('muddy');
    role.addBuff(BuffType.Muddy);
  }

  protected override onLeave(role: BattleRole): void {
    if (role.isEnemy()) this.free(role);
  }

  private slowDown(step: number, most: number): void {
    for (const [enemy, info] of this.slowed) {
      enemy.cancelAddition(info);
      info.ratio = Math.max(info.ratio - step, -most);
      enemy.addition(info);
    }
  }

  private free(enemy: EnemyRole): void {
    enemy.cancelAddition(this.slowed.get(enemy) ?? null);
    this.slowed.delete(enemy);
    enemy.cancelEffect('muddy');
    enemy.removeBuff(BuffType.Muddy);
  }

  protected override end(): void {
    for (const enemy of [...this.slowed.keys()]) this.free(enemy);
    vell.pool.put(this.node);
  }
}
