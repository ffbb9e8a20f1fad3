import { GameEvent } from '#frame/types/GameEvent';
import type { GuideType } from '#frame/types/GuideType';
import { vell } from '#frame/vell';
import { GuideManager } from './GuideManager';

/** Screens call this when they open: the running guide takes its next step if it is one of those that wait for them. */
export function goOnHere(...waiting: GuideType[]): void {
  const running = GuideManager.isDoing ? GuideManager.instance.getCurrentGuideType() : undefined;
  if (running !== undefined && waiting.includes(running)) vell.message.dispatchEvent(GameEvent.Event_GuideNextStep);
}
