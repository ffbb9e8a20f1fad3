import { Component } from '#engine/Component';
import { ScrollView } from '#engine/controls/ScrollView';
import { Node } from '#engine/Node';
import { Const } from '#frame/types/Const';
import type { Equipment } from '#frame/types/GameItemData';
import { fillRows } from '#frame/widgets/fillRows';
import { AffixItem } from './AffixItem';
import { GemItem } from './GemItem';
import { GiveQuickItem } from './GiveQuickItem';

/** Everything a piece of equipment does besides its main stat: its extra stats, its gems and its spirits. */
export class EquipProperty extends Component.links({
  scroll: ScrollView,
  affixGroup: Node,
  gemTitle: Node,
  gemGroup: Node,
  giveQuickTitle: Node,
  giveQuickGroup: Node,
}) {
  private shown: Equipment | null = null;

  SetData(item: Equipment): void {
    if (item !== this.shown) this.scroll.scrollTo(0);
    this.shown = item;
    const { equipEntryList, equipSlotList, equipSpiritDataList } = item.equipData;
    const spirits = equipSpiritDataList.filter(spirit => spirit?.spiritId > 0);
    fillRows(this.affixGroup, equipEntryList, `${Const.Prefab_UI_RoleEquip}affixItem`, (line, entry) =>
      line.getComponent(AffixItem)!.SetData(entry),
    );
    fillRows(this.gemGroup, equipSlotList, `${Const.Prefab_UI_RoleEquip}gemItem`, (line, socket) =>
      line.getComponent(GemItem)!.SetData(socket),
    );
    fillRows(this.giveQuickGroup, spirits, `${Const.Prefab_UI_RoleEquip}giveQuickItem`, (line, spirit) =>
      line.getComponent(GiveQuickItem)!.SetData(spirit),
    );
    this.gemTitle.active = this.gemGroup.active = equipSlotList.length > 0;
    this.giveQuickTitle.active = this.giveQuickGroup.active = spirits.length > 0;
  }
}
