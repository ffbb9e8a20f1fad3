import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { BattleManager } from '#battle/BattleManager';
import { BattleWorld } from '#battle/BattleWorld';
import { Box } from '#battle/drops/Box';
import { Dropitem } from '#battle/drops/Dropitem';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import { EnemyType } from '#battle/enemies/enemyKinds';
import type { GameLevel } from '#battle/levels/GameLevel';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { openArena } from './openArena';
import { Walker } from './standIns';

let arena: Awaited<ReturnType<typeof openArena>>;
let driver: BattleManager;
let level: GameLevel;

async function enter(wishes?: Parameters<typeof openArena>[0]) {
  arena = await openArena(wishes);
  driver = arena.driver;
  level = await arena.start();
  GameDataManager.getInstance().failingCount = 0;
}

const everybody = () => true;
const boss = (rank: EnemyType) => rank === EnemyType.boss;
const servants = (rank: EnemyType) => rank !== EnemyType.boss;
function kill(who: (rank: EnemyType) => boolean) {
  for (const enemy of [...EnemyManager.instance.getAllEnemies()]) if (who(enemy.enemyType)) enemy.Hp = 0;
}
const gold = GameItemData.of(GameItemType.Gold, 0, 5);
const dropSomething = () => driver.spawnEquip({ x: 0, y: 0 }, [gold], false);
const history = () => HistoryDataManager.getInstance();

describe('a campaign battle', () => {
  beforeEach(() => enter());

  it('is won when the boss is dead, his box is open and something has reached the hero', async () => {
    const passed = vi.spyOn(GameDataManager.getInstance(), 'PassLevel');
    kill(servants);
    dropSomething();
    await arena.game.run(4);
    expect(driver.isGameOver, 'the boss lives').toBe(false);

    kill(boss);
    dropSomething();
    dropSomething();
    driver.onBattleWin();
    expect(driver.isGameOver, 'his box is still in the air').toBe(false);

    await arena.game.run(5);
    expect(arena.screens).toEqual(['UIBattleHint', 'UIBattleWin']);
    expect(history().GetCustomsPassRecord(1)).toBe(1);
    expect(passed).toHaveBeenCalledOnce();
    expect(arena.events).toEqual(['level_enter_1', 'level_complete_1']);
    expect(driver.awardList.some(({ type }) => type === GameItemType.Equip)).toBe(true);
    expect(driver.expAward!.count).toBe(10 * level.deadEnemies);
  });

  it('shows what was in his box in front of it', async () => {
    kill(boss);
    await arena.game.run(1.3);
    const { node: box } = level.elements.getComponentInChildren(Box)!;
    const loot = level.elements.getComponentsInChildren(Dropitem);
    expect(new Set(loot.map(({ node }) => node.priority > box.priority))).toEqual(new Set([true]));
  });

  it('is won while servants of the dead boss still stand, also when his box is empty', async () => {
    vi.spyOn(level, 'getBoxAwardList').mockReturnValue([]);
    kill(boss);
    await arena.game.run(0.9);
    expect(driver.isGameOver).toBe(false);
    await arena.game.run(0.2);
    expect(arena.screens.at(-1)).toBe('UIBattleWin');
    expect(level.getSurplusEnemyCount()).toBeGreaterThan(0);
  });

  it.each([
    { percent: 33, stage: 1 },
    { percent: 66, stage: 2 },
    { percent: 67, stage: 3 },
  ])('is lost with the hero, a moment later; at $percent % that counts as stage $stage', async ({ percent, stage }) => {
    Object.assign(level, { totalEnemies: 101, deadEnemies: percent });
    driver.addItemToBag([gold]);
    level.heroRole!.Hp = 0;
    driver.onBattleWin();
    await arena.game.run(0.9);
    expect(arena.screens).toEqual([]);
    await arena.game.run(0.2);
    expect(arena.screens).toEqual(['UIBattleFail']);
    const UpdateItem = vi.fn();
    arena.opened[0].callbacks.onAdded!({ getComponent: () => ({ UpdateItem }) } as any, null);
    expect(UpdateItem).toHaveBeenCalledWith([gold], null);
    expect(history().GetCustomsFailRecord(1)).toBe(1);
    expect(GameDataManager.getInstance().failingCount).toBe(1);
    expect(arena.events.at(-1)).toBe(`level_progress_1_${stage}`);
  });

  it('can be given up: nothing is recorded, and a second tap changes nothing', async () => {
    Object.assign(level, { totalEnemies: 7, deadEnemies: 2 });
    driver.exitBattle();
    driver.exitBattle();
    driver.exitGame(0);
    expect(arena.screens).toEqual(['UISwitch']);
    expect(arena.host.at(-1)).toContain('33.33333');
    expect([history().Data.battleCount, GameDataManager.getInstance().failingCount]).toEqual([0, 1]);
    dropSomething();
    expect(arena.game.services.pool.getCount('Prefab/GameItem/drop')).toBe(0);
  });

  it('leaves nothing behind', async () => {
    const count = () => [...BattleWorld.running.walk()].length;
    kill(everybody);
    await arena.game.run(1);
    level.heroRole!.Hp = 0;
    driver.exitGame();
    arena.opened.at(-1)!.params();
    await arena.game.run(2);
    expect([driver.level, count(), EnemyManager.instance.getAllEnemies()]).toEqual([null, 1, []]);
    expect(arena.game.services.pool.getCount('Prefab/GameItem/drop')).toBe(0);
  });
});

