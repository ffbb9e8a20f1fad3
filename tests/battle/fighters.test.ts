import { describe, expect, it } from 'vitest';
import { BattleRole } from '#battle/BattleRole';
import { startHeadless } from '#tests/frame/headless';

class Fighter extends BattleRole {
  told: string[] = [];
  secondWind = 0;
  onDie() {
    this.told.push('dies');
    if (this.secondWind > 0) this.initHP(this.secondWind);
  }
  onHpChange(hp: number, maxHp: number) {
    this.told.push(`${hp}/${maxHp}`);
  }
  getColliderRadius = () => 0;
}

describe('hit points', () => {
  const fresh = (max: number) => {
    const game = startHeadless();
    const fighter = new Fighter();
    fighter.initHP(max);
    fighter.told.length = 0;
    return { fighter, game };
  };

  it.each([
    ['fractions are cut off', (one: Fighter) => one.hitDamage(2.7), 7, ['7/10']],
    ['healing stops at the maximum', (one: Fighter) => void (one.Hp += 50), 10, ['10/10']],
    ['the last one kills once', (one: Fighter) => [9.5, 3, 3].map(hit => one.hitDamage(hit)), 0, ['0/10']],
    ['nonsense is refused', (one: Fighter) => void (one.Hp = Number.NaN), 10, []],
    ['a lower maximum takes nothing away', (one: Fighter) => void (one.maxHp = 5), 10, ['10/5']],
  ])('%s', (_, happen, left, told) => {
    const { fighter } = fresh(10);
    happen(fighter);
    expect([fighter.Hp, fighter.told.filter(word => word !== 'dies')]).toEqual([left, told]);
    expect(fighter.told.filter(word => word === 'dies')).toHaveLength(left === 0 ? 1 : 0);
  });

  it('whoever gets up in the moment of death lives on with what he has then', () => {
    const { fighter } = fresh(10);
    fighter.secondWind = 30;
    fighter.hitDamage(10);
    expect([fighter.isDie, fighter.told]).toEqual([false, ['dies', '30/30', '30/30']]);
  });

  it('the dead come back only by being revived', () => {
    const { fighter } = fresh(0);
    expect([fighter.isDie, fighter.told]).toEqual([true, []]);
    const other = fresh(10).fighter;
    other.hitDamage(10);
    other.revive();
    expect(other.Hp).toBe(10);
  });
});
