import type { BattleRole } from '#battle/BattleRole';
import { happens } from '#battle/happens';
import { EnemySkillBase, type SkillData } from './EnemySkillBase';

/** What makes one of these attacks special. */
export interface Strike {
  isRanged?: boolean;
  /** Its damage, as a share of a usual attack; without it the same. */
  ratio?: keyof SkillData;
  chance: keyof SkillData;
  /** Whom it has to hit: the hero, or anybody. */
  takes: 'hero' | 'all';
  /** What may happen to whoever is hit; `dealt` is the damage of a blow. */
  act: (skill: EmpoweredStrike, target: BattleRole, dealt: number) => void;
}

/** The demon's own attack, but harder, and with something more for the first one whom it hits. */
export abstract class EmpoweredStrike extends EnemySkillBase {
  protected abstract readonly strike: Strike;
  /** The dice have been thrown for the last use, or there was none. */
  private isRandom = true;

  protected override onInit(): void {
    const { enemy } = this;
    if (this.strike.isRanged) enemy.setRangedDamageCallback((_, target) => this.hits(target, 0));
    else enemy.setMeleeDamageCallback((dealt, target) => this.hits(target, dealt));
  }

  protected override executeSkill(): boolean {
    this.attack();
    this.isRandom = false;
    return true;
  }

  private attack(): void {
    const { enemy, strike, skillData } = this;
    const ratio = strike.ratio ? skillData[strike.ratio] : 1;
    this.takeAim();
    if (strike.isRanged) enemy.rangedAttack(ratio);
    else enemy.meleeAttack(ratio);
  }

  private hits(target: BattleRole, dealt: number): void {
    const { takes, chance, act } = this.strike;
    if (this.isRandom || target.isDie || (takes === 'hero' && target !== this.hero)) return;
    this.isRandom = true;
    if (happens(this.skillData[chance])) act(this, target, dealt);
  }
}
