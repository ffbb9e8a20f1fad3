import { describe, expect, it } from 'vitest';
import { BuffType } from '#battle/states/BuffType';
import { BuffParam } from '#frame/types/effectValues';
import { HeroSkillType } from '#skills/spells/HeroSkillType';
import { learnSpell } from '#tests/skills/learnSpell';
import { openHunt } from './demons/openHunt';
import { openDuel } from './hero/openDuel';

describe('states', () => {
  it('grow with every renewal up to a limit, and go all at once', async () => {
    const { game, hero } = await openDuel({ stats: { defense: 100 } });
    const defence: number[] = [];
    for (let i = 0; i < 4; i++) {
      hero.addBuff(BuffType.RendArmor);
      defence.push(hero.battleProperty.defense);
      await game.run(4);
    }
    expect(defence).toEqual([85, 70, 55, 55]);
    await game.run(5.8);
    expect(hero.battleProperty.defense).toBe(55);
    await game.run(0.4);
    expect([hero.battleProperty.defense, hero.buffProcessor.hasBuff(BuffType.RendArmor)]).toEqual([100, false]);
  });

  it('poison drips every second for 6 seconds, and grows with who gave it', async () => {
    const { game, hero } = await openDuel();
    hero.addBuff(BuffType.Poison, 0, null, 200);
    await game.run(7);
    expect(hero.Hp).toBe(1000 - 6 * 20);
  });

  it('a web holds him where he is', async () => {
    const { game, hero } = await openDuel();
    hero.setTargetPos({ x: 3000, y: 0 }, () => {});
    hero.addBuff(BuffType.Cobweb);
    await game.run(4);
    expect(hero.node.x).toBe(1000);
    await game.run(2);
    expect(hero.node.x).toBeGreaterThan(1100);
  });

  it('take the values that an ability brings, and what a mastered spell adds', async () => {
    const { game, hero } = await openDuel({ prepare: () => learnSpell(HeroSkillType.Healing, 8) });
    hero.Hp = 700;
    hero.addBuff(BuffType.Rejuvenate, 0, Object.assign(new BuffParam(), { Param1: 0.08 }));
    await game.run(3.5);
    expect(hero.Hp).toBe(940);
    hero.Hp = 400;
    hero.addBuff(BuffType.Rejuvenate, 2);
    await game.run(2.5);
    // at half his health or less it is a tenth
    expect(hero.Hp).toBe(600);
  });

  it('the first of two stuns to end frees him', async () => {
    const { game, hero } = await openDuel();
    hero.addBuff(BuffType.Coma);
    hero.addBuff(BuffType.Dizziness);
    await game.run(3.1);
    expect([hero.isDizziness, hero.buffProcessor.hasBuff(BuffType.Coma)]).toEqual([false, true]);
  });

  it.each([BuffType.RoleDizziness, BuffType.Dizziness])('a demon sleeps on when stun %i is over', async stun => {
    const { game, demon } = await openHunt();
    const sleeper = await demon('d1', 300);
    sleeper.addBuff(stun);
    sleeper.addBuff(BuffType.RoleComa);
    await game.run(4.9);
    expect([sleeper.hasBuff(stun), sleeper.isDizziness]).toEqual([false, true]);
    await game.run(0.2);
    expect(sleeper.isDizziness).toBe(false);
  });
});
