import { BattleManager } from '#battle/BattleManager';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { HeroRole } from '#battle/hero/HeroRole';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { GameContents } from '#frame/GameContents';
import { BattleInfo } from '#frame/types/BattleInfo';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { createHeadlessGame } from '#headless';
import { GameItemManager } from '#items/GameItemManager';
import { Ring } from './Ring';
import { Target } from './Target';

interface Wishes {
  /** Keys of the worn weapon and artifact in `weapon`, and their quality. */
  melee?: number;
  artifact?: number;
  quality?: number;
  stats?: Partial<BattleInfo>;
  /** What chance answers; the game's own when it is left out. */
  chance?: () => number;
  /** Before the hero is set up. */
  prepare?: () => void;
}

/** Plain numbers: a hit of 100, an attack every second, nothing by chance. */
const plain: Partial<BattleInfo> = {
  ...{ hp: 1000, attack: 100, speed: 200, attackSpeed: 1000, randedAttackSpeed: 1000 },
  ...{ meleeAttackSpeedCoefficient: 1, rangedAttackSpeedCoefficient: 1 },
  ...{ meleeDamageMultiplier: 1, rangedDamageMultiplier: 1 },
  ...{ meleeToughnessReduction: 10, rangedToughnessReduction: 10 },
};

/** The real hero on bare ground, before demons that only stand there. He faces right, at x 1000. */
export async function openDuel({ melee = 1, artifact, quality = 1, stats, chance, prepare }: Wishes = {}) {
  const game = await createHeadlessGame({ seed: 5 });
  await game.until(GameContents.load());
  if (chance) game.services.random.fraction = chance;

  const weapons = RoleEquipDataManager.getInstance();
  for (const id of [melee, artifact]) {
    if (!id) continue;
    const weapon = GameItemManager.instance.GetWeaponOrMagicByQualityAndTypeAndId(quality, id)!;
    weapons.AddRoleWeapon(weapon);
    weapons.PutOnWeapon(weapon);
  }
  prepare?.();

  const driver = BattleManager.instance;
  const level = driver.node.add(Ring.make()).getComponent(Ring)!;
  driver.level = level;
  const hero = await new Promise<HeroRole>(done => {
    game.services.res.make('Prefab/Role/Hero/hero_1', node => done(node.getComponent(HeroRole)!));
    game.step();
    game.step();
  });
  level.heroRole = hero;
  level.elements.add(hero.node);
  hero.node.worldPosition = level.startPos.worldPosition;
  hero.updateOrientation({ x: 1, y: 0 });
  hero.init(null, Object.assign(new BattleInfo(), plain, stats), () => {});
  await game.run(0.1);

  return {
    game,
    hero,
    level,
    driver,
    /** A demon so far to the right of the hero's start. */
    demon(distance: number, hp = 1e6, change: Partial<Target> = {}): Target {
      const node = level.elements.add(
        <node with={[Target, [BoxSensor, { group: 'All', width: 80, height: 160, offset: { x: 0, y: 80 } }]]} />,
      );
      const demon = Object.assign(node.getComponent(Target)!, change);
      node.worldPosition = { x: 1000 + distance, y: level.getGroundY() };
      demon.initHP(hp);
      (EnemyManager.instance.getAllEnemies() as unknown as Target[]).push(demon);
      return demon;
    },
  };
}

export const asEnemy = (target: Target) => target as unknown as EnemyRole;
