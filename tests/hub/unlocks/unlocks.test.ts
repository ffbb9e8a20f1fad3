import { beforeEach, describe, expect, it } from 'vitest';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { LevelAdvanceNoticeDataManager } from '#hub/unlocks/LevelAdvanceNoticeDataManager';
import { giveFirstPet, takePreviewGifts } from '#hub/unlocks/unlockGifts';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const unlocks = () => LevelAdvanceNoticeDataManager.getInstance();
const isOpen = (feature: FunctionType) => unlocks().isUnlockFunction(feature);

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
});

describe('a feature opens', () => {
  it.each([
    [0, 4, false, false],
    [0, 5, true, false],
    [1, 1, true, true],
  ])('by hero level: after %i rebirths at level %i', (rebirths, level, talents, tower) => {
    const hero = RoleDataManager.getInstance();
    hero.Data.reincarnationCount = rebirths;
    hero.SetRoleLevel(level);
    expect([isOpen(FunctionType.Talent), isOpen(FunctionType.DemonTower)]).toEqual([talents, tower]);
  });

  it('by battles fought', () => {
    HistoryDataManager.getInstance().AddBattleCount(7);
    expect([isOpen(FunctionType.SignIn), isOpen(FunctionType.OnlineBox)]).toEqual([false, true]);
  });

  it('never when nothing rules it, and that is told', () => {
    const unknown = 99 as number as FunctionType;
    expect([isOpen(unknown), unlocks().getUnlockFunctionTip(unknown)]).toEqual([false, '功能未解锁']);
    expect(game.logs.at(-1)).toBe('未找到功能类型为 99 的解锁信息');
  });
});

it('features that have opened are announced once, one after the other', () => {
  HistoryDataManager.getInstance().AddBattleCount(12);
  const announced: unknown[] = [];
  const next = () => {
    while (unlocks().refreshUnlockFunctionHints()) announced.push(unlocks().Data.shownUnlockHints.at(-1));
  };
  next();
  game = game.restart();
  next();
  expect(announced).toEqual([FunctionType.SignIn, FunctionType.Task, FunctionType.OnlineBox]);
});

it('the preview gives all gifts that are due at once, and each of them once', () => {
  HistoryDataManager.getInstance().AddBattleCount(12);
  const gifts = Object.values(tables.lock_t).filter(
    ({ Lock_lx, Adventure }) => [2, 5].includes(Lock_lx as number) && (Adventure as number) <= 12,
  );
  expect([unlocks().isShowRedPoint(), takePreviewGifts(), takePreviewGifts()]).toEqual([true, true, false]);
  expect(PlayerDataManager.getInstance().Data.diamond).toBe(
    gifts.reduce((sum, { Gift_n }) => sum + (Gift_n as number), 0),
  );
});

it('the first pet is announced until it has arrived, and given once', () => {
  GameDataManager.getInstance().JumpLevel(16);
  for (let feature = FunctionType.Store; feature <= FunctionType.Pet; feature++) unlocks().addShownUnlockHint(feature);
  expect(unlocks().refreshUnlockFunctionHints()).toBe(true);
  expect([giveFirstPet(() => {}), giveFirstPet(() => {})]).toEqual([true, false]);
  expect(unlocks().refreshUnlockFunctionHints()).toBe(false);
  expect(PetDataManager.getInstance().Data.goFightPetId).toBe(2);
});
