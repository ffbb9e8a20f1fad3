import { beforeEach, describe, expect, it } from 'vitest';
import { EquipType } from '#frame/types/EquipData';
import { type Equipment, GameItemData, type Weapon } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { decomposeBatch, decomposeEquips, decomposeWeapon, decomposeWorseEquips } from '#gear/decomposition';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { PropDataManager } from '#items/PropDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const store = () => RoleEquipDataManager.getInstance();
const items = () => GameItemManager.instance;

/** A piece that the hero has, with this much attack. */
function given(type: EquipType, attack: number, stage = 0, level = 1): Equipment {
  const piece = items().GetEquipByQualityTypeStageLevel(2, type, stage, level);
  piece.equipData.equipMainEntry = { entryType: 1, entryValue: attack };
  piece.equipData.equipEntryList = [];
  store().AddRoleEquip(piece);
  return piece;
}

function weapon(quality: number, id = 1): Weapon {
  const item = items().GetWeaponOrMagicByQualityAndTypeAndId(quality, id)!;
  store().AddRoleWeapon(item);
  return item;
}

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
});

describe('equipment', () => {
  it('is worn one piece to a place, as soon as the hero has the level or the rebirths', () => {
    const [old, better, later] = [
      given(EquipType.Ring, 10),
      given(EquipType.Ring, 20, 0, 15),
      given(EquipType.Ring, 5, 2, 0),
    ];
    store().SetEquipApparel(old);
    store().SetEquipApparel(better);
    expect([store().GetCurrentEquips(), store().GetAllEquips()]).toEqual([[better], [old, later]]);
    const hero = RoleDataManager.getInstance();
    const wearable = () => [better, later].map(piece => store().CanEquipPutOn(piece));
    hero.SetRoleLevel(14);
    expect(wearable()).toEqual([false, false]);
    hero.SetRoleLevel(15);
    hero.Data.reincarnationCount = 2;
    expect(wearable()).toEqual([true, true]);
  });

  it('becomes gold when the bag is full, and the player hears of it once', () => {
    for (let i = 0; i < 240; i++) given(EquipType.Ring, 10);
    const surplus = Array.from({ length: 3 }, () => items().GetEquipByQualityStageLevel(2, 0, 1));
    items().AddGameItems(surplus);
    expect([store().GetAllEquips().length, game.toasts]).toEqual([240, ['UIRoleEquip_t_1']]);
    expect(PlayerDataManager.getInstance().Data.gold).toBe(3 * (tables.equip[1].Money as number));
  });

  it('gives back its gems and most of the gold when it is broken down, once', () => {
    const piece = given(EquipType.Ring, 10);
    const gem = GameItemData.of(GameItemType.Gem, 1, 1, 3);
    Object.assign(piece.equipData, {
      equipEnhanceLevel: 3,
      equipSlotList: [{ isOpen: true, gemData: gem }],
      equipSpiritDataList: [1, 2].map(spiritPos => ({ spiritId: spiritPos, spiritquality: 3, spiritPos })),
    });
    expect(store().GetCurrentEquipMaterialList(piece)).toEqual([
      gem,
      GameItemData.of(GameItemType.Gold, 0, 315),
      GameItemData.of(GameItemType.Gold, 0, 2100),
    ]);
    const copy = items().roleClone(piece);
    expect([decomposeEquips([copy]), decomposeEquips([piece]), decomposeEquips([piece])]).toEqual([false, true, false]);
    expect(PlayerDataManager.getInstance().Data.gold).toBe(2415 + (tables.equip[1].Money as number));
    expect(piece.equipData.equipSlotList[0].gemData).toBe(null);
  });

  it('that is worse than the worn piece goes in one press, unless it is locked', () => {
    const [worn, worse, locked, equal, better] = [50, 10, 10, 50, 90].map(attack => given(EquipType.Ring, attack));
    const noRival = given(EquipType.Shoes, 1);
    store().SetEquipApparel(worn);
    store().AddLockedEquip(locked);
    expect(store().EquipRedPoint()).toBe(true);
    expect([decomposeWorseEquips(), decomposeWorseEquips()]).toEqual([true, false]);
    expect(store().GetAllEquips()).toEqual([locked, equal, better, noRival]);
    // What was picked may have been locked or put on before the player confirms.
    expect(decomposeBatch([worse, locked, worn, equal])).toBe(true);
    expect(store().Data.haveEquipList).toEqual([worn, locked, better, noRival]);
  });

  it('of old games has no lock and stays perfect when somebody looks for one', () => {
    const piece = given(EquipType.Ring, 10);
    const old = piece.equipData as Partial<GameItemData['equipData']> & { isLocked?: boolean };
    old.isLocked = undefined;
    piece.equipData.isPerfect = true;
    expect([store().IsEquipLocked(piece), piece.equipData.isLocked, piece.equipData.isPerfect]).toEqual([
      false,
      false,
      true,
    ]);
  });
});

