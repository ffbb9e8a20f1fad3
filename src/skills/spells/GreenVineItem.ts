import { happens } from '#battle/happens';
import { Field } from '#battle/shots/Field';
import { BuffType } from '#battle/states/BuffType';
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

  grow(): void {
    this.anim.play('grow');
    this.anim.playNext('sway', { loop: true });
  }

  /** Everybody in it is held at once, and again every `interval` seconds. */
  entangle(interval: number): void {
    const hold = (inside: ReturnType<GreenVineItem['inside']>) => {
      vell.audio.playEffect(`${Const.Audios}daoism_8_sx`);
      for (const role of inside) if (role.isEnemy()) role.addBuff(BuffType.RoleEntangle);
    };
    this.every(interval, hold, { elapsed: interval, waits: true });
  }

  /** Each second everybody in it may be poisoned. */
  enablePoison(chance: number, attack: number): void {
    this.every(1, inside => {
      for (const role of inside) {
        if (role.isEnemy() && happens(chance)) role.addBuff(BuffType.RolePoison, 0, null, attack);
      }
    });
  }

  protected override end(): void {
    this.anim.play('wither');
  }
}
