/*
 * Builds the ChasmParam of a stage from its relic and layer. Table rows whose Name_1 is -1 are
 * patterns, one for each layer; the others are stages written out in full. A relic with written
 * rows is answered from them, any other from the last written row plus the growth in the matching
 * pattern. Both ways end in stageOf, which fills a new object on each call.
 */
import { text } from '#frame/language/text';
import { PropId } from '#frame/types/PropId';
import { FormatTool } from '#frame/util/FormatTool';
import { type AbyssColumns, gk_level_jade_info } from '#tables/gk_level_jade_info';
import { ChasmParam } from './ChasmParam';

/** The stages of the abyss: relics of five layers each. Behind those of the table come endless ones, which grow out of it. */

const isPattern = ({ Name_1 }: AbyssColumns) => Name_1 === -1;
const written = () => gk_level_jade_info.getAll().filter(row => !isPattern(row));
const patterns = () => gk_level_jade_info.getAll().filter(isPattern);

export const layerCount = () => patterns().length;

/** A relic that has been cleared shows its last layer. */
export function stageInfo(relic: number, layer: number): ChasmParam {
  const layers = written().filter(row => row.Name_1 === relic);
  // The cap is needed because a cleared relic stands at layer 6 of 5, for which no pattern would
  // be found.
  if (layers.length === 0) return endless(relic, Math.min(layer, layerCount()));
  const row = layers[Math.min(layer, layers.length) - 1];
  return stageOf(row.ID, row.data);
}

function stageOf(ID: number, { DEF1, DEF2, DEF3, ...same }: AbyssColumns): ChasmParam {
  return Object.assign(new ChasmParam(), same, { ID, Defense1: DEF1, Defense2: DEF2, Defense3: DEF3 });
}

/** What every endless layer adds to the last written one. */
const GROWING = ['Attack1', 'Attack2', 'Attack3', 'HP1', 'HP2', 'HP3', 'DEF1', 'DEF2', 'DEF3'] as const;
type Growing = Record<(typeof GROWING)[number], number>;

function endless(relic: number, layer: number): ChasmParam {
  const last = written().at(-1)!;
  const pattern = patterns().find(row => row.Level_1 === layer)!;
  // Counts the layers past the last written one, which must close its relic: if that is relic 10,
  // with five layers each, relic 12 at layer 3 gives (12 - 10 - 1) * 5 + 3 = 8.
  const steps = (relic - last.Name_1 - 1) * layerCount() + layer;
  const { Level_1, Name_2, Map_ID, MapPrefab, Monster_d, Boss, Boss_Hp, Map_1, Map_2, Map_3 } = pattern;
  const { Giftprop, GiftType, GiftCount, Levelprop_1, LevelCount_1 } = pattern;
  const grown = Object.fromEntries(GROWING.map(column => [column, last[column] + steps * pattern[column]])) as Growing;
  return stageOf(last.ID + steps, {
    ...last.data,
    ...{ Level_1, Name_2, Map_ID, MapPrefab, Monster_d, Boss, Boss_Hp, Map_1, Map_2, Map_3 },
    ...{ Giftprop, GiftType, GiftCount, Levelprop_1, LevelCount_1 },
    ...grown,
    Name_1: relic,
    Name: FormatTool.FormatString(text('gk_level_jade_endless'), relic),
    Fight: last.Fight * (1 + steps * pattern.Fight_UP),
    LevelType_1: Levelprop_1 && (relic % 2 === 0 ? PropId.WeaponToken : PropId.SpellToken),
  });
}
