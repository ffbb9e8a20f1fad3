import { BattleManager } from '#battle/BattleManager';
import { openScreen } from '#frame/screens/openScreen';

/** The player decides about a Monster Core that he has, now or later. */
export function offerCore(): void {
  const driver = BattleManager.instance;
  if (driver.isGameOver) return;
  openScreen('UIOpenMonsterElixir', offer => {
    if (driver.isGameOver) offer.onContinueClick();
    else if (driver.level?.isCampaign()) offer.Init(driver.level.mapInfo);
  });
}
