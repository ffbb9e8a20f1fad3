import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { enterHub } from '#tests/hub/screens/hubGame';

export const HERO = 1;
export const SPELLS = 3;

/** A player with what he has from earlier days hears the news of the hub and goes to one of its pages. */
export async function enterPage(tab: number, earlier: () => void): Promise<HeadlessGame> {
  const game = await enterHub({ earlier });
  for (const popup of [UIID.UIFunctionUnlock, UIID.UIGetNewProp, UIID.UINewSkin]) vell.gui.remove(popup);
  game.press(vell.gui.get(UIID.UIMain)!.getComponent('UIMain').toggleGroup[tab].node);
  await game.run(0.5);
  return game;
}
