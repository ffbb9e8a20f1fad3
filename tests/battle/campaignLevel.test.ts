import { beforeEach, describe, expect, it, vi } from 'vitest';
import { CameraFollow } from '#battle/camera/CameraFollow';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import { getDoorPoints, getEnemyPoints } from '#battle/levels/monsterPoints';
import { Node } from '#engine/Node';
import { MonsterElixirDataManager } from '#features/cores/MonsterElixirDataManager';
import { EnemyAppearType, LensesPositionType } from '#frame/types/battleKinds';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { gk_level_map_info } from '#tables/gk_level_map_info';
import { openArena } from './openArena';
import type { Dummy } from './standIns';

let arena: Awaited<ReturnType<typeof openArena>>;
beforeEach(async () => {
  arena = await openArena();
  GameDataManager.getInstance().failingCount = 0;
  GameDataManager.getInstance().Data.level = 1;
});
const demons = () => EnemyManager.instance.getAllEnemies() as unknown as Dummy[];

describe('who waits where', () => {
  const { StandBy, DropFromAbove, AppearFromDoor } = EnemyAppearType;

  it.each([
    ['d2', '950_1', { enemyID: 'd2', appearType: StandBy, posX: 1950, offsetX: 0, offsetY: 0 }],
    [' d2_40 ', '500_2_-300', { enemyID: 'd2', appearType: DropFromAbove, posX: 1500, offsetX: -300, offsetY: 40 }],
    ['d2', '300_5', { enemyID: 'd2', appearType: AppearFromDoor, posX: 300, offsetX: 0, offsetY: 0 }],
    ['d2', '700', { enemyID: 'd2', appearType: StandBy, posX: 1000, offsetX: 0, offsetY: 0 }],
  ])('%s at %s', (who, where, point) => {
    expect(getEnemyPoints([[who]], [[where]], 1000)).toEqual([point]);
  });

  it('entries that say nothing are left out', () => {
    expect(getEnemyPoints([['', 'd1', '_40'], ['d1']], [['1_1', '', '1_1']], 0)).toEqual([]);
    expect(getDoorPoints([['d1']], [])).toEqual([]);
  });

  it('behind a door, until the hero is so far past it', () => {
    const door = Object.assign(new Node(), { x: 1000 });
    const [point] = getDoorPoints([['d8_150'], ['d1']], [door]);
    expect(point).toMatchObject({ enemyID: 'd8', appearType: AppearFromDoor, posX: 1150, offsetX: -150 });
  });
});

describe('the way through a level', () => {
  it('in one room: the hero walks to the boss, and whoever he passes appears', async () => {
    const level = await arena.start();
    const standing = demons().length;
    expect(standing).toBeLessThan(level.totalEnemies);
    expect(demons().every(({ isChasing }) => !isChasing)).toBe(true);
    await arena.game.run(4);
    expect([demons().length, level.roomIndex]).toEqual([level.totalEnemies, 1]);
    expect(level.heroRole!.node.worldPosition.x).toBe(level.endPos1.worldPosition.x);
    expect(level.checkPosition(4800)).toBe(false);
  });

  it('through the door into the second room, and the camera goes with him', async () => {
    const level = await arena.start({ Map_ID: 212 });
    const [first] = level.envList1;
    await arena.game.run(3.2);
    expect(level.roomIndex).toBe(2);
    expect(level.heroRole!.node.worldPosition.x).toBeGreaterThanOrEqual(level.startPos2!.worldPosition.x);
    await arena.game.run(4);
    expect(first?.active ?? false).toBe(false);
    const view = CameraFollow.instance.place.x;
    expect(view).toBeGreaterThan(level.leftBoundary2!.worldPosition.x + 374);
    expect(demons().filter(({ info }) => info.ID === 'b2')[0].node.worldPosition.x).toBe(
      level.endPos2!.worldPosition.x,
    );
    expect([level.checkPosition(4000), level.clampPosition({ x: 4000, y: 0 }, 50).x]).toEqual([false, 4775]);
  });

  it('is easier after defeats, to a point', async () => {
    const attack = async (defeats: number) => {
      HistoryDataManager.getInstance().Data.customsFailRecords = { 1: defeats };
      return (await arena.start()).enemyAddition!;
    };
    expect(await attack(2)).toMatchObject({ attackAddition: -0.1, hpAddition: -0.2 });
    expect(await attack(5)).toMatchObject({ attackAddition: -0.15, hpAddition: -0.3 });
  });

  it('the camera looks to where the demons are', async () => {
    const level = await arena.start();
    const camera = CameraFollow.instance;
    const lookAt = async (...places: number[]) => {
      EnemyManager.instance.clearAllEnemies();
      for (const x of places) void level.spawnEnemy({ x, y: level.getGroundY() }, 'd1');
      level.heroRole!.node.x = 1000;
      await arena.game.run(0.05);
      return LensesPositionType[camera.lensesPosition];
    };
    level.heroRole!.node.getComponent('Mover').stop();
    level.pathPoints.length = 0;
    expect(await lookAt(700)).toBe('Left');
    expect(await lookAt(700, 1300)).toBe('Middle');
    expect(await lookAt(1005)).toBe('Middle');
    expect(await lookAt(1600)).toBe('Right');
  });
});

