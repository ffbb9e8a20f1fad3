import type { HpBar } from '#battle/HpBar';
import type { BuffProcessor } from '#battle/states/BuffProcessor';
import type { BuffType } from '#battle/states/BuffType';
import type { skill_buff_info } from '#tables/skill_buff_info';

/** The bar of a demon: the small one over its head, or the boss's on the battle screen. */
export interface EnemyHpBar extends HpBar {
  updateToughness(toughness: number, maxToughness: number): void;
  addBuff(buff: skill_buff_info, processor: BuffProcessor): void;
  closeBuff(type: BuffType): void;
  recycle(): void;
}
