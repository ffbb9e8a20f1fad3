import { happens } from '#battle/happens';
import type { HeroRole } from '#battle/hero/HeroRole';
import type { Point } from '#engine/Node';
import type { RoleSkinSkillEffectValue } from '#frame/types/effectValues';
import { vell } from '#frame/vell';
import { Countdown } from '#skills/Countdown';
import { PassiveAbility } from '#skills/PassiveAbility';
import { skin_skill_info } from '#tables/skin_skill_info';

/** What a skill does: it hangs itself on the moments of the hero's fight, once. `values` mean something else for each. */
export type PartnerSkill = (skill: SkinSkillBace, values: readonly number[]) => void;

/** A skill that the partner brings into battle. */
export class SkinSkillBace extends PassiveAbility {
  skinInfo!: skin_skill_info;
  /** Its values at its level, as its icon explains them. */
  skillData!: RoleSkinSkillEffectValue;
  private readonly cooldown = new Countdown();

  init(hero: HeroRole, values: RoleSkinSkillEffectValue, begin: PartnerSkill): void {
    this.role = hero;
    this.skinInfo = skin_skill_info.row(values.skillId);
    this.skillData = values;
    const { effectValue0, effectValue1, effectValue2, effectValue3 } = values;
    begin(this, [effectValue0, effectValue1, effectValue2, effectValue3]);
  }

  /** Some have to rest after they have acted. */
  rest(seconds: number): void {
    this.cooldown.start(seconds);
  }

  /** Draws whether it acts, unless it rests. */
  acts(chance: number): boolean {
    return !this.cooldown.isRunning && happens(chance);
  }

  override update(dt: number): void {
    if (this.cooldown.isRunning) this.cooldown.pass(dt, this.buffItem);
  }

  /** Somewhere behind the hero and over his head: from there his helpers shoot. */
  behind(): Point {
    const { x, y } = this.role.node.worldPosition;
    const { random } = vell;
    return { x: x - random.getRandomInt(50, 151) * this.role.forward, y: y + random.getRandomInt(150, 301) };
  }
}
