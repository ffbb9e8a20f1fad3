import type { GameItemData } from '#frame/types/GameItemData';

/** A cell of the sealed demon tomb's dig grid, which is five columns wide. */
export class Axle {
  xAxle = 0;
  yAxle = 0;
}

/** How far a cell has been dug. */
export class TreasureHuntInfo {
  axle = new Axle();
  isOpen = false;
  clickCount = 0;
}

/** Something buried in the grid: a find, the statue (which covers several cells) or a bomb. */
export class TreasureHuntReward {
  axleList: Axle[] = [];
  itemData: GameItemData | null = null;
  isGet = false;
  isTreasure = false;
  isBomb = false;
}
