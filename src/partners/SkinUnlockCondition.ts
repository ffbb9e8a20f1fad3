/** How a partner is won. All but the first two compare with a threshold in the partner's row. */
export enum SkinUnlockCondition {
  None = 0,
  DirectUnlock = 1,
  SkinLevelUnlock = 2,
  LevelUnlock = 3,
  CumulativeWatchAdsUnlock = 4,
  SevenDaySignInUnlock = 5,
  SkinStarUpUnlock = 6,
  VIPLevelUnlock = 7,
}