describe('weapons', () => {
  it('are there from the start, and again for a hero who wears none', () => {
    store().DefaultEquipWeapon();
    store().DefaultEquipWeapon();
    const [sword] = store().GetCurrentWeapons();
    expect([store().GetCurrentWeapons().length, sword.id, sword.quality, sword.weaponData.isPutOn]).toEqual([
      1,
      2,
      1,
      true,
    ]);
    store().TakeOffAllWeapon();
    store().DefaultEquipWeapon();
    expect(store().GetCurrentWeapons().length).toBe(2);
  });

  it('are put on even when a copy is shown, and never from nowhere', () => {
    const [worn, other] = [weapon(3), weapon(4)];
    store().PutOnWeapon(worn);
    store().PutOnWeapon(items().GetWeaponOrMagicByQualityAndTypeAndId(5, 1)!);
    expect(store().GetCurrentPutOnWeapons()).toEqual([worn]);
    store().PutOnWeapon(items().roleClone(other));
    expect(store().GetCurrentPutOnWeapons()).toEqual([other]);
  });

  it('answer for a copy that was rolled like them, the latest first, locked ones last, and never for another twin', () => {
    for (const roll of [0.3, -0.1, 0.3, 0.3]) weapon(3).weaponData.fluctuationValue = roll;
    store().AddLockedWeapon(store().GetCurrentWeapons()[3]);
    const copy = items().roleClone(store().GetCurrentWeapons()[0]);
    const answering = (roll: number) => {
      copy.weaponData.fluctuationValue = roll;
      return store().GetCurrentWeapons().indexOf(store().FindOwnWeapon(copy)!);
    };
    expect([0.3, -0.1, 0.2].map(answering)).toEqual([2, 1, -1]);
  });

  it('leave as themselves, or as their first twin when a copy is meant', () => {
    const [worn, free, other] = [weapon(3), weapon(3), weapon(3)];
    store().PutOnWeapon(worn);
    store().RemoveRoleWeapon(other);
    expect(store().GetCurrentWeapons()).toEqual([worn, free]);
    store().RemoveRoleWeaponNoPutOn(items().roleClone(worn));
    expect(store().GetCurrentWeapons()).toEqual([worn]);
    store().RemoveRoleWeaponNoPutOn(items().roleClone(worn));
    expect(store().GetCurrentWeapons()).toEqual([worn]);
  });

  it.each([
    [9, [8, 8]],
    [8, [7, 7, 7]],
    [1, [1]],
  ])('of quality %i fall apart into %j', (quality, expected) => {
    const item = weapon(quality);
    expect(decomposeWeapon(items().roleClone(item))).toBe(quality > 1);
    expect(
      store()
        .GetCurrentWeapons()
        .map(part => part.quality),
    ).toEqual(expected);
    if (quality > 1) expect(decomposeWeapon(item)).toBe(false);
  });

  it.each([
    [
      'three of quality 2, whatever they are',
      [
        [2, 1],
        [2, 4],
        [2, 7],
      ],
      0,
      true,
    ],
    [
      'three of quality 6 that differ',
      [
        [6, 1],
        [6, 4],
        [6, 7],
      ],
      0,
      false,
    ],
    [
      'three equal ones of quality 6',
      [
        [6, 1],
        [6, 1],
        [6, 1],
      ],
      0,
      true,
    ],
    [
      'two with stars and too few stones',
      [
        [9, 1],
        [9, 1],
      ],
      1,
      false,
    ],
    [
      'two with stars and enough stones',
      [
        [9, 1],
        [8, 1],
      ],
      2,
      true,
    ],
    [
      'a lower one that takes none with more stars, and a higher one without its stones',
      [
        [9, 1],
        [8, 1],
      ],
      1,
      false,
    ],
  ])('can be merged with %s', (_, weapons, stones, expected) => {
    for (const [quality, id] of weapons) weapon(quality, id);
    PropDataManager.getInstance().AddProp(GameItemData.of(GameItemType.Prop, PropId.FusionOrb, stones));
    expect(store().WeaponSynthesisRedPoint()).toBe(expected);
  });

  it('is not promised for weapons that the hero wears', () => {
    const [sword, talisman, spare] = [weapon(2, 1), weapon(2, 10), weapon(2, 4)];
    for (const worn of [sword, talisman]) store().PutOnWeapon(worn);
    expect(store().WeaponSynthesisRedPoint()).toBe(false);
    weapon(2, 4);
    expect([store().WeaponSynthesisRedPoint(), spare.weaponData.isPutOn]).toEqual([true, false]);
  });
});
