/** The icon on the battle screen that shows how an ability or a state is doing. */
export interface BuffIcon {
  /** How much of a cooldown is left, 0 to 1, with a few letters; 0 hides both. */
  updateCD(share: number, text: string): void;
  /** A counter; '' hides it. */
  udpateText(text: string): void;
  hide(): void;
}
