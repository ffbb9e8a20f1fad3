import { beforeEach, describe, expect, it } from 'vitest';
import { CollectionDataManager } from '#features/tomb/CollectionDataManager';
import { currentLayer } from '#features/tomb/digging';
import { UICollectionPopup } from '#features/tomb/screens/UICollectionPopup';
import { UIOpenStatue } from '#features/tomb/screens/UIOpenStatue';
import { UIShovel } from '#features/tomb/screens/UIShovel';
import { UITreasureHunt } from '#features/tomb/screens/UITreasureHunt';
import { spades, spadesHeld, TreasureHuntDataManager } from '#features/tomb/TreasureHuntDataManager';
import type { TreasureHuntReward } from '#features/tomb/TreasureHuntInfo';
import { UIID } from '#frame/screens/UIID';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import type { UIMain } from '#hub/screens/UIMain';
import { PropDataManager } from '#items/PropDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { openGrownGame } from '#tests/hub/screens/grownGame';
import { answer, closeRewards, giveProp, screen, show, tapAt } from '#tests/player';

let game: HeadlessGame;
let tomb: UITreasureHunt;
const reward = (is: (reward: TreasureHuntReward) => boolean) => currentLayer().rewards.find(is)!;
const marker = (of: TreasureHuntReward) => tomb.awardList.find(award => award.treasureHuntReward === of)!;
const brickOver = ({ axleList }: TreasureHuntReward) =>
  axleList.map(({ xAxle, yAxle }) => tomb.items[yAxle * 5 + xAxle]);
/** Strikes until it is gone. */
const uncover = (of: TreasureHuntReward) => {
  for (const { coverBtn } of brickOver(of)) while (coverBtn.node.active) game.press(coverBtn.node);
};

beforeEach(async () => {
  game = await openGrownGame();
  giveProp(PropId.Spade, 100);
  tomb = await show(game, UITreasureHunt);
});

it('bricks take spades until they break, and one tap takes all that lies bare', async () => {
  const diamonds = reward(({ itemData }) => itemData?.type === GameItemType.Diamond);
  const gold = reward(({ itemData }) => itemData?.type === GameItemType.Gold);
  const [hard] = brickOver(diamonds);
  const before = spadesHeld();
  game.press(hard.coverBtn.node);
  expect([hard.cover.picture, hard.coverBtn.node.active, spadesHeld()]).toEqual([
    'Texture/TreasureHunt/xb_icon_3',
    true,
    before - 1,
  ]);
  uncover(diamonds);
  uncover(gold);
  expect(spadesHeld()).toBe(before - 3);
  expect(game.speakers.heard.flatMap(path => path.match(/dig|crumble/) ?? [])).toEqual(['dig', 'crumble', 'crumble']);
  game.press(marker(gold).getBtn.node);
  await closeRewards(game);
  const { gold: coins, diamond } = PlayerDataManager.getInstance().Data;
  expect([coins, diamond, marker(gold).node.active, marker(diamonds).node.active]).toEqual([50, 10, false, false]);
});

it('a bomb clears its column and its row', async () => {
  const bomb = reward(({ isBomb }) => isBomb);
  uncover(bomb);
  const before = spadesHeld();
  game.press(marker(bomb).getBtn.node);
  const [{ xAxle, yAxle }] = bomb.axleList;
  const standing = tomb.items.filter(({ coverBtn }) => coverBtn.node.active).length;
  const isHit = (_: unknown, i: number) => i % 5 === xAxle || Math.floor(i / 5) === yAxle;
  expect([standing, tomb.items.filter(isHit).every(({ coverBtn }) => !coverBtn.node.active)]).toEqual([20, true]);
  expect(spadesHeld()).toBe(before);
});

