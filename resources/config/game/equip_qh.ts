import { fraction } from '#config/curve';
import { rows } from '#config/rows';
import type { StrengthenColumns } from '#tables/equip_qh_info';

export default rows(
  25,
  (level): StrengthenColumns => ({
    Money: Math.min(50 + 100 * (level - 1), 1000),
    Rate: fraction(1 - (0.45 * (level - 1)) / 24),
    UP_ATK: fraction(0.03 * level),
    UP_DEF: fraction(0.03 * level),
    UP_HP: fraction(0.03 * level),
    UP_ATK_min: 6 * level,
    UP_DEF_min: 6 * level,
    UP_HP_min: 24 * level,
  }),
);
