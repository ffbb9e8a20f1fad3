import { lastLevel } from '#config/journey';
import { CollectionDataManager } from '#features/tomb/CollectionDataManager';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { ChasmDataManager } from '#modes/abyss/ChasmDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { levelInfo } from '#modes/campaign/levels';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { foesOfLevel } from './foes';

/** Everything of a kind that the player has met by now. */
const MET: Record<string, () => unknown[]> = {
  places: () => road().map(level => levelInfo(level).Map_ID),
  demons: () => road().flatMap(level => foesOfLevel(level).map(({ kind }) => kind.ID)),
  spells: () => spells().map(({ id }) => id),
  tricks: () => spells().flatMap(({ id, quality }) => Array.from({ length: quality - 1 }, (_, i) => `${id} ${i}`)),
  features: () => FEATURES.filter(feature => isUnlocked(feature)),
  partners: () => RoleSkinDataManager.getInstance().Data.haveSkinList.map(({ id }) => id),
  pets: () => PetDataManager.getInstance().Data.petList.map(({ id }) => id),
  weapons: () => RoleEquipDataManager.getInstance().Data.haveWeaponList.map(({ id }) => id),
  relics: () => Array.from({ length: ChasmDataManager.getInstance().Data.currentLevel }, (_, i) => i),
  treasures: () => CollectionDataManager.getInstance().Data.collectionList.map(({ collectionId }) => collectionId),
};

/** Each quality of a spell beyond the first adds something that it does. */
const spells = () => RoleTaoistMagicDataManager.getInstance().Data.haveTaoistMagic;

const FEATURES = Object.values(FunctionType).filter(type => typeof type === 'number' && type > 0) as FunctionType[];

/** Behind the written levels nothing is new. */
const road = () =>
  Array.from({ length: Math.min(GameDataManager.getInstance().Data.level, lastLevel) }, (_, i) => i + 1);

/** Tells what is new in a player's life. */
export class News {
  private readonly known = new Set<string>();

  /** How many of each kind he has met for the first time since he was asked last. */
  hear(): Record<string, number> {
    return Object.fromEntries(
      Object.entries(MET).map(([kind, met]) => {
        const before = this.known.size;
        for (const thing of met()) this.known.add(`${kind} ${thing}`);
        return [kind, this.known.size - before];
      }),
    );
  }
}
