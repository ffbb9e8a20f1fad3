import { text } from '#frame/language/text';
import { FormatTool } from '#frame/util/FormatTool';
import type { genius_info } from '#tables/genius_info';

/** Values in descriptions, and the names of what they belong to. */
const VALUE = '#ff8f7a';
const MOVE = '#ffd65a';

/** What a talent does. */
export function talentWords({ Des1, Param1, Param2, Param3, Param4, Param5, Param6 }: genius_info): string {
  const mark = (value: string, color = VALUE) => `<color=${color}>${value}</color>`;
  const values = [Param1, Param2, Param3, text(Param4)].map(value => mark(value));
  return FormatTool.FormatString(text(Des1), ...values, mark(text(Param5), MOVE), mark(Param6));
}
