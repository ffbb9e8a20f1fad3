/** The icon that flies to its counter after a purchase. */
export enum BuyIconType {
  AttachQuick = 1,
  Diamond = 2,
  Gold = 3,
  PhysicalPower = 4,
  Shovel = 5,
  ChallengeTicket = 6,
  TreasureHunting = 7,
}

type WorldPoint = { readonly x: number; readonly y: number };

/** A flight that starts when the reward popup closes. */
export class FlotageParam {
  /** Where it starts; without it at the popup's reward number `index`. */
  itemPos: WorldPoint | null = null;
  index = 0;
  pos: WorldPoint | null = null;
  /** Path of the flying thing's prefab. */
  name = '';
  gameItem!: BuyIconType;
}
