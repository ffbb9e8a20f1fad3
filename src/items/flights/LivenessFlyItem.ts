import { Label } from '#engine/visuals/Label';
import { FairyBase } from './FairyBase';

/** The points of a task fly to the bar that they fill. */
export class LivenessFlyItem extends FairyBase.links({ integralNumber: Label }) {
  override setData([points]: readonly number[]): void {
    this.integralNumber.text = points;
  }
}
