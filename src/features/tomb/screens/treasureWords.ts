import { SPECIAL } from '#features/tomb/CollectionDataManager';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import type { CollectionAddition } from '#frame/types/effectValues';
import { FormatTool } from '#frame/util/FormatTool';
import { percent } from '#frame/util/percent';
import type { treasure_info } from '#tables/treasure_info';

/** What treasures are good for, in words. */

/** "Att+45.0%", and the same for defence and hit points. */
export const commonWords = ({ attackAddition, defenseAddition, hpAddition }: CollectionAddition): string[] =>
  [attackAddition, defenseAddition, hpAddition].map((part, i) =>
    phrase(text(`UIPropPopup_n_${i + 1}`), `+${percent(part)}`),
  );

/** What only this treasure does. */
export const specialWords = ({ Des, EffectType }: treasure_info, addition: CollectionAddition): string =>
  FormatTool.FormatString(text(Des), percent(addition[SPECIAL[EffectType]]));
