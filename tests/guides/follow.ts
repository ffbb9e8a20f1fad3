import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { GuideManager } from '#guides/GuideManager';
import { GuideType } from '#guides/GuideType';
import { UIGuide } from '#guides/UIGuide';
import type { HeadlessGame } from '#headless';
import { tapBeside } from '#tests/player';

/** Seconds between two taps of somebody who reads. */
const PACE = 0.8;
/** No guide takes longer, not even with a battle in the middle. */
const PATIENCE = 120;

/** The name of the running guide; "" while none runs. */
export const running = (): string =>
  GuideManager.isDoing ? GuideType[GuideManager.instance.getCurrentGuideType()!] : '';

export const overlay = (): UIGuide => vell.gui.get(UIID.UIGuide)!.getComponent(UIGuide)!;

/** A player does what the running guide wants of him, usually until it is over. Answers what he has read. */
export async function follow(game: HeadlessGame, until = () => false): Promise<string[]> {
  const read: string[] = [];
  const guide = running();
  for (let seconds = 0; running() === guide && !until(); seconds += PACE) {
    if (seconds > PATIENCE) throw new Error(`${guide} does not end; the last line was "${read.at(-1)}"`);
    await game.run(PACE);
    const { tipText, bg } = vell.gui.get(UIID.UIGuide)?.getComponent(UIGuide) ?? {};
    if (bg?.active && tipText!.text !== read.at(-1)) read.push(tipText!.text);
    tapBeside(game);
  }
  return read;
}
