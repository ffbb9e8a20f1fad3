import { Sprite } from '#engine/visuals/Sprite';
import { Const } from '#frame/types/Const';
import { FairyBase } from './FairyBase';
import { BuyIconType } from './FlotageParam';

const ICONS: Record<BuyIconType, string> = {
  [BuyIconType.AttachQuick]: 'icon_prop_dj_10',
  [BuyIconType.Diamond]: 'icon_prop_dj_3',
  [BuyIconType.Gold]: 'icon_prop_dj_4',
  [BuyIconType.PhysicalPower]: 'icon_prop_dj_5',
  [BuyIconType.Shovel]: 'icon_prop_dj_8',
  [BuyIconType.ChallengeTicket]: 'icon_prop_dj_9',
  [BuyIconType.TreasureHunting]: 'icon_prop_dj_6',
};

/** What was bought flies to its counter. The fairy panel hands its values over as a list in the list. */
export class BuyIconFlyItem extends FairyBase.links({ icon: Sprite }) {
  override setData([[kind]]: readonly [readonly [BuyIconType]]): void {
    this.icon.picture = Const.Texture_PropIcon + ICONS[kind];
  }
}
