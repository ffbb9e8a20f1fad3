import { RoleDataManager } from '#hero/RoleDataManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { GameItemManager } from '#items/GameItemManager';
import { currentStage, openRelicChest, spendToken, sweep } from '#modes/abyss/abyss';
import { sweepLoot } from '#modes/abyss/abyssLoot';
import { ChasmDataManager } from '#modes/abyss/ChasmDataManager';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { kingOfTheDay, openDamageChest, spendTicket } from '#modes/tower/tower';
import { towerLoot } from '#modes/tower/towerLoot';
import { foesOfStage, kingAgainAndAgain } from '#tools/life/foes';
import { hitPointsOf, skirmish } from '#tools/life/skirmish';
import { comeHome } from './campaign';

const hero = () => RoleDataManager.getInstance().GetBattleProperty(true);

/** Goes down as far as he can, and sweeps what he has beaten when he can't go on. */
export function exploreTheAbyss(): void {
  if (!isUnlocked(FunctionType.TreasureHunt)) return;
  while (spendToken(true)) {
    const stage = currentStage();
    const { won, dead } = skirmish(foesOfStage(stage), hero());
    comeHome(dead.length);
    if (!won) break;
    ChasmDataManager.getInstance().AddLevel();
    GameItemManager.instance.AddGameItems(sweepLoot(stage, 1));
    openRelicChest();
  }
  while (sweep(() => {}));
}

/** Spends his tickets on the Monster King, and opens the chests of the week. */
export function fightTheKing(): void {
  if (!isUnlocked(FunctionType.DemonTower)) return;
  const tower = TownTowerDataManager.getInstance();
  while (spendTicket()) {
    const { dead } = skirmish(kingAgainAndAgain(kingOfTheDay()), hero());
    tower.SetTodayTowerDamageRecord(dead.reduce((damage, king) => damage + hitPointsOf(king), 0));
    GameItemManager.instance.AddGameItems(towerLoot(dead.length, tower));
    comeHome(dead.length);
  }
  tower.GetBoxGiftList().forEach(openDamageChest);
}
