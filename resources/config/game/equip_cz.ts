import { fraction } from '#config/curve';
import { bestQuality, entryQuality, entryValue, tiers } from '#config/curves/gear';
import { numbered, rows } from '#config/rows';
import type { EquipEntryColumns } from '#tables/equip_cz_info';

const all = tiers(9, 60);

/** How many extra entries a piece can have, by tier. */
const entries = [
  ...[[1], [1], [1, 2], [1, 2], [2], [2], [2], [2, 3], [2, 3], [2, 3]],
  ...[[2, 3], [3], [3], [3], [3, 4], [3, 4], [3, 4], [4], [4]],
];

export default rows(all.length, (tier): EquipEntryColumns => {
  const attack = fraction(entryValue.attack(tier));
  return {
    ...all[tier - 1],
    ATK: attack,
    DEF: attack,
    HP: attack,
    CRIT: fraction(entryValue.critical(tier)),
    DMG: fraction(entryValue.criticalDamage(tier)),
    EVA: fraction(entryValue.dodge(tier)),
    JS: fraction(entryValue.block(tier)),
    ...numbered('Type_', 8, quality => (quality <= (bestQuality[tier - 1] ?? 8) ? entryQuality[quality - 1] : 0)),
    Entry: entries[tier - 1],
  };
});
