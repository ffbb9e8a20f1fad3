import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { RichText } from '#engine/visuals/RichText';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import type { Equipment } from '#frame/types/GameItemData';
import { percent } from '#frame/util/percent';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { isFullyStrengthened, nextStrengthening, strengthen } from '#gear/strengthening';
import { costWords } from '#items/wallet/amountWords';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { EquipProperty } from './EquipProperty';
import type { UIEquipInfoInformation } from './UIEquipInfoInformation';

/** Strengthening a piece: what it does so far, and what the next attempt costs. */
export class EquipMessage extends Component.links({
  equipProperty: EquipProperty,
  /** Chance and price, while there is a next level. */
  terms: Node,
  successRateLabel: Label,
  money: RichText,
  change: ButtonExt,
  changeLabel: Label,
}) {
  private piece!: Equipment;
  private screen!: UIEquipInfoInformation;

  UpdateItem(item: Equipment, screen: UIEquipInfoInformation): void {
    this.piece = item;
    this.screen = screen;
    this.equipProperty.SetData(item);
    const isDone = isFullyStrengthened(item);
    this.change.node.grey = isDone;
    this.changeLabel.text = text(isDone ? 'UIPetCultivate_n_1' : 'EquipMessage_n_1');
    const next = isDone ? null : nextStrengthening(item);
    this.terms.active = next !== null;
    if (!next) return;
    this.successRateLabel.text = phrase(text('EquipMessage_n_2'), percent(next.Rate));
    this.money.text = costWords(PlayerDataManager.getInstance().Data.gold, next.Money);
  }

  override start(): void {
    this.change.onClick(() => this.OnClickChange());
  }

  OnClickChange(): void {
    const outcome = strengthen(this.piece);
    if (outcome !== 'refused') this.screen.PlayIntensifyEffect(outcome === 'stronger');
  }
}
