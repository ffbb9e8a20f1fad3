import { EnemyAppearType } from '#frame/types/battleKinds';

/** Where in a level a demon waits or appears. */
export class MonsterPointData {
  /** A key of `monster_ty`; "dn" and "jn" are any common demon or elite of the place. */
  enemyID = '';
  appearType = EnemyAppearType.StandBy;
  /** Height above the ground. */
  offsetY = 0;
  /** From `posX` to where it is placed. */
  offsetX = 0;
  /** It appears when the hero gets here. */
  posX = 0;
}
