import { fill } from '#engine/fill';
import type { EquipData } from './EquipData';
import type { GameItemType } from './GameItemType';
import type { PetInDetailData } from './PetInDetailData';
import type { SkinData } from './SkinData';
import type { TaoistMagicData } from './TaoistMagicData';
import type { WeaponData } from './WeaponData';

/** One item or one stack, as it is granted, shown and saved. Exactly the detail record of its kind is set. */
export class GameItemData {
  /** Row key in the table of its kind. */
  id = 0;
  /** Every maker sets the kind; a new item has none. */
  type!: GameItemType;
  /** 1 is the lowest. */
  quality = 0;
  count = 0;
  equipData: EquipData | null = null;
  taoistMagicData: TaoistMagicData | null = null;
  weaponData: WeaponData | null = null;
  petInDetailData: PetInDetailData | null = null;
  skinData: SkinData | null = null;

  /** What needs no detail record: money, props, gems, fragments ... */
  static of(type: GameItemType, id: number, count: number, quality = 0): GameItemData {
    return fill(new GameItemData(), { type, id, count, quality });
  }
}