it('the statue shows its worth step by step, gives it once, and leaves the way down', async () => {
  const statue = reward(({ isTreasure }) => isTreasure);
  uncover(statue);
  game.press(marker(statue).getBtn.node);
  await game.run(0.4);
  const popup = screen(UIOpenStatue);
  const tap = () => tapAt(game, popup.icon.node);
  const tilts: boolean[] = [];
  for (let i = 0; i < popup.statueItemGroup.length; i++) {
    tap();
    await game.run(0.1);
    tilts.push(popup.icon.node.angle < -5);
  }
  expect(tilts, 'also where its worth stays the same').toEqual(popup.statueItemGroup.map(() => true));
  expect(popup.statueItemGroup.every(({ question }) => !question.active)).toBe(true);
  expect(vell.gui.has(UIID.UIAwardPopup)).toBe(false);
  for (let i = 0; i < 4; i++) tap();
  const { gold } = PlayerDataManager.getInstance().Data;
  await closeRewards(game);
  expect([vell.gui.has(UIID.UIOpenStatue), marker(statue).icon.picture]).toEqual([
    false,
    'Texture/TreasureHunt/xb_icon_8',
  ]);

  // A double tap leads one layer deeper, and breaks nothing there.
  const before = spadesHeld();
  const way = marker(statue).getBtn.node;
  tapAt(game, way);
  tapAt(game, way);
  await game.run(0.1);
  // Bricks that are still fading in would give away what lies behind them.
  expect(tomb.awardItem.active).toBe(false);
  await game.run(1);
  expect(tomb.awardItem.active).toBe(true);
  expect([TreasureHuntDataManager.getInstance().GetTier(), tomb.numberPlies.text]).toEqual([2, 'No. 2 layer']);
  expect([spadesHeld(), PlayerDataManager.getInstance().Data.gold]).toEqual([before, gold]);
  expect(tomb.items.every(({ coverBtn }) => coverBtn.node.active)).toBe(true);
});

it('who has no spade is offered some, three times a day', async () => {
  const [{ coverBtn }] = tomb.items;
  const tombRules = TreasureHuntDataManager.getInstance();
  const spend = () => PropDataManager.getInstance().UseProp(spades(1), spadesHeld());
  spend();
  game.press(coverBtn.node);
  await game.run(0.4);
  const popup = screen(UIShovel);
  game.press(popup.ad.node);
  await closeRewards(game);
  expect([spadesHeld(), tomb.residueCount.text, vell.gui.has(UIID.UIShovel)]).toEqual([30, '(2/3)', false]);
  tombRules.AddGetShovelCount(2);
  spend();
  game.press(coverBtn.node);
  expect(await answer(game)).toBe('Insufficient number of Luoyang Spades');
});

it('leads back to the camp, wherever the player came from', async () => {
  game.press(tomb.close.node);
  await game.run(0.5);
  const bar: UIMain = vell.gui.get(UIID.UIMain)!.getComponent('UIMain');
  expect([bar.clickIndex, vell.gui.has(UIID.UICampsite), vell.gui.has(UIID.UITreasureHunt)]).toEqual([4, true, false]);
});

describe('treasures', () => {
  const page = () => tomb.collectionPage;
  beforeEach(async () => {
    game.press(tomb.toggleGroup[1].node);
    await game.run(0.1);
  });

  it('wake when the tomb is deep enough, and count at once', async () => {
    const [first, second] = page().collectionGroup;
    game.press(second.bgBtn.node);
    expect([await answer(game), second.lock.active]).toEqual(['First reach layer 10 of the tomb', true]);
    game.press(first.bgBtn.node);
    expect([first.level.text, first.unlockable.active, page().totals[0].text]).toEqual(['Lv1', false, 'Att +1.0%']);
  });

  it('grow by magic stones, and give diamonds for each level', async () => {
    CollectionDataManager.getInstance().UnlockCollection(1);
    game.press(page().collectionGroup[0].bgBtn.node);
    await game.run(0.4);
    const popup = screen(UICollectionPopup);
    game.press(popup.giveGift.node);
    expect(await answer(game)).toBe('Current material is insufficient');
    giveProp(PropId.SmallMagicStone, 20);
    game.press(popup.giveGift.node);
    game.press(popup.giveGift.node);
    await game.run(0.6);
    const shown = () => popup.collectionAwardList.filter(({ node }) => node.active).length;
    expect([popup.level.text, popup.scheduleLabel.text, shown()]).toEqual(['Lv3', '0/15', 2]);
    game.press(popup.collectionAwardList[1].awardBtn.node);
    await closeRewards(game);
    expect([PlayerDataManager.getInstance().Data.diamond, shown(), page().totals[0].text]).toEqual([
      20,
      0,
      'Att +3.0%',
    ]);
  });
});
