import type { NumberText } from './ColumnForms';
import { Table } from './Table';

/** One attack animation of a weapon kind: how it hurts, how fast it plays, which charged attack it starts. */
export interface AttackAnimationColumns {
  /** Weapon kind: 1 sword, 2 spear, 3 axe, 4 talisman, 5 bell, 6 orb. */
  Type: number;
  /** The charged attack made from this row; 0 for a plain or heavy stroke. */
  ChargeAttack: number;
  AnimName: string;
  /** Multiplies the damage to toughness. */
  Resilience_bl: number;
  /** On the heavy stroke: the plain strokes that lead up to it. */
  TriggerType_n: number;
  Param1: NumberText;
  Param2: NumberText;
  Param3: NumberText;
  Param4: NumberText;
  Param5: NumberText;
  /** Play speed of the animation; 0 leaves it alone. */
  Speed_jc: number;
  /** Milliseconds to the next attack; 0: the weapon's own. */
  Speed: number;
}

export class genius_wq_info extends Table<AttackAnimationColumns>('genius_wq') {}
