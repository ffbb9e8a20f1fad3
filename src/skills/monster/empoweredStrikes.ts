import { showEffect } from '#battle/showEffect';
import { BuffType } from '#battle/states/BuffType';
import { EmpoweredStrike, type Strike } from './EmpoweredStrike';
import { EnemySkillType } from './EnemySkillType';
import { layFire } from './layFire';

type Act = Strike['act'];

const usual = { ratio: 'param1', chance: 'param2', takes: 'hero' } as const;
const blow = (act: Act, change: Partial<Strike> = {}): Strike => ({ ...usual, ...change, act });
const shot = (act: Act, change: Partial<Strike> = {}): Strike => ({ ...usual, ...change, act, isRanged: true });

const puts =
  (state: BuffType): Act =>
  ({ hero }) =>
    hero?.addBuff(state);
/** It grows with the demon's attack. */
const poisons: Act = ({ enemy, hero }) => hero?.addBuff(BuffType.Poison, 0, null, enemy.battleProperty.attack);
const burns =
  (effect: string): Act =>
  ({ enemy }, target) =>
    layFire(enemy, target, effect);

const stuns: Act = ({ hero }, target) => {
  hero?.addBuff(BuffType.Dizziness);
  showEffect('hitEffect_j9_2', target.getColliderCenterWorldPos());
};
const drinks: Act = ({ enemy, skillData: { param2, param3 } }, _, dealt) => {
  if (dealt > 0) enemy.AddHP(Math.min(dealt * param2, enemy.maxHp * param3));
};
/** The first one hit decides, also when he has no energy to lose. */
const drains: Act = ({ hero }, target) => {
  if (target === hero) hero.addBuff(BuffType.SoulDevourer);
};

const strikes = {
  [EnemySkillType.Scorpion_d5]: blow(poisons),
  [EnemySkillType.Spider_d6]: shot(puts(BuffType.Cobweb)),
  [EnemySkillType.TongueGhost_d8]: blow(poisons),
  [EnemySkillType.LanternDemon_d12]: shot(burns('fire_d12'), { takes: 'all' }),
  [EnemySkillType.AxeSlave_j2]: blow(puts(BuffType.RendArmor)),
  [EnemySkillType.GhostFireCurse_j3]: shot(burns('fire_j3'), { takes: 'all' }),
  [EnemySkillType.FivePoisonWitchDoctor_j4]: shot(puts(BuffType.Weaken)),
  [EnemySkillType.SoulChaser_j9_2]: blow(stuns),
  [EnemySkillType.VampireBat_j10]: blow(drinks, { takes: 'all', ratio: undefined, chance: 'param1' }),
  [EnemySkillType.ThunderDemon_j11]: shot(drains, { takes: 'all', ratio: 'param2', chance: 'param3' }),
};

const skillFor = (strike: Strike) =>
  class extends EmpoweredStrike {
    protected readonly strike = strike;
  };

/** All attacks of this kind, by the number of the skill. */
export const empoweredStrikes = Object.fromEntries(
  Object.entries(strikes).map(([type, strike]) => [type, skillFor(strike)]),
) as unknown as Record<keyof typeof strikes, new () => EmpoweredStrike>;
