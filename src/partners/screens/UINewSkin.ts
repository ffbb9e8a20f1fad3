import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import type { Partner } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { qualityBadge } from '#items/icons';
import { skin_info } from '#tables/skin_info';
import { skin_skill_info } from '#tables/skin_skill_info';
import { PartnerPlace } from './PartnerPlace';
import { skillWords } from './partnerWords';

const VALUE = '#ffb35a';

/** A new partner introduces himself. */
export class UINewSkin extends Component.links({
  bg: ButtonExt,
  rolePos: PartnerPlace,
  roleName: Label,
  roleQuality: Sprite,
  skillIcon: Sprite,
  skillLevel: Label,
  skillDes: Label,
}) {
  private action: (() => void) | null = null;

  override onEnable(): void {
    vell.gui.clearToasts();
  }

  // ---- the opener says in this order who has come, and what happens when he has been looked at ----------------------

  UpdateItem({ id, skinData }: Partner): void {
    vell.audio.playEffect(`${Const.Audios}new`);
    const row = skin_info.get(id);
    if (!row) {
      vell.log.error(`皮肤表中没有该皮肤id${id}`);
      return;
    }
    this.roleName.text = text(row.Name);
    this.roleQuality.picture = qualityBadge(row.Type);
    this.rolePos.showPartner(id);

    const [skill] = skinData.skinSkillDataList;
    const skillRow = skin_skill_info.get(skill.skillId);
    if (!skillRow) {
      vell.log.error(`皮肤技能表中没有该技能id${skill.skillId}`);
      return;
    }
    this.skillIcon.picture = Const.Texture_Skin_SkinSkill + skillRow.Icon;
    this.skillLevel.text = `Lv.${skill.skillLevel}`;
    this.skillDes.text = skillWords(skill, VALUE);
  }

  setClickAction(action: (() => void) | null): void {
    this.action = action;
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
  }

  Hide(): void {
    const { action } = this;
    this.action = null;
    this.rolePos.clear();
    action?.();
    vell.gui.remove(UIID.UINewSkin);
  }
}
