import { Sprite } from './Sprite';

/** A bar that is filled from the left and keeps both of its ends, however little is in it. Its picture has borders. */
export class FilledImage extends Sprite {
  private amount = 1;

  get fillAmount(): number {
    return this.amount;
  }
  set fillAmount(amount: number) {
    this.amount = Math.min(1, Math.max(0, amount));
    this.redraw();
  }
}
