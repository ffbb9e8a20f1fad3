/** How far a spell has been raised, and whether it is carried into battle. */
export class TaoistMagicData {
  magicLevel = 0;
  isPutOn = false;
  /** A spell that is not activated is shown with a lock. */
  isActivated = false;
}
