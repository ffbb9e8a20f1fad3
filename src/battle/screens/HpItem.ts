import { SlidingHpBar } from '#battle/SlidingHpBar';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { maybe } from '#engine/links';

/** A bar of the battle screen: it slides to what is left, over a second one that is there at once. */
export class HpItem extends SlidingHpBar.links({ subProgress: maybe(ProgressBar) }) {
  protected readonly slide = 0.75;

  override updateUI(value: number, whole: number): void {
    if (this.subProgress) this.subProgress.value = value / whole;
    super.updateUI(value, whole);
  }
}
