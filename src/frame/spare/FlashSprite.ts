import { Flash } from './Flash';

/** Beside a picture. */
export class FlashSprite extends Flash {
  protected override show(own: number): void {
    const rest = Math.round(255 * own);
    this.node.tint = 0xff0000 | (rest << 8) | rest;
  }
}
