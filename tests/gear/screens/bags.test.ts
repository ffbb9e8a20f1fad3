import { describe, expect, test } from 'vitest';
import { UIID } from '#frame/screens/UIID';
import { EquipType } from '#frame/types/EquipData';
import type { Equipment, GameItemData, Weapon } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import type { EquipItem } from '#gear/screens/EquipItem';
import { UIEquipInfoInformation } from '#gear/screens/UIEquipInfoInformation';
import { UIEquipInfoPopup } from '#gear/screens/UIEquipInfoPopup';
import { UIWeaponInfoPopup } from '#gear/screens/UIWeaponInfoPopup';
import type { HeadlessGame } from '#headless';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { UIAwardPopup } from '#items/screens/UIAwardPopup';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { AwardItem } from '#items/widgets/AwardItem';
import { enterHeroPage, page, piece, weapon } from '#tests/hero/screens/heroPage';
import { isOpen, notice, screen, tapBeside } from '#tests/player';

const { Glove, Ring, Shoes } = EquipType;
const store = () => RoleEquipDataManager.getInstance();
const gold = () => PlayerDataManager.getInstance().Data.gold;
const cells = () => page().equipItemList as EquipItem[];
const cellOf = (item: GameItemData) => cells().find(({ info }) => info === item)!;
/** What lies in the bag on show, by the places of the given items. */
const shown = (...items: GameItemData[]) => cells().flatMap(({ info }) => (info ? items.indexOf(info) : []));
/** Waits until a reward can be seen, and closes it. */
async function takeReward(game: HeadlessGame): Promise<string[]> {
  await game.run(1);
  const words = game.texts(screen(UIAwardPopup).board);
  tapBeside(game);
  await game.run(0.3);
  return words;
}

test('the number of his strength never comes later than the words before it', async () => {
  const game = await enterHeroPage();
  expect(game.texts(page().fightingItem.node)).toEqual(['Combat Power:', expect.stringMatching(/^\d/)]);
});

test('what is better is worn with two taps, and makes the hero stronger', async () => {
  let old!: Equipment;
  let found!: Equipment;
  const game = await enterHeroPage(() => {
    old = piece(Glove, 10, { worn: true });
    store().AddEquipStrengthenLevel(old);
    found = piece(Glove, 30);
  });
  const strength = () => RoleDataManager.getInstance().GetRoleBattleInfo();
  const before = strength();
  const gain = store().CompareWithWorn(found);
  expect([cellOf(found).up.active, cellOf(found).down.active]).toEqual([true, false]);
  game.press(cellOf(found).node);
  await game.run(0.4);
  const { newEquipInfoItem, oldEquipInfoItem } = screen(UIEquipInfoPopup);
  expect([newEquipInfoItem.score.text, oldEquipInfoItem.node.active]).toEqual([`+${gain}`, true]);
  game.press(newEquipInfoItem.change.node);
  await game.run(0.3);
  expect([isOpen(UIID.UIEquipInfoPopup), page().gloveItem.info, shown(old)]).toEqual([false, found, [0]]);
  expect(notice(game)).toBe('Decomposing returns 70% of the coins spent on strengthening');
  expect(strength()).toBeGreaterThan(before);
  expect(game.texts(vell.gui.get(UIID.UIFightingPanel)!)).toContain(`+${strength() - before}`);
});

