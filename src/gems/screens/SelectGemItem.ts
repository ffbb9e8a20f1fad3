import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import type { GameItemData } from '#frame/types/GameItemData';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { ScrollListItem } from '#frame/widgets/ScrollListItem';
import { effectOf, factsOf } from '#items/itemFacts';
import { AwardItem } from '#items/widgets/AwardItem';
import type { UISelectGem } from './UISelectGem';

/** A gem that can be set, or the one that is in the socket now. */
export class SelectGemItem extends ScrollListItem.links({
  /** Mark the gem in the socket. */
  atPresent: [Node] as const,
  awardItem: AwardItem,
  gemName: Label,
  gemAddition: Label,
  inlay: ButtonExt,
  discharge: ButtonExt,
}) {
  private gem!: GameItemData;
  private list!: UISelectGem;

  override onItemRender(gem: GameItemData, list: UISelectGem): void {
    this.gem = gem;
    this.list = list;
    const isAtPresent = gem === list.inSocket;
    for (const mark of this.atPresent) mark.active = isAtPresent;
    this.discharge.node.active = isAtPresent;
    this.inlay.node.active = !isAtPresent;
    this.awardItem.SetData(gem);
    this.gemName.text = factsOf(gem)?.name ?? '';
    this.gemAddition.text = effectOf(gem);
  }

  override start(): void {
    this.inlay.onClick(() => this.OnClickInlay());
    this.discharge.onClick(() => this.OnClickDischarge());
  }

  OnClickInlay(): void {
    this.list.set(this.gem);
  }

  OnClickDischarge(): void {
    this.list.takeOut();
  }
}
