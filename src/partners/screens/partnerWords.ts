import { text } from '#frame/language/text';
import type { SkinSkillData } from '#frame/types/SkinData';
import { FormatTool } from '#frame/util/FormatTool';
import { gainWords } from '#frame/util/gainWords';
import { percent } from '#frame/util/percent';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { skin_skill_info } from '#tables/skin_skill_info';

/** What a skill of a partner does at its level, with its values in a colour; `showsGain` adds what the next level brings. */
export function skillWords(skill: SkinSkillData, color: string, showsGain = false): string {
  const row = skin_skill_info.get(skill.skillId);
  const partners = RoleSkinDataManager.getInstance();
  const values = partners.GetSkinSkillBonus(skill);
  if (!row || !values) return '';
  const next = showsGain ? partners.GetSkinSkillBonus({ ...skill, skillLevel: skill.skillLevel + 1 }) : null;
  const marked = (word: string | number) => `<color=${color}>${word}</color>`;
  const amounts = ([0, 1, 2, 3] as const).map(n => {
    const value = values[`effectValue${n}`];
    const isShare = row[`Param${n}`].includes('%');
    const gain = next ? gainWords(value, next[`effectValue${n}`], isShare) : '';
    return marked(isShare ? percent(value) : value) + gain;
  });
  const names = [row.Param4, row.Param5, row.Param6].map(name => marked(text(name)));
  return FormatTool.FormatString(text(row.Des), ...amounts, ...names);
}

/** What a skill does that comes with stars, and never grows. */
export function starSkillWords(row: skin_skill_info): string {
  const { Param0, Param1, Param2, Param3, Param4, Param5, Param6 } = row;
  return FormatTool.FormatString(text(row.Des), ...[Param0, Param1, Param2, Param3, Param4, Param5, Param6].map(text));
}
