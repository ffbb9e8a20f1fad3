import { SlidingHpBar } from '#battle/SlidingHpBar';
import type { BuffProcessor } from '#battle/states/BuffProcessor';
import type { BuffType } from '#battle/states/BuffType';
import { UIPassiveBuff } from '#battle/states/UIPassiveBuff';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { vell } from '#frame/vell';
import type { skill_buff_info } from '#tables/skill_buff_info';
import type { EnemyHpBar } from './EnemyHpBar';

/** The small bar over a demon's head: its hit points, its toughness and the states it is in. */
export class EnemyHpItem
  extends SlidingHpBar.links({ subProgress: ProgressBar, uiPassiveBuff: UIPassiveBuff })
  implements EnemyHpBar
{
  protected readonly slide = 0.25;

  updateToughness(toughness: number, maxToughness: number): void {
    this.subProgress.value = toughness / maxToughness;
  }

  addBuff(buff: skill_buff_info, processor: BuffProcessor): void {
    this.uiPassiveBuff.addBuff(buff, processor);
  }
  closeBuff(type: BuffType): void {
    this.uiPassiveBuff.closeBuff(type);
  }

  recycle(): void {
    this.uiPassiveBuff.clear();
    vell.pool.put(this.node);
  }
}
