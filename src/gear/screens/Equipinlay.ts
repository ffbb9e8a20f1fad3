import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { RichText } from '#engine/visuals/RichText';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import type { Equipment } from '#frame/types/GameItemData';
import { percent } from '#frame/util/percent';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fillRows } from '#frame/widgets/fillRows';
import { nextSocket, openSocket, socketChance } from '#gear/sockets';
import { tierOfPiece } from '#gear/strengthening';
import { held } from '#items/props';
import { costWords } from '#items/wallet/amountWords';
import { awaken } from '#items/widgets/unveil';
import { HoleItem } from './HoleItem';

/** The sockets of a worn piece, and the hammer that opens the next one. */
export class Equipinlay extends Component.links({
  holeNumber: Label,
  holeGroup: Node,
  /** Chance, price and button, while a socket is closed. */
  successRate: Node,
  successRateLabel: Label,
  money: RichText,
  change: ButtonExt,
  /** Lights up where a socket opens. */
  burst: Puppet,
}) {
  private piece!: Equipment;

  UpdateItem(item: Equipment): void {
    this.piece = item;
    const sockets = item.equipData.equipSlotList;
    this.holeNumber.text = `${sockets.filter(({ isOpen }) => isOpen).length}/${sockets.length}`;
    fillRows(this.holeGroup, sockets, `${Const.Prefab_UI_RoleEquip}holeItem`, (row, _, i) =>
      row.getComponent(HoleItem)!.UpdateItem(item, i),
    );
    const next = nextSocket(item);
    this.successRate.active = next >= 0;
    if (next < 0) return;
    const { GetType: tool, GetCount: count } = tierOfPiece(item);
    const chance = Math.min(socketChance(item, next) ?? 0, 1);
    this.successRateLabel.text = phrase(text('EquipMessage_n_2'), percent(chance));
    this.money.text = costWords(held(tool), count);
  }

  override start(): void {
    this.change.onClick(() => this.OnClickChange());
  }

  /** What comes of it shows at once; the last hammer is gone in any case. */
  OnClickChange(): void {
    const next = nextSocket(this.piece);
    const isOpen = openSocket(this.piece);
    this.UpdateItem(this.piece);
    if (isOpen) awaken(this.holeGroup.children[next], this.burst);
  }
}
