import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { isThere } from '#frame/screens/isThere';
import { UIID } from '#frame/screens/UIID';
import type { GameItemData } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { DESTINATIONS } from '#items/destinations';
import { factsOf, waysTo } from '#items/itemFacts';
import { AwardItem } from '#items/widgets/AwardItem';
import { SkipItem } from './SkipItem';

/** Tells what an item is, how much of it the player has, and where he gets more. */
export class UISkip extends Component.links({
  bg: ButtonExt,
  awardItem: AwardItem,
  gemName: Label,
  useCount: Label,
  gemDes: Label,
  skipGroup: [SkipItem] as const,
  skipGroupNode: Node,
  empty: Node,
}) {
  SetData(item: GameItemData): void {
    this.awardItem.SetData(item);
    this.awardItem.setShowInfoAction(() => {});
    const facts = factsOf(item);
    this.gemName.text = facts?.name ?? '';
    this.useCount.text = facts ? phrase(text('UISkip_3'), facts.owned) : '';
    this.gemDes.text = facts?.description ?? '';

    const ways = facts ? waysTo(item).filter(({ goToType }) => isThere(DESTINATIONS[goToType]!.screen)) : [];
    this.skipGroupNode.active = ways.length > 0;
    this.empty.active = ways.length === 0;
    this.skipGroup.forEach((row, i) => {
      row.node.active = i < ways.length;
      if (ways[i]) row.UpdateItem(ways[i], this);
    });
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
  }

  Hide(): void {
    vell.gui.remove(UIID.UISkip);
  }
}