describe('pieces are broken down', () => {
  test('all at once when they are worse than what is worn; never what is locked or fills an empty place', async () => {
    let pieces: Equipment[] = [];
    const game = await enterHeroPage(() => {
      piece(Glove, 20, { worn: true });
      pieces = [piece(Glove, 5), piece(Glove, 6), piece(Glove, 7), piece(Glove, 20), piece(Ring, 1)];
      store().AddLockedEquip(pieces[1]);
    });
    game.press(page().resolve.node);
    expect(await takeReward(game)).toContain('x60');
    expect([gold(), shown(...pieces).sort()]).toEqual([60, [1, 3, 4]]);
    game.press(page().resolve.node);
    await game.run(0.1);
    expect([gold(), notice(game)]).toEqual([60, 'There is no equipment that can be disassembled']);
  });

  test('as they were picked, whatever happened to the bag meanwhile', async () => {
    let pieces: Equipment[] = [];
    const game = await enterHeroPage(() => {
      pieces = [piece(Glove, 1), piece(Ring, 1), piece(Shoes, 1), piece(Shoes, 2)];
      store().AddLockedEquip(pieces[3]);
    });
    const { bag } = page();
    game.press(bag.batchResolve.node);
    await game.run(0.4);
    for (const picked of pieces) game.press(cellOf(picked).node);
    await game.run(0.1);
    expect(notice(game)).toBe('This equipment is locked and cannot be selected ');
    // The lock of another piece redraws the bag; one that was picked is locked after all.
    game.press(cellOf(pieces[3]).lock.node);
    store().AddLockedEquip(pieces[1]);
    await game.run(0.1);
    expect(pieces.map(item => cellOf(item).tick.active)).toEqual([true, true, true, false]);
    game.press(cellOf(pieces[2]).node);
    game.press(bag.affirmResolve.node);
    await takeReward(game);
    expect([gold(), shown(...pieces).sort(), bag.affirmResolve.node.active]).toEqual([30, [1, 2, 3], false]);
  });

  test('from the card of the worn piece: the work on it ends, and its gems come back once', async () => {
    const game = await enterHeroPage(() => {
      const ring = piece(Ring, 50, { worn: true });
      const gem = GameItemManager.instance.GetGemByQuality(3);
      ring.equipData.equipSlotList = [{ isOpen: true, gemData: gem }];
    });
    const strong = RoleDataManager.getInstance().GetRoleBattleInfo();
    game.press(page().ringItem.node);
    await game.run(0.4);
    game.press(screen(UIEquipInfoInformation).head.equipItem.node);
    await game.run(0.4);
    game.press(screen(UIEquipInfoPopup).newEquipInfoItem.resolve.node);
    expect((await takeReward(game)).filter(words => /^x\d/.test(words))).toEqual(['x1', 'x30']);
    expect([isOpen(UIID.UIEquipInfoInformation), page().ringItem.info]).toEqual([false, null]);
    expect(RoleDataManager.getInstance().GetRoleBattleInfo()).toBeLessThan(strong);
  });
});

test('who taps on and on at one place breaks down one piece only', async () => {
  const game = await enterHeroPage(() => {
    for (let i = 0; i < 20; i++) piece(Glove, 20 - i);
  });
  game.press(cells()[0].node);
  await game.run(0.5);
  const finger = screen(UIEquipInfoPopup).newEquipInfoItem.resolve.node.worldPosition;
  for (let tap = 0; tap < 12; tap++) {
    game.engine.touches.start(0, finger);
    game.engine.touches.end(0, finger);
    await game.run(0.15);
  }
  expect(store().GetAllEquips().length).toBe(19);
});

test('rewards are copies: nothing can be made of them that the hero does not have', async () => {
  const game = await enterHeroPage();
  const prize = GameItemManager.instance.GetEquipByQualityTypeStageLevel(1, Ring, 0, 1);
  const sword = GameItemManager.instance.GetWeaponOrMagicByQualityAndTypeAndId(2, 1)!;
  GameItemManager.instance.AddGameItems([prize, sword], true);
  await game.run(1);
  const slots = () => screen(UIAwardPopup).awardGroup.node.children;
  const [first, second] = slots();
  game.press(first);
  await game.run(0.4);
  expect(game.texts(vell.gui.get(UIID.UIEquipInfoPopup)!)).not.toContain('Decompose');
  tapBeside(game);
  await game.run(0.2);

  const owned = store().GetAllWeapons().length;
  game.press(second);
  await game.run(0.4);
  const { resolve } = screen(UIWeaponInfoPopup).newEquipInfoItem;
  for (let tap = 0; tap < 3; tap++) if (resolve.node.activeInTree) game.press(resolve.node);
  // One weapon became three of the quality below, and these are shown now.
  expect(store().GetAllWeapons().length).toBe(owned + 2);
  await game.run(1);
  const parts = slots().filter(slot => slot.active);
  expect(parts.map(slot => slot.getComponent(AwardItem)!.info!.quality)).toEqual([1, 1, 1]);
});

