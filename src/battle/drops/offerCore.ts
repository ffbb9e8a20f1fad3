import { BattleManager } from '#battle/BattleManager';
import { BattleType } from '#battle/BattleType';
import type { GameLevel } from '#battle/levels/GameLevel';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';

/** The player decides about a Monster Core that he has, now or later. */
export function offerCore(): void {
  const driver = BattleManager.instance;
  if (driver.isGameOver) return;
  vell.gui.open(UIID.UIOpenMonsterElixir, undefined, {
    onAdded: node => {
      const offer = node.getComponent('UIOpenMonsterElixir');
      if (driver.isGameOver) offer.onContinueClick();
      else if (driver.type === BattleType.Normal) offer.Init((driver.level as GameLevel).mapInfo);
    },
  });
}
