import { describe, expect, test } from 'vitest';
import { BattleManager } from '#battle/BattleManager';
import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { SignDataManager } from '#features/signIn/SignDataManager';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { CollectionDataManager } from '#features/tomb/CollectionDataManager';
import { currentLayer } from '#features/tomb/digging';
import { UITreasureHunt } from '#features/tomb/screens/UITreasureHunt';
import { TreasureHuntDataManager } from '#features/tomb/TreasureHuntDataManager';
import { UIID } from '#frame/screens/UIID';
import { EquipType } from '#frame/types/EquipData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { WeaponCategory, WeaponType } from '#frame/types/WeaponData';
import { vell } from '#frame/vell';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { GuideManager } from '#guides/GuideManager';
import { GuideType } from '#guides/GuideType';
import { isGlove } from '#guides/gloves';
import type { HeadlessGame } from '#headless';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { UIMainPanel } from '#hub/mainPanel/UIMainPanel';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { LevelAdvanceNoticeDataManager } from '#hub/unlocks/LevelAdvanceNoticeDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { PropDataManager } from '#items/PropDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { UIGetNewProp } from '#spells/screens/UIGetNewProp';
import { takeSpellAlong } from '#spells/spells';
import { genius_info } from '#tables/genius_info';
import { tutorial_info } from '#tables/tutorial_info';
import { learnTalent } from '#talents/learning';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { GeniusItem } from '#talents/screens/GeniusItem';
import { UIRoleGenius } from '#talents/screens/UIRoleGenius';
import { piece } from '#tests/hero/screens/heroPage';
import { enterHub } from '#tests/hub/screens/hubGame';
import { give, isOpen, notice, screen } from '#tests/player';
import { follow, overlay, running } from './follow';

const numbers = (kinds: object) => Object.values(kinds).filter(kind => typeof kind === 'number');
const gear = () => RoleEquipDataManager.getInstance();
const magic = () => RoleTaoistMagicDataManager.getInstance();
const know = (...spells: number[]) => {
  for (const id of spells) magic().AddTaoistMagic(magic().GenerateBaseTaoistMagicById(id)!);
};

const talents = () => RoleGeniusDataManager.getInstance();
const chests = () => SweepBoxDataManager.getInstance();
const fight = (battles: number) => {
  know(1);
  HistoryDataManager.getInstance().AddBattleCount(battles);
};
const grow = (level: number) => {
  know(1);
  RoleDataManager.getInstance().SetRoleLevel(level);
  talents().RestoreUnusedGeniusPoints();
};

interface Lesson {
  /** The campaign level that the player has reached. */
  level?: number;
  /** What else he has done before. */
  earlier?: () => void;
  /** What brings the guide, if it doesn't come by itself. */
  comes?: () => void;
  /** What he has learned, as a pair of what is and what should be. */
  learned: () => [is: unknown, shouldBe: unknown];
}

