import { happens } from '#battle/happens';
import type { HeroRole } from '#battle/hero/HeroRole';
import { BulletInfo } from '#battle/shots/BulletInfo';
import { Component } from '#engine/Component';
import { fill } from '#engine/fill';
import { ElementType } from '#frame/types/BattleInfo';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';

/** What can be special about an ability's shot. */
export interface AbilityShot extends Partial<BulletInfo> {
  /** Whose damage bonus counts; the shot itself has no element. */
  element?: ElementType;
  isSpell?: boolean;
}

/** Something that the hero can do besides fighting with his weapons. It lives on his node for one battle. */
export abstract class HeroAbility extends Component {
  role!: HeroRole;

  /** A shot that does a share of his attack, whatever weapon he holds. */
  shot(ratio: number, { element = ElementType.None, isSpell, ...wishes }: AbilityShot = {}): BulletInfo {
    const { attack, crit } = this.role.battleProperty;
    const isCritical = wishes.isCritical ?? happens(crit);
    const damageCorrection = this.role.getTotalDamageAddition(ratio, isCritical, element, isSpell);
    return fill(new BulletInfo(attack, 800, this.role.bulletRange), { damageCorrection, isCritical }, wishes);
  }

  protected playSound(name: string): void {
    vell.audio.playEffect(Const.Audios + name);
  }
}
