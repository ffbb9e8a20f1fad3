import { tiers } from '#config/curves/gear';
import { numbered, rows } from '#config/rows';
import type { EquipIconColumns } from '#tables/equip_icon_info';

/** Icons are called after the slot, the first life (1) or the lives after it (2), and the tier in them. */
const slots = ['yf', 'kz', 'st', 'xz', 'jz', 'gz'];

/** The icon of tier 1 to 20 in slot 1 to 6. */
export const gearIcon = (tier: number, slot: number) =>
  `icon_${slots[slot - 1]}_${tier > 10 ? 2 : 1}_${tier > 10 ? tier - 10 : tier}`;

const all = tiers(10, 60);

export default rows(
  all.length,
  (tier): EquipIconColumns => ({
    ...all[tier - 1],
    ...numbered('Type_n_', 6, slot => `equip_icon_${(tier - 1) * 6 + slot}`),
    ...numbered('Type_zb_', 6, slot => gearIcon(tier, slot)),
  }),
);
