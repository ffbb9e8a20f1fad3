import { BattleType } from '#battle/BattleType';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse, tell } from '#frame/screens/notices';
import { openScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import type { FlotageParam } from '#items/flights/FlotageParam';
import { GameItemManager } from '#items/GameItemManager';
import { giveForVideo } from '#items/giveForVideo';
import { held, spend } from '#items/props';
import { numberedReward } from '#items/rewards';
import { gk_level_tower_info } from '#tables/gk_level_tower_info';
import { tower_gift_info } from '#tables/tower_gift_info';
import { TownTowerDataManager } from './TownTowerDataManager';

/** What the player does in the Demon Suppression Tower: fight for a ticket, sweep, open the chests of the week. */

export const TICKETS_FOR_VIDEO = 2;

/** The Monster King of the day. A hero who has been reborn beyond him gets another one. */
export function kingOfTheDay(): gk_level_tower_info {
  const tower = TownTowerDataManager.getInstance();
  const rebirths = RoleDataManager.getInstance().Data.reincarnationCount;
  const known = gk_level_tower_info.get(tower.Data.gkLevelTowerId);
  if (known && known.Level_jd[0] <= rebirths && rebirths <= known.Level_jd[1]) return known;
  tower.RefreshGkLevelTowerId();
  return gk_level_tower_info.row(tower.Data.gkLevelTowerId);
}

/** Whether the player has a ticket. If not, `offer` leads him to more, as long as there are any today. */
export function hasTicket(offer: () => void): boolean {
  if (held(PropId.TowerTicket) > 0) return true;
  if (ticketVideosLeft() <= 0) return refuse('UITownTower_n_3');
  offer();
  return false;
}

/** Takes the ticket for a battle. */
export function spendTicket(): boolean {
  const isPaid = spend(PropId.TowerTicket, 1);
  TownTowerDataManager.getInstance().refreshBadges();
  return isPaid;
}

// ---- sweeping --------------------------------------------------------------------------------------------------------

/** `ask` shows the player what a sweep brings, unless he doesn't want to be asked today. */
export function requestSweep(king: gk_level_tower_info, ask: () => void): boolean {
  const { todayTowerDamageRecord, isSweepHintHide } = TownTowerDataManager.getInstance().Data;
  if (!todayTowerDamageRecord) return refuse('UITownTower_n_4');
  if (isSweepHintHide) return sweep(king, true);
  ask();
  return true;
}

/**
 * Gathers the boxes of the day's best battle once more. Its damage counts for the week again, or what can be expected of a hero
 * with his rebirths, if that is more.
 */
export function sweep(king: gk_level_tower_info, dontAskAgain: boolean): boolean {
  const tower = TownTowerDataManager.getInstance();
  const best = tower.Data.todayTowerDamageRecord;
  if (!best || vell.gui.has(UIID.UIBattleWin)) return false;
  if (!spend(PropId.TowerTicket, 1)) return refuse('UISweeper_n_4');
  tower.setSweepHintHide(dontAskAgain);
  const damage = Math.max(best.damage, expectedDamage());
  tower.AddWeekAccumulatedDamage(damage);
  const loot = tower.getAwakeResourceList(king);
  GameItemManager.instance.AddGameItems(loot);
  openScreen('UIBattleWin', screen => screen.UpdateItem(loot, damage, null, BattleType.Tower, false));
  tower.refreshBadges();
  return true;
}

function expectedDamage(): number {
  const rebirths = RoleDataManager.getInstance().Data.reincarnationCount;
  const rows = tower_gift_info.getAll();
  return (rows.find(({ Rotate_cs: [from, to] }) => from <= rebirths && rebirths <= to) ?? rows.at(-1)!).Scan;
}

// ---- tickets and chests ----------------------------------------------------------------------------------------------

export function ticketVideosLeft(): number {
  const tower = TownTowerDataManager.getInstance();
  return tower.maxChallengeCouponBuyCount - tower.Data.challengeCouponBuyCount;
}

/** The tower itself and the popup for tickets both show videos for them, and share those of the day. */
const TICKET_VIDEOS = {
  tower: { placement: VideoType.chasm_challenge_coupon_buy, noneLeft: 'UIBuyProp_n_3' },
  popup: { placement: VideoType.tower_challenge_coupon, noneLeft: 'UIDiamond_n_1' },
};

/** `flight` shows the way to the counter of tickets. */
export function ticketsForVideo(
  place: keyof typeof TICKET_VIDEOS,
  flight: FlotageParam | null,
  done: () => void,
): boolean {
  const gift = GameItemData.of(GameItemType.Prop, PropId.TowerTicket, TICKETS_FOR_VIDEO);
  const count = () => TownTowerDataManager.getInstance().AddChallengeCouponBuyCount();
  return giveForVideo({ ...TICKET_VIDEOS[place], gift, flight, timesLeft: ticketVideosLeft(), count }, done);
}

/** Opens a chest for the damage of the week. */
export function openDamageChest(row: tower_gift_info): boolean {
  const tower = TownTowerDataManager.getInstance();
  if (tower.IsReceivedDamageChest(row.ID)) return refuse('TowerAward_n_2');
  if (!tower.CanReceiveCurrentBox(row)) return refuse('TowerAward_n_3');
  tower.SetReceivedDamageChestId(row.ID);
  const rewards = [numberedReward(row, 1), numberedReward(row, 2), numberedReward(row, 3)];
  GameItemManager.instance.AddGameItems(rewards, true);
  tell('TowerAward_n_4');
  return true;
}
