import { text } from '#frame/language/text';
import { FormatTool } from '#frame/util/FormatTool';

/** Of values on paper. */
const GREEN = '#2A4D00';

/** The description of a spell or of one of its qualities. Names of states are underlined: they can be explained. */
export function spellWords(description: string, ...values: string[]): string {
  return FormatTool.FormatString(text(description), ...values.map(marked));
}

function marked(value: string): string {
  const isState = !value.includes('%') && Number.isNaN(Number(value));
  const words = isState ? `<u>【\u00a0${text(value)}\u00a0】</u>` : value;
  return `<color=${GREEN}>${words}</color>`;
}
