import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse } from '#frame/screens/notices';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import type { FlotageParam } from '#items/flights/FlotageParam';
import { GameItemManager } from '#items/GameItemManager';
import { giveForVideo } from '#items/giveForVideo';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { PhysicalPowerDataManager } from './PhysicalPowerDataManager';

/** Spending stamina, and getting more of it. `flight` shows the way to its counter. */

const BATTLE = 5;

/** Pays for a battle of the campaign. */
export function payForBattle(): boolean {
  const stamina = PhysicalPowerDataManager.getInstance();
  if (stamina.Data.physicalPower < BATTLE) return refuse('UILevelSelection_t_3');
  stamina.ReducePhysicalPower(BATTLE);
  return true;
}

export function takeFreeStamina(flight: FlotageParam | null): boolean {
  const stamina = PhysicalPowerDataManager.getInstance();
  if (stamina.timeToFreeStamina() > 0) return refuse('UIMainPanel_t_1');
  grant(stamina.freePhysicalPowerPoint, flight);
  stamina.SetFreePhysicalPowerTime();
  return true;
}

export function staminaForVideo(flight: FlotageParam | null, done: () => void): boolean {
  const stamina = PhysicalPowerDataManager.getInstance();
  const offer = {
    placement: VideoType.physucal_power,
    gift: points(stamina.adGetPhysicalPowerCount),
    flight,
    timesLeft: stamina.Data.adCount,
    noneLeft: 'UIDiamond_n_1',
    count: () => stamina.UseAdCount(),
  };
  return giveForVideo(offer, done);
}

export function buyStamina(flight: FlotageParam | null): boolean {
  const stamina = PhysicalPowerDataManager.getInstance();
  if (stamina.Data.expenditureCount <= 0) return refuse('UIBuyProp_n_3');
  if (!PlayerDataManager.getInstance().useDiamond(stamina.expenditureMoneyCount)) return refuse('UIBuyProp_n_7');
  grant(stamina.expenditureGetPhysicalPowerCount, flight);
  stamina.UseExpenditureCount();
  return true;
}

const points = (amount: number) => GameItemData.of(GameItemType.PhysicalPower, 0, amount);

function grant(amount: number, flight: FlotageParam | null): void {
  GameItemManager.instance.AddGameItem(points(amount), true, undefined, flight);
}
