import { Component } from '#engine/Component';
import { ScrollView } from '#engine/controls/ScrollView';
import { Node } from '#engine/Node';
import { Const } from '#frame/types/Const';
import type { Equipment } from '#frame/types/GameItemData';
import { fillRows } from '#frame/widgets/fillRows';
import { AffixItem } from './AffixItem';
import { GemItem } from './GemItem';
import { entryWords, spiritWords } from './statWords';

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
    const fillLine = (line: Node, words: readonly [string, string]) => line.getComponent(AffixItem)!.SetData(words);
    fillRows(this.affixGroup, equipEntryList.map(entryWords), `${Const.Prefab_UI_RoleEquip}affixItem`, fillLine);
    fillRows(this.giveQuickGroup, spirits.map(spiritWords), `${Const.Prefab_UI_RoleEquip}affixItem`, fillLine);
    fillRows(this.gemGroup, equipSlotList, `${Const.Prefab_UI_RoleEquip}gemItem`, (line, socket) =>
      line.getComponent(GemItem)!.SetData(socket),
    );
    this.gemTitle.active = this.gemGroup.active = equipSlotList.length > 0;
    this.giveQuickTitle.active = this.giveQuickGroup.active = spirits.length > 0;
  }
}
