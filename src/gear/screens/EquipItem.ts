import { maybe } from '#engine/links';
import { Node } from '#engine/Node';
import { Sprite } from '#engine/visuals/Sprite';
import { openScreen } from '#frame/screens/openScreen';
import { Const } from '#frame/types/Const';
import { type GameItemData, isOfKind } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { AwardItem } from '#items/widgets/AwardItem';

const LOCKED = 'ty_icon_2';
const UNLOCKED = 'ty_icon_16';

/** A slot of the hero's bags and of what he wears: it also tells what is better or worse, worn, locked, or picked for something. */
export class EquipItem extends AwardItem.links({
  /** Stands in an empty slot for what belongs there. */
  ghost: maybe(Node),
  up: Node,
  down: Node,
  putOn: Node,
  shader: Node,
  tick: Node,
  resolve: Node,
  red: Node,
  lock: ButtonExt,
  lockIcon: Sprite,
}) {
  /** The lock can be closed here, too; elsewhere it is only seen, and opened, when it is closed. */
  private isNotVanishing = false;

  override start(): void {
    super.start();
    this.lock.onClick(() => this.OnClickLock());
  }

  override SetData(item: GameItemData | null | undefined): void {
    super.SetData(item);
    if (this.ghost) this.ghost.active = !item;
  }

  /** As a slot of a bag or a card, without a mark; only the arrow stays as it was. */
  UpdateUI(item: GameItemData | null, isNotVanishing = false): void {
    this.SetData(item);
    this.setShowInfoAction(null);
    this.SetResolveAll(false);
    this.SetPutOn(false);
    this.SetRed(false);
    this.setName(false);
    this.SetNotVanish(isNotVanishing);
    this.RefreshLock();
  }

  /** As a place on the hero's body, where a tap leads to the work on the piece. */
  UpdateEquipUI(item: GameItemData | null, isNotVanishing = false): void {
    this.SetData(item);
    this.setShowInfoAction(() => {
      const { info } = this;
      if (!isOfKind(info, GameItemType.Equip)) return;
      openScreen('UIEquipInfoInformation', screen => screen.ShowEquipInfo(info));
    });
    this.SetNotVanish(isNotVanishing);
    this.RefreshLock();
  }

  // ---- marks -------------------------------------------------------------------------------------------------------

  /** Whether the hero would be stronger or weaker with this than with what he wears. */
  RefreshArrow(): void {
    const gain = isOfKind(this.info, GameItemType.Equip) ? this.store.CompareWithWorn(this.info) : 0;
    this.SetArrow(gain > 0, gain < 0);
  }

  SetArrow(up: boolean, down: boolean): void {
    this.up.active = up;
    this.down.active = down;
  }

  SetPutOn(isShown: boolean): void {
    this.putOn.active = isShown;
  }

  SetShader(isShown: boolean): void {
    this.shader.active = isShown;
  }

  SetTick(isShown: boolean): void {
    this.tick.active = isShown;
  }

  SetResolve(isShown: boolean): void {
    this.resolve.active = isShown;
  }

  /** Picked to be broken down. */
  SetResolveAll(isShown: boolean): void {
    this.SetShader(isShown);
    this.SetTick(isShown);
    this.SetResolve(isShown);
  }

  SetRed(isShown: boolean): void {
    this.red.active = isShown;
  }

  // ---- the lock ----------------------------------------------------------------------------------------------------

  SetNotVanish(isNotVanishing: boolean): void {
    this.isNotVanishing = isNotVanishing;
  }

  RefreshLock(): void {
    const { isLocked } = this;
    this.lock.node.active = isLocked !== null && (isLocked || this.isNotVanishing);
    this.lockIcon.picture = Const.Texture_Common_Icon + (isLocked ? LOCKED : UNLOCKED);
  }

  OnClickLock(): void {
    const { info, isLocked, store } = this;
    if (isOfKind(info, GameItemType.Equip)) {
      if (isLocked) store.RemoveLockedEquip(info);
      else store.AddLockedEquip(info);
    } else if (isOfKind(info, GameItemType.Weapon)) {
      if (isLocked) store.RemoveLockedWeapon(info);
      else store.AddLockedWeapon(info);
    }
    this.RefreshLock();
  }

  /** Null for what has no lock. */
  private get isLocked(): boolean | null {
    const { info, store } = this;
    if (isOfKind(info, GameItemType.Equip)) return store.IsEquipLocked(info);
    return isOfKind(info, GameItemType.Weapon) ? store.IsWeaponLocked(info) : null;
  }

  private get store(): RoleEquipDataManager {
    return RoleEquipDataManager.getInstance();
  }
}
