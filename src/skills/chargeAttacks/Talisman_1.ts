import { Explode } from '#battle/shots/Explode';
import { ArtifactCharge } from './ArtifactCharge';

/** Both papers become one fire. */
export class Talisman_1 extends ArtifactCharge {
  protected readonly sound = 'tailsman_2';

  protected override executeSkill(): void {
    const [direct, , splash, , hitRepel] = this.params;
    const { role } = this;
    const addition = role.getRangedAttackAddition(true);
    this.gather('attack_tailsman_2', aim =>
      role.firebullet(aim, addition, 'bullet_hero_tailsman_2', {
        isCharge: true,
        canExecute: true,
        hitRepel,
        hitSound: 'tailsman_2_jz',
        onSpawned: fire => fire instanceof Explode && fire.setDamageRatio(direct, splash),
      }),
    );
  }
}
