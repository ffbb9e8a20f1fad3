import { GameItemData } from '#frame/types/GameItemData';
import type { Reward, RewardLists } from '#tables/Reward';

/** Rewards as the design tables write them. */

export const listedRewards = ({ Giftprop, GiftType, GiftCount }: RewardLists): GameItemData[] =>
  Giftprop.map((type, i) => GameItemData.of(type, GiftType[i], GiftCount[i]));

/** Reward `n` of a row that has several side by side. */
export function numberedReward<N extends number>(row: Reward<N>, n: N): GameItemData {
  const { [`Getprop_${n}`]: type, [`GetType_${n}`]: id, [`GetCount_${n}`]: count } = row as Record<string, number>;
  return GameItemData.of(type, id, count);
}
