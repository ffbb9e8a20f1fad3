import { vell } from '#frame/vell';

/** One record that can't be dealt with must not keep the player out of the game. */
export function attempt(step: () => void): void {
  try {
    step();
  } catch (error) {
    vell.log.error(`A step of the start failed: ${(error as Error).stack}`);
  }
}
