import { fill } from '#engine/fill';
import type { EquipSpiritData } from '#frame/types/EquipData';
import { EquipEntryType } from '#frame/types/effectKinds';
import { RoleSpiritEffectValue } from '#frame/types/effectValues';
import type { Equipment, Weapon } from '#frame/types/GameItemData';
import { StringExtension } from '#frame/util/StringExtension';
import { equip_fl_cz_info } from '#tables/equip_fl_cz_info';
import { equip_qh_info } from '#tables/equip_qh_info';
import { weapon_fw_info } from '#tables/weapon_fw_info';
import { weapon_info } from '#tables/weapon_info';
import { qualityFactor, toTwoDecimals } from './tables';

/** What equipment, weapons and spirits are worth. */

/** Weapons without a fluctuation of their own count with this one. */
const COMMON_FLUCTUATION = 0.025;

const fluctuationOf = ({ weaponData }: Weapon) => {
  const own = weaponData?.fluctuationValue ?? 0;
  return own > 0 ? own : COMMON_FLUCTUATION;
};

/** The factor on all damage done with a weapon. */
export function damageFactor(weapon: Weapon): number {
  const { id, quality } = weapon;
  const row = weapon_info.get(id);
  if (!row) return 0;
  const factor = quality <= 7 ? row[`Type_${quality as 1}`] : row[`Type_x_${(quality - 7) as 1}`];
  return (factor ?? 0) * (1 + fluctuationOf(weapon));
}

export function weaponScore(row: weapon_info | null, weapon: Weapon): number {
  if (!row) return 0;
  const { quality } = weapon;
  const plain = quality >= 1 && quality <= 7;
  const score = plain ? row[`Type_pf_${quality as 1}`] : (row[`Type_pf_x_${(quality - 7) as 1}`] ?? row.Type_pf_x_10);
  return Math.ceil(score * (1 + fluctuationOf(weapon) * row.Rating));
}

/** Where the share and the least of a strengthening stand, by main entry. */
const STRENGTHENED: Partial<Record<EquipEntryType, 'ATK' | 'DEF' | 'HP'>> = {
  [EquipEntryType.Attack]: 'ATK',
  [EquipEntryType.Defense]: 'DEF',
  [EquipEntryType.Hp]: 'HP',
};

/** What strengthening adds to the main entry of a piece. */
export function strengtheningBonus({ equipData }: Equipment): number {
  const { equipEnhanceLevel, equipMainEntry, equipFluctuationValue } = equipData;
  const stat = STRENGTHENED[equipMainEntry.entryType];
  const row = equipEnhanceLevel > 0 && stat ? equip_qh_info.get(equipEnhanceLevel) : null;
  if (!row) return 0;
  const least = row[`UP_${stat!}_min`];
  const bonus = Math.round(equipMainEntry.entryValue * row[`UP_${stat!}`]);
  return bonus >= least ? bonus : Math.round(least * (1 + equipFluctuationValue));
}

/** The four values of a spirit; its quality scales one of them. */
export function spiritValues({ spiritId, spiritquality }: EquipSpiritData): RoleSpiritEffectValue {
  const values = fill(new RoleSpiritEffectValue(), { spiritId });
  const row = equip_fl_cz_info.get(spiritId);
  if (!row) return values;
  for (const n of [1, 2, 3, 4] as const) values[`effectValue${n}`] = StringExtension.ToFloat(row[`Param${n}`]);
  const scaled = scaledValue(row);
  values[scaled] = toTwoDecimals(values[scaled] * qualityFactor(row, spiritquality));
  return values;
}

/** Which of a spirit's values its quality scales; of a stat spirit it is the one that counts. */
export const scaledValue = ({ Type_cs }: equip_fl_cz_info) =>
  (['effectValue1', 'effectValue2', 'effectValue3'] as const)[Type_cs] ?? 'effectValue4';

/** The traits that are awake in a weapon; those that act in battle have a `BattleType`. */
export function awakeTraits(weapon: Weapon | null, battleOnly = false): weapon_fw_info[] {
  if (!weapon) return [];
  return weapon_fw_info
    .getAll()
    .filter(
      row =>
        Number(row.weapon_ID) === Number(weapon.id) &&
        row.Type_ID <= weapon.quality &&
        (!battleOnly || row.BattleType !== 0),
    );
}
