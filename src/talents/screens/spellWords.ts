import { text } from '#frame/language/text';
import { FormatTool } from '#frame/util/FormatTool';

/** Colours on paper: of values and of what is enough, and of what is too little. */
const GREEN = '#2A4D00';
const RED = '#7c0600';

/** The description of a spell or of one of its qualities. Names of states are underlined: they can be explained. */
export function spellWords(description: string, ...values: string[]): string {
  return FormatTool.FormatString(text(description), ...values.map(marked));
}

function marked(value: string): string {
  const isState = !value.includes('%') && Number.isNaN(Number(value));
  const words = isState ? `<u>【\u00a0${text(value)}\u00a0】</u>` : value;
  return `<color=${GREEN}>${words}</color>`;
}

/** How much there is of what something takes. */
export const amountWords = (held: number, need: number): string =>
  `<color=${held >= need ? GREEN : RED}>${held}</color>/${need}`;
