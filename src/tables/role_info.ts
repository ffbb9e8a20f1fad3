import type { ResourceName } from './ColumnForms';
import type { Numbered } from './Numbered';
import { Table } from './Table';

/**
 * What a partner brings to a fight before anything is worn. The key is the partner's id, as in `skin`. `Speed_1` to
 * `Speed_6` stretch the attack interval of a worn sword, spear, axe, talisman, bell or orb.
 */
export interface RoleColumns extends Numbered<'Speed_', 6> {
  /** Not used by the game. */
  Name: string;
  /** Attack-speed coefficient of melee weapons: a larger one attacks faster. */
  Speed_j: number;
  /** The same for artifacts. */
  Speed_y: number;
  /** Walking speed. */
  Move: number;
  ATK: number;
  DEF: number;
  HP: number;
  ATK_jc: number;
  DEF_jc: number;
  HP_jc: number;
  /** Chance of a critical hit. */
  CRIT: number;
  /** Factor of a critical hit. */
  DMG: number;
  /** Chance to dodge. */
  EVA: number;
  /** Chance to block. */
  Block: number;
  /** Share of a hit that a block stops. */
  Block_x: number;
  /** Charge efficiency: how much faster Energy comes back. */
  Recharge: number;
  /** Quickness: how much faster all attacks come. */
  Speed: number;
  /** Not used by the game. */
  Animation: string;
  Prefab: ResourceName;
  Icon: ResourceName;
  /** [every so many milliseconds, so much Energy]. */
  Energy: readonly [number, number];
  /** Most Energy with 0, 1, 2, or 3 and more spells worn. */
  EnergyLimit: readonly [number, number, number, number];
}

export class role_info extends Table<RoleColumns>('role') {}
