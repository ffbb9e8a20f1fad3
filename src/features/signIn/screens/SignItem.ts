import { Node } from '#engine/Node';
import type { GameItemData } from '#frame/types/GameItemData';
import { isBeingRewarded } from '#items/isBeingRewarded';
import { AwardItem } from '#items/widgets/AwardItem';

/** A reward of the check-in; a seal falls on it when it was taken. */
export class SignItem extends AwardItem.links({ shader: Node, tick: Node }) {
  override start(): void {
    super.start();
    // It lies on a button that gives what it shows.
    this.bgBtn!.isInner = true;
  }

  UpdateItem(reward: GameItemData): void {
    this.SetData(reward);
  }

  SetGetShade(isTaken: boolean): void {
    this.shader.active = this.tick.active = isTaken;
  }

  override onClick(): void {
    if (!isBeingRewarded()) super.onClick();
  }
}
