import { perGame } from '#engine/perGame';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { RedPointType } from '#frame/types/RedPointType';
import { vell } from '#frame/vell';
import { GuideManager } from '#guides/GuideManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { LevelAdvanceNoticeDataManager } from '#hub/unlocks/LevelAdvanceNoticeDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';

/** What the hub has to tell: one thing at a time, the most important first. Each popup that closes brings the next. */
export class Announcements {
  /** The player comes back from a battle; only then is he asked to take his next level. */
  isBattleOut = false;

  static get instance(): Announcements {
    return perGame(Announcements, () => new Announcements());
  }

  showNext(levelUpEffect: () => void): void {
    this.tellNext(levelUpEffect);
    this.isBattleOut = false;
    vell.message.dispatchEvent(GameEvent.Event_FunctionUnlock);
    const { Adventure, AdventureStart, PassPreview } = RedPointType;
    RedPointManager.instance.updateRedPointEvent(Adventure, AdventureStart, PassPreview);
  }

  /** A partner may join after any video that was watched to its end. */
  showNewPartner(): void {
    const others = [UIID.UIRoleLevelUp, UIID.UIFunctionUnlock, UIID.UIGetNewProp];
    if (GuideManager.isDoing || others.some(popup => vell.gui.has(popup))) return;
    RoleSkinDataManager.getInstance().RefreshSkinAcquired();
  }

  /** A guide holds back new spells and partners until it is over. */
  private tellNext(levelUpEffect: () => void): boolean {
    if (this.isBattleOut && RoleDataManager.getInstance().OpenLevelUpPanelIfNeeded(levelUpEffect)) return true;
    if (LevelAdvanceNoticeDataManager.getInstance().refreshUnlockFunctionHints()) return true;
    GuideManager.instance.judgeTriggerGuide();
    if (GuideManager.isDoing) return false;
    if (RoleTaoistMagicDataManager.getInstance().RefreshTaoistMagicActivationByPass()) return true;
    // The new spell may have been what a guide was waiting for.
    GuideManager.instance.judgeTriggerGuide();
    return !GuideManager.isDoing && RoleSkinDataManager.getInstance().RefreshSkinAcquired();
  }
}
