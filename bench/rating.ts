import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { VirtualGame } from '#tools/life/VirtualGame';

/** Milliseconds that it takes to rate every piece of a full bag, as the hero's screen does for its arrows. */
export function rateFullBag(): number {
  new VirtualGame(1, Date.UTC(2027, 0, 1));
  const hero = RoleDataManager.getInstance();
  const store = RoleEquipDataManager.getInstance();
  hero.SetRoleLevel(60);
  while (!store.IsEquipFull()) store.AddRoleEquip(GameItemManager.instance.GetEquipByQualityStageLevel(8, 6, 0));

  const rounds = Array.from({ length: 100 }, () => {
    // Something has changed since the last time, so that everything is worked out anew.
    hero.markBattlePropertyDirty();
    const start = performance.now();
    for (const piece of store.GetAllEquips()) hero.GetRoleBattleInfo([piece], true);
    return performance.now() - start;
  });
  return rounds.toSorted((a, b) => a - b)[rounds.length / 2];
}

/** node tools/play.mjs bench/rating.ts */
export default function rating(): void {
  console.log(`rating a full bag of 240 pieces: ${rateFullBag().toFixed(2)} ms; at most 5 ms`);
}
