import { DamageType } from '#battle/DamageType';
import type { HeroRole } from '#battle/hero/HeroRole';
import type { BulletInfo } from '#battle/shots/BulletInfo';
import type { BuffType } from '#battle/states/BuffType';
import { fill } from '#engine/fill';
import type { Point } from '#engine/Node';
import { ElementType } from '#frame/types/BattleInfo';
import { BuffParam, type HeroSkillData } from '#frame/types/effectValues';
import type { GameItemData } from '#frame/types/GameItemData';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import { type AbilityShot, HeroAbility } from '#skills/HeroAbility';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import type { daoism_info } from '#tables/daoism_info';
import { daoism_skill_info } from '#tables/daoism_skill_info';

type Value = 1 | 2 | 3 | 4;

/**
 * A spell of the hero. It is made when it is cast for the first time in a battle and stays for all later casts. Each quality that the
 * player has reached adds something to it; in `onInit` a spell lets them change its values, the lower ones first.
 */
export abstract class HeroSkillBase extends HeroAbility {
  skillData!: HeroSkillData;
  /** The player's record of the spell. */
  roleTaoistData!: GameItemData;
  private tiers = new Map<number, daoism_skill_info>();
  private onSkillEndCallback: (() => void) | null = null;

  init(values: HeroSkillData | null, hero: HeroRole): void {
    if (!values) {
      vell.log.error('技能信息不能为空');
      return;
    }
    this.role = hero;
    this.skillData = values;
    const spells = RoleTaoistMagicDataManager.getInstance();
    this.roleTaoistData = spells.GetTaoistMagicById(values.id) ?? spells.GenerateBaseTaoistMagicById(values.id)!;
    const tiers = daoism_skill_info.getAll().filter(row => row.Type === values.id);
    this.tiers = new Map(tiers.map(row => [row.Type_p, row]));
    this.onInit();
  }

  protected onInit(): void {}

  /** Begins a cast; true when it is to be paid. What comes later can't take that back. */
  abstract executeSkill(row: daoism_info | null): boolean;

  useSkill(row: daoism_info | null = null): boolean {
    return this.executeSkill(row);
  }

  setOnSkillEndCallback(onEnd: () => void): void {
    this.onSkillEndCallback = onEnd;
  }

  /** Ends everything that must not outlive the hero. */
  protected onSkillEnd(): void {
    this.onSkillEndCallback?.();
  }

  breakSkill(): void {
    if (this.role?.isDie) this.onSkillEndCallback = null;
    this.onSkillEnd();
  }

  // ---- for the spells ----------------------------------------------------------------------------------------------

  protected hasQuality(quality: number): boolean {
    return this.roleTaoistData.quality >= quality;
  }

  /** A value of a quality's effect, whether or not it has been reached; one that the table lacks has none. */
  protected tier(quality: number, value: Value = 1): number {
    const row = this.tiers.get(quality);
    if (!row) vell.log.warn(`没有找到道术品质效果，ID:${this.skillData.id}，品质:${quality}`);
    return StringExtension.ToFloat(row?.[`EffectParam${value}`]);
  }

  override shot(ratio: number, wishes: AbilityShot = {}): BulletInfo {
    return super.shot(ratio, { isSpell: true, damageType: DamageType.daoism, ...wishes });
  }

  /** The damage of a place that hurts: a share of his attack as it is now. */
  protected areaDamage(ratio: number): number {
    const { role } = this;
    return role.battleProperty.attack * role.getTotalDamageAddition(ratio, false, ElementType.None, true);
  }

  /** The state that spells of body and earth leave behind: stronger from quality 5 on, longer from 7 on. */
  protected giveState(type: BuffType): void {
    const stronger = this.hasQuality(5) ? fill(new BuffParam(), { Param1: this.tier(5) }) : null;
    this.role.addBuff(type, this.hasQuality(7) ? this.tier(7) : 0, stronger);
  }

  /** From where spells start: before his chest. */
  protected get hands(): Point {
    return { x: this.role.node.worldPosition.x, y: this.role.firingPos.worldPosition.y };
  }

  /** A point so far before his hands. */
  protected ahead(distance: number): Point {
    const { x, y } = this.hands;
    return { x: x + distance * this.role.forward, y };
  }

  protected override playSound(name = `daoism_${this.skillData.id}`): void {
    super.playSound(name);
  }
}
