import { maybe } from '#engine/links';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import type { GameItemData } from '#frame/types/GameItemData';
import { canMerge } from '#gems/GemDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { factsOf } from '#items/itemFacts';
import { AwardItem } from '#items/widgets/AwardItem';

/** A slot for a gem, which may say what the gem does and whether there are enough of it to be merged. */
export class GemAwardItem extends AwardItem.links({ gemDes: maybe(Label), red: Node }) {
  UpdateItem(gem: GameItemData | null, showBadge = false): void {
    this.SetData(gem);
    this.setName(false);
    this.SetRed(showBadge && !!gem && canMerge(gem));
    if (!this.gemDes) return;
    // Here lies a single one.
    this.count!.node.active = false;
    this.gemDes.text = gem ? factsOf(gem)!.description : '';
    if (gem) this.gemDes.color = GameItemManager.instance.GetQualityColor(gem.quality);
  }

  SetRed(isShown: boolean): void {
    this.red.active = isShown;
  }
}
