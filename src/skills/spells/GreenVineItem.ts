import type { BattleRole } from '#battle/BattleRole';
import { Field } from '#battle/shots/Field';
import { BuffType } from '#battle/states/BuffType';
import type { SensorGroup } from '#engine/sensors/Sensor';
import { Puppet } from '#engine/skeleton/Puppet';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';

/** A thicket of vines that holds whoever steps into it. */
export class GreenVineItem extends Field.links({ anim: Puppet }) {
  override onLoad(): void {
    super.onLoad();
    this.anim.onComplete = name => {
      if (name === 'wither') vell.pool.put(this.node);
    };
  }

  /** It hurts every `interval` seconds, and holds everybody in it at once and again every `hold` seconds. */
  init(group: SensorGroup, damage: number, duration: number, interval: number, hold: number): void {
    this.lay(group, duration);
    this.hurt(interval, damage);
    this.every(hold, inside => this.entangle(inside), { elapsed: hold, waits: true });
    this.anim.play('grow');
    this.anim.playNext('sway', { loop: true });
  }

  private entangle(inside: BattleRole[]): void {
    vell.audio.playEffect(`${Const.Audios}daoism_8_sx`);
    for (const role of inside) if (role.isEnemy()) role.addBuff(BuffType.RoleEntangle);
  }

  /** Each time that it hurts it may poison, too. */
  enablePoison(chance: number, attack: number): void {
    this.poison(1, chance, attack);
  }

  protected override end(): void {
    this.anim.play('wither');
  }
}
