import { beforeEach, describe, expect, it } from 'vitest';
import { EquipType } from '#frame/types/EquipData';
import { EquipEntryType } from '#frame/types/effectKinds';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const items = () => GameItemManager.instance;
const { Gold, Diamond, Prop, Gem, Null, Role, TaoistMagic, TowerBox, PetDebris } = GameItemType;

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
});

describe('a grant', () => {
  it('says whether anybody keeps the kind; the popup comes all the same', () => {
    const granted = [Gold, PetDebris, Null, Role, TaoistMagic, TowerBox].map(type =>
      items().AddGameItem(GameItemData.of(type, 1, 1), true),
    );
    expect(granted).toEqual([true, true, false, false, false, false]);
    expect(game.opened[0].screen).toBe('UIAwardPopup');
  });

  it('shows what the owner got and runs the rest when the popup closes', () => {
    const seen: unknown[] = [];
    const popup = {
      initSingle: (item: GameItemData) => seen.push(item),
      setClickAction: (onClose: () => void) => onClose(),
      StartFloatAnimation: (flight: unknown) => seen.push(flight),
    };
    const ring = items().GetEquipByQualityTypeStageLevel(2, EquipType.Ring, 0, 1);
    items().AddGameItem(ring, true, () => seen.push('closed'));
    game.opened[0].callbacks.onAdded!({ getComponent: () => popup } as any, undefined);
    const [owned] = RoleEquipDataManager.getInstance().GetAllEquips();
    expect(seen).toEqual([owned, 'closed', null]);
    expect(seen[0]).toBe(owned);
  });

  it('shares nothing with the giver', () => {
    const ring = items().GetEquipByQualityTypeStageLevel(2, EquipType.Ring, 3, 0);
    ring.equipData.equipSlotList = [{ isOpen: true, gemData: null }];
    items().AddGameItem(ring);
    ring.equipData.equipSlotList[0].gemData = GameItemData.of(Gem, 1, 1, 1);
    const [owned] = RoleEquipDataManager.getInstance().GetAllEquips();
    expect(owned.equipData.equipSlotList[0].gemData).toBe(null);
  });
});

describe('reward lists', () => {
  const ring = GameItemData.of(GameItemType.Equip, 0, 1, 2);
  const list = () => [GameItemData.of(Gold, 0, 10), GameItemData.of(Gem, 1, 1, 1), ring];

  it('add up what is the same in kind, id and quality', () => {
    const added = [GameItemData.of(Gold, 0, 5), GameItemData.of(Gem, 1, 1, 8), ring, GameItemData.of(Gem, 1, 2, 1)];
    const target = list();
    expect(items().MergeAwardList(target, added)).toBe(target);
    expect(target.map(({ type, quality, count }) => [type, quality, count])).toEqual([
      [Gold, 0, 15],
      [Gem, 1, 3],
      [GameItemType.Equip, 2, 1],
      [Gem, 8, 1],
      [GameItemType.Equip, 2, 1],
    ]);
  });

  it('stay as they were when they are merged into others', () => {
    const given = [...list(), ...list()];
    const merge = () =>
      items()
        .MergeAwardListSingle(given)
        .map(({ count }) => count);
    expect([merge(), merge()]).toEqual([
      [20, 2, 1, 1],
      [20, 2, 1, 1],
    ]);
  });

  it('lose nothing when the other one is missing', () => {
    expect(items().MergeAwardList(list(), null)).toEqual(list());
    expect(items().MergeAwardList(undefined, list())).toEqual(list());
  });
});

