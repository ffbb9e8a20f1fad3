import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { openScreen } from '#frame/screens/openScreen';
import { Const } from '#frame/types/Const';
import type { PetSkillData } from '#frame/types/PetInDetailData';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import type { pet_lv_info } from '#tables/pet_lv_info';
import { pet_tj_skill_info } from '#tables/pet_tj_skill_info';

/** One of the three skills of a pet; a tap tells more about it. */
export class PetSkillItem extends Component.links({
  bg: ButtonExt,
  icon: Sprite,
  skillQuality: Sprite,
  shade: Node,
  skillHint: Label,
  skillLevel: Label,
}) {
  petSkillData!: PetSkillData;
  /** The age of the pet decides how many of its skills it can use. */
  petLvInfo!: pet_lv_info;
  myIndex = 0;

  UpdateItem(skill: PetSkillData, age: pet_lv_info, index: number): void {
    this.petSkillData = skill;
    this.petLvInfo = age;
    this.myIndex = index;
    const { Skill_PZ, Icon } = pet_tj_skill_info.row(skill.skillId);
    this.skillQuality.picture = `${Const.Texture_Pet}cw_jnpz_${Skill_PZ}`;
    this.icon.picture = Const.Texture_PetSkillIcon + Icon;
    this.SetShadeState(this.isLocked);
    this.skillHint.text = text(`PetSkillItem_n_${index + 1}`);
    this.skillLevel.text = `Lv.${skill.skillLevel}`;
  }

  SetShadeState(isLocked: boolean): void {
    this.shade.active = isLocked;
  }

  get isLocked(): boolean {
    return this.petLvInfo.Skill <= this.myIndex;
  }

  override start(): void {
    this.bg.onClick(() => this.onClickBg());
  }

  onClickBg(): void {
    openScreen('UIPetSkill', screen => screen.UpdateItem(this));
  }
}
