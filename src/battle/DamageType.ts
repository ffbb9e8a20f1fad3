/** How a hit reaches its target; each way is weakened by reductions of its own. */
export enum DamageType {
  normal = 0,
  melee = 1,
  ranged = 2,
  /** A spell. */
  daoism = 3,
}
