import { beforeEach, describe, expect, it } from 'vitest';
import Language from '#config/game/Language';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { GemDataManager } from '#gems/GemDataManager';
import { PropDataManager } from '#items/PropDataManager';
import { held } from '#items/props';
import { hasTokens, openRelicChest, spendToken, sweep, tokensForVideo } from '#modes/abyss/abyss';
import { ChasmDataManager } from '#modes/abyss/ChasmDataManager';
import { gk_level_jade_info } from '#tables/gk_level_jade_info';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const abyss = () => ChasmDataManager.getInstance();

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  SDKManager.initSDK();
});

describe('a stage', () => {
  const row = (id: number) => gk_level_jade_info.row(id);

  it('of the table stands for a cleared relic, too', () => {
    const last = abyss().GetAbyssInfo(3, 5);
    expect([last.ID, last.Defense2, last.Boss]).toEqual([15, row(15).DEF2, 'b5']);
    expect(abyss().GetAbyssInfo(3, 6)).toEqual(last);
  });

  it('of an endless relic grows out of the last one, layer by layer', () => {
    startHeadless({ tables: { ...tables, Language } });
    const last = row(75);
    const pattern = row(78);
    const stage = abyss().GetAbyssInfo(17, 3);
    expect([stage.ID, stage.Name, stage.Name_2]).toEqual([83, 'Relic No. 17', pattern.Name_2]);
    expect(stage.Fight).toBeCloseTo(last.Fight * (1 + 8 * pattern.Fight_UP));
    expect([stage.HP2, stage.Defense3]).toEqual([last.HP2 + 8 * pattern.HP2, last.DEF3 + 8 * pattern.DEF3]);
    const chests = [16, 17].map(relic => abyss().GetAbyssInfo(relic, 5));
    expect(chests.map(({ LevelType_1, LevelCount_1 }) => [LevelType_1, LevelCount_1])).toEqual([
      [12, 5],
      [13, 5],
    ]);
  });

  it('has one before it, but for the first', () => {
    const before = [abyss().GetPreviousLevel(4, 3), abyss().GetPreviousLevel(3, 1), abyss().GetPreviousLevel(1, 1)];
    expect(before).toEqual([
      [4, 2],
      [2, 5],
      [1, 1],
    ]);
  });
});

it('the chest of a cleared relic is opened once and leads to the next', () => {
  abyss().SetLevel(1, 5);
  expect(openRelicChest()).toBe(false);
  abyss().AddLevel();
  expect([openRelicChest(), openRelicChest(), held(PropId.SpellToken)]).toEqual([true, false, 5]);
  const { currentLevel, currentSubLevel, receivedBoxRewards } = abyss().Data;
  expect([currentLevel, currentSubLevel, receivedBoxRewards]).toEqual([2, 1, [1]]);
});

describe('tokens', () => {
  const offered: string[] = [];
  const offer = () => void offered.push('more');
  const watch = (place: 'abyss' | 'popup') => {
    const isShown = tokensForVideo(place, null, () => {});
    game.pass(0.1);
    return isShown;
  };

  it('come one a day, up to five, and two for each of three videos', () => {
    abyss().IsNextTime();
    abyss().IsNextTime();
    expect(held(PropId.AbyssToken)).toBe(1);
    const watched = [watch('abyss'), watch('popup'), watch('abyss'), watch('popup')];
    expect([watched, held(PropId.AbyssToken)]).toEqual([[true, true, true, false], 7]);
    game.sleepUntil('2024-05-02');
    abyss().IsNextTime();
    expect([held(PropId.AbyssToken), abyss().Data.adChallengeCount]).toEqual([7, 0]);
  });

  it('pay for battles and sweeps; who lacks them is offered more while there are videos left', () => {
    abyss().IsNextTime();
    abyss().SetLevel(1, 3);
    expect([hasTokens(1, offer), spendToken(true), spendToken(true), sweep(offer)]).toEqual([true, true, false, false]);
    abyss().Data.adChallengeCount = 3;
    expect([hasTokens(1, offer), offered, game.toasts]).toEqual([false, ['more'], ['UIChasm_t_1']]);
  });

  it('sweep the stage before the current one: gems of its demons, and two boxes', () => {
    game = startHeadless({ tables, chance: [0.1] });
    PropDataManager.getInstance().AddProp(GameItemData.of(GameItemType.Prop, PropId.AbyssToken, 3));
    expect([sweep(offer), game.toasts, held(PropId.AbyssToken)]).toEqual([false, ['UIChasm_t_2'], 3]);
    abyss().SetLevel(1, 2);
    expect([sweep(offer), held(PropId.AbyssToken), held(PropId.WashStone)]).toEqual([true, 1, 2]);
    const gems = GemDataManager.getInstance().Data.gemList.reduce((sum, { count }) => sum + count, 0);
    expect(gems).toBe(2 * 5 + 2 * 3);
    expect([abyss().Data.currentLevel, abyss().Data.currentSubLevel]).toEqual([1, 2]);
  });
});