describe('a large bag', () => {
  let game: HeadlessGame;
  let pieces: Equipment[] = [];
  const open = async (count: number) => {
    game = await enterHeroPage(() => {
      pieces = Array.from({ length: count }, (_, i) => piece(Glove, 240 - i));
    });
  };

  test.each([
    [239, undefined],
    [240, "Your bag is full. Clear out what you don't need."],
  ])('with %d pieces says: %s', async (count, words) => {
    await open(count);
    expect(notice(game)).toBe(words);
  });

  test('shows what is better, however deep it lies, and then the next piece', async () => {
    let better: GameItemData[] = [];
    game = await enterHeroPage(() => {
      piece(Glove, 300, { worn: true });
      for (let i = 0; i < 60; i++) piece(Glove, 240 - i, { quality: 3 });
      better = [piece(Ring, 1, { quality: 2 }), piece(Shoes, 1)];
      for (let i = 0; i < 40; i++) piece(Glove, 100 - i);
    });
    for (const found of better) {
      game.press(cellOf(found).node);
      await game.run(0.4);
      game.press(screen(UIEquipInfoPopup).newEquipInfoItem.change.node);
      await game.run(0.6);
    }
    expect(better.map(({ equipData }) => equipData!.isApparel)).toEqual([true, true]);
  });

  test('is scrolled through with few cells, which never show what has gone', async () => {
    await open(120);
    const { grid } = page().bag;
    grid.scrollTo(grid.end);
    await game.run(0.1);
    expect(shown(...pieces)).toContain(119);
    store().RemoveRoleEquips(pieces.slice(20));
    await game.run(0.5);
    expect(shown(...pieces)).toEqual(pieces.slice(0, 20).map((_, i) => i));
    expect(grid.cells.length).toBeLessThan(40);
  });
});

test('after a defeat a finger points at the piece that was strengthened least, until the next touch', async () => {
  const game = await enterHeroPage(() => {
    for (const [type, level] of [
      [Glove, 3],
      [Ring, 1],
      [Shoes, 2],
    ])
      piece(type, 1, { worn: true }).equipData.equipEnhanceLevel = level;
    store().isFailWeakGuide = store().isFailWeakGuideDetail = true;
  });
  const { hint, ringItem } = page();
  await game.run(0.4);
  const distance = () => {
    const [a, b] = [hint.finger.node.worldPosition, ringItem.node.worldPosition];
    return Math.hypot(a.x - b.x, a.y - b.y);
  };
  expect([hint.finger.node.active, distance() < 20]).toEqual([true, true]);
  game.engine.touches.start(0, ringItem.node.worldPosition);
  game.engine.touches.end(0, ringItem.node.worldPosition);
  await game.run(1);
  expect([hint.finger.node.active, screen(UIEquipInfoInformation).hint.finger.node.active]).toEqual([false, true]);
});

test('weapons that are worn stand first, better ones have a red point; a tap shows them beside the worn one', async () => {
  let axe!: Weapon;
  const game = await enterHeroPage(() => {
    axe = weapon(9, 7);
  });
  const { betterWeapon } = page().bag;
  expect(betterWeapon.active).toBe(true);
  game.press(page().toggleGroup[1].node);
  await game.run(0.2);
  expect(cells().map(({ putOn }) => putOn.active)).toEqual([true, ...Array(19).fill(false)]);
  expect(cells().filter(({ red }) => red.active)).toEqual([cellOf(axe)]);
  game.press(cellOf(axe).node);
  await game.run(0.4);
  const { newEquipInfoItem, oldEquipInfoItem } = screen(UIWeaponInfoPopup);
  expect([newEquipInfoItem.addition.text, oldEquipInfoItem.node.active]).toEqual(['20.0%', true]);
  game.press(newEquipInfoItem.outfit.node);
  await game.run(0.3);
  expect([page().weaponItem.info, axe.type, betterWeapon.active]).toEqual([axe, GameItemType.Weapon, false]);
});

test('what an effect of a weapon means is told below its line, however long that is', async () => {
  const game = await enterHeroPage();
  page().weaponItem.showInfo();
  await game.run(0.4);
  const popup = screen(UIWeaponInfoPopup);
  popup.UpdateUI(weapon(7, 18));
  await game.run(0.1);
  const line = popup.newEquipInfoItem.itemGroup.children.at(-1)!;
  game.press(line);
  const box = popup.notes.box.node;
  expect(box.activeInTree).toBe(true);
  expect(box.worldPosition.y).toBeLessThan(line.toWorld({ x: 0, y: -line.height / 2 }).y);
});
