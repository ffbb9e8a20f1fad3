/*
 * Fills the table of partners from one template, with prefab, icon and energy as the varying
 * parts. `prop_dj` looks up `Icon` by partner number to picture the fragments, so the keys must
 * cover the partners listed in `skin.json`.
 */
import { numbered } from '#config/rows';
import type { RoleColumns } from '#tables/role_info';

/** All partners start equal: they differ by their skills, and by how Energy comes back to partner 8. */
const partner = (Prefab: string, Icon: string, Energy: [number, number] = [2000, 1]): RoleColumns => ({
  Name: '',
  Speed_j: 1,
  Speed_y: 1,
  Move: 180,
  ATK: 20,
  DEF: 20,
  HP: 100,
  ATK_jc: 1,
  DEF_jc: 1,
  HP_jc: 1,
  CRIT: 0,
  DMG: 1.5,
  EVA: 0,
  Block: 0,
  Block_x: 0.5,
  Recharge: 0,
  Speed: 0,
  ...numbered('Speed_', 6, () => 1),
  Animation: '',
  Prefab,
  Icon,
  Energy,
  EnergyLimit: [0, 4, 7, 10],
});

/**
 * Key and prefab number part ways at 5 to 7, which use heroes 7, 5 and 6.
 */
export default {
  1: partner('hero_1', 'icon_prop_dj_26'),
  2: partner('hero_2', 'icon_prop_dj_27'),
  3: partner('hero_3', 'icon_prop_dj_28'),
  4: partner('hero_4', 'icon_prop_dj_29'),
  5: partner('hero_7', 'icon_prop_dj_32'),
  6: partner('hero_5', 'icon_prop_dj_30'),
  7: partner('hero_6', 'icon_prop_dj_31'),
  8: partner('hero_8', 'icon_prop_dj_33', [4000, 2]),
};
