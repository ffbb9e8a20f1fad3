import type { BuffIcon } from '#battle/BuffIcon';
import { happens } from '#battle/happens';
import { GeniusSkillBase } from './GeniusSkillBase';

/** A few times a battle a heavy hit does nothing to him; its icon shows how many are left. */
export class DamageImmunityOnThreshold extends GeniusSkillBase {
  private count = 0;

  protected override onInit(): void {
    this.count = this.skillData.effectValue3;
    this.role.setHitCallback(damage => this.takesAway(damage));
  }

  override setBuffItem(item: BuffIcon): void {
    super.setBuffItem(item);
    this.show();
  }

  private takesAway(damage: number): boolean {
    const { effectValue1, effectValue2 } = this.skillData;
    const isHeavy = damage > 0 && damage / this.role.maxHp >= effectValue1;
    if (this.count <= 0 || !isHeavy || !happens(effectValue2)) return false;
    this.count--;
    this.show();
    return true;
  }

  private show(): void {
    if (this.count > 0) this.buffItem?.udpateText(`${this.count}`);
    else this.buffItem?.hide();
  }
}
