import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { flash } from '#frame/widgets/flash';
import { propIcon } from '#items/icons';
import { held } from '#items/props';
import { amountWords } from '#items/wallet/amountWords';
import { booksFor, levelUpPetSkill, resetPetSkill } from '#pets/raising';
import { pet_lv_info } from '#tables/pet_lv_info';
import { pet_tj_skill_info } from '#tables/pet_tj_skill_info';
import { prop_dj_info } from '#tables/prop_dj_info';
import { PetSkillItem } from './PetSkillItem';
import { petSkillWords } from './petSkillWords';

/** A skill of a pet: what it does, and the books that make it better. */
export class UIPetSkill extends Component.links({
  bg: ButtonExt,
  skillName: Label,
  petSkillItem: PetSkillItem,
  desc: Label,
  levelUpEffect: Puppet,

  /** One of the two is seen: young pets can't use all their skills. */
  lock: Node,
  lockHint: Label,
  unLock: Node,

  price: Node,
  materials: Sprite,
  materialsCount: Label,
  levelUp: ButtonExt,
  reset: ButtonExt,
}) {
  /** Where the player has found the skill. */
  private ui!: PetSkillItem;

  UpdateItem(row: PetSkillItem): void {
    this.ui = row;
    this.levelUpEffect.node.active = false;
    this.refresh();
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
    // A tap on it would open what is open already.
    this.petSkillItem.bg.interactable = false;
    this.levelUp.onClick(() => this.OnClickLevelUp());
    this.reset.onClick(() => this.OnClickReset());
  }

  OnClickLevelUp(): void {
    if (!levelUpPetSkill(this.ui.petSkillData, () => this.refresh())) return;
    vell.audio.playEffect(`${Const.Audios}skill`);
    this.refresh();
    this.PlayLevelUpEffect();
  }

  OnClickReset(): void {
    resetPetSkill(this.ui.petSkillData, () => this.refresh());
  }

  Hide(): void {
    vell.gui.remove(UIID.UIPetSkill);
  }

  private PlayLevelUpEffect(): void {
    vell.audio.playEffect(`${Const.Audios}level`);
    flash(this.levelUpEffect);
  }

  private refresh(): void {
    const { petSkillData: skill, petLvInfo, myIndex } = this.ui;
    const row = pet_tj_skill_info.row(skill.skillId);
    this.skillName.text = text(row.Name);
    for (const item of [this.ui, this.petSkillItem]) item.UpdateItem(skill, petLvInfo, myIndex);
    this.petSkillItem.skillLevel.text = phrase(text('UIPetSkill_n_1'), skill.skillLevel);
    this.desc.text = petSkillWords(skill, !this.ui.isLocked && skill.skillLevel < row.Des_UP_max);

    const { isLocked } = this.ui;
    this.lock.active = isLocked;
    this.unLock.active = !isLocked;
    const grown = pet_lv_info.getAll().find(({ Skill }) => Skill === myIndex + 1)!;
    this.lockHint.text = phrase(text('UIPetSkill_n_2'), text(grown.Stage), text('UIPetSkill_n_3'));

    const { prop } = booksFor(row);
    this.price.active = skill.skillLevel < row.Des_UP_max;
    this.materials.picture = propIcon(prop_dj_info.row(prop));
    this.materialsCount.text = amountWords(held(prop), row.Des_UP_use);
  }
}
