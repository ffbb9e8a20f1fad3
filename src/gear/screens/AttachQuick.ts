import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { RichText } from '#engine/visuals/RichText';
import { tell } from '#frame/screens/notices';
import { Const } from '#frame/types/Const';
import type { Equipment } from '#frame/types/GameItemData';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import {
  infuseSpirit,
  infusionPrice,
  rerollPrice,
  rerollSpirit,
  type SpiritOutcome,
  type SpiritPrice,
} from '#gear/spirits';
import { SET_SPIRIT } from '#hero/stats/equipBonuses';
import { held } from '#items/props';
import { costWords } from '#items/wallet/amountWords';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { turnUp } from '#items/widgets/unveil';
import { QuickItem } from './QuickItem';
import type { UIEquipInfoInformation } from './UIEquipInfoInformation';

/** Seconds that the flame of the last spirit is seen before he introduces himself. */
const INTRODUCTION = 0.8;

/** The spirits in a worn piece: the next one can be infused, and a chosen one drawn anew. */
export class AttachQuick extends Component.links({
  level: Label,
  quickGroup: [QuickItem] as const,
  attach: ButtonExt,
  attachMoney: RichText,
  propCount: RichText,
  reset: ButtonExt,
  resetMoney: RichText,
  propCount2: RichText,
}) {
  private piece!: Equipment;
  private screen!: UIEquipInfoInformation;
  /** The chosen place stays chosen, whatever piece is looked at. */
  private chosen = 0;

  UpdateItem(item: Equipment, screen: UIEquipInfoInformation): void {
    this.piece = item;
    this.screen = screen;
    this.RefreshAttachQuick();
  }

  RefreshAttachQuick(): void {
    const { piece, quickGroup, chosen } = this;
    const spirits = piece.equipData.equipSpiritDataList;
    quickGroup.forEach((row, i) => {
      row.UpdateItem(spirits[i] ?? null, i, this);
      row.SetSelect(i === chosen && !!spirits[i]);
    });
    this.level.text = `Lv${spirits.length}`;
    this.offer(this.attach, this.attachMoney, this.propCount, infusionPrice(piece));
    this.offer(this.reset, this.resetMoney, this.propCount2, spirits[chosen] ? rerollPrice(chosen + 1) : null);
  }

  override onDisable(): void {
    this.unschedule(this.introduceLast);
  }

  override start(): void {
    this.attach.onClick(() => this.onAttachClick());
    this.reset.onClick(() => this.onResetClick());
  }

  onClickItem(row: QuickItem): void {
    const place = this.quickGroup.indexOf(row);
    if (!row.spirit) tell('AttachQuick_t_1');
    else if (place !== this.chosen) {
      this.chosen = place;
      this.RefreshAttachQuick();
    } else if (place + 1 === SET_SPIRIT) this.screen.UpdateCloseSkill(row.spirit);
    else tell('AttachQuick_t_2');
  }

  onResetClick(): void {
    const row = this.quickGroup[this.chosen];
    this.conclude(rerollSpirit(this.piece, row.spirit), row);
  }

  onAttachClick(): void {
    const place = this.piece.equipData.equipSpiritDataList.length;
    const outcome = infuseSpirit(this.piece);
    this.conclude(outcome, this.quickGroup[place]);
    if (outcome === 'done' && place + 1 === SET_SPIRIT) this.scheduleOnce(this.introduceLast, INTRODUCTION);
  }

  private offer(button: ButtonExt, gold: RichText, stones: RichText, price: SpiritPrice | null): void {
    button.node.active = price !== null;
    if (!price) return;
    gold.text = costWords(PlayerDataManager.getInstance().Data.gold, price.gold);
    stones.text = costWords(held(PropId.InfusionStone), price.stones);
  }

  /** Its row has no room for what the last spirit does. */
  private readonly introduceLast = (): void => {
    const { spirit } = this.quickGroup[SET_SPIRIT - 1];
    if (spirit) this.screen.UpdateCloseSkill(spirit);
  };

  /** The spirit turns up in its row, or the player is led to more of what is missing. */
  private conclude(outcome: SpiritOutcome, row: QuickItem): void {
    if (outcome === 'done') {
      vell.audio.playEffect(`${Const.Audios}genius`);
      turnUp([{ node: row.node, light: row.light, quality: row.spirit!.spiritquality }]);
    }
    if (outcome === 'needs stones') this.screen.buyStones();
    if (outcome === 'needs gold') this.screen.buyGold();
  }
}
