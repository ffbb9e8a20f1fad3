import type { BattleRole } from '#battle/BattleRole';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { Field } from '#battle/shots/Field';
import { BuffType } from '#battle/states/BuffType';
import type { SensorGroup } from '#engine/sensors/Sensor';
import { Puppet } from '#engine/skeleton/Puppet';
import { AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import { skill_buff_info } from '#tables/skill_buff_info';

/** A mire: the longer demons wade in it, the slower they get. */
export class TianBengDiLieItem extends Field.links({ anim: Puppet }) {
  private readonly slowed = new Map<EnemyRole, AdditionInfo>();
  /** What everybody in it suffers besides. */
  private weakness: AdditionInfo[] = [];

  init(group: SensorGroup, duration: number): void {
    this.lay(group, duration);
    this.weakness = [];
    const { Param0, Param1, Param2 } = skill_buff_info.row(BuffType.Muddy);
    const [pace, step, most] = [Param0, Param1, Param2].map(StringExtension.ToFloat);
    this.every(pace, () => this.refreshSlowEffect(step, most), { elapsed: pace });
    this.anim.play('rise');
    this.anim.playNext('animation', { loop: true });
  }

  enableDamage(interval: number, damage: number): void {
    this.hurt(interval, damage);
  }
  enablePoison(interval: number, chance: number, attack: number): void {
    this.poison(interval, chance, attack);
  }

  /** Takes these shares of attack speed and defence from whoever steps in from now on. */
  enableAttackSpeedAndDefenseDown(attackSpeed: number, defence: number): void {
    this.weakness = [
      new AdditionInfo(AdditionType.AttackSpeed, -attackSpeed),
      new AdditionInfo(AdditionType.Defense, -defence),
    ];
  }

  protected override onEnter(role: BattleRole): void {
    if (!role.isEnemy()) return;
    this.slowed.set(role, new AdditionInfo(AdditionType.Speed, 0));
    for (const info of this.weakness) role.addition(info);
    role.addEffect('muddy');
    role.addBuff(BuffType.Muddy);
  }

  protected override onLeave(role: BattleRole): void {
    if (role.isEnemy()) this.free(role);
  }

  private refreshSlowEffect(step: number, most: number): void {
    for (const [enemy, info] of this.slowed) {
      enemy.cancelAddition(info);
      info.ratio = Math.max(info.ratio - step, -most);
      enemy.addition(info);
    }
  }

  private free(enemy: EnemyRole): void {
    enemy.cancelAddition(this.slowed.get(enemy) ?? null);
    for (const info of this.weakness) enemy.cancelAddition(info);
    this.slowed.delete(enemy);
    enemy.cancelEffect('muddy');
    enemy.removeBuff(BuffType.Muddy);
  }

  protected override end(): void {
    vell.log.info('持续时间结束，回收');
    for (const enemy of [...this.slowed.keys()]) this.free(enemy);
    vell.pool.put(this.node);
  }
}
