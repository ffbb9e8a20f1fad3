/** When the hero fires a talent. */
export enum GeniusSkillTriggerType {
  /** Never: it acts by itself. */
  Passivity = 0,
  /** As he begins an attack. */
  Attack = 1,
  /** As somebody strikes him from nearby. */
  Hit = 2,
}
