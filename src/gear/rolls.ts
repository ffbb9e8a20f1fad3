import { fill } from '#engine/fill';
import { type EquipEntryData, EquipSlotData, EquipSpiritData, type EquipType } from '#frame/types/EquipData';
import { EquipEntryType } from '#frame/types/effectKinds';
import { RandomExtension } from '#frame/util/RandomExtension';
import { vell } from '#frame/vell';
import type { equip_cz_info } from '#tables/equip_cz_info';
import { equip_fl_cz_info } from '#tables/equip_fl_cz_info';
import { equip_fl_info } from '#tables/equip_fl_info';
import type { equip_info } from '#tables/equip_info';
import type { weapon_info } from '#tables/weapon_info';
import { qualityFactor, toTwoDecimals } from './tables';

/** What chance decides when equipment, weapons and spirits are made. */

/** How far a new piece strays from its tier's value, and whether it is perfect. */
export function rollAmplitude(tier: equip_info, quality: number, type: EquipType): [number, boolean] {
  const factor = qualityFactor(tier, quality);
  if (factor === 0) {
    vell.log.error('当前装备没有该品质，无法获取振幅比例');
    return [0, false];
  }
  const isPerfect = vell.random.fraction() <= tier.Wave_G;
  const most = tier[`Wave_${type as 1}`] ?? 0;
  const steps = Math.ceil(100 * most);
  const amplitude = isPerfect ? most : vell.random.getRandomInt(-steps, steps) / 100;
  return [amplitude * factor, isPerfect];
}

/** The extra entries that a piece can have, and where their worth stands. */
const ENTRIES = [
  [EquipEntryType.AttackAddition, 'ATK'],
  [EquipEntryType.DefenseAddition, 'DEF'],
  [EquipEntryType.HpAddition, 'HP'],
  [EquipEntryType.Crit, 'CRIT'],
  [EquipEntryType.CritDamage, 'DMG'],
  [EquipEntryType.Eva, 'EVA'],
  [EquipEntryType.Block, 'JS'],
] as const;

/** Extra entries, no kind twice. Perfect pieces begin with attack and defence. */
export function rollEntries(tier: equip_cz_info, quality: number, count: number, isPerfect: boolean): EquipEntryData[] {
  const factor = qualityFactor(tier, quality);
  if (factor === 0) {
    vell.log.error('当前装备没有该品质，无法获取词条列表');
    return [];
  }
  const left = [...ENTRIES];
  const entries: EquipEntryData[] = [];
  while (entries.length < count) {
    if (left.length === 0) {
      vell.log.warn('没有可用的词条类型了');
      break;
    }
    const index = isPerfect && entries.length < 2 ? 0 : vell.random.getRandomInt(0, left.length);
    const [[entryType, column]] = left.splice(index, 1);
    entries.push({ entryType, entryValue: toTwoDecimals(tier[column] * factor) });
  }
  return entries;
}

/** Sockets, the open ones first. */
export function rollSockets(tier: equip_info): EquipSlotData[] {
  const count = RandomExtension.GetRandomItem(tier.Hole) || tier.Hole[0];
  const sockets = Array.from({ length: Math.max(count, 0) }, () => new EquipSlotData());
  const opened = sockets.filter(() => vell.random.fraction() <= tier.Hole_js).length;
  for (const socket of sockets.slice(0, opened)) socket.isOpen = true;
  return sockets;
}

/** The fluctuation of a new weapon's damage, and whether it is perfect. */
export function rollWeapon(row: weapon_info): [number, boolean] {
  const isPerfect = vell.random.fraction() <= row.Type_g;
  return [isPerfect ? row.Type_max : vell.random.getRandomFloat(row.Type_min, row.Type_max), isPerfect];
}

/** A spirit for a place (1 to 5) on a piece of the tier; null when none can live there. */
export function rollSpirit(tier: equip_info, position: number): EquipSpiritData | null {
  if (tier.Enchant === 0) return null;
  const place = equip_fl_info.get(position);
  if (!place) {
    vell.log.error(`没有找到赋灵信息，位置：${position}`);
    return null;
  }
  const kinds = equip_fl_cz_info.getAll().filter(row => place.Prefix.includes(row.ID) && row.LV.includes(tier.Enchant));
  if (kinds.length === 0) {
    vell.log.error(`没有找到符合条件的赋灵副词条信息，位置：${position}，赋灵等级：${tier.Enchant}`);
    return null;
  }
  const kind = RandomExtension.GetRandomItem(kinds);
  const weights = [1, 2, 3, 4, 5, 6, 7, 8].map(quality => kind[`gl_${quality as 1}`]);
  const spiritquality = RandomExtension.GetRandomIndex(weights) + 1;
  return fill(new EquipSpiritData(), { spiritId: kind.ID, spiritquality, spiritPos: position });
}

/** A quality by its weights, among those that the tier has; when none of them can be, the best it has. */
export function rollQuality(tier: equip_info, weights: readonly number[]): number {
  const possible = weights.map((weight, i) => (qualityFactor(tier, i + 1) === 0 ? 0 : weight));
  if (possible.some(weight => weight > 0)) return RandomExtension.GetRandomIndex(possible) + 1;
  return [8, 7, 6, 5, 4, 3, 2, 1].find(quality => qualityFactor(tier, quality) !== 0) ?? 1;
}
