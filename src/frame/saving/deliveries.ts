import { perGame } from '#engine/perGame';
import { vell } from '#frame/vell';

/**
 * What has been paid for and reaches the player a moment later, when the show of it is over. No screen owns it, so that
 * it comes even if he leaves in between.
 */
const underWay = () => perGame(deliver, () => new Set<() => void>());

export function deliver(seconds: number, hand: () => void): void {
  const arrive = () => {
    underWay().delete(arrive);
    hand();
  };
  underWay().add(arrive);
  vell.timer.scheduleOnce(arrive, seconds);
}

/** Whether something is still on its way to the player. */
export const isDelivering = (): boolean => underWay().size > 0;

/** Hands everything over at once: when the page is hidden, this may be the game's last moment. */
export function deliverNow(): void {
  for (const arrive of underWay()) {
    vell.timer.unschedule(arrive);
    try {
      arrive();
    } catch (error) {
      // The others must still arrive, and be saved.
      vell.log.error(`A delivery failed: ${(error as Error).stack}`);
    }
  }
}
