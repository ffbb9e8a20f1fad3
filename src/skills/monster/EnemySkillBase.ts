import { BattleManager } from '#battle/BattleManager';
import type { BattleRole } from '#battle/BattleRole';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { happens } from '#battle/happens';
import type { HeroRole } from '#battle/hero/HeroRole';
import type { MovementSound } from '#battle/MovementSound';
import { BuffType } from '#battle/states/BuffType';
import { MonsterSoundType } from '#frame/types/battleKinds';
import { Const } from '#frame/types/Const';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import type { monster_skill_info } from '#tables/monster_skill_info';
import { SkillTriggerType } from './SkillTriggerType';

/** The five values of a demon's skill; each reads them in its own way. */
export class SkillData {
  param1 = 0;
  param2 = 0;
  param3 = 0;
  param4 = 0;
  param5 = 0;
}

/** A skill of one demon, for one of its lives. The demon tries it whenever it could be used. */
export abstract class EnemySkillBase {
  skillData = new SkillData();
  /** Seconds between two uses; 0 for once in a life. */
  triggerTime = 0;
  triggerType = SkillTriggerType.OnApproachTarget;
  /** How far it reaches, for those used on the approach. */
  skillRange = 0;
  enemy!: EnemyRole;
  protected isCooling = false;
  private isInitCD = false;
  private onSkillEndCallback: (() => void) | null = null;

  init(row: monster_skill_info | null, enemy: EnemyRole): void {
    if (!row) {
      vell.log.error('技能信息不能为空');
      return;
    }
    this.enemy = enemy;
    for (const n of [1, 2, 3, 4, 5] as const) this.skillData[`param${n}`] = StringExtension.ToFloat(row[`Param${n}`]);
    this.triggerTime = row.CD / 1000;
    this.triggerType = row.Touch;
    this.isInitCD = row.InitCD === 1;
    this.skillRange = row.Skill_fd;
    this.isCooling = false;
    this.onInit();
  }

  protected onInit(): void {}

  setOnSkillEndCallback(onEnd: () => void): void {
    this.onSkillEndCallback = onEnd;
  }

  /** Uses the skill if this is its moment. It cools down even when it finds nothing to do and answers false. */
  trigger(type: SkillTriggerType): boolean {
    if (type !== this.triggerType || this.isCooling) return false;
    if (type === SkillTriggerType.OnApproachTarget && !this.reachesTarget()) return false;
    this.startCD();
    return this.executeSkill();
  }

  /** Answers whether the demon is busy with it now. Then it does nothing else until the skill calls `onSkillEnd()`. */
  protected abstract executeSkill(): boolean;

  startCD(): void {
    if (this.isCooling) return;
    this.isCooling = true;
    if (this.triggerTime > 0) this.enemy.scheduleOnce(() => (this.isCooling = false), this.triggerTime);
  }

  /** The demon has its target within reach for the first time: some skills have to be waited for. */
  updateCD(): void {
    if (this.isInitCD) this.startCD();
  }

  /** Whoever holds effects, modifiers or shots lets them go here; also called while the skill does not run. */
  onSkillEnd(): void {
    this.onSkillEndCallback?.();
  }

  breakSkill(): void {
    if (this.enemy.isDie) this.onSkillEndCallback = null;
    this.onSkillEnd();
  }

  // ---- what most skills do -----------------------------------------------------------------------------------------

  /** Whom it is used on: the demon's target, or the hero. */
  protected get prey(): BattleRole | null {
    return this.enemy.targetRole ?? this.hero;
  }
  get hero(): HeroRole | null {
    return BattleManager.instance.level?.heroRole ?? null;
  }

  /** The demon stops and turns to its target. */
  protected takeAim(): void {
    const { enemy } = this;
    enemy.mover.stop();
    if (enemy.targetRole) enemy.faceTarget(enemy.targetRole.node.worldPosition);
  }

  /** The hero may see stars when it hits him. */
  protected mayStun(target: BattleRole, chance: number): void {
    if (target === this.hero && happens(chance)) this.hero.addBuff(BuffType.Dizziness);
  }

  /** The sound of its movement, which has just begun; `delay`: seconds of that before it. */
  protected skillSound(delay = 0): MovementSound | null {
    return this.enemy.anim.sound(this.enemy.getAudioByID(MonsterSoundType.Skill), delay);
  }
  protected sound(name: string): number | null {
    return name === '' ? null : vell.audio.playEffect(Const.Audios + name);
  }

  private reachesTarget(): boolean {
    const { enemy, skillRange } = this;
    if (!enemy.targetRole || skillRange <= 0) return false;
    return Math.abs(enemy.node.worldPosition.x - enemy.targetRole.node.worldPosition.x) <= skillRange;
  }
}
