import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import type { PetPassivitySkillData } from '#frame/types/PetInDetailData';
import { FormatTool } from '#frame/util/FormatTool';
import { percent } from '#frame/util/percent';
import { PetDataManager } from '#pets/PetDataManager';
import type { pet_star_info } from '#tables/pet_star_info';
import { pet_star_skill_info } from '#tables/pet_star_skill_info';

/** A place for a passive of a pet: what cultivation has brought, a question mark, or still a lock. */
export class PassivitySkillItem extends Component.links({
  bg: Sprite,
  skillQuality: Sprite,
  des: Label,
  question: Node,
  lock: Node,
  shade: Node,
}) {
  UpdateItem(passive: PetPassivitySkillData | undefined, { Hurdle }: pet_star_info, place: number): void {
    const isOpen = place < Hurdle;
    this.bg.picture = this.plate(passive?.skillQuality);
    this.skillQuality.picture = passive ? `${Const.Texture_Pet}cw_zi_${passive.skillQuality}` : '';
    this.question.active = !passive && isOpen;
    this.lock.active = this.shade.active = !passive && !isOpen;
    if (passive) this.des.text = passiveWords(passive);
    else this.des.text = isOpen ? '????????' : text('CultivateItem_r_1');
  }

  /** The picture behind a passive of some quality, or behind none. */
  protected plate(quality = 1): string {
    return `${Const.Texture_Pet}cw_pz_${quality}`;
  }
}

function passiveWords(passive: PetPassivitySkillData): string {
  const value = PetDataManager.getInstance().GetPetPassivitySkillAddByAttr(passive);
  const description = text(pet_star_skill_info.row(passive.skillId).Des);
  return FormatTool.FormatString(description, percent(value));
}
