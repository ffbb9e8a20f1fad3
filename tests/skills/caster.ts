import type { HeroSkillType } from '#skills/spells/HeroSkillType';
import { daoism_info } from '#tables/daoism_info';
import { openDuel } from '#tests/battle/hero/openDuel';
import type { Target } from '#tests/battle/hero/Target';
import { learnSpell } from './learnSpell';

type Wishes = Omit<NonNullable<Parameters<typeof openDuel>[0]>, 'chance' | 'prepare'> & { chance?: number };

/** A hero who knows one spell and has no weapon worth the name. */
export async function caster(type: HeroSkillType, quality: number, { chance = 0.1, ...wishes }: Wishes = {}) {
  const duel = await openDuel({ ...wishes, prepare: () => learnSpell(type, quality), chance: () => chance });
  return { ...duel, cast: () => duel.hero.useSkill(daoism_info.row(type)) };
}

/** What spells have done to a demon. */
export const bySpell = ({ hits }: Target) =>
  hits.filter(hit => hit.damageType === 3).map(hit => Math.round(hit.damage * hit.finalDamageRatio));
