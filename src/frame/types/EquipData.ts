import { EquipEntryType } from './effectKinds';
import type { GameItemData } from './GameItemData';

/** The six places on the hero's body; one piece is worn in each. */
export enum EquipType {
  Null = 0,
  Clothing = 1,
  Trousers = 2,
  Glove = 3,
  Shoes = 4,
  Ring = 5,
  Ornament = 6,
}

/** One line of stats on a piece: a flat amount for attack, defense and HP, else a fraction (0.05 is 5 %). */
export class EquipEntryData {
  entryType = EquipEntryType.Null;
  entryValue = 0;
}

/** One socket. Only an open socket with a gem counts. */
export class EquipSlotData {
  isOpen = false;
  gemData: GameItemData | null = null;
}

/** A spirit infused into a piece. Positions 1 to 4 add a stat, position 5 holds a set effect. */
export class EquipSpiritData {
  spiritId = 0;
  spiritquality = 0;
  spiritPos = 0;
}

/** What makes a piece of equipment this very piece. */
export class EquipData {
  equipLevel = 0;
  equipStage = 0;
  equipEnhanceLevel = 0;
  equipType = EquipType.Null;
  isApparel = false;
  equipMainEntry = new EquipEntryData();
  equipEntryList: EquipEntryData[] = [];
  equipSlotList: EquipSlotData[] = [];
  equipSpiritDataList: EquipSpiritData[] = [];
  /** How far the main entry lies above or below its row's value: 0.03 is 3 % more. */
  equipFluctuationValue = 0;
  /** A locked piece is left out when many are decomposed at once. */
  isLocked = false;
  isPerfect = false;
}
