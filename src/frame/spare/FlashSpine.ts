import { Puppet } from '#engine/skeleton/Puppet';
import { Flash } from './Flash';

/** Beside a figure; what hangs on it keeps its colour. */
export class FlashSpine extends Flash {
  protected override show(own: number): void {
    const rest = Math.round(255 * own);
    this.getComponent(Puppet)!.color = { r: 255, g: rest, b: rest, a: 255 };
  }
}
