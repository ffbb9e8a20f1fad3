import { fill } from '#engine/fill';

/** How strong a level makes its demons: factors on the stats of their kind, for common demons (1), elites (2), bosses (3). */
export class EnemyAddition {
  /** Their level, a key of `monster_sx`. */
  grade = 1;
  Attack1 = 0;
  Attack2 = 0;
  Attack3 = 0;
  HP1 = 0;
  HP2 = 0;
  HP3 = 0;
  Defense1 = 0;
  Defense2 = 0;
  Defense3 = 0;
  /** Added to the factors of all ranks; below 0 after defeats. */
  attackAddition = 0;
  hpAddition = 0;
  defenseAddition = 0;

  /** As a level's row says. */
  static of(grade: number, factors: Factors): EnemyAddition {
    const { Attack1, Attack2, Attack3, HP1, HP2, HP3, Defense1, Defense2, Defense3 } = factors;
    return fill(new EnemyAddition(), {
      grade,
      Attack1,
      Attack2,
      Attack3,
      HP1,
      HP2,
      HP3,
      Defense1,
      Defense2,
      Defense3,
    });
  }
}

type Factors = Pick<EnemyAddition, `${'Attack' | 'HP' | 'Defense'}${1 | 2 | 3}`>;
