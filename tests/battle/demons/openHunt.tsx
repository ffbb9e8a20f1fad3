import { BattleManager } from '#battle/BattleManager';
import { EnemyAddition } from '#battle/EnemyAddition';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import type { HeroRole } from '#battle/hero/HeroRole';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { GameContents } from '#frame/GameContents';
import { EnemyAppearType } from '#frame/types/battleKinds';
import { createHeadlessGame } from '#headless';
import { monster_sx_info } from '#tables/monster_sx_info';
import { monster_ty_info } from '#tables/monster_ty_info';
import { Ring } from '#tests/battle/hero/Ring';
import { Prey } from './Prey';

interface Wishes {
  seed?: number;
  /** What chance answers; the game's own when it is left out. */
  chance?: () => number;
}

/** Demons with an attack of 70, and common ones with 148 hit points, however the journey and their kinds are tuned. */
function evenlyStrong(kind?: string): EnemyAddition {
  const grade = 2;
  const row = monster_sx_info.row(grade);
  const [attack, hp] = [70 / row.Attack / (monster_ty_info.get(kind)?.Attack_jc ?? 1), 148 / row.HP];
  const factors = { Attack1: attack, Attack2: attack, Attack3: attack, HP1: hp, HP2: hp, HP3: hp };
  return Object.assign(new EnemyAddition(), { grade, ...factors, Defense1: 1, Defense2: 1, Defense3: 1 });
}

/** Real demons on bare ground, and a hero at x 1000 who only stands there. */
export async function openHunt({ seed = 1, chance }: Wishes = {}) {
  const game = await createHeadlessGame({ seed });
  await game.until(GameContents.load());
  if (chance) game.services.random.fraction = chance;

  const driver = BattleManager.instance;
  const level = driver.node.add(Ring.make()).getComponent(Ring)!;
  driver.level = level;
  level.minDamage = level.minDamageLimit = 1;
  level.enemyAddition = evenlyStrong();
  const hero = level.elements
    .add(<node with={[Prey, [BoxSensor, { group: 'HERO', width: 90, height: 210, offset: { x: 0, y: 105 } }]]} />)
    .getComponent(Prey)!;
  hero.node.worldPosition = level.startPos.worldPosition;
  hero.initHP(1e9);
  level.heroRole = hero as unknown as HeroRole;

  return {
    game,
    hero,
    level,
    driver,
    /** A demon so far to the right of the hero. */
    async demon(id: string, distance: number, how = EnemyAppearType.StandBy): Promise<EnemyRole> {
      const place = { x: 1000 + distance, y: level.getGroundY() };
      const coming = EnemyManager.instance.spawnEnemy(id, place, how, evenlyStrong(id));
      game.step();
      game.step();
      return (await coming)!;
    },
  };
}
