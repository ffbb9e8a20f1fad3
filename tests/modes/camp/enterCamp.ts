import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { CAMP, enterHub, goToPage } from '#tests/hub/screens/hubGame';

/** A player for whom every building of the camp is open goes there by its tab; `earlier` gives him what he has. */
export async function enterCamp(earlier: () => void = () => {}): Promise<HeadlessGame> {
  const game = await enterHub({
    earlier() {
      GameDataManager.getInstance().PassLevel(29);
      RoleDataManager.getInstance().Data.reincarnationCount = 1;
      RoleDataManager.getInstance().SetRoleLevel(10);
      earlier();
    },
  });
  await goToPage(game, CAMP);
  return game;
}

/** The pages of the hub that are there, and the marked tab. */
export function hubNow() {
  const pages = [UIID.UIMainPanel, UIID.UICampsite, UIID.UIChasm, UIID.UITownTowerMain];
  return {
    open: pages.filter(page => vell.gui.get(page)?.activeInTree).map(page => UIID[page]),
    tab: vell.gui.get(UIID.UIMain)?.getComponent('UIMain').clickIndex ?? null,
  };
}
