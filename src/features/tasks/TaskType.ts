/** What the daily and weekly tasks count. */
export enum TaskType {
  DailySignIn = 0,
  /** Seconds of play. */
  CumulativeTime = 1,
  ConsumeGold = 2,
  AbyssChallenge = 3,
  ConsumeLuoyangShovel = 4,
  ConsumeStamina = 5,
  OpenWeaponBox = 6,
  OpenTaoistBox = 7,
  WatchAds = 8,
}
