/** Several rewards in parallel lists: item kinds (`GameItemType`), their ids and their counts. */
export interface RewardLists {
  Giftprop: readonly number[];
  GiftType: readonly number[];
  GiftCount: readonly number[];
}

/** A single reward `n`: item kind (`GameItemType`), id and count. */
export type Reward<N extends number, Count = number> = {
  [Column in `Getprop_${N}` | `GetType_${N}`]: number;
} & { [Column in `GetCount_${N}`]: Count };
