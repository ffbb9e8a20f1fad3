import { text } from '#frame/language/text';
import type { EquipEntryData, EquipSpiritData } from '#frame/types/EquipData';
import { EquipEntryType } from '#frame/types/effectKinds';
import { percent } from '#frame/util/percent';
import { scaledValue, spiritValues } from '#gear/values';
import { SET_SPIRIT } from '#hero/stats/equipBonuses';
import { equip_fl_cz_info } from '#tables/equip_fl_cz_info';

/** How the stats of a piece are called, and what it adds to them. */

const gain = (fraction: number) => `+${percent(fraction)}`;

const NAMES: Partial<Record<EquipEntryType, string>> = {
  [EquipEntryType.Attack]: 'AffixItem_n_1',
  [EquipEntryType.Defense]: 'AffixItem_n_2',
  [EquipEntryType.Hp]: 'AffixItem_n_3',
  [EquipEntryType.AttackAddition]: 'AffixItem_n_1',
  [EquipEntryType.DefenseAddition]: 'AffixItem_n_2',
  [EquipEntryType.HpAddition]: 'AffixItem_n_3',
  [EquipEntryType.Crit]: 'AffixItem_n_4',
  [EquipEntryType.CritDamage]: 'AffixItem_n_5',
  [EquipEntryType.Eva]: 'AffixItem_n_6',
  [EquipEntryType.Block]: 'AffixItem_n_7',
};

export const statName = (type: EquipEntryType): string => (NAMES[type] ? text(NAMES[type]) : '');

export const entryWords = ({ entryType, entryValue }: EquipEntryData): [name: string, addition: string] => [
  statName(entryType),
  gain(entryValue),
];

export const spiritName = ({ spiritId }: EquipSpiritData): string => text(equip_fl_cz_info.row(spiritId).Type_n);

/** What a spirit adds; nothing can be said of a skill in one number. */
export function spiritGain(spirit: EquipSpiritData): string {
  if (spirit.spiritPos === SET_SPIRIT) return '';
  return gain(spiritValues(spirit)[scaledValue(equip_fl_cz_info.row(spirit.spiritId))]);
}

export const spiritWords = (spirit: EquipSpiritData): [name: string, addition: string] =>
  spirit.spiritPos === SET_SPIRIT
    ? [text('GiveQuickItem_n_1'), spiritName(spirit)]
    : [spiritName(spirit), spiritGain(spirit)];
