/** When a skill of a demon or a pet is tried. */
export enum SkillTriggerType {
  /** While its target is within the skill's reach. */
  OnApproachTarget = 0,
  /** In place of an attack. */
  OnAttack = 1,
  /** Never: it acts by itself. */
  Passivity = 2,
}
