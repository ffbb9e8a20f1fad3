import type { Point } from '#engine/Node';
import { ElementType } from '#frame/types/BattleInfo';
import type { BattleRole } from './BattleRole';
import { DamageType } from './DamageType';

/** One hit on its way from one fighter to another. */
export class DamageValue {
  crit = false;
  /** Share of the target's defence that the hit ignores. */
  penetrationRatio = 0;
  /** How far the target is knocked back; 0 for not at all. */
  hitRepel = 0;
  hitRepelDir: Point | null = null;
  source: BattleRole | null = null;
  damageType = DamageType.normal;
  /** Factor on what is left after defence and reductions. */
  finalDamageRatio = 1;
  damageAttribute = ElementType.None;
  /** Toughness that it takes besides the hit points. */
  toughness = 0;
  isPetDamage = false;
  /** Hard to dodge: even the nimblest hero escapes only every other time. */
  isUnavoidable = false;
  /** Finishes off a weak one: far more damage than it needs, which nobody counts. */
  isExecution = false;

  /** `damage`: before the target's defence. */
  constructor(public damage = 0) {}
}
