import { text } from '#frame/language/text';
import type { EquipEntryData, EquipSpiritData } from '#frame/types/EquipData';
import { EquipEntryType } from '#frame/types/effectKinds';
import { FloatExtension } from '#frame/util/FloatExtension';
import { scaledValue, spiritValues } from '#hero/gear/values';
import { equip_fl_cz_info } from '#tables/equip_fl_cz_info';

/** How the stats of a piece are called, and what it adds to them. */

const gain = (fraction: number) => `+${FloatExtension.ToDirectConversionPercentage(fraction)}`;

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

/** The place of the spirit with a skill in place of a stat. */
export const SKILL_PLACE = 5;

export const spiritName = ({ spiritId }: EquipSpiritData): string => text(equip_fl_cz_info.get(spiritId)!.Type_n);

/** What a spirit adds; nothing can be said of a skill in one number. */
export function spiritGain(spirit: EquipSpiritData): string {
  if (spirit.spiritPos === SKILL_PLACE) return '';
  return gain(spiritValues(spirit)[scaledValue(equip_fl_cz_info.get(spirit.spiritId)!)]);
}

export const spiritWords = (spirit: EquipSpiritData): [name: string, addition: string] =>
  spirit.spiritPos === SKILL_PLACE
    ? [text('GiveQuickItem_n_1'), spiritName(spirit)]
    : [spiritName(spirit), spiritGain(spirit)];
