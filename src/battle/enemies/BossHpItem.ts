import type { BuffProcessor } from '#battle/states/BuffProcessor';
import type { BuffType } from '#battle/states/BuffType';
import { UIPassiveBuff } from '#battle/states/UIPassiveBuff';
import { Component } from '#engine/Component';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { type Tween, tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import type { skill_buff_info } from '#tables/skill_buff_info';
import type { EnemyHpBar } from './EnemyHpBar';

/** From the last bar upwards, and round again. */
const COLOURS = [0x943a34, 0xc6b240, 0x8d1793, 0x49ab4a, 0x3d3dac, 0xd0b0a2, 0xcb68a7, 0x77bdea];
const NOTHING = 0x000000;
/** Seconds in which a whole bar runs out or fills. */
const WHOLE_BAR = 0.25;

/** The boss's bar on the battle screen: many bars on top of each other, of which one after the other runs out. */
export class BossHpItem
  extends Component.links({
    progress: ProgressBar,
    /** The colour of the bar that runs out, and what lies below it. */
    progressSprite: Sprite,
    subProgressSprite: Sprite,
    toughnessProgress: ProgressBar,
    hpText: Label,
    uiPassiveBuff: UIPassiveBuff,
  })
  implements EnemyHpBar
{
  private oneHpValue = 100;
  /** The bar that is shown, counted from the last one; 0 before the first. */
  private previousHpBars = 0;
  private running: Tween<any> | null = null;

  /** A boss is engaged, in full health. */
  init(bars: number, maxHp: number): void {
    this.oneHpValue = maxHp / bars;
    this.previousHpBars = 0;
    this.updateUI(maxHp);
  }

  updateUI(hp: number): void {
    const left = Math.max(0, hp) / this.oneHpValue;
    const bars = Math.max(1, Math.ceil(left));
    const fill = left - (bars - 1);
    this.running?.stop();
    if (this.previousHpBars === 0) {
      this.showBar(bars, fill);
      return;
    }
    this.running = tween(this.progress);
    let from = this.progress.value;
    const slide = (to: number) => {
      this.running!.to(WHOLE_BAR * Math.abs(to - from), { value: to });
      from = to;
    };
    for (let bar = this.previousHpBars; bar !== bars; ) {
      const isLosing = bar > bars;
      slide(isLosing ? 0 : 1);
      bar += isLosing ? -1 : 1;
      from = isLosing ? 1 : 0;
      this.running.call(this.showBar.bind(this, bar, from));
    }
    slide(fill);
    this.running.start();
  }

  private showBar(bar: number, fill: number): void {
    this.previousHpBars = bar;
    this.progress.value = fill;
    this.progressSprite.node.tint = colourOf(bar);
    this.subProgressSprite.node.tint = colourOf(bar - 1);
    this.hpText.text = `x${bar}`;
  }

  updateToughness(toughness: number, maxToughness: number): void {
    this.toughnessProgress.value = toughness / maxToughness;
  }

  addBuff(buff: skill_buff_info, processor: BuffProcessor): void {
    this.uiPassiveBuff.addBuff(buff, processor);
  }
  closeBuff(type: BuffType): void {
    this.uiPassiveBuff.closeBuff(type);
  }

  override onDisable(): void {
    this.cleanBuff();
  }

  cleanBuff(): void {
    this.uiPassiveBuff.clossBuffIcon();
  }

  /** The boss is gone; the bar stays on the screen for the next one. */
  recycle(): void {
    this.uiPassiveBuff.clear();
  }
}

const colourOf = (bar: number): number => (bar > 0 ? COLOURS[(bar - 1) % COLOURS.length] : NOTHING);
