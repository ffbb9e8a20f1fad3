import type { BattleRole } from '#battle/BattleRole';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { EnemyStateType } from '#battle/enemies/enemyKinds';
import { happens } from '#battle/happens';
import type { HeroRole } from '#battle/hero/HeroRole';
import { BuffType } from '#battle/states/BuffType';
import { AdditionType } from '#frame/types/AdditionInfo';
import { Bonus } from '#skills/Bonus';
import { TimedStacks } from '#skills/TimedStacks';
import type { Trait } from './Trait';

/** Traits of melee weapons: what they do as the hero strikes, and as he is struck. */

/** Seconds between two doses of the same state. */
const DOSE = 0.2;

// ---- whom a blow meets -----------------------------------------------------------------------------------------------

type Suits = (enemy: EnemyRole, hero: HeroRole) => boolean;

export const isStunned: Suits = enemy => enemy.IsDizziness();
export const isDown: Suits = enemy => enemy.state === EnemyStateType.down;
export const suffers =
  (state: BuffType): Suits =>
  enemy =>
    enemy.hasBuff(state);
/** It looks where he looks, so he stands behind it. */
export const turnsItsBack: Suits = (enemy, hero) => enemy.orientation_left === hero.orientation_left;

// ---- blows -----------------------------------------------------------------------------------------------------------

/** A blow is better than others, if its target suits. */
export const strongerAgainst =
  (suits: Suits, stat = AdditionType.DmageModified): Trait =>
  (hero, [share]) => {
    const bonus = new Bonus(hero, stat);
    hero.setMeleeDamageFrontCallback(enemy => bonus.set(suits(enemy, hero) ? share : 0));
    hero.setMeleeDamageCallback(() => bonus.set(0));
  };

export const strongerAgainstWeakened: Trait = (hero, [share, weakened]) =>
  strongerAgainst(enemy => enemy.Hp / enemy.maxHp <= weakened)(hero, [share]);

/** A blow may bring a state along, if its target suits. */
export const inflictOn =
  (suits: Suits, state: BuffType): Trait =>
  (hero, [chance, , ...doses]) =>
    hero.setMeleeDamageFrontCallback(enemy => {
      // One row names them in another column.
      if (suits(enemy, hero) && happens(chance)) dose(enemy, state, Math.max(...doses));
    });

/** At least once, and again a little later. */
function dose(role: EnemyRole | HeroRole, state: BuffType, times: number): void {
  for (let i = 0; i < Math.max(1, times); i++) role.scheduleOnce(() => role.addBuff(state), DOSE * i);
}

/** A blow may take far more off the toughness of some. */
export const breakAgainst =
  (suits: Suits): Trait =>
  (hero, [chance, , factor]) =>
    hero.setMeleeDamageCallback(enemy => {
      if (!suits(enemy, hero) || !happens(chance)) return;
      enemy.reduceToughness(Math.ceil(hero.battleProperty.meleeToughnessReduction * factor));
    });

/** Behind a shield he grows better with each blow. */
export const growBehindShield =
  (stat: AdditionType): Trait =>
  (hero, [each, most, seconds]) => {
    const stacks = new TimedStacks(hero, stat, { each, most, seconds });
    hero.setMeleeDamageFrontCallback(() => {
      if (hero.shield > 0) stacks.add();
    });
  };

// ---- what he takes ---------------------------------------------------------------------------------------------------

/** A block may make him furious. */
export const rageAfterBlock: Trait = (hero, [chance, , doses]) =>
  hero.setBlockCallback(() => {
    if (happens(chance)) dose(hero, BuffType.RoleRage, doses);
  });

/** Whoever is blocked may regret it. */
export const punishBlocked =
  (state: BuffType): Trait =>
  (hero, [chance]) =>
    hero.setBlockCallback(({ source }) => {
      if (isEnemy(source) && happens(chance)) source.addBuff(state);
    });

const isEnemy = (role: BattleRole | null): role is EnemyRole => !!role?.isEnemy();

/** The less he has left, the harder he strikes. */
export const strongerWhenWeak: Trait = (hero, [share, weak]) => {
  const bonus = new Bonus(hero, AdditionType.DmageModified);
  hero.setHpChangeCallback((hp, maxHp) => bonus.set(hp / maxHp <= weak ? share : 0));
};
