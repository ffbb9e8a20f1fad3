/** The small vocabularies of the demons. */

/** The rank. */
export enum EnemyType {
  normal = 0,
  elite = 1,
  boss = 2,
}

export enum EnemyStateType {
  idle = 0,
  move = 1,
  attack = 2,
  skill = 3,
  die = 4,
  /** Knocked down: its toughness broke. */
  down = 5,
  /** Coming into the field; nobody's target yet. */
  enter = 6,
}

export enum AttackType {
  CloseCombat = 0,
  Remote = 1,
}

/** Some tables say 2; that is a walker, too. */
export enum EnemyMoveType {
  ground = 0,
  flying = 1,
}
