import { BattleManager } from '#battle/BattleManager';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { EnemyStateType } from '#battle/enemies/enemyKinds';
import { happens } from '#battle/happens';
import type { HeroRole } from '#battle/hero/HeroRole';
import type { Bullet } from '#battle/shots/Bullet';
import { BuffType } from '#battle/states/BuffType';
import { AdditionType } from '#frame/types/AdditionInfo';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { TianBengDiLieItem } from '#skills/spells/TianBengDiLieItem';
import { TimedStacks } from '#skills/TimedStacks';
import type { Trait } from './Trait';

/** Traits of artifacts: what they do as the hero shoots, and as his shots hit. */

type Hit = (enemy: EnemyRole, bullet: Bullet) => void;

function onHit(hero: HeroRole, act: Hit): void {
  hero.setBulletCallback((bullet, role) => {
    if (role.isEnemy()) act(role, bullet);
  });
}
function beforeHit(hero: HeroRole, act: Hit): void {
  hero.setBulletBeforeCallback((bullet, role) => {
    if (role.isEnemy()) act(role, bullet);
  });
}

const health = ({ Hp, maxHp }: EnemyRole) => Hp / maxHp;

// ---- hits ------------------------------------------------------------------------------------------------------------

/** A hit may bring a state along; what burns or poisons hurts by the hero's attack. */
export const inflict =
  (state: BuffType): Trait =>
  (hero, [chance, , doses]) =>
    onHit(hero, enemy => {
      if (!happens(chance)) return;
      for (let i = 0; i < Math.max(1, doses); i++) enemy.addBuff(state, 0, null, hero.battleProperty.attack);
    });

/** Frozen demons may be slow afterwards. */
export const slowFrozen: Trait = (hero, [chance]) =>
  onHit(hero, enemy => {
    if (enemy.hasBuff(BuffType.Freeze) && happens(chance)) enemy.addBuff(BuffType.Slow);
  });

/** The first hit may nail a demon to the ground. */
export const pinUntouched: Trait = (hero, [chance]) =>
  beforeHit(hero, enemy => {
    if (health(enemy) === 1 && happens(chance)) enemy.addBuff(BuffType.Immobilize);
  });

export const pushBack: Trait = (hero, [chance, distance]) =>
  onHit(hero, enemy => {
    if (happens(chance)) hero.push(enemy, distance);
  });

/** Every so many hits a demon may freeze, and those around it shiver. */
export const freezeAfterHits: Trait = (hero, [hits, , chance, reach]) => {
  const counts = new WeakMap<EnemyRole, number>();
  onHit(hero, enemy => {
    const count = ((counts.get(enemy) ?? 0) + 1) % hits;
    counts.set(enemy, count);
    if (count > 0 || !happens(chance)) return;
    enemy.addBuff(BuffType.Freeze);
    for (const other of EnemyManager.instance.getEnemiesInRange(enemy.node.worldPosition, reach)) {
      if (other !== enemy) other.addBuff(BuffType.Slow);
    }
  });
};

/** A hit may turn the ground into a mire. */
export const mireBelow: Trait = (hero, [chance, , , seconds]) =>
  onHit(hero, (_, bullet) => {
    const { level } = BattleManager.instance;
    if (!level || !happens(chance)) return;
    const { x } = bullet.node.worldPosition;
    vell.pool.loadAndShow(`${Const.Prefab_BattleEffect}mire`, level.elements, node => {
      node.worldPosition = { x, y: hero.node.worldPosition.y };
      node.index = 0;
      node.getComponent(TianBengDiLieItem)!.init(hero.collider.group, seconds);
    });
  });

/** More toughness damage while his shots hit healthy demons. */
export const breakHealthy: Trait = (hero, [healthy, each, most, seconds]) => {
  const stacks = new TimedStacks(hero, AdditionType.RangedToughnessReduction, { each, most, seconds });
  onHit(hero, enemy => {
    if (health(enemy) >= healthy) stacks.add();
  });
};

/** Healthy demons are hit harder, and may be pushed back; the shot flies on as it was. */
export const critHealthy: Trait = (hero, [healthy, chance, pushChance, distance]) => {
  let changed: { bullet: Bullet; push: number } | null = null;
  const change = (bullet: Bullet, sign: 1 | -1, push: number) => {
    bullet.setDamagePercent(0.5 * sign);
    bullet.setBulletCritical(sign > 0);
    bullet.addHitRepel(push * sign);
  };
  beforeHit(hero, (enemy, bullet) => {
    if (health(enemy) < healthy || bullet.isBulletCritical() || !happens(chance)) return;
    changed = { bullet, push: happens(pushChance) ? distance : 0 };
    change(bullet, 1, changed.push);
  });
  onHit(hero, (_, bullet) => {
    if (changed?.bullet !== bullet) return;
    change(bullet, -1, changed.push);
    changed = null;
  });
};

/** A shot may go through one more demon, weakened; something happens to everybody after the first whom a shot hits. */
export const pierce =
  (act: (enemy: EnemyRole, hero: HeroRole, value: number) => void): Trait =>
  (hero, [chance, loss, value]) => {
    const flying = new Set<Bullet>();
    onHit(hero, (enemy, bullet) => {
      if (flying.has(bullet)) {
        act(enemy, hero, value);
        return;
      }
      flying.add(bullet);
      bullet.setRecycleComplete(() => flying.delete(bullet));
      if (!happens(chance)) return;
      bullet.addPenetration(1);
      bullet.setDamagePercent(-loss);
    });
  };

/** Whoever knocks a demon off its feet may attack again at once, and faster for a while. */
export const hurryAfterBreak: Trait = (hero, [each, , seconds]) => {
  const haste = new TimedStacks(hero, AdditionType.AttackSpeed, { each, most: 1, seconds });
  const standing = new Set<EnemyRole>();
  beforeHit(hero, enemy => {
    if (enemy.state !== EnemyStateType.down) standing.add(enemy);
  });
  onHit(hero, enemy => {
    if (!standing.delete(enemy) || enemy.state !== EnemyStateType.down) return;
    hero.modifyAttackCD();
    haste.add();
  });
};

// ---- shooting --------------------------------------------------------------------------------------------------------

export const growWithShots =
  (stat: AdditionType): Trait =>
  (hero, [each, seconds, most]) => {
    const stacks = new TimedStacks(hero, stat, { each, most, seconds });
    hero.setRangedAttackBeforeCallback(() => stacks.add());
  };

/** Shots make him nimble, until he has evaded a hit. */
export const nimbleWithShots: Trait = (hero, [each, seconds, most]) => {
  const stacks = new TimedStacks(hero, AdditionType.Eva, { each, most, seconds });
  hero.setRangedAttackBeforeCallback(() => stacks.add());
  hero.setDodgeCallback(stacks.end);
};

/** Shots may bring him a shield: so much in a whole battle. */
export const shieldWithShots: Trait = (hero, [chance, , share, most]) => {
  let given = 0;
  hero.setRangedAttackBeforeCallback(() => {
    const part = Math.min(share, most - given);
    if (part <= 0 || !happens(chance)) return;
    given += part;
    hero.addShield(Math.round(hero.maxHp * part));
  });
};