/** Guides that lead through the hub: each comes by itself, and the player only taps. */
const lessons: Partial<Record<keyof typeof GuideType, Lesson>> = {
  UIRoleEquipDecomposeGuide: {
    earlier() {
      HistoryDataManager.getInstance().AddBattleCount(3);
      piece(EquipType.Glove, 20, { worn: true });
      // The finest one is no better than what he wears.
      for (const [worth, quality] of [[10], [10, 3], [40, 2]]) piece(EquipType.Glove, worth, { quality });
      // It lies below all that can be seen, and something else on top would do him good, too.
      for (let i = 0; i < 20; i++) piece(EquipType.Glove, 10, { quality: 3 });
      piece(EquipType.Ring, 1, { quality: 4 });
    },
    learned: () => [
      gear().Data.haveEquipList.map(({ quality, equipData }) => [quality, equipData.equipEnhanceLevel]),
      [
        [2, 1],
        [4, 0],
      ],
    ],
  },
  UIPropPopup_1: { learned: () => [magic().GetAllPutOnTaoistMagic(), [1]] },
  UIPropPopup_2: { level: 2, earlier: () => know(1), learned: () => [magic().GetAllPutOnTaoistMagic(), [4]] },
  UIPropPopup_3: { level: 3, earlier: () => know(1, 4), learned: () => [magic().GetAllPutOnTaoistMagic(), [7]] },
  UIPropPopup_4: { level: 5, earlier: () => know(1, 4, 7), learned: () => [magic().GetAllPutOnTaoistMagic(), [10]] },
  UIPropPopup_5: {
    level: 7,
    earlier: () => know(1, 4, 7, 10),
    learned: () => [magic().GetAllPutOnTaoistMagic(), [13]],
  },
  StoreGuide: {
    level: 3,
    earlier: () => know(1, 4, 7),
    learned: () => [gear().GetCurrentWeaponByType(WeaponCategory.Magic)?.weaponData.WeaponType, WeaponType.tailsman],
  },
  TaoistMagicBoxGuide: {
    level: 4,
    earlier: () => know(1, 4, 7),
    learned: () => [magic().GetTaoistMagicById(1)?.quality, 2],
  },
  TalentGuide: { earlier: () => grow(5), learned: () => [talents().Data.litGeniusList.length, 1] },
  OnlineBoxGuide: { earlier: () => fight(6), learned: () => [chests().getRoundID(), 2] },
  SignInGuide: { earlier: () => fight(8), learned: () => [SignDataManager.getInstance().Data.signDay, 1] },
  TaskGuide: { earlier: () => fight(12), learned: () => [TaskDataManager.getInstance().Data.getBoxAwardCount, 1] },
  TreasureHuntGuide: {
    level: 13,
    earlier: () => know(1, 4, 7, 10, 13, 2, 5),
    learned: () => [PropDataManager.getInstance().GetPropCount(PropId.AbyssToken), 0],
  },
  DemonSealedTombGuide: {
    level: 9,
    earlier: () => know(1, 4, 7, 10, 13, 2),
    learned: () => [vell.gui.has(UIID.UITreasureHunt), true],
  },
  TreasureCollectionGuide: {
    earlier() {
      know(1);
      give(GameItemType.Prop, PropId.SmallMagicStone, 5);
      const { bricks, rewards } = currentLayer();
      for (const brick of bricks) brick.isOpen = true;
      rewards.find(({ isTreasure }) => isTreasure)!.isGet = true;
      TreasureHuntDataManager.getInstance().Save();
    },
    comes: () => vell.gui.open(UIID.UITreasureHunt),
    learned: () => [CollectionDataManager.getInstance().GetCollectionInfo(1).collectionLevel, 2],
  },
};

async function comeToHub(
  guide: GuideType,
  { level = 1, earlier = () => {} }: Omit<Lesson, 'learned'>,
): Promise<HeadlessGame> {
  return enterHub({
    earlier() {
      for (const other of numbers(GuideType)) if (other !== guide) GuideManager.instance.aheadFinishGuide(other);
      for (const feature of numbers(FunctionType))
        LevelAdvanceNoticeDataManager.getInstance().addShownUnlockHint(feature);
      GameDataManager.getInstance().JumpLevel(level);
      magic().SetIsOpenNewTaoist();
      earlier();
    },
  });
}

describe('a player who only taps learns', () => {
  test.each(Object.entries(lessons))('%s', async (name, lesson) => {
    const game = await comeToHub(GuideType[name as keyof typeof GuideType], lesson);
    lesson.comes?.();
    await game.run(0.5);
    expect(running()).toBe(name);
    const lines = tutorial_info.getAll().filter(({ Type }) => Type === name);
    expect(await follow(game)).toEqual(lines.map(({ Des }) => vell.language.getLangByID(Des)));
    const [is, shouldBe] = lesson.learned();
    expect(is).toEqual(shouldBe);
    expect(isOpen(UIID.UIGold), 'a tap went to the counter of gold').toBe(false);
    expect(game.complaints).toEqual([]);
  });
});

