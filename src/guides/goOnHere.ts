import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { GuideManager } from './GuideManager';
import type { GuideType } from './GuideType';

/**
 * Something has happened that guides wait for, mostly that a screen has opened. If one of these is running, it takes its next step;
 * answers whether it is.
 */
export function goOnHere(...waiting: readonly GuideType[]): boolean {
  const { running } = GuideManager;
  const isAwaited = running !== undefined && waiting.includes(running);
  if (isAwaited) vell.message.dispatchEvent(GameEvent.Event_GuideNextStep);
  return isAwaited;
}
