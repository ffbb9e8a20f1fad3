import type { BattleRole } from '#battle/BattleRole';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import type { HeroRole } from '#battle/hero/HeroRole';
import type { Point } from '#engine/Node';
import { AdditionType } from '#frame/types/AdditionInfo';
import { TaoistMagicEffectType } from '#frame/types/effectKinds';
import type { BuffParam } from '#frame/types/effectValues';
import { StringExtension } from '#frame/util/StringExtension';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { BuffType } from './BuffType';

/** A running state, as its kind needs to know it. */
export interface State {
  /** The values of its row, or those that its maker brought. */
  info: BuffParam;
  stackCount: number;
  /** What damage over time grows with. */
  attack: number;
}

/** What a state does to whom. On anybody else only its time runs. */
export interface StateKind {
  acts: (role: BattleRole) => boolean;
  /** How long it lasts; without this, until somebody ends it. */
  seconds?: (info: BuffParam) => number;
  /** A mastered spell that lets it last longer. */
  longer?: TaoistMagicEffectType;
  /** Changes of stats; worked out anew with each stack. */
  modifiers?: (state: State) => [type: AdditionType, ratio: number][];
  /** The effect that shows it, and where; "head" is where signs over a demon's head hang. */
  sign?: readonly [effect: string, place?: Point, at?: 'head'];
  begin?: (role: any, state: State) => void;
  end?: (role: any) => void;
}

const onHero = (kind: Omit<StateKind, 'acts'> & { begin?: (role: HeroRole, state: State) => void }): StateKind => ({
  ...kind,
  acts: role => !role.isEnemy(),
});
const onEnemy = (kind: Omit<StateKind, 'acts'> & { begin?: (role: EnemyRole, state: State) => void }): StateKind => ({
  ...kind,
  acts: role => role.isEnemy(),
});
const marker: StateKind = { acts: () => false };

/** What mastering a spell adds to a state; 0 until then. */
export function mastered(effect: TaoistMagicEffectType, value: 1 | 2 = 1): number {
  const row = RoleTaoistMagicDataManager.getInstance().GetTaoistMagicMaxQualitySkillUnlocked(effect);
  return row ? StringExtension.ToFloat(row[`EffectParam${value}`]) : 0;
}

const second = (info: BuffParam) => info.Param1;
/** More than any speed. */
const NO_SPEED = -100;
const above = (y: number): Point => ({ x: 0, y });
const STUNS = [BuffType.Dizziness, BuffType.Coma, BuffType.RoleDizziness, BuffType.RoleComa];
/** The first of several stuns that ends frees the hero, the last one a demon. */
const wake = (role: BattleRole) => {
  if (!role.isEnemy() || !STUNS.some(stun => role.hasBuff(stun))) role.setDizziness(false);
};
/** Demons that can't defend themselves take more damage from whoever has mastered the Mountain Mover. */
const helpless: StateKind['modifiers'] = () => [
  [AdditionType.HealingReduction, -mastered(TaoistMagicEffectType.ShockwaveComaDizzinessDamageIncrease)],
];
const stacking =
  (type: AdditionType, sign: 1 | -1): StateKind['modifiers'] =>
  ({ info, stackCount }) => [[type, sign * info.Param0 * stackCount]];

