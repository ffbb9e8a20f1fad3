import { refuse } from '#frame/screens/notices';
import type { Weapon } from '#frame/types/GameItemData';
import { PropId } from '#frame/types/PropId';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { held, spend } from '#items/props';
import { FIRST_STARRED, isGoodEnough, isRightKind, LAST_COMMON, TOP_WEAPON, TRIPLE } from './fusing';
import { RoleEquipDataManager } from './RoleEquipDataManager';
import { starsOf } from './tables';

/** What lies on the blacksmith's anvil: the main weapon, which becomes one quality better, and what is melted into it. */
export class WeaponSynthesis {
  main: Weapon | null = null;
  /** The two places for materials; starred weapons use the first. */
  materials: [Weapon | null, Weapon | null] = [null, null];

  private readonly store = RoleEquipDataManager.getInstance();

  /** The player presses a weapon: the first becomes the main weapon, the next ones materials; a second press takes it off. */
  pick(weapon: Weapon): boolean {
    const place = this.materials.indexOf(weapon);
    if (weapon.quality >= TOP_WEAPON) return refuse('UIEquipmentCompound_t_1');
    if (weapon === this.main) this.clear();
    else if (!this.main) this.main = weapon;
    else if (weapon.weaponData.isPutOn) return refuse('UIEquipmentCompound_t_3');
    else if (place >= 0) this.materials[place] = null;
    else if (!isGoodEnough(weapon, this.main)) return refuse('UIEquipmentCompound_t_6');
    else if (!isRightKind(weapon, this.main)) return refuse('UIEquipmentCompound_t_5');
    else return this.addMaterial(weapon);
    return true;
  }

  /** Whether the weapon could still be a material, apart from being worn; without a main weapon every weapon can be picked. */
  fits(weapon: Weapon): boolean {
    if (weapon.quality >= TOP_WEAPON) return false;
    return !this.main || (isGoodEnough(weapon, this.main) && isRightKind(weapon, this.main));
  }

  clear(): void {
    this.main = null;
    this.materials = [null, null];
  }

  get isStarred(): boolean {
    return !!this.main && this.main.quality >= FIRST_STARRED;
  }

  /** Orbs of fusing that the main weapon needs. */
  get stones(): number {
    return this.main ? starsOf(this.main.quality) : 0;
  }

  get isComplete(): boolean {
    const [first, second] = this.materials;
    return !!this.main && !!first && (this.isStarred || !!second);
  }

  /** The key of what the blacksmith says. */
  get hint(): string {
    if (!this.main) return 'UIEquipmentCompound_n_6';
    if (this.isComplete) return 'UIEquipmentCompound_n_1';
    const [first] = this.materials;
    if (this.isStarred) return 'UIEquipmentCompound_n_2';
    if (this.main.quality > LAST_COMMON) {
      return first ? 'UIEquipmentCompound_n_2' : 'UIEquipmentCompound_n_3';
    }
    return first ? 'UIEquipmentCompound_n_4' : 'UIEquipmentCompound_n_5';
  }

  /** Whether the blacksmith can strike; tells the player what is missing. */
  isReady(): boolean {
    if (!this.main) return refuse('UIEquipmentCompound_n_8');
    if (held(PropId.FusionOrb) < this.stones) return refuse('UIEquipmentCompound_n_7');
    return this.isComplete || refuse('UIEquipmentCompound_n_8');
  }

  /** Makes the better weapon of what lies on the anvil now. Nothing happens when any of it has gone meanwhile. */
  make(): boolean {
    const used = [this.main, ...this.materials].filter(weapon => weapon !== null);
    const isThere = used.every(weapon => this.store.GetCurrentWeapons().includes(weapon));
    if (!isThere || !this.isReady()) return false;
    const better = this.store.GetTemporaryUpEquip(this.main!);
    if (this.stones > 0) spend(PropId.FusionOrb, this.stones);
    for (const weapon of used) this.store.RemoveRoleWeapon(weapon);
    GameItemManager.instance.AddGameItem(better, true);
    if (better.weaponData.isPutOn) RoleDataManager.getInstance().markBattlePropertyDirty();
    this.clear();
    return true;
  }

  /** Merges all common weapons that nobody wears or has locked, three by three. */
  makeAll(): boolean {
    const triples = this.commonGroups().flatMap(group =>
      Array.from({ length: Math.floor(group.length / TRIPLE) }, (_, i) => group.slice(i * TRIPLE, (i + 1) * TRIPLE)),
    );
    if (triples.length === 0) return refuse('UIEquipmentCompound_n_9');
    const better = triples.map(([first]) => this.store.GetTemporaryUpEquip(first));
    for (const weapon of triples.flat()) this.store.RemoveRoleWeaponNoPutOn(weapon);
    GameItemManager.instance.AddGameItems(better, true);
    this.clear();
    return true;
  }

  /** Whether `makeAll` would find anything. */
  canMakeAll(): boolean {
    return this.commonGroups().some(group => group.length >= TRIPLE);
  }

  // ---- private steps -----------------------------------------------------------------------------------------------

  private addMaterial(weapon: Weapon): boolean {
    const places = this.isStarred ? this.materials.slice(0, 1) : this.materials;
    const free = places.indexOf(null);
    if (free < 0) return refuse('UIEquipmentCompound_t_4');
    this.materials[free] = weapon;
    return true;
  }

  /** Free common weapons by quality, in the order of the grid. */
  private commonGroups(): Weapon[][] {
    const free = this.store
      .SortRoleEquipment(false)
      .filter(
        weapon => weapon.quality <= LAST_COMMON && !weapon.weaponData.isPutOn && !this.store.IsWeaponLocked(weapon),
      );
    const qualities = new Set(free.map(({ quality }) => quality));
    return [...qualities].map(quality => free.filter(weapon => weapon.quality === quality));
  }
}
