import { describe, expect, it, vi } from 'vitest';
import { BattleManager } from '#battle/BattleManager';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { EnemyStateType, EnemyType } from '#battle/enemies/enemyKinds';
import type { Secret } from '#battle/levels/Secret';
import type { TowerLevel } from '#battle/levels/TowerLevel';
import { GameItemType } from '#frame/types/GameItemType';
import type { HeadlessGame } from '#headless';
import { ChasmDataManager } from '#modes/abyss/ChasmDataManager';
import type { ChasmParam } from '#modes/abyss/ChasmParam';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { gk_level_tower_info } from '#tables/gk_level_tower_info';
import { openBattles } from '#tools/sim/openBattles';
import { lose } from './screens/setOut';

const demons = () => [...EnemyManager.instance.getAllEnemies()].filter(({ state }) => state !== EnemyStateType.enter);
const isBoss = ({ enemyType }: EnemyRole) => enemyType === EnemyType.boss;
const abyss = () => ChasmDataManager.getInstance().Data;

/** A hero whom nothing hurts, and who hurts nobody: the test decides who dies. */
async function enter<L>(start: (driver: BattleManager, game: HeadlessGame, failed: () => void) => void) {
  const game = await openBattles({ seed: 4 });
  const driver = BattleManager.instance;
  const fall = vi.spyOn(EnemyManager.instance, 'spawnEnemy');
  start(driver, game, () => expect.unreachable());
  await game.run(0.2);
  const hero = driver.level!.heroRole!;
  Object.assign(hero, { isInvincible: true, attackCooldown: Number.POSITIVE_INFINITY });
  return { game, driver, hero, level: driver.level as L, fall };
}

describe('in the abyss', () => {
  const descend = (change: Partial<ChasmParam> = {}, missing?: RegExp) =>
    enter<Secret>((driver, _, failed) => {
      if (missing) lose(missing);
      const stage = Object.assign(ChasmDataManager.getInstance().GetAbyssInfo(1, 1), change);
      driver.startSecretGame(stage, () => {}, failed);
    });

  it('demons fall to the right and to the left in turn, the boss last; whoever beats them all comes further down', async () => {
    const { game, driver, hero, level, fall } = await descend({ Monster_L: 4, Monster_R: 3 });
    const falls: string[] = [];
    fall.mockImplementation((id, { x }, ...rest) => {
      falls.push(`${id[0]} ${x > hero.node.worldPosition.x ? 'right' : 'left'}`);
      return EnemyManager.prototype.spawnEnemy.call(EnemyManager.instance, id, { x, y: level.getGroundY() }, ...rest);
    });
    for (let seconds = 0; seconds < 60 && !driver.isGameOver; seconds++) {
      await game.run(1);
      for (const demon of demons()) demon.Hp = 0;
    }
    const [left, right] = ['d left', 'd right'];
    expect(falls).toEqual([left, right, left, right, left, right, left, 'b right']);
    expect([driver.isGameOver, abyss().currentSubLevel, level.getLevelParam()]).toEqual([true, 2, 1]);
    expect(driver.awardList.some(({ type }) => type === GameItemType.Gem)).toBe(true);
  });

  it('is won with the last demon, also when the boss fell before him and his box is empty by then', async () => {
    const { game, driver, hero, level } = await descend({ Monster_L: 1, Monster_R: 1, D_g: 0 });
    level.setMultiplierSpeed(5);
    await game.run(5);
    demons().find(isBoss)!.Hp = 0;
    await game.run(1);
    vi.spyOn(hero, 'getTargetBoxCount').mockReturnValue(0);
    driver.onBattleWin();
    expect([driver.isGameOver, level.getSurplusEnemyCount()]).toEqual([false, 2]);
    for (const demon of demons()) demon.Hp = 0;
    await game.run(0.1);
    expect(driver.isGameOver).toBe(true);
  });

  it('nobody waits for demons who cannot come, and an old layer leads nowhere new', async () => {
    const { game, driver } = await descend({ Monster_L: 1, Monster_R: 1, Level_1: 3 }, /Role\/Enemy\//);
    await game.run(9);
    expect([driver.isGameOver, abyss().currentSubLevel]).toEqual([true, 1]);
  });

  it('nobody falls any more when the player has left', async () => {
    const { game, driver, fall } = await descend();
    await game.run(4);
    const fallen = fall.mock.calls.length;
    expect(fallen).toBeGreaterThan(0);
    driver.exitBattle();
    await game.run(10);
    expect(fall).toHaveBeenCalledTimes(fallen);
  });
});

describe('in the tower', () => {
  const climb = () =>
    enter<TowerLevel>((driver, _, failed) => driver.startTowerGame(gk_level_tower_info.row(1), () => {}, failed));
  const king = () => demons().find(isBoss)!;
  const record = () => TownTowerDataManager.getInstance().Data.todayTowerDamageRecord;

  it('the king leaves a box each time he falls, and gets up stronger; with the last box it is over', async () => {
    const { game, driver, level } = await climb();
    await game.run(2);
    const boss = king();
    const { maxHp } = boss;
    const attack = boss.getDamageValue();
    boss.Hp = 0;
    expect([boss.isDie, boss.Hp, level.getRemainingBoxCount()]).toEqual([false, boss.maxHp, 49]);
    expect([boss.maxHp > maxHp, boss.getDamageValue() > attack]).toEqual([true, true]);

    for (let fall = 2; fall <= 50; fall++) boss.Hp = 0;
    expect([boss.isDie, level.getRemainingBoxCount()]).toEqual([true, 0]);
    await game.run(2.5);
    expect(driver.isGameOver).toBe(true);
    const stones = driver.awardList.find(({ type }) => type === GameItemType.TownTowerSoulStone)!;
    expect(stones.count).toBeGreaterThanOrEqual(116);
  });

  it('the king goes berserk once, even if he is just falling in', async () => {
    const { game, level } = await climb();
    await game.run(2);
    const calm = king().battleProperty.attackSpeed;
    vi.spyOn(EnemyManager.instance, 'getBossEnemy').mockReturnValueOnce(null);
    await game.run(28.5);
    expect([level.getBerserkTime(), king().battleProperty.attackSpeed]).toEqual([0, calm]);
    await game.run(2);
    const angry = king().battleProperty.attackSpeed;
    expect(angry).toBeLessThan(calm);
    await game.run(2);
    expect(king().battleProperty.attackSpeed).toBe(angry);
  });

  it.each(['time', 'hero'] as const)('the end of the %s is a victory, and the damage is written down', async end => {
    const { game, driver, hero, level } = await climb();
    await game.run(2);
    driver.addAllHarm(1234);
    if (end === 'time') level.time = 1;
    else hero.Hp = 0;
    await game.run(1.1);
    // A spell may still be on its way.
    driver.addAllHarm(5678);
    expect([driver.isGameOver, record()?.damage, driver.allHarm]).toEqual([true, 1234, 1234]);
    expect(driver.awardList.map(({ type }) => type)).toContain(GameItemType.TownTowerSoulStone);
  });
});