export const stateKinds: Record<BuffType, StateKind> = {
  [BuffType.Dizziness]: {
    acts: () => true,
    seconds: second,
    begin: (role: BattleRole) => role.setDizziness(true),
    end: wake,
  },
  [BuffType.Coma]: {
    acts: () => true,
    seconds: second,
    begin: (role: BattleRole) => role.setDizziness(true, !role.isEnemy()),
    end: wake,
  },
  [BuffType.Cobweb]: onHero({
    seconds: second,
    modifiers: () => [[AdditionType.Speed, NO_SPEED]],
    begin: hero => hero.setWeb(true),
    end: hero => hero.setWeb(false),
  }),
  [BuffType.Poison]: onHero({
    seconds: second,
    begin: (hero, { attack, info }) => hero.setPoison(true, attack * info.Param0),
    end: hero => hero.setPoison(false, 0),
  }),
  [BuffType.Burn]: marker,
  [BuffType.Flame]: marker,
  [BuffType.RendArmor]: onHero({
    seconds: second,
    modifiers: stacking(AdditionType.Defense, -1),
    sign: ['rendArmor', above(240)],
  }),
  [BuffType.Weaken]: onHero({
    seconds: second,
    modifiers: ({ info }) => [[AdditionType.Attack, -info.Param0]],
    sign: ['weaken', above(35)],
  }),
  [BuffType.Bluntness]: onHero({
    seconds: second,
    modifiers: ({ info }) => [[AdditionType.AttackSpeed, -info.Param0]],
    sign: ['bluntness'],
  }),
  [BuffType.Rage]: onEnemy({
    seconds: second,
    modifiers: ({ info }) => [[AdditionType.AttackSpeed, info.Param0]],
    sign: ['rage'],
  }),
  [BuffType.SoulDevourer]: onHero({
    seconds: info => info.Param2 + 1,
    begin: (hero, { info }) => hero.setSoulDevourer(true, info.Param0, info.Param1),
    end: hero => hero.setSoulDevourer(false, 0),
  }),
  [BuffType.ProhibitionTreatment]: onHero({
    seconds: second,
    modifiers: ({ info }) => [[AdditionType.Heal, -info.Param0]],
    sign: ['prohibitionTreatment', above(240)],
  }),
  [BuffType.Burning]: onEnemy({
    seconds: info => info.Param3,
    begin(enemy, { attack, info, stackCount }) {
      const share = mastered(TaoistMagicEffectType.Burning) + info.Param0;
      enemy.setBurning(true, Math.ceil(attack * share * stackCount), info.Param1);
    },
    end: enemy => enemy.setBurning(false, 0),
  }),
  [BuffType.Slow]: onEnemy({
    seconds: second,
    longer: TaoistMagicEffectType.Slow,
    modifiers: stacking(AdditionType.Speed, -1),
    begin: enemy => enemy.setSpeed(true),
    end: enemy => enemy.setSpeed(false),
  }),
  [BuffType.Immobilize]: onEnemy({
    seconds: second,
    longer: TaoistMagicEffectType.Immobilize,
    modifiers: () => [
      [AdditionType.Speed, NO_SPEED],
      [AdditionType.HealingReduction, -mastered(TaoistMagicEffectType.ImmobilizeDamageIncrease)],
    ],
    sign: ['immobilize', above(150), 'head'],
  }),
  [BuffType.RoleDizziness]: onEnemy({
    seconds: second,
    modifiers: helpless,
    begin: enemy => enemy.setDizziness(true),
    end: wake,
  }),
  [BuffType.Freeze]: onEnemy({
    seconds: second,
    longer: TaoistMagicEffectType.Freeze,
    begin: enemy => enemy.setFreeze(true),
    end: enemy => enemy.setFreeze(false),
  }),
  [BuffType.RolePoison]: onEnemy({
    seconds: second,
    begin: (enemy, { attack, info, stackCount }) => enemy.setPoison(true, Math.ceil(attack * info.Param0 * stackCount)),
    end: enemy => enemy.setPoison(false, 0),
  }),
  [BuffType.RoleComa]: onEnemy({
    seconds: second,
    modifiers: helpless,
    begin: enemy => enemy.setDizziness(true, true),
    end: wake,
  }),
  [BuffType.Blast]: onEnemy({
    seconds: info => info.Param3 + 1,
    begin: (enemy, { attack, info, stackCount }) =>
      enemy.setBlast(true, Math.ceil(attack * info.Param0 * stackCount), info.Param4, info.Param1),
    end: enemy => enemy.setBlast(false, 0, 0),
  }),
  [BuffType.Shockwave]: onEnemy({
    seconds: second,
    modifiers: helpless,
    begin: enemy => enemy.setShockwave(true),
    end: enemy => enemy.setShockwave(false),
  }),
  [BuffType.Rejuvenate]: onHero({
    seconds: info => info.Param2,
    begin(hero, { info }) {
      const lowHpAmount = Math.ceil(mastered(TaoistMagicEffectType.Rejuvenate, 2) * hero.maxHp);
      const lowHpRatio = mastered(TaoistMagicEffectType.Rejuvenate);
      hero.setRejuvenate(true, Math.ceil(info.Param1 * hero.maxHp), info.Param0, lowHpAmount, lowHpRatio);
    },
    end: hero => hero.setRejuvenate(false, 0),
  }),
  [BuffType.EarthShield]: onHero({
    seconds: info => info.Param2,
    begin: (hero, { info }) => hero.setRockShield(true, Math.ceil(info.Param1 * hero.maxHp), info.Param0),
    end: hero => hero.setRockShield(false),
  }),
  [BuffType.Muddy]: marker,
  [BuffType.RoleRendArmor]: onEnemy({
    seconds: second,
    modifiers: stacking(AdditionType.Defense, -1),
    sign: ['rendArmor', above(180), 'head'],
  }),
  [BuffType.RoleBluntness]: onEnemy({
    seconds: second,
    modifiers: stacking(AdditionType.AttackSpeed, -1),
    sign: ['bluntness'],
  }),
  [BuffType.RoleRage]: onHero({
    seconds: second,
    modifiers: stacking(AdditionType.AttackSpeed, 1),
    sign: ['rage'],
  }),
  [BuffType.RoleWeaken]: onEnemy({
    seconds: second,
    modifiers: ({ info }) => [[AdditionType.DmageModified, -info.Param0]],
    sign: ['weaken', above(50)],
  }),
  [BuffType.RoleCobweb]: onEnemy({
    seconds: second,
    modifiers: () => [[AdditionType.Speed, NO_SPEED]],
    begin: enemy => enemy.setWeb(true),
    end: enemy => enemy.setWeb(false),
  }),
  [BuffType.RoleEntangle]: onEnemy({
    seconds: second,
    modifiers: ({ info }) => [[AdditionType.Speed, -info.Param0]],
    sign: ['entangle', above(26)],
  }),
  [BuffType.Break]: marker,
};
