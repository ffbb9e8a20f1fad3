import { GameComponent } from '#frame/GameComponent';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { UIFightItem } from './UIFightItem';

const { Event_RoleInfoChanage, Event_EquipChanage, Event_WeaponChange, Event_PropTotalAttrChange } = GameEvent;

/** Seconds until it looks whether it can be seen now. */
const PATIENCE = 0.3;
/** Moments that are not to be hidden behind a number: a partner introduces himself, the hero is reborn. */
const MOMENTS = [UIID.UINewSkin, UIID.UIRoleReincarnation];

/** Watches the fight number, wherever the player is, and tells him of every change. */
export class UIFightingPanel extends GameComponent.links({ fightItem: UIFightItem }) {
  private oldFighting = 0;
  /** The number before the change that was told last. */
  private before = 0;

  override onLoad(): void {
    this.oldFighting = RoleDataManager.getInstance().GetRoleBattleInfo();
    this.fightItem.node.active = false;
    for (const event of [Event_RoleInfoChanage, Event_EquipChanage, Event_WeaponChange, Event_PropTotalAttrChange]) {
      this.on(event, this.updateBattle);
    }
  }

  private readonly updateBattle = (): void => {
    if (MOMENTS.some(screen => vell.gui.has(screen))) {
      // What he was just being told comes again afterwards.
      if (this.fightItem.node.active) {
        this.fightItem.node.active = false;
        this.oldFighting = this.before;
      }
      this.scheduleOnce(this.updateBattle, PATIENCE);
      return;
    }
    const fighting = RoleDataManager.getInstance().GetRoleBattleInfo();
    if (fighting === this.oldFighting) return;
    this.fightItem.show(this.oldFighting, fighting);
    this.before = this.oldFighting;
    this.oldFighting = fighting;
    // In front of the notices that came before.
    this.node.index = -1;
  };
}
