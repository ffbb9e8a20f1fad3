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

export type Equipment = GameItemData & { equipData: EquipData };
export type Weapon = GameItemData & { weaponData: WeaponData };
export type Spell = GameItemData & { taoistMagicData: TaoistMagicData };
export type Pet = GameItemData & { petInDetailData: PetInDetailData };
export type Partner = GameItemData & { skinData: SkinData };

/** The kinds that have a detail record. */
interface Detailed {
  [GameItemType.Equip]: Equipment;
  [GameItemType.Weapon]: Weapon;
  [GameItemType.TaoistMagic]: Spell;
  [GameItemType.Pet]: Pet;
  [GameItemType.Skin]: Partner;
}
type ItemOf<Kind extends GameItemType> = Kind extends keyof Detailed ? Detailed[Kind] : GameItemData;

/** Whether an item is of a kind; the compiler then knows of its detail record. */
export const isOfKind = <Kind extends GameItemType>(
  item: GameItemData | null | undefined,
  kind: Kind,
): item is ItemOf<Kind> => item?.type === kind;

/** What is done with an item, kind by kind. */
export type ByKind<Result> = { readonly [Kind in GameItemType]?: (item: ItemOf<Kind>) => Result };

export const doByKind = <Result>(actions: ByKind<Result>, item: GameItemData): Result | undefined =>
  (actions[item.type] as ((item: GameItemData) => Result) | undefined)?.(item);
