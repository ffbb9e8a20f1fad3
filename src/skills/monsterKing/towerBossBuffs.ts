import { battleScreen } from '#battle/BattleScreen';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { happens } from '#battle/happens';
import type { HeroRole } from '#battle/hero/HeroRole';
import { BuffType } from '#battle/states/BuffType';
import { AdditionType as A, AdditionInfo } from '#frame/types/AdditionInfo';
import { vell } from '#frame/vell';
import { TowerBossBuffType as T } from './TowerBossBuffType';

/** A strength or weakness of the day that the Monster King fights with, laid on him once. `values` are those of its row. */
type TowerBossBuff = (boss: EnemyRole, hero: HeroRole, values: readonly number[]) => void;

/** He takes less of some damage, or more. */
const takes =
  (kind: A, sign: 1 | -1): TowerBossBuff =>
  (boss, _, [share]) =>
    boss.addition(new AdditionInfo(kind, sign * share));
const LESS = 1;
const MORE = -1;

/** Before him the hero has less of a stat that is a chance. */
const denies =
  (stat: A): TowerBossBuff =>
  (_, hero, [share]) =>
    hero.addition(new AdditionInfo(stat, -share));

/** Some of his hits do something else besides. */
const hits =
  (act: (hero: HeroRole, values: readonly number[]) => void): TowerBossBuff =>
  (boss, hero, values) =>
    hero.setHitDamageCallback((_, source) => {
      if (source === boss && happens(values[0])) act(hero, values);
    });

/** The hero's good states. */
const GIFTS = [BuffType.Rejuvenate, BuffType.EarthShield, BuffType.RoleRage];

export const towerBossBuffs: Record<T, TowerBossBuff> = {
  // Hear Me Out
  [T.TowerBossBuff_1]: (boss, _, [, , seconds]) => boss.setInvincible(seconds),
  // Shield Breaker
  [T.TowerBossBuff_2]: (boss, hero, [share]) =>
    hero.setHitDamageCallback((_, source) => {
      if (source === boss) hero.reduceShield(hero.shield * share);
    }),
  // Bitter Medicine
  [T.TowerBossBuff_3]: (_, hero, [share]) =>
    hero.setHealCallback(healed => {
      // Not at once: what he loses may call for the next medicine.
      hero.scheduleOnce(() => hero.hitDamage(healed * share));
      return true;
    }),
  // Sharp Eyes, No Use Blocking
  [T.TowerBossBuff_4]: denies(A.Eva),
  [T.TowerBossBuff_5]: denies(A.Block),
  // Thick Hide, Thick Coat, Unbeliever
  [T.TowerBossBuff_6]: takes(A.MeleeDamageReduction, LESS),
  [T.TowerBossBuff_7]: takes(A.RangedDamageReduction, LESS),
  [T.TowerBossBuff_8]: takes(A.PropDamageReduction, LESS),
  // Light Fingers
  [T.TowerBossBuff_9]: hits((_, [, , least, most]) =>
    battleScreen()?.reduceEnergy(vell.random.getRandomInt(least, most + 1)),
  ),
  // No Mercy
  [T.TowerBossBuff_10]: (boss, hero, [weak, share]) => {
    const scorn = new AdditionInfo(A.DmageModified, share);
    hero.setHpChangeCallback((hp, maxHp) => {
      if (hp < maxHp * weak) boss.addition(scorn);
      else boss.cancelAddition(scorn);
    });
  },
  // Knock on the Head
  [T.TowerBossBuff_11]: hits((hero, [, , seconds]) => hero.addBuff(BuffType.Dizziness, seconds)),
  // Confiscated
  [T.TowerBossBuff_12]: hits((hero, [, , count]) => {
    for (const gift of GIFTS.filter(gift => hero.buffProcessor.hasBuff(gift)).slice(0, count)) hero.removeBuff(gift);
  }),

  // What he fears
  [T.TowerBossBuff_13]: takes(A.GoldDamageReduction, MORE),
  [T.TowerBossBuff_14]: takes(A.TimberDamageReduction, MORE),
  [T.TowerBossBuff_15]: takes(A.WaterDamageReduction, MORE),
  [T.TowerBossBuff_16]: takes(A.FireDamageReduction, MORE),
  [T.TowerBossBuff_17]: takes(A.SoilDamageReduction, MORE),
  [T.TowerBossBuff_18]: takes(A.MeleeDamageReduction, MORE),
  [T.TowerBossBuff_19]: takes(A.RangedDamageReduction, MORE),
  [T.TowerBossBuff_20]: takes(A.PropDamageReduction, MORE),
};
