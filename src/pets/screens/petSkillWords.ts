import { text } from '#frame/language/text';
import type { PetSkillData } from '#frame/types/PetInDetailData';
import { FormatTool } from '#frame/util/FormatTool';
import { gainWords } from '#frame/util/gainWords';
import { percent } from '#frame/util/percent';
import { PetDataManager } from '#pets/PetDataManager';
import { pet_tj_skill_info } from '#tables/pet_tj_skill_info';

/** What a skill of a pet does at its level, for paper; `showsGain` adds what the next level brings. */
export function petSkillWords(skill: PetSkillData, showsGain = false): string {
  const row = pet_tj_skill_info.row(skill.skillId);
  const { effectValue1, effectValue2, effectValue3, effectValue4 } =
    PetDataManager.getInstance().GetPetSkillDamageByAttr(skill);
  const amount = (value: number, first: number, growth: number) => {
    // A share stays one on the levels where it is a whole number: what begins or grows with a fraction is no count and no time.
    const isShare = !Number.isInteger(first) || !Number.isInteger(growth);
    const gain = showsGain ? gainWords(value, value + growth, isShare) : '';
    return marked(isShare ? percent(value) : value) + gain;
  };
  return FormatTool.FormatString(
    text(row.Des),
    amount(effectValue1, row.Param1, row.Des_UP_1),
    amount(effectValue2, row.Param2, row.Des_UP_2),
    amount(effectValue3, row.Param3, row.Des_UP_3),
    marked(effectValue4),
  );
}

const marked = (word: string | number) => `<color=#DD3838>${word}</color>`;
