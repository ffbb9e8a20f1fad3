import type { BattleInfo } from '#frame/types/BattleInfo';
import type { EquipSpiritData } from '#frame/types/EquipData';
import { SpiritEffectType } from '#frame/types/effectKinds';
import type { Equipment } from '#frame/types/GameItemData';
import { spiritValues } from '#gear/values';
import { SET_SPIRIT, spiritRow } from './equipBonuses';

/** The kind of damage in which a hero has to have specialised. */
const SPECIALITY: Record<SpiritEffectType, keyof BattleInfo> = {
  [SpiritEffectType.AngerWarrior]: 'combatIncrease',
  [SpiritEffectType.ControlExpert]: 'firearmsIncrease',
  [SpiritEffectType.TaoistMinor]: 'propIncrease',
  [SpiritEffectType.GoldControl]: 'goldncrease',
  [SpiritEffectType.WoodControl]: 'timberIncrease',
  [SpiritEffectType.WaterControl]: 'waterIncrease',
  [SpiritEffectType.FireControl]: 'fireIncrease',
  [SpiritEffectType.SoilControl]: 'soilIncrease',
};

/** The set spirits of the pieces reward the finished stats with more damage. */
export function applySetSpirits(stats: BattleInfo, pieces: readonly Equipment[]): void {
  for (const { spirit, effect } of countingSpirits(pieces)) {
    const speciality = stats[SPECIALITY[effect]];
    const { effectValue1: from, effectValue2, effectValue3, effectValue4: most } = spiritValues(spirit);
    if (!(speciality >= from)) continue;
    const isElement = effect >= SpiritEffectType.GoldControl;
    stats.damageModified += isElement
      ? Math.min(Math.floor((speciality - from) / effectValue2) * effectValue3, most)
      : effectValue2;
  }
}

/** Of the same spirit the best one counts, and of spirits that exclude each other the one with the highest id. */
function countingSpirits(pieces: readonly Equipment[]) {
  const best = new Map<number, EquipSpiritData>();
  for (const spirit of pieces.flatMap(piece => piece.equipData.equipSpiritDataList)) {
    if (spirit?.spiritPos !== SET_SPIRIT) continue;
    const known = best.get(spirit.spiritId);
    if (!known || spirit.spiritquality > known.spiritquality) best.set(spirit.spiritId, spirit);
  }
  const groups = new Map<string, { spirit: EquipSpiritData; effect: SpiritEffectType }>();
  for (const spirit of best.values()) {
    const row = spiritRow(spirit);
    if (!row) continue;
    const rival = groups.get(row.Repel);
    if (!rival || spirit.spiritId > rival.spirit.spiritId) groups.set(row.Repel, { spirit, effect: row.EffectType });
  }
  return groups.values();
}
