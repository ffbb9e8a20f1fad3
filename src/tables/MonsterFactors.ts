import type { Numbered } from './Numbered';

/** Factors on the attack, hit points and defence of common demons (1), elites (2) and bosses (3). */
export interface MonsterFactors extends Numbered<'Attack', 3>, Numbered<'HP', 3>, Numbered<'DEF', 3> {}
