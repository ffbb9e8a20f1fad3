import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import type { Partner } from '#frame/types/GameItemData';
import { AwardItem } from '#items/widgets/AwardItem';
import { joiningCondition, joiningProgress } from '#partners/joining';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { skin_info } from '#tables/skin_info';

/** A partner in the row of all eight; who hasn't joined yet says what he waits for. */
export class SkinItem extends AwardItem.links({
  select: Node,
  /** He goes into battle. */
  putOn: Node,
  shader: Node,
  des: Label,
  desCount: Label,
  /** He can have a level or a star. */
  red: Node,
}) {
  declare info: Partner | null;

  UpdateItem(partner: Partner): void {
    const row = skin_info.row(partner.id);
    const hasJoined = partner.skinData.isActivated;
    this.SetData(partner);
    this.putOn.active = partner.id === RoleSkinDataManager.getInstance().Data.usedSkinId;
    this.shader.active = !hasJoined;
    this.des.text = hasJoined ? '' : joiningCondition(row);
    this.desCount.text = hasJoined ? '' : joiningProgress(row);
  }

  refreshRed(): void {
    this.red.active = RoleSkinDataManager.getInstance().canRaise(this.info!);
  }

  SetSelect(isSelected: boolean): void {
    this.select.active = isSelected;
  }
}
