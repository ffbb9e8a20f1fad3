import type { HeroRole } from '../../battle/hero/HeroRole';
import { Component } from '../../engine/Component';
import { StringExtension } from '../../frame/util/StringExtension';
import type { genius_wq_info } from '../../tables/genius_wq_info';

/** The strong form of a weapon's attack. The hero makes one for each weapon that he wears; it runs in place of an attack. */
export abstract class ChargeAttackSkillBace extends Component {
  role!: HeroRole;
  /** `Param1` to `Param5` of its row; each weapon reads them in its own way. */
  protected params: readonly number[] = [];
  private onEnd: (() => void) | null = null;

  init(row: genius_wq_info, hero: HeroRole): void {
    this.role = hero;
    this.params = [row.Param1, row.Param2, row.Param3, row.Param4, row.Param5].map(StringExtension.ToFloat);
  }

  trigger(onEnd: () => void): void {
    this.onEnd = onEnd;
    this.executeSkill();
  }

  protected abstract executeSkill(): void;

  /** The movement is over. */
  protected onSkillEnd(): void {
    this.onEnd?.();
  }
}
