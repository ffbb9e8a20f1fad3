import { Component } from '#engine/Component';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { maybe } from '#engine/links';
import { type Tween, tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { vell } from '#frame/vell';
import type { HpBar } from './HpBar';

/** Seconds for the player, whatever the battle's speed, in which a bar that hides is seen after each change. */
const SEEN = 5;

/** A bar that slides to what is left of somebody. */
export abstract class SlidingHpBar
  extends Component.links({ progress: ProgressBar, hpText: maybe(Label) })
  implements HpBar
{
  /** Only seen for a while after each change, and never at 0. */
  isHide = true;
  /** Seconds from one value to the next. */
  protected abstract readonly slide: number;

  private goal = 1;
  private sliding: Tween<any> | null = null;

  override onEnable(): void {
    if (!this.isHide) return;
    this.fillUp();
    this.hide();
  }

  override onDisable(): void {
    vell.timer.unschedule(this.hide);
  }

  updateUI(hp: number, maxHp: number): void {
    const ratio = hp / maxHp;
    if (ratio <= 0 && this.isHide) {
      this.fillUp();
      this.hide();
      return;
    }
    if (this.hpText) this.hpText.text = `${Math.ceil(hp)}/${Math.ceil(maxHp)}`;
    if (ratio === this.goal) return;
    this.goal = ratio;
    this.node.opacity = 255;
    this.sliding?.stop();
    this.sliding = tween(this.progress).to(this.slide, { value: ratio }).start();
    if (this.isHide) vell.timer.scheduleOnce(this.hide, SEEN, 'real');
  }

  private fillUp(): void {
    this.sliding?.stop();
    this.goal = this.progress.value = 1;
  }

  private readonly hide = (): void => {
    this.node.opacity = 0;
  };
}
