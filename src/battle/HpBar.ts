/** A bar that shows how much of somebody is left. */
export interface HpBar {
  updateUI(hp: number, maxHp: number): void;
}
