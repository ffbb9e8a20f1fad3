import { text } from '#frame/language/text';
import { FormatTool } from '#frame/util/FormatTool';
import type { genius_info } from '#tables/genius_info';

const VALUE = '#DE4746';
const MOVE = '#DEB846';

/** What a talent does. */
export const talentWords = (talent: genius_info): string =>
  FormatTool.FormatString(text(talent.Des1), ...talentValues(talent));

/** The values in its description; the fifth is the name of what they belong to. */
export function talentValues({ Param1, Param2, Param3, Param4, Param5, Param6 }: genius_info): string[] {
  const mark = (value: string, color = VALUE) => `<color=${color}>${text(value)}</color>`;
  return [mark(Param1), mark(Param2), mark(Param3), mark(Param4), mark(Param5, MOVE), mark(Param6)];
}
