/*
 * Turns one piece of equipment into a list of bonuses to the hero's stats. The main entry and the
 * further entries count in any case; strengthening, gems and spirits are added only if the piece
 * is not asked for bare. Each part looks up its target in a table of its own, and a kind that its
 * table lacks adds nothing.
 */
import type { EquipSpiritData } from '#frame/types/EquipData';
import { EquipEntryType, GemEffectType } from '#frame/types/effectKinds';
import type { Equipment, GameItemData } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { scaledValue, spiritValues, strengtheningBonus } from '#gear/values';
import { GemDataManager } from '#gems/GemDataManager';
import { equip_fl_cz_info } from '#tables/equip_fl_cz_info';
import { jade_info } from '#tables/jade_info';
import { type Bonus, bonusFor, type Target } from './Bonus';

/**
 * The main entry raises the stat itself, by a flat amount.
 */
const MAIN: Partial<Record<EquipEntryType, Target>> = {
  [EquipEntryType.Attack]: 'attack',
  [EquipEntryType.Defense]: 'defense',
  [EquipEntryType.Hp]: 'hp',
};

/**
 * Further entries raise attack, defence and hit points by a share, unlike the main entry.
 */
const ENTRIES: Partial<Record<EquipEntryType, Target>> = {
  [EquipEntryType.AttackAddition]: 'attack%',
  [EquipEntryType.DefenseAddition]: 'defense%',
  [EquipEntryType.HpAddition]: 'hp%',
  [EquipEntryType.Crit]: 'crit',
  [EquipEntryType.CritDamage]: 'critDamage',
  [EquipEntryType.Eva]: 'eva',
  [EquipEntryType.Block]: 'block',
};

/**
 * Names every gem effect, so the compiler asks for a target when a new one is added.
 */
const GEMS: Record<GemEffectType, Target> = {
  [GemEffectType.AttackAddition]: 'attack%',
  [GemEffectType.DefenseAddition]: 'defense%',
  [GemEffectType.HpAddition]: 'hp%',
  [GemEffectType.MeleeDamage]: 'combatIncrease',
  [GemEffectType.RangedDamage]: 'firearmsIncrease',
  [GemEffectType.TaoistDamage]: 'propIncrease',
  [GemEffectType.GoldDamage]: 'goldncrease',
  [GemEffectType.TimberDamage]: 'timberIncrease',
  [GemEffectType.WaterDamage]: 'waterIncrease',
  [GemEffectType.FireDamage]: 'fireIncrease',
  [GemEffectType.SoilDamage]: 'soilIncrease',
  [GemEffectType.CritRate]: 'crit',
  [GemEffectType.CritDamage]: 'critDamage',
  [GemEffectType.EvaRate]: 'eva',
  [GemEffectType.BlockRate]: 'block',
};

const SPIRITS: Partial<Record<EquipEntryType, Target>> = {
  [EquipEntryType.AttackAddition]: 'attack%',
  [EquipEntryType.DefenseAddition]: 'defense%',
  [EquipEntryType.HpAddition]: 'hp%',
  [EquipEntryType.CombatIncrease]: 'combatIncrease',
  [EquipEntryType.FirearmsIncrease]: 'firearmsIncrease',
  [EquipEntryType.TaoistMagicIncrease]: 'propIncrease',
  [EquipEntryType.GoldIncrease]: 'goldncrease',
  [EquipEntryType.TimberIncrease]: 'timberIncrease',
  [EquipEntryType.WaterIncrease]: 'waterIncrease',
  [EquipEntryType.FireIncrease]: 'fireIncrease',
  [EquipEntryType.SoilIncrease]: 'soilIncrease',
  [EquipEntryType.ChargeEfficiencyAddition]: 'chargeEfficiency',
  [EquipEntryType.QuicknessAddition]: 'quickness',
};

/** The place of the set spirits; those before it raise a stat. */
export const SET_SPIRIT = 5;

/** What a piece of equipment adds; bare, only what it was made with. */
export function equipBonuses(piece: Equipment, bare: boolean): Bonus[] {
  const { equipMainEntry, equipEntryList, equipSlotList, equipSpiritDataList } = piece.equipData;
  // A main entry of 100 with a strengthening bonus of 20 counts as 120, or as 100 when bare.
  const main = equipMainEntry.entryValue + (bare ? 0 : strengtheningBonus(piece));
  const made = [
    ...bonusFor(MAIN, equipMainEntry.entryType, main),
    ...equipEntryList.flatMap(entry => bonusFor(ENTRIES, entry.entryType, entry.entryValue)),
  ];
  if (bare) return made;
  // A gem counts only while its slot is open.
  const gems = equipSlotList.flatMap(({ isOpen, gemData }) => (isOpen && gemData ? gemBonus(gemData) : []));
  // The list may have empty places, which are passed over. Places 1 to 4 count here; place 5 does
  // not.
  const spirits = equipSpiritDataList.filter(spirit => spirit && spirit.spiritPos < SET_SPIRIT);
  return [...made, ...gems, ...spirits.flatMap(spiritBonus)];
}

/**
 * The row tells which stat the gem raises, the gem manager by how much. A gem without a row is
 * logged and adds nothing, so the rest of the piece still counts.
 */
function gemBonus(gem: GameItemData): Bonus[] {
  const row = jade_info.get(gem.id);
  if (row) return bonusFor(GEMS, row.EffectType, GemDataManager.getInstance().GetGemAddValue(gem));
  vell.log.error(`人物属性获取 没有找到对应的宝石信息，id为：${gem.id}`);
  return [];
}

function spiritBonus(spirit: EquipSpiritData): Bonus[] {
  const row = spiritRow(spirit);
  // A spirit has several values; scaledValue tells from the row which of them is the one to add.
  return row ? bonusFor(SPIRITS, row.Type_z, spiritValues(spirit)[scaledValue(row)]) : [];
}

/**
 * Logs an unknown spirit itself, so callers need only pass over an empty result.
 */
export function spiritRow({ spiritId }: EquipSpiritData): equip_fl_cz_info | null {
  const row = equip_fl_cz_info.get(spiritId);
  if (!row) vell.log.error(`人物属性获取 没有找到对应的赋灵信息，id为：${spiritId}`);
  return row;
}
