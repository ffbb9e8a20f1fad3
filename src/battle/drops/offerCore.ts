import { BattleManager } from '#battle/BattleManager';
import { BattleType } from '#battle/BattleType';
import type { GameLevel } from '#battle/levels/GameLevel';
import { openScreen } from '#frame/screens/openScreen';

/** The player decides about a Monster Core that he has, now or later. */
export function offerCore(): void {
  const driver = BattleManager.instance;
  if (driver.isGameOver) return;
  openScreen('UIOpenMonsterElixir', offer => {
    if (driver.isGameOver) offer.onContinueClick();
    else if (driver.type === BattleType.Normal) offer.Init((driver.level as GameLevel).mapInfo);
  });
}
