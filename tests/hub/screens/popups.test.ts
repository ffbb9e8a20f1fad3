import { beforeEach, describe, expect, test } from 'vitest';
import { ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { SaveManager } from '#frame/saving/SaveManager';
import { ToastItem } from '#frame/screens/ToastItem';
import { UIID } from '#frame/screens/UIID';
import { UIMessage } from '#frame/screens/UIMessage';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { RoleData, RoleDataManager } from '#hero/RoleDataManager';
import { UIFightingPanel } from '#hero/screens/UIFightingPanel';
import { Announcements } from '#hub/Announcements';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { UIMainPanel } from '#hub/mainPanel/UIMainPanel';
import { isMoment } from '#hub/moments';
import { OptionsDataManager } from '#hub/settings/OptionsDataManager';
import { UISetting } from '#hub/settings/UISetting';
import { AdvanceNoticeItem } from '#hub/unlocks/AdvanceNoticeItem';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { LevelAdvanceNoticeDataManager } from '#hub/unlocks/LevelAdvanceNoticeDataManager';
import { UIFunctionUnlock } from '#hub/unlocks/UIFunctionUnlock';
import { UILevelAdvanceNotice } from '#hub/unlocks/UILevelAdvanceNotice';
import { GameItemManager } from '#items/GameItemManager';
import { UIAwardPopup } from '#items/screens/UIAwardPopup';
import { UISkip } from '#items/screens/UISkip';
import { showAwards } from '#items/showAwards';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { UIDiamond } from '#items/wallet/UIDiamond';
import { AwardItem } from '#items/widgets/AwardItem';
import { giftCode_info } from '#tables/giftCode_info';
import { follow } from '#tests/guides/follow';
import { closeRewards, notice, press, screen, show, tapAt, tapBeside } from '#tests/player';
import { enterHub } from './hubGame';

let game: HeadlessGame;
const { Gold, Diamond, Prop, Weapon, Gem, TaoistMagicFragment } = GameItemType;
const item = GameItemData.of;

beforeEach(async () => {
  game = await enterHub();
});

describe('rewards', () => {
  const popup = () => screen(UIAwardPopup);
  const slots = () => popup().awardGroup.node.children.filter(slot => slot.active);

  test('are all shown, with nothing left of an earlier list, and each popup tells once that it was closed', async () => {
    const closed: string[] = [];
    const grant = async (count: number) => {
      const items = Array.from({ length: count }, (_, i) => item(Gold, 0, i + 1));
      GameItemManager.instance.AddGameItems(items, true, () => closed.push(`${count} seen`));
      await game.run(1.5);
      return slots().map(slot => game.texts(slot).join());
    };
    expect(await grant(8)).toEqual(['x1', 'x2', 'x3', 'x4', 'x5', 'x6', 'x7', 'x8']);
    tapBeside(game);
    tapBeside(game);
    await game.run(0.3);
    expect(await grant(2)).toEqual(['x1', 'x2']);
    tapBeside(game);
    expect(closed).toEqual(['8 seen', '2 seen']);
  });

  test('catch no taps before they have sprung up', async () => {
    showAwards([item(Gold, 0, 1)]);
    await game.run(0.2);
    tapAt(game, popup().list.node);
    await game.run(0.3);
    expect(vell.gui.has(UIID.UIAwardPopup)).toBe(false);
  });

  test.each([
    [5, 1],
    [6, 2],
  ])('%i of them stand in %i rows, within the board', async (count, rows) => {
    showAwards(Array.from({ length: count }, () => item(Gold, 0, 1)));
    await game.run(1.5);
    const places = slots().map(slot => popup().board.toLocal(slot.worldPosition));
    expect(new Set(places.map(({ y }) => Math.round(y))).size).toBe(rows);
    expect(Math.max(...places.map(({ x }) => Math.abs(x)))).toBeLessThan(popup().board.width / 2 - 66);
  });

  test.each<[string, qualities: number[], rings: string[]]>([
    ['common things stay quiet', [1, 4, 2], []],
    ['each rare one that beats all before it rings', [5, 1, 7, 6, 7, 9], ['find5', 'find7', 'find8']],
  ])('%s', async (_, qualities, rings) => {
    showAwards(qualities.map(quality => item(TaoistMagicFragment, 1, 1, quality)));
    await game.run(2);
    expect(game.speakers.heard.flatMap(path => path.match(/find\d/) ?? [])).toEqual(rings);
    expect(slots().filter(slot => slot.scaleX !== 1)).toEqual([]);
  });

  test.each<[string, GameItemData, shown: string[], frame: string, isFragment: boolean]>([
    ['gold', item(Gold, 0, 1000), ['x1000'], 'ty_pzk_3', false],
    ['a fragment of a partner', item(Prop, 40, 3), ['x3'], 'ty_pzk_4', true],
    ['a common prop', item(Prop, PropId.WeaponToken, 1), ['x1'], 'ty_pzk_4', false],
    ['a spell beyond all colours', item(TaoistMagicFragment, 1, 20, 9), ['x20'], 'ty_pzk_8', true],
    ['a gem', item(Gem, 1, 2, 5), ['x2'], 'ty_pzk_5', false],
    ['nothing', null as never, [], 'ty_pzk_0', false],
  ])('a slot shows %s', (_, shown, words, frame, isFragment) => {
    const slot = vell.res.makeNow('Prefab/UI/Common/AwardItem')!.getComponent(AwardItem)!;
    slot.SetData(GameItemManager.instance.GetWeaponOrMagicByQualityAndTypeAndId(10, 1));
    expect([slot.starBg!.active, slot.starCount!.text]).toEqual([true, '3']);
    slot.SetData(shown);
    vell.gui.get(UIID.UIFairyPanel)!.add(slot.node);
    expect(game.texts(slot.node)).toEqual(words);
    expect([slot.bg!.picture, slot.debris!.node.active]).toEqual([`Texture/Common/quality/${frame}`, isFragment]);
    expect(slot.info?.type === Weapon).toBe(false);
  });
});

test('a new feature is announced once, one after the other, and flies to its entry', async () => {
  const popup = () => screen(UIFunctionUnlock);
  HistoryDataManager.getInstance().AddBattleCount(8);
  screen(UIMainPanel).showPopup();
  await game.run(1);
  expect(popup().propName.text).toBe('Check-in');
  tapBeside(game);
  await game.run(1);
  expect(popup().propName.text).toBe('Online Treasure Chest');
  tapBeside(game);
  await game.run(1);
  expect(vell.gui.has(UIID.UIFunctionUnlock)).toBe(false);
  const shown = LevelAdvanceNoticeDataManager.getInstance().Data.shownUnlockHints;
  expect(shown).toEqual([FunctionType.SignIn, FunctionType.OnlineBox]);
});

test('after a battle the next level comes before all other news, and is celebrated when they are told', async () => {
  const panel = screen(UIMainPanel);
  const celebrated = () => [
    notice(game),
    panel.levelUpEffect.node.active,
    screen(UIFightingPanel).fightItem.node.active,
    game.speakers.heard.some(sound => sound.endsWith('/level')),
  ];
  const news = () => [UIID.UIRoleLevelUp, UIID.UIFunctionUnlock].map(popup => vell.gui.has(popup));
  RoleDataManager.getInstance().AddRoleLevel(1);
  RoleDataManager.getInstance().AddRoleExp(1_000_000);
  HistoryDataManager.getInstance().AddBattleCount(6);
  Announcements.instance.isBattleOut = true;
  panel.showPopup();
  expect(news()).toEqual([true, false]);
  await game.run(0.5);
  game.press('levelUp');
  await game.run(0.5);
  expect([news(), celebrated()]).toEqual([
    [false, true],
    [undefined, false, false, false],
  ]);
  while (vell.gui.has(UIID.UIFunctionUnlock)) await press(game, screen(UIFunctionUnlock).bg, 0.1);
  // Whoever speaks next is heard out, too.
  await game.run(1);
  expect(celebrated()).toEqual([undefined, false, false, false]);
  await follow(game, () => !isMoment());
  await game.run(0.1);
  expect(celebrated()).toEqual(['Level up', true, true, true]);
});

test('a notice is as wide as its words', () => {
  const width = (words: string) => {
    vell.gui.toast(words);
    return game.find('LayerNotify')!.children.at(-1)!.getComponent(ToastItem)!.ink.width;
  };
  expect(width('Yes')).toBeLessThan(width('Insufficient Gold Coins') - 100);
});

test('milestones give their gifts all at once, and move to the end of the list', async () => {
  HistoryDataManager.getInstance().AddBattleCount(9);
  const list = await show(game, UILevelAdvanceNotice);
  const rows = () => list.itemGroup.children.map(row => row.getComponent(AdvanceNoticeItem)!);
  const ready = rows().filter(({ red }) => red.active).length;
  expect(ready).toBeGreaterThan(1);
  game.press(rows()[0].bgBtn.node);
  await game.run(1.5);
  const earned = PlayerDataManager.getInstance().Data.diamond;
  expect(game.texts(vell.gui.get(UIID.UIAwardPopup)!)).toContain(`x${earned}`);
  tapBeside(game);
  await game.run(0.3);
  expect(rows().filter(({ red }) => red.active)).toEqual([]);
  expect(rows().findIndex(({ alreadyReceived: [shade] }) => shade.active)).toBe(rows().length - ready);
  game.press(rows()[0].bgBtn.node);
  await game.run(0.1);
  expect([notice(game), PlayerDataManager.getInstance().Data.diamond]).toEqual([
    'The function is not unlocked, so the reward cannot be claimed',
    earned,
  ]);
});

describe('spirit stones for a video', () => {
  test('come only when it was watched, and so many times a day', async () => {
    const popup = await show(game, UIDiamond);
    const { diamond } = PlayerDataManager.getInstance().Data;
    game.host.videos = 'left';
    game.press(popup.ad.node);
    await game.run(0.2);
    expect([PlayerDataManager.getInstance().Data.diamond, vell.gui.has(UIID.UIDiamond)]).toEqual([diamond, true]);
    game.host.videos = 'watched';
    game.press(popup.ad.node);
    game.press(popup.ad.node);
    await game.run(0.5);
    expect([PlayerDataManager.getInstance().Data.diamond, vell.gui.has(UIID.UIDiamond)]).toEqual([
      diamond + 100,
      false,
    ]);

    while (ShoppingMallDataManager.getInstance().GetBuyCount(8) < 30)
      ShoppingMallDataManager.getInstance().AddBuyCount(8);
    tapBeside(game);
    await show(game, UIDiamond);
    const asked = game.host.heard.length;
    game.press(popup.ad.node);
    await game.run(0.1);
    expect([notice(game), game.host.heard.length]).toEqual(["Today's ad acquisition quota has been used up", asked]);
  });

  test('a finger shows what to press, until the player touches anything', async () => {
    const popup = await show(game, UIDiamond);
    popup.UpdateFinger();
    await game.run(0.7);
    expect(popup.hint.finger.node.active).toBe(true);
    game.press(popup.close.node);
    await game.run(0.1);
    expect([popup.hint.finger.node.active, vell.gui.has(UIID.UIDiamond)]).toEqual([false, false]);
  });
});

describe('the settings', () => {
  test('change sound at once, and are still there tomorrow', async () => {
    const settings = await show(game, UISetting);
    const { touches } = game.engine;
    const { worldPosition, width } = settings.musicSlider.node;
    touches.start(0, { x: worldPosition.x - width / 4, y: worldPosition.y });
    touches.end(0, worldPosition);
    game.press(settings.soundToggle.node);
    expect([vell.audio.musicVolume, vell.audio.effectOn]).toEqual([0.25, false]);
    game.save();
    game = await enterHub({ device: game.device });
    const { MusicVolume, IsSound } = OptionsDataManager.getInstance().Data;
    const later = await show(game, UISetting);
    expect([MusicVolume, IsSound, later.musicSlider.value, later.soundToggle.checked]).toEqual([
      25,
      false,
      0.25,
      false,
    ]);
    expect([vell.audio.musicVolume, vell.audio.effectOn]).toEqual([0.25, false]);
  });

  test('change the language in all that is seen', async () => {
    const settings = await show(game, UISetting);
    game.press(settings.comboBox.background.node);
    await game.run(0.3);
    const chosen = settings.comboBox.vLayoutNode.children[1];
    game.press(chosen);
    await game.run(0.1);
    tapAt(game, chosen);
    await game.run(0.2);
    expect(notice(game), 'the second of two quick taps presses nothing below the list').toBeUndefined();
    expect(game.texts()).toEqual(expect.arrayContaining(['設定', '1.竹燈村口', '版本號：V1.0.49', '冒險', '繁體中文']));
    expect(vell.storage.get('myLanguage')).toBe('zh_tw');
  });

  test('redeem a code once', async () => {
    const { redeemCode, cdkBtn } = await show(game, UISetting);
    const redeem = async (code: string) => {
      redeemCode.text = code;
      game.press(cdkBtn.node);
      await game.run(0.1);
      return notice(game);
    };
    const code = String(giftCode_info.getAll()[0].ID);
    expect(await redeem('nonsense')).toBe('The redemption code does not exist');
    expect(await redeem(code)).toBe('Exchange successful, reward has been issued');
    expect([redeemCode.text, vell.gui.has(UIID.UIAwardPopup)]).toEqual(['', true]);
    await closeRewards(game);
    expect(await redeem(code)).toBe('The redemption code has been used');
  });

  test('forget everything only when the player is sure', async () => {
    const settings = await show(game, UISetting);
    const ask = async () => {
      game.press(settings.delete.node);
      await game.run(0.3);
      return screen(UIMessage);
    };
    game.press((await ask()).cancel.node);
    SaveManager.Save();
    expect([game.host.restarts, game.device.size > 0]).toEqual([0, true]);
    game.press((await ask()).confirm.node);
    PlayerDataManager.getInstance().addGold(5);
    game.save();
    expect([game.host.restarts, game.device.size]).toEqual([1, 0]);
    // The device may wait for its network.
    expect(() => game.press(settings.close.node), 'nobody plays on').toThrow('"wait" lies above it');
  });

  test('let an archive replace a hero who has come farther only when the player is sure', async () => {
    const hero = RoleDataManager.getInstance();
    hero.SetRoleLevel(12);
    const archive = (reincarnationCount: number, level: number) => ({
      roleData: Object.assign(new RoleData(), { reincarnationCount, roleLevelDic: { [reincarnationCount]: level } }),
    });
    const may = [null, {}, archive(0, 11), archive(0, 12), archive(1, 1)].map(all => UISetting.ResetAndSyncCloud(all));
    expect(may).toEqual([false, false, false, true, true]);
    UISetting.ResetAndSyncCloud(archive(0, 11), true);
    await game.run(0.3);
    expect(hero.GetRoleLevel()).toBe(12);
    game.press(screen(UIMessage).confirm.node);
    expect([hero.GetRoleLevel(), game.host.restarts]).toEqual([11, 1]);
  });
});

describe('the item card', () => {
  test.each<[string, GameItemData, words: string[]]>([
    ['spirit stones', item(Diamond, 0, 5), ['Spirit Stone', 'Owns: 0']],
    ['a prop', item(Prop, PropId.WeaponToken, 1), ['Owns: 2']],
    ['a gem', item(Gem, 1, 3, 4), ['Attack Jade Lv4', 'Owns: 3']],
    ['a hero, of whom nobody reads', item(GameItemType.Role, 1, 1), ['There is currently nowhere to go for this']],
  ])('tells about %s', async (_, shown, words) => {
    GameItemManager.instance.AddGameItem(item(Prop, PropId.WeaponToken, 2));
    const card = await show(game, UISkip);
    card.SetData(item(Gold, 0, 1));
    card.SetData(shown);
    await game.run(0.1);
    expect(game.texts(card.node)).toEqual(expect.arrayContaining(words));
  });
});
