import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import type { ButtonExt } from '#frame/widgets/ButtonExt';
import type { AwardItem } from '#items/widgets/AwardItem';

/** What the popups with gifts of the device have in common. */

export const diamonds = (count: number): GameItemData => GameItemData.of(GameItemType.Diamond, 0, count);

/** Lays the gifts into the slots; null leaves one empty, and slots beyond the list are not shown. */
export function layOut(gifts: readonly (GameItemData | null)[], slots: readonly AwardItem[]): void {
  slots.forEach((slot, index) => {
    slot.node.active = index < gifts.length;
    slot.SetData(gifts[index]);
  });
}

/** Offers the way to the gift until it was taken, then the gift until he has it. */
export function offerNext(way: ButtonExt, get: ButtonExt, isDone: boolean, isTaken: boolean): void {
  vell.log.info(` 是否侧边框启动${isDone}`);
  way.node.active = !isDone;
  get.node.active = isDone && !isTaken;
}
