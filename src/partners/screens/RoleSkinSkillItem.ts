import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { openScreen } from '#frame/screens/openScreen';
import { Const } from '#frame/types/Const';
import type { SkinSkillData } from '#frame/types/SkinData';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { skin_skill_info } from '#tables/skin_skill_info';

/** The skill of a partner that can be raised; a tap leads to where that is done. */
export class RoleSkinSkillItem extends Component.links({
  bg: ButtonExt,
  icon: Sprite,
  shade1: Node,
  skillLevel: Label,
  skillDes: Label,
}) {
  skinSkillData!: SkinSkillData;

  UpdateItem(skill: SkinSkillData): void {
    const { Icon, LockText } = skin_skill_info.row(skill.skillId);
    this.skinSkillData = skill;
    this.icon.picture = Const.Texture_Skin_SkinSkill + Icon;
    this.shade1.active = !skill.isActivated;
    this.skillLevel.text = `Lv.${skill.skillLevel}`;
    this.skillDes.text = skill.isActivated ? '' : text(LockText);
  }

  override start(): void {
    this.bg.onClick(() => openScreen('UISkinSkill', screen => screen.UpdateItem(this)));
  }
}
