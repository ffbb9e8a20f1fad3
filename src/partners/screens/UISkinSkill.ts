import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { held } from '#items/props';
import { amountWords } from '#items/wallet/amountWords';
import { levelUpPartnerSkill, resetPartnerSkill } from '#partners/partners';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { skin_skill_info } from '#tables/skin_skill_info';
import { skillWords } from './partnerWords';
import { RoleSkinSkillItem } from './RoleSkinSkillItem';

const VALUE = '#8a4a00';

/** The skill of a partner, raised for skill books. */
export class UISkinSkill extends Component.links({
  bg: ButtonExt,
  skillName: Label,
  roleSkinSkillItem: RoleSkinSkillItem,
  des: Label,
  /** Seen until the partner has joined, and from then on. */
  lock: Node,
  lockHint: Label,
  unLock: Node,
  materialsCount: Label,
  levelUp: ButtonExt,
  reset: ButtonExt,
  cheer: Puppet,
}) {
  /** Where the player has found the skill. */
  private cell!: RoleSkinSkillItem;

  UpdateItem(cell: RoleSkinSkillItem): void {
    this.cell = cell;
    const skill = cell.skinSkillData;
    const row = skin_skill_info.row(skill.skillId);
    for (const shown of [cell, this.roleSkinSkillItem]) shown.UpdateItem(skill);
    this.skillName.text = text(row.Name2);
    this.des.text = skillWords(skill, VALUE, skill.isActivated && skill.skillLevel < row.LV_Max);
    this.lock.active = !skill.isActivated;
    this.unLock.active = skill.isActivated;
    this.lockHint.text = text(row.LockText);
    const price = RoleSkinDataManager.getInstance().GetLevelUpSkinSkillCostCount(row, skill);
    this.materialsCount.text = amountWords(held(PropId.SkillBook), price);
  }

  override start(): void {
    const refresh = () => this.UpdateItem(this.cell);
    this.bg.onClick(() => vell.gui.remove(UIID.UISkinSkill));
    // A tap on it would open what is open already.
    this.roleSkinSkillItem.bg.interactable = false;
    this.levelUp.onClick(() => {
      if (!levelUpPartnerSkill(this.cell.skinSkillData, refresh)) return;
      vell.audio.playEffect(`${Const.Audios}skill`);
      this.cheer.play('burst');
      refresh();
    });
    this.reset.onClick(() => resetPartnerSkill(this.cell.skinSkillData, refresh));
  }
}
