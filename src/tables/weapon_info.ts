import type { ResourceName, TextKey } from './ColumnForms';
import type { Numbered } from './Numbered';
import { Table } from './Table';

/**
 * A weapon. Qualities 1 to 7 have columns of their own; 8 to 17, shown as one to ten stars, use `..._x_1` to `..._x_10`.
 * `Type_q` is the damage factor, `Type_pf_q` the score; `Type_icon_8` and `Name_x` serve all starred qualities.
 */
export interface WeaponColumns
  extends Numbered<'Type_', 7>,
    Numbered<'Type_x_', 10>,
    Numbered<'Type_icon_', 8, ResourceName>,
    Numbered<'Name_', 7, TextKey>,
    Numbered<'Type_pf_', 7>,
    Numbered<'Type_pf_x_', 10> {
  Des: TextKey;
  /** Element (`ElementType`). */
  Type_sx: number;
  /** Kind (`WeaponType`): sword, spear, axe, talisman, bell, orb. */
  Type: number;
  /** 1 melee weapon, 2 artifact. */
  Category: 1 | 2;
  /** The hero strikes from between these distances. */
  Atk_max: number;
  Atk_min: number;
  /** How deep a melee blow reaches. */
  Atk_fw: number;
  /** Milliseconds between attacks. */
  Speed: number;
  /** Toughness that a hit takes away. */
  Resilience: number;
  /** Chance of a perfect weapon, which has the fluctuation `Type_max`. */
  Type_g: number;
  Type_min: number;
  Type_max: number;
  /** The damage factor is shown multiplied by this. */
  Type_xs: number;
  /** Attack added for each star. */
  DPS: number;
  Name_x: TextKey;
  /** How much the fluctuation counts in the score. */
  Rating: number;
}

export class weapon_info extends Table<WeaponColumns>('weapon') {}
