import { SlidingHpBar } from '#battle/SlidingHpBar';

/** The bar over a wall of ice. */
export class IceWallHpItem extends SlidingHpBar {
  protected readonly slide = 0.25;
}
