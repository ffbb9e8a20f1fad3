import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import type { UISwitch } from '#frame/screens/UISwitch';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { BattleManager } from './BattleManager';

type Ready = () => void;
type Failed = (reason: string) => void;

/** Starts a battle of whatever kind: `driver.startGame(level, ready, failed)`. */
export type StartBattle = (driver: BattleManager, ready: Ready, failed: Failed) => void;

/**
 * Shuts the doors, closes the screens of the hub behind them, and opens them onto a battle; when there can be none, onto the main
 * panel, and the player hears why. Answers false while other doors are still moving: then nothing happens.
 */
export function enterBattle(left: readonly UIID[], start: StartBattle): boolean {
  if (vell.gui.has(UIID.UISwitch)) return false;
  const behindTheDoors = (doors?: UISwitch) => {
    for (const screen of left) vell.gui.remove(screen);
    const open = () => doors?.Open();
    openBattle(
      start,
      () => {
        vell.audio.playEffect(`${Const.Audios}open`);
        open();
      },
      reason => {
        vell.gui.toast(reason);
        vell.gui.open(UIID.UIMainPanel, undefined, { onAdded: open, onLoadFailure: open });
      },
    );
  };
  vell.gui.open(UIID.UISwitch, behindTheDoors, { onLoadFailure: behindTheDoors });
  return true;
}

/** Begins a battle with its screen in front of it; without a battle the screen goes again. */
export function openBattle(start: StartBattle, ready: Ready, failed: Failed): void {
  const fail: Failed = reason => {
    vell.gui.remove(UIID.UIBattle);
    failed(reason);
  };
  vell.gui.open(UIID.UIBattle, undefined, {
    onAdded: () => start(BattleManager.instance, ready, fail),
    onLoadFailure: () => failed(text('UIHint_t_2')),
  });
}
