/*
 * Shows the conditions, gains and price of the hero's next rebirth, and carries it out when the
 * player confirms. The popup holds two views, the offer and the new life, and a rebirth that
 * succeeds swaps the first for the second. The offer is filled from the hero's state and the table
 * row of the next rebirth, at each opening and again whenever props change.
 */
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { RichText } from '#engine/visuals/RichText';
import { Sprite } from '#engine/visuals/Sprite';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { PropId } from '#frame/types/PropId';
import { percent } from '#frame/util/percent';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { RoleDataManager } from '#hero/RoleDataManager';
import { beReborn } from '#hero/rebirth';
import { held } from '#items/props';
import { costWords } from '#items/wallet/amountWords';
import { level_info } from '#tables/level_info';
import { HeroPopup } from './HeroPopup';
import { levelStep } from './levelWords';
import { NewLife } from './NewLife';

/** The next life: what it asks for, what it gives, and how it begins. */
export class UIRoleReincarnation extends HeroPopup.links({
  offer: Node,
  newLife: NewLife,
  level: Label,
  condition1: Label,
  tick1: Node,
  wrong1: Node,
  condition2: Label,
  tick2: Node,
  wrong2: Node,
  oldHarm: Label,
  newHarm: Label,
  oldSubtractHarm: Label,
  newSubtractHarm: Label,
  commonIcon: Sprite,
  commonName: Label,
  advanceIcon: Sprite,
  advanceName: Label,
  useCount: RichText,
  confirm: ButtonExt,
}) {
  protected readonly screen = UIID.UIRoleReincarnation;

  /**
   * The price shows how many fragments are held, so a change of props while the popup is open must
   * refresh it.
   */
  override onLoad(): void {
    this.on(GameEvent.Event_PropChange, () => this.UpdateItem());
  }

  /**
   * An earlier rebirth may have left the new life showing, so each opening sets both views back
   * before the offer is filled.
   */
  override onEnable(): void {
    this.offer.active = true;
    this.newLife.node.active = false;
    this.UpdateItem();
  }

  override start(): void {
    super.start();
    this.confirm.onClick(() => this.onConfirm());
    this.newLife.bg.onClick(() => this.Hide());
  }

  UpdateItem(): void {
    const hero = RoleDataManager.getInstance();
    const next = hero.nextRebirth();
    // In the middle of the last rebirth there is none any more.
    if (!next) return;
    // The level that is shown is also the one compared below, so text and tick agree.
    const level = hero.GetRoleLevel();
    this.level.text = phrase(text('UIRoleReincarnation_n_2'), level);
    this.condition1.text = phrase(text('UIRoleReincarnation_n_3'), levelStep(next.Rotate_lv));
    this.condition2.text = phrase(text('UIRoleReincarnation_n_4'), percent(next.Rotate_cz));
    // Reaching the limit is enough: with 50 asked for, level 50 gets the tick and level 49 the
    // cross.
    const [isOldEnough, isGrown] = [level >= next.Rotate_lv, hero.growthRatio() >= next.Rotate_cz];
    this.tick1.active = isOldEnough;
    this.wrong1.active = !isOldEnough;
    this.tick2.active = isGrown;
    this.wrong2.active = !isGrown;

    // The present gains stand in the row one rebirth earlier. Where there is no such row, both old
    // values are shown as zero.
    const now = level_info.getAll().find(row => row.Rotate_n === next.Rotate_n - 1);
    this.oldHarm.text = phrase(text('UIRoleLevelGrowUp_n_1'), percent(now?.Rotate_z ?? 0));
    this.newHarm.text = percent(next.Rotate_z);
    this.oldSubtractHarm.text = phrase(text('UIRoleLevelGrowUp_n_2'), percent(now?.Rotate_j ?? 0));
    this.newSubtractHarm.text = percent(next.Rotate_j);

    this.commonName.text = text(next.Equip_1_n);
    this.commonIcon.picture = Const.Texture_EquipIcon + next.Equip_1_i;
    this.advanceName.text = text(next.Equip_2_n);
    this.advanceIcon.picture = Const.Texture_EquipIcon + next.Equip_2_i;
    this.useCount.text = costWords(held(PropId.LawFragment), next.Rotate_dj);
  }

  /**
   * The marks beside the conditions do not lock the button; what beReborn answers decides. On a
   * refusal the offer stays as it is.
   */
  onConfirm(): void {
    if (!beReborn()) return;
    this.offer.active = false;
    this.newLife.node.active = true;
  }
}
