import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { TreasureHuntDataManager } from '#features/tomb/TreasureHuntDataManager';
import { vell } from '#frame/vell';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { PetEggDataManager } from '#pets/PetEggDataManager';

/**
 * Countdowns store when they began. If the device's clock was ahead then and has been set right since, that moment is still to
 * come, and they would stand still until then: they begin now.
 */
export function wakeCountdowns(): void {
  beginByNow(PhysicalPowerDataManager.getInstance().Data, 'beginPhysicalPowerTime', 'freePhysicalPowerTime');
  beginByNow(TreasureHuntDataManager.getInstance().Data, 'beginRecoverTime');
  beginByNow(SweepBoxDataManager.getInstance().Data, 'outPutBoxTime');
  beginByNow(PetEggDataManager.getInstance().Data, 'freePetEggBeginTime');
  const { buffCountDowns } = LevelSelectionDataManager.getInstance().Data;
  beginByNow(buffCountDowns, ...Object.keys(buffCountDowns).map(Number));
}

function beginByNow<Name extends string | number>(times: Record<Name, number | null>, ...names: Name[]): void {
  const now = vell.timer.getClientTime();
  for (const name of names) if ((times[name] ?? 0) > now) times[name] = now;
}