describe('what demons leave', () => {
  const kill = (demon: Dummy) => {
    demon.Hp = 0;
  };

  it.each([
    { ahead: 0, bonus: 0, gain: 10 },
    { ahead: 3, bonus: 0, gain: 4 },
    { ahead: 3, bonus: 0.25, gain: 5 },
    { ahead: 5, bonus: 0.25, gain: 0 },
  ])(
    'experience: $gain when the hero is $ahead levels ahead and has a bonus of $bonus',
    async ({ ahead, bonus, gain }) => {
      GameDataManager.getInstance().Data.level = 1 + ahead;
      const level = await arena.start();
      level.heroRole!.battleProperty.expAddition = bonus;
      kill(demons()[0]);
      expect(arena.driver.expAward?.count ?? 0).toBe(gain);
    },
  );

  it('no more equipment than the level allows, but always what a tutorial wants', async () => {
    const level = await arena.start();
    vi.spyOn(arena.game.services.random, 'fraction').mockReturnValue(0);
    const set = GameItemData.of(GameItemType.Equip, 77, 1);
    level.setDropItem(set);
    for (let i = 0; i < 40; i++) void level.spawnEnemy({ x: 100, y: 0 }, 'd1');
    await arena.game.run(0.05);
    for (const demon of [...demons()].filter(({ info }) => info.ID === 'd1')) kill(demon);
    const { length } = arena.driver.awardList;
    expect(arena.driver.awardList[0]).toBe(set);
    expect(length).toBeGreaterThan(1);
    expect(length).toBeLessThan(10);
  });

  it('a core by chance, more often after defeats, from level 3 on until the day has had enough', async () => {
    let level = await arena.start({ ID: 2 });
    const map = gk_level_map_info.row(102);
    const campaign = GameDataManager.getInstance();
    const cores = vi.spyOn(arena.driver, 'spawnMonsterElixir');
    const elites = async (chance: number) => {
      cores.mockClear();
      vi.spyOn(arena.game.services.random, 'fraction').mockReturnValue(chance);
      void level.spawnEnemy({ x: 100, y: 0 }, 'j1');
      await arena.game.run(0.05);
      kill(demons().findLast(({ info }) => info.ID === 'j1')!);
      return cores.mock.calls.length;
    };
    campaign.Data.level = 2;
    campaign.failingCount = 2;
    expect(await elites(0.01), 'still learning to fight').toBe(0);
    level = await arena.start({ ID: 3 });
    campaign.failingCount = 0;
    expect(await elites(map.Dan_j + 0.01)).toBe(0);
    campaign.failingCount = 2;
    MonsterElixirDataManager.getInstance().Data.dailyMonsterElixirDropCount = map.Dan_day;
    expect(await elites(map.Dan_j + 0.01)).toBe(0);
    MonsterElixirDataManager.getInstance().Data.dailyMonsterElixirDropCount = 0;
    expect(await elites(map.Dan_j + 0.01)).toBe(1);
    expect(await elites(0), 'one a battle').toBe(0);
  });
});