describe('when something is missing', () => {
  it.each([
    ['the level', /Prefab\/Level/, '加载关卡预制体失败map2_1'],
    ['the hero', /Role\/Hero/, /^加载角色预制体失败/],
  ])('%s: the player hears of it and is free to go on', async (_, missing, reason) => {
    await enter({ missing });
    expect(arena.told).toEqual([expect.stringMatching(reason)]);
    expect([driver.level, [...BattleWorld.running.walk()].length]).toEqual([null, 1]);
  });

  it('a map: the same', async () => {
    await enter();
    await arena.start({ Map_ID: 99 });
    expect(arena.told).toEqual(['ready', '关卡地图数据不存在，地图ID:99']);
  });

  it.each([/GameItem\/box/, /GameItem\/drop/])('%s: the battle is won all the same', async missing => {
    await enter({ missing });
    kill(everybody);
    await arena.game.run(2);
    expect(arena.screens).toContain('UIBattleWin');
  });
});

it('a hero who gets ready when his battle is over starts no other', async () => {
  const takeUpWeapons = vi.spyOn(Walker.prototype, 'init').mockImplementation(() => {});
  await enter();
  const [, , ready] = takeUpWeapons.mock.calls[0];
  driver.exitGame();
  arena.opened.at(-1)!.params();
  ready();
  expect(arena.told).toEqual([]);
});

describe('time in a battle', () => {
  beforeEach(() => enter());

  it('slows down for a moment and comes back to the chosen speed', async () => {
    const { game } = arena;
    driver.setTargetScale(1.5);
    driver.SlowMotion(0.6, 0.2);
    expect(game.services.game.value).toBeCloseTo(0.3);
    await game.run(0.37);
    expect(game.services.game.value).toBeCloseTo(0.3);
    await game.run(0.05);
    expect(game.services.game.value).toBe(1.5);
    driver.SlowMotion(1, 0);
    expect(game.services.game.value).toBe(1.5);
  });

  it('stands still until the last popup has closed, and slow motion does not outlast one', () => {
    const time = arena.game.services.game;
    driver.SlowMotion(0.6, 0.2);
    driver.setGlobalGameTimeScale(0.01, 'boss hint');
    driver.setGlobalGameTimeScale(0, 'core');
    driver.restoreGlobalGameTimeScale('core');
    expect(time.value).toBe(0.01);
    driver.restoreGlobalGameTimeScale('boss hint');
    expect(time.value).toBe(1);
  });
});
