import { Node } from '#engine/Node';
import { GameComponent } from '#frame/GameComponent';
import { LayerType } from '#frame/screens/LayerType';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { isMoment } from '#hub/moments';
import { UIFightItem } from './UIFightItem';

const { Event_RoleInfoChanage, Event_EquipChanage, Event_WeaponChange, Event_PropTotalAttrChange } = GameEvent;

/** Watches the fight number, wherever the player is, and tells him of every change. */
export class UIFightingPanel extends GameComponent.links({ fightItem: UIFightItem, usualPlace: Node, chest: Node }) {
  private oldFighting = 0;
  /** The number before the change that was told last. */
  private before = 0;
  /** Something has happened that may have changed it. */
  private isDue = false;

  override onLoad(): void {
    this.oldFighting = RoleDataManager.getInstance().GetRoleBattleInfo();
    this.fightItem.node.active = false;
    for (const event of [Event_RoleInfoChanage, Event_EquipChanage, Event_WeaponChange, Event_PropTotalAttrChange]) {
      this.on(event, () => {
        this.isDue = true;
        this.update();
      });
    }
  }

  override update(): void {
    this.fightItem.node.y = (this.isPortrait ? this.chest : this.usualPlace).y;
    if (isMoment()) this.makeRoom();
    else if (this.isDue) this.updateBattle();
  }

  /** Whether somebody stands so large in front that the number would hide his face. */
  private get isPortrait(): boolean {
    const popup = this.node.tree!.root.find(LayerType.PopUp)?.children.at(-1);
    return popup ? popup === vell.gui.get(UIID.UISkin) : vell.gui.has(UIID.UIRoleEquip);
  }

  /** What the player could not read yet comes again afterwards. */
  private makeRoom(): void {
    const { node, isRead } = this.fightItem;
    if (!node.active) return;
    node.active = false;
    if (isRead) return;
    this.oldFighting = this.before;
    this.isDue = true;
  }

  updateBattle(): void {
    this.isDue = false;
    const fighting = RoleDataManager.getInstance().GetRoleBattleInfo();
    if (fighting !== this.oldFighting) this.hintBattle(fighting);
  }

  hintBattle(fighting: number): void {
    this.fightItem.show(this.oldFighting, fighting);
    this.before = this.oldFighting;
    this.oldFighting = fighting;
    // In front of the notices that came before.
    this.node.index = -1;
  }
}
