import { text } from '#frame/language/text';
import type { PetSkillData } from '#frame/types/PetInDetailData';
import { FormatTool } from '#frame/util/FormatTool';
import { percent } from '#frame/util/percent';
import { PetDataManager } from '#pets/PetDataManager';
import { pet_tj_skill_info } from '#tables/pet_tj_skill_info';

/** What a skill of a pet does at its level, for paper. */
export function petSkillWords(skill: PetSkillData): string {
  const row = pet_tj_skill_info.row(skill.skillId);
  const values = PetDataManager.getInstance().GetPetSkillDamageByAttr(skill);
  const words = [
    amount(values.effectValue1!, row.Param1, row.Des_UP_1),
    amount(values.effectValue2!, row.Param2, row.Des_UP_2),
    amount(values.effectValue3!, row.Param3, row.Des_UP_3),
    values.effectValue4,
  ];
  const marked = words.map(word => `<color=#DD3838>${word}</color>`);
  return FormatTool.FormatString(text(row.Des), ...marked);
}

/** A share stays one on the levels where it is a whole number: what begins or grows with a fraction is no count and no time. */
function amount(value: number, first: number, growth: number): string {
  const isShare = !Number.isInteger(first) || !Number.isInteger(growth);
  return isShare ? percent(value) : String(value);
}