describe('makers', () => {
  it.each([
    [0, 0, [0, 1]],
    [0, 3, [0, 5]],
    [2, 0, [2, 0]],
    [0, 60, [0, 55]],
  ])('make a piece for stage %i and level %i of the tier %j', (stage, level, tier) => {
    const { equipData, quality, count } = items().GetEquipByQualityTypeStageLevel(1, EquipType.Glove, stage, level);
    expect([equipData.equipStage, equipData.equipLevel]).toEqual(tier);
    expect([equipData.equipType, quality, count]).toEqual([EquipType.Glove, 1, 1]);
  });

  it('make perfect pieces better in everything', () => {
    const equip_cz = { 1: { ...tables.equip_cz[1], ATK: 0.1, Type_2: 1 } };
    startHeadless({ tables: { ...tables, equip_cz }, chance: [0] });
    const { isPerfect, equipMainEntry, equipEntryList } = items().GetEquipByQualityTypeStageLevel(2, 3, 0, 1).equipData;
    expect([isPerfect, equipMainEntry.entryValue]).toEqual([
      true,
      Math.floor((tables.equip[1].Equip_3 as number) * 1.3),
    ]);
    expect(equipEntryList).toEqual([{ entryType: EquipEntryType.AttackAddition, entryValue: 0.12 }]);
  });

  it('make only melee weapons before the shop is open, and count none of them', () => {
    startHeadless({ tables, chance: [0.99] });
    const { weaponData, count } = items().GetWeaponOrMagicByQuality(3);
    expect([weaponData.WeaponCategory, count]).toEqual([1, 0]);
  });

  describe('give for a spell chest', () => {
    const spells = () => RoleTaoistMagicDataManager.getInstance();
    const learn = (quality: number) => {
      const spell = spells().GenerateBaseTaoistMagicById(1)!;
      spell.quality = quality;
      spells().AddTaoistMagic(spell);
    };
    const material = GameItemData.of(GameItemType.TaoistMagicAdvancementMaterial, 1, 1, 4);

    it('nothing while the hero knows no spell, although the campaign has opened one', () => {
      expect(items().GetTaoistMagicByQuality(5, [])).toBe(null);
    });

    it.each([
      ['what the spell needs next', 3, 5, [], material],
      ['fragments when that is promised', 3, 5, [material], GameItemData.of(GameItemType.TaoistMagicFragment, 1, 5, 3)],
      ['fragments when the spell is as good', 5, 5, [], GameItemData.of(GameItemType.TaoistMagicFragment, 1, 5, 5)],
    ])('%s', (_, owned, drawn, sofar, expected) => {
      learn(owned);
      const reward = items().GetTaoistMagicByQuality(drawn, sofar)!;
      const worth = Object.values(tables.daoism_id).find(row => row.Type === 1 && row.Type_n !== 0)!.Type_n as number;
      const count = expected === material ? 1 : expected.count * worth;
      expect(reward).toEqual({ ...expected, count });
    });
  });

  it('give fragments of a pet that the player has', () => {
    items().AddGameItem(items().GetPetById(2)!);
    const { Chip_ID, Chip, Type } = tables.pet_tj[2] as Record<string, number>;
    expect(items().GetPetById(2)).toEqual(GameItemData.of(Prop, Chip_ID, Chip, Type));
  });

  it('make gems of any kind but those left out', () => {
    const all = Object.keys(tables.jade).map(Number);
    expect(items().GetGemByQuality(5, 2, all.slice(1))).toEqual(GameItemData.of(Gem, all[0], 2, 5));
  });

  it('make partners whose first skill works when they join', () => {
    const { skinData } = items().SkinToSkinFragment(3, true);
    expect(skinData.skinSkillDataList).toEqual(
      [3, 11, 19].map((skillId, i) => ({ skillId, skillLevel: 1, isActivated: i === 0 })),
    );
  });
});

it('names and colours any other quality like the best', () => {
  const { GetQualityName: name, GetQualityColor: color } = Object.getPrototypeOf(items());
  expect([0, 9, 8, 2].map(quality => name(quality))).toEqual([8, 8, 8, 2].map(n => `GameItemManager_n_${n}`));
  expect([0, 9, 1].map(quality => color(quality))).toEqual(['#F756FF', '#F756FF', '#CDCDCD']);
});

it('spends diamonds and props from where they were put', () => {
  items().AddGameItems([GameItemData.of(Diamond, 0, 5), GameItemData.of(Prop, PropId.WeaponToken, 2)]);
  game = game.restart();
  expect([...game.device.keys()].sort()).toEqual(['PlayerData', 'PropData']);
});
