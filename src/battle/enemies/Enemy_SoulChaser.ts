import { EnemyRole } from './EnemyRole';

/** The Tall-Hat Bailiff: whatever is special about him is in his skills. */
export class Enemy_SoulChaser extends EnemyRole {}
