import { perGame } from '#engine/perGame';
import { vell } from '#frame/vell';

const underWay = () => perGame(reveal, () => new Set<() => void>());

/**
 * Shows the player what a chest holds, once its lid has sprung open. No screen owns this, so that it comes even if he leaves in
 * between. What he has paid for is his before, in the same step as the payment: the game can end at any moment.
 */
export function reveal(seconds: number, show: () => void): void {
  const open = () => {
    underWay().delete(open);
    show();
  };
  underWay().add(open);
  vell.timer.scheduleOnce(open, seconds);
}

export const isRevealing = (): boolean => underWay().size > 0;
