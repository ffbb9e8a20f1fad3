import { OpenMultiplierSpeedDataManager } from '#features/battleSpeed/OpenMultiplierSpeedDataManager';
import { TimeUtil } from '#frame/util/TimeUtil';

/** How long a lent speed still lasts, in words, when so many seconds of it are used up. */
export function timeLeft(used: number): string {
  const { adActiveDuration } = OpenMultiplierSpeedDataManager.getInstance();
  return TimeUtil.countdown(1000 * (adActiveDuration - used));
}
