import { text } from '#frame/language/text';
import { FormatTool } from '#frame/util/FormatTool';
import type { daoism_info } from '#tables/daoism_info';

/** Of values on paper. */
const GREEN = '#2A4D00';

/** The description of a spell or of one of its qualities. Names of states are underlined: they can be explained. */
export function spellWords(description: string, ...values: string[]): string {
  return FormatTool.FormatString(text(description), ...values.map(marked));
}

/** What a spell does before any quality adds to it. */
export function spellDescription(row: daoism_info): string {
  const values = [row.EffectParam1, row.EffectParam2, row.EffectParam3, row.EffectParam4];
  return spellWords(row.Des, ...values, row.EffectParam5, row.EffectParam6, row.EffectParam7, row.EffectParam8);
}

function marked(value: string): string {
  const isState = !value.includes('%') && Number.isNaN(Number(value));
  const words = isState ? `<u>【\u00a0${text(value)}\u00a0】</u>` : value;
  return `<color=${GREEN}>${words}</color>`;
}
