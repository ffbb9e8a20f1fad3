import { BattleManager } from '#battle/BattleManager';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { happens } from '#battle/happens';
import type { HeroRole } from '#battle/hero/HeroRole';
import { showEffect } from '#battle/showEffect';
import { BuffType } from '#battle/states/BuffType';
import { AdditionType } from '#frame/types/AdditionInfo';
import { StringExtension } from '#frame/util/StringExtension';
import { TimedStacks } from '#skills/TimedStacks';
import { skill_buff_info } from '#tables/skill_buff_info';
import { strongerAgainst } from './blows';
import type { Trait } from './Trait';

/** Traits that act when a demon dies, whoever killed it, while the hero holds the weapon that has them. */

/** How far a burning demon bursts. */
const BLAST = 125;

function onKill(hero: HeroRole, isFar: boolean, act: (killed: EnemyRole) => void): void {
  BattleManager.level.setOnEnemyKilledCallback(killed => {
    if (hero.isFar === isFar) act(killed);
  });
}

// ---- melee weapons ---------------------------------------------------------------------------------------------------

/** The same after every so many kills. */
function onKills(hero: HeroRole, kills: number, act: () => void): void {
  let count = 0;
  onKill(hero, false, () => {
    count = (count + 1) % kills;
    if (count === 0) act();
  });
}

export const growWithKills =
  (stat: AdditionType): Trait =>
  (hero, [kills, each, seconds, most]) => {
    const stacks = new TimedStacks(hero, stat, { each, most, seconds });
    onKills(hero, kills, () => stacks.add());
  };

/** Kills make him nimble, and after a hit that he evades meanwhile his next blow is stronger. */
export const danceWithKills: Trait = (hero, [kills, each, seconds, most, share]) => {
  const stacks = new TimedStacks(hero, AdditionType.Eva, { each, most, seconds });
  let hasEvaded = false;
  onKills(hero, kills, () => stacks.add());
  hero.setDodgeCallback(() => {
    hasEvaded ||= stacks.isRunning;
  });
  strongerAgainst(() => hasEvaded)(hero, [share]);
  hero.setMeleeDamageCallback(() => {
    hasEvaded = false;
  });
};

/** A burning demon may burst as a blow kills it, or before the first one; those that it kills may burst, too. */
export const burstBurning: Trait = (hero, [chance, , , times]) => {
  let isStriking = true;
  hero.setMeleeDamageFrontCallback(() => {
    isStriking = true;
  });
  hero.setMeleeDamageCallback(() => {
    isStriking = false;
  });
  onKill(hero, false, killed => {
    if (!isStriking || !killed.hasBuff(BuffType.Burning) || !happens(chance)) return;
    const place = killed.node.worldPosition;
    const around = EnemyManager.instance.getEnemiesInRange(place, BLAST);
    const ratio = StringExtension.ToFloat(skill_buff_info.row(BuffType.Blast).Param0);
    const damage = hero.battleProperty.attack * hero.getTotalDamageAddition(ratio, false);
    showEffect('blast', place);
    for (let i = 0; i < times; i++) for (const enemy of around) enemy.hitDamage(damage);
  });
};

// ---- artifacts -------------------------------------------------------------------------------------------------------

export const growWithEachKill =
  (stat: AdditionType): Trait =>
  (hero, [each, seconds, most]) => {
    const stacks = new TimedStacks(hero, stat, { each, most, seconds });
    onKill(hero, true, () => stacks.add());
  };

/** Each kill makes his shield thicker, up to a share of his hit points. */
export const shieldWithKills: Trait = (hero, [share, , most]) =>
  onKill(hero, true, () => {
    const room = most - hero.shield / hero.maxHp;
    if (room > 0) hero.addShieldByPercent(Math.min(share, room));
  });

/** A poisoned demon may leave its poison to those around, who can't move for a while. */
export const spreadPoison: Trait = (hero, [chance, , reach, doses]) =>
  onKill(hero, true, killed => {
    if (!killed.hasBuff(BuffType.RolePoison) || !happens(chance)) return;
    for (const enemy of EnemyManager.instance.getEnemiesInRange(killed.node.worldPosition, reach)) {
      for (let i = 0; i < doses; i++) {
        enemy.addBuff(BuffType.RolePoison, 0, null, hero.battleProperty.attack);
        enemy.addBuff(BuffType.Immobilize);
      }
    }
  });