describe('nobody is taught what he has done already:', () => {
  const learnTalents = (level: number, ...ids: number[]) => {
    grow(level);
    for (const id of ids) learnTalent(genius_info.row(id));
  };
  const wearHealing = () => {
    know(1, 4);
    takeSpellAlong(magic().GetTaoistMagicById(4)!);
  };
  const wieldTalisman = () => {
    know(1, 4, 7);
    const talisman = GameItemManager.instance.GetWeaponOrMagicByQualityAndTypeAndId(1, 10)!;
    gear().AddRoleWeapon(talisman);
    gear().PutOnWeapon(talisman);
  };
  /** The Seven Star Sword has a level, and there is nothing left to feed it with. */
  const raiseSword = (collectionLevel: number) => {
    lessons.TreasureCollectionGuide!.earlier!();
    for (const reward of currentLayer().rewards) reward.isGet = true;
    PropDataManager.getInstance().Data.propList = [];
    Object.assign(CollectionDataManager.getInstance().GetCollectionInfo(1), { isActive: true, collectionLevel });
  };

  /** How many lines he hears all the same. */
  const known: [what: string, keyof typeof GuideType, lines: number, done: Omit<Lesson, 'learned'>][] = [
    ['his first talent', 'TalentGuide', 0, { earlier: () => learnTalents(5, 1) }],
    ['the talents of a floor', 'TalentGuide_2', 0, { earlier: () => learnTalents(10, 1, 2) }],
    ['to wear a spell', 'UIPropPopup_2', 0, { level: 3, earlier: wearHealing }],
    ['to wield two weapons', 'StoreGuide', 1, { level: 3, earlier: wieldTalisman }],
    ['to wake a treasure', 'TreasureCollectionGuide', 5, { earlier: () => raiseSword(1) }],
    ['to feed it', 'TreasureCollectionGuide', 1, { earlier: () => raiseSword(2) }],
  ];
  test.each(known)('%s (%s)', async (_, guide, lines, done) => {
    const game = await comeToHub(GuideType[guide], done);
    lessons[guide]?.comes?.();
    await game.run(0.5);
    expect(running() ? await follow(game) : []).toHaveLength(lines);
    expect(game.complaints).toEqual([]);
  });
});

test('a spell is announced by the guide that speaks of it, also if another one is newer', async () => {
  const game = await comeToHub(GuideType.UIPropPopup_2, { level: 3, earlier: () => know(1, 4) });
  expect([running(), screen(UIGetNewProp).propName.text]).toEqual(['UIPropPopup_2', 'Healing Spell']);
  expect(await follow(game)).toHaveLength(2);
  expect(magic().GetAllPutOnTaoistMagic()).toEqual([4]);
});

test('a guide that waits for the end of a battle is over when the player goes shopping after it', async () => {
  const game = await comeToHub(GuideType.TreasureHuntGuide, lessons.TreasureHuntGuide!);
  await follow(game, () => isOpen(UIID.UIBattle));
  await game.run(3);
  BattleManager.instance.onBattleFail();
  await game.run(2);
  expect(running()).toBe('TreasureHuntGuide');
  game.press('openBox');
  await game.run(3);
  expect([isOpen(UIID.UIShoppingMall), running()]).toEqual([true, '']);
});

test.each([
  ['the ring, if no glove is better', [10, 7]],
  ['nothing, if he wears the best', [10]],
])('what a guide has him put on makes him stronger: %s', async (_, worn) => {
  const game = await comeToHub(GuideType.UIRoleEquipDecomposeGuide, {
    earlier() {
      HistoryDataManager.getInstance().AddBattleCount(3);
      piece(EquipType.Glove, 10, { worn: true });
      piece(EquipType.Glove, 5, { quality: 4 });
      if (worn.length > 1) piece(EquipType.Ring, 7);
    },
  });
  await game.run(0.5);
  expect(await follow(game)).toHaveLength(4);
  const pieces = gear().Data.haveEquipList.map(({ equipData }) => equipData);
  expect(pieces.filter(({ isApparel }) => isApparel).map(piece => piece.equipMainEntry.entryValue)).toEqual(worn);
});

