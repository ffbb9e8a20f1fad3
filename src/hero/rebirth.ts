import { ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { text } from '#frame/language/text';
import { refuse } from '#frame/screens/notices';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { GameItemManager } from '#items/GameItemManager';
import { held, spend } from '#items/props';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { level_info } from '#tables/level_info';
import { prop_dj_info } from '#tables/prop_dj_info';
import { RoleDataManager } from './RoleDataManager';

/** Being reborn: a new life from level 1 that keeps everything won in the lives before. */

/** Begins the next life, or tells what it lacks. A missing law fragment can be bought while there is one left today. */
export function beReborn(): boolean {
  const hero = RoleDataManager.getInstance();
  const next = hero.nextRebirth();
  if (!next) return refuseRebirth(hero.Data.reincarnationCount);
  if (hero.GetRoleLevel() < next.Rotate_lv) return refuse('UIRoleReincarnation_n_7');
  if (hero.growthRatio() < next.Rotate_cz) return refuse('UIRoleReincarnation_n_8');
  if (held(PropId.LawFragment) < next.Rotate_dj) {
    if (fragmentsLeftToday() <= 0) return refuse('UIRoleReincarnation_n_9');
    vell.gui.open(UIID.UILawDebris);
    return false;
  }
  hero.AddReincarnationCount();
  hero.SetRoleLevel(1);
  spend(PropId.LawFragment, next.Rotate_dj);
  vell.message.dispatchEvent(GameEvent.Event_RoleInfoChanage);
  return true;
}

function refuseRebirth(rebirths: number): boolean {
  const last = level_info.getAll().at(-1);
  if (last && last.Rotate_n <= rebirths) return refuse('UIRoleReincarnation_n_5');
  vell.log.error(text('UIRoleReincarnation_n_6') + (rebirths + 1));
  return false;
}

export const fragmentsLeftToday = () =>
  prop_dj_info.row(PropId.LawFragment).time - ShoppingMallDataManager.getInstance().GetBuyCount(PropId.LawFragment);

/** Buys a law fragment for VIP points; without enough of them the player is led to where they come from. */
export function buyFragment(): boolean {
  if (fragmentsLeftToday() <= 0) return refuse('UIDiamond_n_1');
  if (!PlayerDataManager.getInstance().useVIPIntegral(prop_dj_info.row(PropId.LawFragment).VIP)) {
    const isVip = VIPPrivilegeDataManager.getInstance().Data.vipIsActive;
    vell.gui.open(isVip ? UIID.UIVipIntegral : UIID.UIVIPEnjoy);
    return false;
  }
  GameItemManager.instance.AddGameItem(GameItemData.of(GameItemType.Prop, PropId.LawFragment, 1), true);
  ShoppingMallDataManager.getInstance().AddBuyCount(PropId.LawFragment);
  return true;
}
