import { EquipType } from '#frame/types/EquipData';
import type { Equipment, Weapon } from '#frame/types/GameItemData';
import { WeaponCategory } from '#frame/types/WeaponData';
import { decomposeWorseEquips } from '#gear/decomposition';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { gemsForSocket, openSocket, setGem } from '#gear/sockets';
import { infuseSpirit } from '#gear/spirits';
import { isFullyStrengthened, nextStrengthening, strengthen } from '#gear/strengthening';
import { WeaponSynthesis } from '#gear/WeaponSynthesis';
import { GemMerging } from '#gems/GemMerging';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { weapon_info } from '#tables/weapon_info';

/** Gold that a player keeps for other things. */
const RESERVE = 500;
/** A sensible player doesn't strengthen against worse odds. */
const FAIR = 0.5;

/** Wears what makes him stronger and breaks down the rest. */
export function wearTheBest(): void {
  const store = RoleEquipDataManager.getInstance();
  const findBetter = () => store.GetAllEquips().find(piece => store.IsBetter(piece));
  for (let piece = findBetter(); piece; piece = findBetter()) store.SetEquipApparel(piece);
  decomposeWorseEquips();

  const score = (weapon: Weapon) => store.GetWeaponScore(weapon_info.get(weapon.id), weapon);
  for (const category of [WeaponCategory.Common, WeaponCategory.Magic]) {
    const [best] = store
      .GetCurrentWeapons()
      .filter(({ weaponData }) => weaponData.WeaponCategory === category)
      .sort((a, b) => score(b) - score(a));
    if (best) store.PutOnWeapon(best);
  }
}

/** Spends gold on the worn pieces, the weakest first. */
export function strengthenEquipment(): void {
  const store = RoleEquipDataManager.getInstance();
  const wallet = PlayerDataManager.getInstance();
  const isWorthIt = (piece: Equipment) => !isFullyStrengthened(piece) && nextStrengthening(piece)!.Rate >= FAIR;
  while (wallet.Data.gold > RESERVE) {
    const [weakest] = store
      .GetCurrentEquips()
      .filter(isWorthIt)
      .sort((a, b) => a.equipData.equipEnhanceLevel - b.equipData.equipEnhanceLevel);
    if (!weakest || strengthen(weakest) === 'refused') return;
  }
}

/** Merges weapons and gems, opens sockets, sets the best gems and infuses spirits. */
export function visitTheWorkshops(): void {
  const store = RoleEquipDataManager.getInstance();
  const anvil = new WeaponSynthesis();
  while (anvil.makeAll());
  for (const weapon of store.GetCurrentWeapons()) raiseNoble(weapon, anvil);
  const jeweller = new GemMerging();
  while (jeweller.mergeAll());

  for (let type = EquipType.Clothing; type <= EquipType.Ornament; type++) {
    const piece = store.GetEquipByType(type);
    if (!piece) continue;
    while (openSocket(piece));
    piece.equipData.equipSlotList.forEach(({ isOpen, gemData }, socket) => {
      const [best] = isOpen ? gemsForSocket(piece, socket).toSorted((a, b) => b.quality - a.quality) : [];
      if (best && best.quality > (gemData?.quality ?? 0)) setGem(piece, socket, best);
    });
    while (infuseSpirit(piece) === 'done');
  }
}

/** Melts its twins into a weapon that is too good to be merged with just any other. */
function raiseNoble(weapon: Weapon, anvil: WeaponSynthesis): void {
  const store = RoleEquipDataManager.getInstance();
  if (weapon.quality <= store.syntheticQuality || !store.canRaise(weapon)) return;
  anvil.clear();
  anvil.pick(weapon);
  const twins = store.GetAllWeapons().filter(other => other !== weapon && anvil.fits(other));
  for (const twin of twins) if (!anvil.isComplete) anvil.pick(twin);
  anvil.make();
}
