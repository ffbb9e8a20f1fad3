/** Where the item information popup can lead the player for more of an item. */
export enum GoToType {
  Null = 0,
  ChestShop = 1,
  DailyShop = 2,
  VIPShop = 3,
  SealedTomb = 4,
  /** The abyss. */
  TreasureVault = 5,
  DemonTower = 6,
  DemonTowerShop = 7,
  GemSynthesis = 8,
  Skin = 9,
  StageChallenge = 10,
  WatchAd = 11,
  OnlineChest = 12,
  Pet = 13,
}

/** One row of that popup: the destination and its label (a text key or a finished text). */
export class GoToContent {
  goToType = GoToType.Null;
  goToName = '';
}
