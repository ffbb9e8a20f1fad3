import { GameComponent } from '#frame/GameComponent';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { UIFightItem } from './UIFightItem';

const { Event_RoleInfoChanage, Event_EquipChanage, Event_WeaponChange, Event_PropTotalAttrChange } = GameEvent;

/** Seconds until it looks whether it can be seen now. */
const PATIENCE = 0.3;
/** Seconds in which a rebirth is celebrated. */
const REBIRTH = 2.2;

/** Watches the fight number, wherever the player is, and tells him of every change. */
export class UIFightingPanel extends GameComponent.links({ fightItem: UIFightItem }) {
  private oldFighting = 0;
  private lives = 0;

  override onLoad(): void {
    this.oldFighting = RoleDataManager.getInstance().GetRoleBattleInfo();
    this.lives = RoleDataManager.getInstance().Data.reincarnationCount;
    this.fightItem.node.active = false;
    for (const event of [Event_RoleInfoChanage, Event_EquipChanage, Event_WeaponChange, Event_PropTotalAttrChange]) {
      this.on(event, this.updateBattle);
    }
  }

  private readonly updateBattle = (): void => {
    // A partner who introduces himself is not to be hidden behind a number, nor is a hero who has just been reborn.
    const { reincarnationCount } = RoleDataManager.getInstance().Data;
    const isReborn = reincarnationCount !== this.lives;
    this.lives = reincarnationCount;
    this.unschedule(this.updateBattle);
    if (isReborn || vell.gui.has(UIID.UINewSkin)) {
      this.scheduleOnce(this.updateBattle, isReborn ? REBIRTH : PATIENCE);
      return;
    }
    const fighting = RoleDataManager.getInstance().GetRoleBattleInfo();
    if (fighting === this.oldFighting) return;
    this.fightItem.show(this.oldFighting, fighting);
    this.oldFighting = fighting;
    // In front of the notices that came before.
    this.node.index = -1;
  };
}
