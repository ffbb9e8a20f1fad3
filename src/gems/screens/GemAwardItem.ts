import { maybe } from '#engine/links';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import type { GameItemData } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { canMerge } from '#gems/GemDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { factsOf } from '#items/itemFacts';
import { AwardItem } from '#items/widgets/AwardItem';

/** A slot for a gem, which may say what the gem does and whether there are enough of it to be merged. */
export class GemAwardItem extends AwardItem.links({ gemDes: maybe(Label), red: Node }) {
  UpdateItem(gem: GameItemData | null, showEffect = false, showBadge = true): void {
    this.SetData(gem);
    this.setName(false);
    this.SetRed(showBadge && !!gem && canMerge(gem));
    const { gemDes } = this;
    if (!gemDes) return;
    gemDes.node.active = showEffect && !!gem;
    if (!showEffect || !gem) return;
    // Here lies a single one.
    this.count!.node.active = false;
    const facts = factsOf(gem);
    if (!facts) vell.log.error(`找不到宝石表数据，id=${gem.id}`);
    gemDes.text = facts?.description ?? '';
    gemDes.color = GameItemManager.instance.GetQualityColor(gem.quality);
  }

  SetRed(isShown: boolean): void {
    this.red.active = isShown;
  }
}