describe('whoever hears of a glove has exactly one in his hands or before him:', () => {
  const { Glove, Shoes, Trousers } = EquipType;
  const gloves = () => gear().Data.haveEquipList.filter(isGlove);

  test.each<[string, lines: number, earlier: () => void]>([
    ['after a first fight that he left, with other things in his bag', 4, () => piece(Shoes, 5)],
    ['after a first fight that he left, with nothing', 4, () => {}],
    ['after a first fight that brought a better one', 4, () => piece(Glove, 5, { quality: 2 })],
    ['when he wears one already, which is all there is to learn', 2, () => piece(Glove, 5, { worn: true })],
  ])('%s', async (_, lines, earlier) => {
    const game = await comeToHub(GuideType.UIRoleEquipGuide, {
      earlier() {
        know(1);
        RoleDataManager.getInstance().AddRoleExp(20);
        earlier();
      },
    });
    screen(UIMainPanel).showLevelUpPopup();
    expect(await follow(game, () => isOpen(UIID.UIBattle))).toHaveLength(lines);
    expect(RoleDataManager.getInstance().GetRoleLevel()).toBe(2);
    expect(gloves().map(({ equipData }) => equipData.isApparel)).toEqual([true]);
    expect(game.complaints).toEqual([]);
  });

  test('also when he has strengthened none until his third battle', async () => {
    const game = await comeToHub(GuideType.UIRoleEquipDecomposeGuide, {
      earlier() {
        HistoryDataManager.getInstance().AddBattleCount(3);
        piece(Trousers, 40);
      },
    });
    await game.run(0.5);
    expect(await follow(game)).toHaveLength(4);
    expect(gloves().map(({ equipData }) => [equipData.isApparel, equipData.equipEnhanceLevel])).toEqual([[true, 1]]);
  });
});

test('while a guide points at the first treasure, its card shows no hand of its own', async () => {
  const game = await comeToHub(GuideType.TreasureCollectionGuide, lessons.TreasureCollectionGuide!);
  lessons.TreasureCollectionGuide!.comes!();
  await game.run(0.5);
  const page = () => screen(UITreasureHunt).collectionPage;
  await follow(game, () => page().node.active && overlay().finger.active);
  expect(page().collectionGroup[0].unlockable.active).toBe(false);
  GuideManager.instance.finishGuide(GuideType.TreasureCollectionGuide);
  page().UpdateItem();
  expect(page().collectionGroup[0].unlockable.active).toBe(true);
});

test('a battle that he can not pay is the end of a guide, and not of the game', async () => {
  const game = await comeToHub(GuideType.UIPropPopup_1, {});
  PhysicalPowerDataManager.getInstance().Data.physicalPower = 0;
  await follow(game);
  expect([notice(game), isOpen(UIID.UILevelSelection)]).toEqual(['Insufficient stamina~', true]);
  game.press('close');
  await game.run(0.5);
  expect(isOpen(UIID.UIMainPanel)).toBe(true);
});

describe('on the higher floors of the talent tower the player chooses by himself', () => {
  const tower = () => screen(UIRoleGenius);
  const enter = async () => {
    const game = await comeToHub(GuideType.TalentGuide_2, { earlier: () => grow(10) });
    // He may do what he likes as soon as nothing lies over the tower.
    const isFree = () => vell.gui.has(UIID.UIRoleGenius) && !overlay().shade.active && !overlay().bg.active;
    await follow(game, isFree);
    await game.run(0.6);
    return game;
  };

  test('and the guide waits until his points are spent', async () => {
    const game = await enter();
    game.press(tower().study.node);
    game.press(tower().skillGroup.getComponentsInChildren(GeniusItem)[1].btn.node);
    await game.run(20);
    expect(running()).toBe('TalentGuide_2');
    game.press(tower().study.node);
    expect(await follow(game)).toEqual(['Chosen. If you have no regrets, we can go.']);
    expect([talents().Data.litGeniusList.length, isOpen(UIID.UIRoleGenius)]).toEqual([2, false]);
  });

  test('or until he leaves', async () => {
    const game = await enter();
    game.press(tower().close.node);
    expect(running()).toBe('');
  });
});
