import { beforeEach, describe, expect, it } from 'vitest';
import { lastLevel } from '#config/journey';
import { Sprite } from '#engine/visuals/Sprite';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { SelectionLevelItem } from '#modes/campaign/screens/SelectionLevelItem';
import type { UILevelSelection } from '#modes/campaign/screens/UILevelSelection';
import { openMap } from '#tests/battle/screens/setOut';
import { notice } from '#tests/player';

describe('the level map', () => {
  let game: HeadlessGame;
  let map: UILevelSelection;
  beforeEach(async () => {
    game = await openMap(() => {
      GameDataManager.getInstance().PassLevel(11);
      HistoryDataManager.getInstance().Data.battleCount = 20;
      HistoryDataManager.getInstance().Save();
      LevelSelectionDataManager.getInstance().AddKilledEnemyCount(120);
      for (const buff of [1, 2, 3, 4, 5, 6, 25, 26, 27]) LevelSelectionDataManager.getInstance().AddFloatedBuff(buff);
    });
    map = vell.gui.get(UIID.UILevelSelection)!.getComponent('UILevelSelection');
  });

  const row = (level: number) =>
    map.scroll.content.getComponentsInChildren(SelectionLevelItem).find(item => item.level === level)!;
  const say = async () => {
    await game.run(0.1);
    return notice(game);
  };
  const closeAwards = () => vell.gui.remove(UIID.UIAwardPopup);

  it('opens at the next level; only what is reached can be started', async () => {
    expect([map.selected, row(12).chosen.active, row(13).locked.active]).toEqual([12, true, true]);
    expect(map.des.text).toBe('Clearing this level opens <color=#F57AC0>Abyss</color>');
    game.press(row(13).bg.node);
    expect([map.selected, row(12).chosen.active, row(13).chosen.active]).toEqual([13, false, true]);
    game.press('beginAdventure');
    expect(await say()).toBe('This level is not unlocked yet~ ');
    expect(vell.gui.has(UIID.UISwitch)).toBe(false);
  });

  it('shows where a level is fought, also beyond the written ones', async () => {
    const region = async (level: number) => {
      const levelParam = LevelSelectionDataManager.getInstance().GetLevelInfoById(level);
      map.UpdateSelectedLevelDes({ level, levelParam } as SelectionLevelItem);
      await game.run(0.1);
      const [sky] = map.customsPassAnim.node.getComponentsInChildren(Sprite);
      return [levelParam.Map_d, sky.picture];
    };
    expect(await region(3)).toEqual(['animation_3', 'Texture/BG/map3_1/sky']);
    const [animation, sky] = await region(lastLevel + 300);
    expect(sky).toBe(`Texture/BG/map${animation.replace('animation_', '')}_1/sky`);
  });

  it('gives the reward of each passed level once', async () => {
    const { gold, diamond } = PlayerDataManager.getInstance().Data;
    game.press(row(12).award.node);
    expect(await say()).toBe('Receive after clearing this level~');
    game.press(row(11).award.node);
    await game.run(0.5);
    closeAwards();
    expect([row(11).redPoint.active, row(11).received.active]).toEqual([false, true]);
    const owned = PlayerDataManager.getInstance().Data;
    expect([owned.gold, owned.diamond]).toEqual([gold, diamond + 50]);
    game.press(row(11).award.node);
    expect(await say()).toBe('The reward for this level has been claimed ~ ');
  });

  it('opens the chests that enough demons were beaten for', async () => {
    expect(map.scheduleBar.value).toBeCloseTo(0.48);
    expect(map.awardGroup.map(({ chest }) => chest.redPoint.active)).toEqual([true, true, false, false, false]);
    game.press(map.awardGroup[0].chest.btn.node);
    await game.run(0.5);
    closeAwards();
    expect(PlayerDataManager.getInstance().Data.gold).toBe(150);
    expect([map.awardGroup[0].chest.redPoint.active, map.awardGroup[0].chest.icon.picture]).toEqual([
      false,
      'Texture/LevelSelection/bounty_2_open',
    ]);
    game.press(map.awardGroup[2].chest.btn.node);
    expect(await say()).toContain('30');
    game.press(map.removalAward.btn.node);
    expect(await say()).toContain('880');
  });

  it('takes a help along, and counts the battles that it still lasts', async () => {
    const [card] = map.LevelPropGroup;
    game.press(card.activate.node);
    expect([card.effective.active, card.rounds.text]).toEqual([true, 'Continue for 2 levels']);
    game.press(card.bgBtn.node);
    expect(await say()).toBe('This item has been activated~');

    const remembered = LevelSelectionDataManager.getInstance();
    remembered.RefreshBuffAfterLevelEnd();
    remembered.RefreshBuffAfterLevelEnd();
    map.UpdateLevelProp();
    expect([card.effective.active, card.activate.node.active, card.adBtn.node.active]).toEqual([false, false, true]);
    expect(card.downTime.text).toMatch(/m/);
  });

  it('the way back leads to the hub', async () => {
    game.press('close');
    await game.run(1);
    expect([vell.gui.has(UIID.UILevelSelection), vell.gui.get(UIID.UIMainPanel)!.activeInTree]).toEqual([false, true]);
    expect(vell.gui.has(UIID.UIMain)).toBe(true);
  });
});
