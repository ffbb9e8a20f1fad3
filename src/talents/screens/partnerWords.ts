import { text } from '#frame/language/text';
import type { SkinSkillData } from '#frame/types/SkinData';
import { FormatTool } from '#frame/util/FormatTool';
import { percent } from '#frame/util/percent';
import { skin_skill_info } from '#tables/skin_skill_info';
import { RoleSkinDataManager } from '#talents/RoleSkinDataManager';

/** What a skill of a partner does at its level, with its values in a colour. */
export function skillWords(skill: SkinSkillData, color: string): string {
  const row = skin_skill_info.get(skill.skillId);
  const values = RoleSkinDataManager.getInstance().GetSkinSkillBonus(skill);
  if (!row || !values) return '';
  const amounts = ([0, 1, 2, 3] as const).map(n => {
    const value = values[`effectValue${n}`];
    return row[`Param${n}`].includes('%') ? percent(value) : value;
  });
  const words = [...amounts, ...[row.Param4, row.Param5, row.Param6].map(text)];
  return FormatTool.FormatString(text(row.Des), ...words.map(word => `<color=${color}>${word}</color>`));
}

/** What a skill does that comes with stars, and never grows. */
export function starSkillWords(row: skin_skill_info): string {
  const { Param0, Param1, Param2, Param3, Param4, Param5, Param6 } = row;
  return FormatTool.FormatString(text(row.Des), ...[Param0, Param1, Param2, Param3, Param4, Param5, Param6].map(text));
}
