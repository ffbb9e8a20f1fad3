import type { PetRole } from '#battle/pet/PetRole';
import type { ElementType } from '#frame/types/BattleInfo';
import { Const } from '#frame/types/Const';
import type { PetSkillParam } from '#frame/types/effectValues';
import { vell } from '#frame/vell';
import type { pet_tj_skill_info } from '#tables/pet_tj_skill_info';
import type { Mark } from './marks';
import { PetSkillTriggerType } from './PetSkillTriggerType';

/** What a pet does at each hit of its skill's movement. `values` are those after the cooldown, and mean something else for each. */
export type PetSkill = (skill: PetSkillBase, values: readonly number[]) => void;

interface Blow {
  /** Heard at once. */
  sound?: string;
  /** What it does to a demon besides the damage. */
  leaves?: Mark;
}

interface Shot extends Blow {
  /** Heard where it hits. */
  hitSound?: string;
  /** Demons that it passes through. */
  through?: number;
  /** How far from its usual height it may start. */
  spread?: number;
  /** Seconds in which it grows before it flies. */
  grows?: number;
}

interface Bite extends Blow {
  /** Its number looks like those of plain bites. */
  isPetDamage?: boolean;
}

/** The battle skill of the pet. The first use, too, waits for a full cooldown. */
export class PetSkillBase {
  skillData!: PetSkillParam;
  /** Seconds between two uses. */
  triggerTime = 0;
  triggerType = PetSkillTriggerType.OnApproachTarget;
  role!: PetRole;
  private prefab = '';
  private isCooling = false;
  private onSkillEndCallback: (() => void) | null = null;

  constructor(private readonly act: PetSkill) {}

  init(row: pet_tj_skill_info | null, values: PetSkillParam, pet: PetRole): void {
    if (!row) {
      vell.log.error('技能信息不能为空');
      return;
    }
    this.role = pet;
    this.skillData = values;
    this.triggerTime = row.Param1;
    this.triggerType = row.TriggerType;
    this.prefab = `bullet_petSkill_${row.Type_Battle_Skill}`;
    this.onInit();
    this.startCD();
  }

  protected onInit(): void {}

  setOnSkillEndCallback(onEnd: () => void): void {
    this.onSkillEndCallback = onEnd;
  }

  trigger(type: PetSkillTriggerType): boolean {
    if (type !== this.triggerType || this.isCooling) return false;
    this.startCD();
    this.executeSkill();
    return true;
  }

  private executeSkill(): void {
    const { effectValue2, effectValue3, effectValue4 } = this.skillData;
    const values = [effectValue2, effectValue3, effectValue4];
    this.role.anim.skill(
      () => this.onSkillEnd(),
      () => this.act(this, values),
      false,
      hits => this.role.setAttackCount(hits),
    );
  }

  onSkillEnd(): void {
    this.onSkillEndCallback?.();
  }

  breakSkill(): void {
    if (this.role.isDie) this.onSkillEndCallback = null;
    this.onSkillEnd();
  }

  private startCD(): void {
    this.isCooling = true;
    if (this.triggerTime > 0) this.role.scheduleOnce(() => (this.isCooling = false), this.triggerTime);
  }

  // ---- what the skills are made of ---------------------------------------------------------------------------------

  sound(name: string): void {
    vell.audio.playEffect(Const.Audios + name);
  }

  /** Sends its own kind of shot, with a share of the pet's attack; several hits of one movement divide it. */
  shoot(share: number, element: ElementType, shot: Shot): void {
    const { role, prefab } = this;
    const { sound, hitSound = '', through = 0, spread = 0, grows, leaves } = shot;
    const { x, y } = role.getFiringPos();
    if (sound) this.sound(sound);
    void role.firebullet(role.targetRole?.getColliderCenterWorldPos() ?? null, share, prefab, {
      hitSound,
      grows,
      bulletPenetrations: through,
      damageAttribute: element,
      from: { x, y: y + spread * (2 * vell.random.fraction() - 1) },
      onDamage: (_, target) => {
        if (target.isEnemy()) leaves?.(target, this);
      },
    });
  }

  /** Strikes from close by, if its target is still there. */
  strike(share: number, damageAttribute: ElementType, { sound, leaves, isPetDamage = false }: Bite): void {
    const { role } = this;
    const { targetRole } = role;
    if (!targetRole || role.computeDistanceToTarget(targetRole) > role.battleRange) return;
    role.harmTarget(targetRole, { finalDamageRatio: share, damageAttribute, isPetDamage });
    if (sound) this.sound(sound);
    leaves?.(targetRole, this);
  }
}
