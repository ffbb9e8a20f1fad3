import type { PetRole } from '../../battle/PetRole';
import type { PetSkillParam } from '../../frame/types/effectValues';
import { vell } from '../../frame/vell';
import type { pet_tj_skill_info } from '../../tables/pet_tj_skill_info';
import { SkillTriggerType } from '../monster/SkillTriggerType';

/** The battle skill of the pet. The first use, too, waits for a full cooldown. */
export abstract class PetSkillBase {
  skillData!: PetSkillParam;
  /** Seconds between two uses. */
  triggerTime = 0;
  triggerType = SkillTriggerType.OnApproachTarget;
  role!: PetRole;
  private isCooling = false;
  private onEnd: (() => void) | null = null;

  init(row: pet_tj_skill_info | null, values: PetSkillParam, pet: PetRole): void {
    if (!row) {
      vell.log.error('技能信息不能为空');
      return;
    }
    this.role = pet;
    this.skillData = values;
    this.triggerTime = row.Param1;
    this.triggerType = row.TriggerType;
    this.startCD();
  }

  setOnSkillEndCallback(onEnd: () => void): void {
    this.onEnd = onEnd;
  }

  trigger(type: SkillTriggerType): boolean {
    if (type !== this.triggerType || this.isCooling) return false;
    this.startCD();
    return this.executeSkill();
  }

  protected abstract executeSkill(): boolean;

  /** Its movement is over. */
  protected onSkillEnd(): void {
    this.onEnd?.();
  }

  breakSkill(): void {
    if (this.role.isDie) this.onEnd = null;
    this.onSkillEnd();
  }

  private startCD(): void {
    this.isCooling = true;
    if (this.triggerTime > 0) this.role.scheduleOnce(() => (this.isCooling = false), this.triggerTime);
  }
}
