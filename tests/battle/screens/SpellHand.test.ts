import { beforeEach, describe, expect, it } from 'vitest';
import { SpellHand } from '#battle/screens/SpellHand';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { HeroSkillType } from '#skills/spells/HeroSkillType';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';
import { learnSpell } from '#tests/skills/learnSpell';

const { FireTalisman, GiantWoodFist, Healing, Substitution, GreenVine } = HeroSkillType;

let hand: SpellHand;
beforeEach(() => {
  startHeadless({ tables, chance: [0.1, 0.9, 0.5, 0.3, 0.7] });
  RoleSkinDataManager.getInstance().RefreshDefaultSkin();
  hand = new SpellHand();
});

/** Wears these spells, one in each group, and deals. */
function wear(...spells: HeroSkillType[]) {
  const book = RoleTaoistMagicDataManager.getInstance();
  spells.forEach((type, group) => {
    learnSpell(type, 1);
    book.SetPutOnTaoistMagic(group + 1, book.GetTaoistMagicById(type)!);
  });
  hand.deal();
}
const shown = () => hand.cards.map(({ spell }) => spell.ID);
const willing = { useSkill: () => true };

describe('the hand', () => {
  it.each([
    { spells: [], cards: 0, most: 0 },
    { spells: [FireTalisman], cards: 1, most: 4 },
    { spells: [FireTalisman, Healing], cards: 2, most: 7 },
    { spells: [FireTalisman, Healing, GiantWoodFist, Substitution, GreenVine], cards: 3, most: 10 },
  ])('of $spells.length worn spells: $cards cards, room for $most energy', ({ spells, cards, most }) => {
    wear(...spells);
    expect([hand.cards.length, hand.maxEnergy]).toEqual([cards, most]);
  });

  it('never shows a spell three times, and deals all that are worn', () => {
    wear(FireTalisman, Healing, GiantWoodFist, Substitution, GreenVine);
    const seen = new Set<number>();
    for (let cast = 0; cast < 60; cast++) {
      hand.energy = 10;
      expect(hand.cast(cast % 3, willing)).toBe(true);
      for (const spell of shown()) {
        seen.add(spell);
        expect(shown().filter(other => other === spell).length).toBeLessThan(3);
      }
    }
    expect(seen.size).toBe(5);
  });

  it('takes what a spell costs only when the hero casts it, and then draws another card', () => {
    wear(FireTalisman);
    expect(hand.cast(0, willing), 'nothing to pay with').toBe(false);
    hand.energy = 3.5;
    expect(hand.cast(0, { useSkill: () => false })).toBe(false);
    expect(hand.energy).toBe(3.5);
    const [card] = hand.cards;
    expect(hand.cast(0, willing)).toBe(true);
    expect([hand.energy, hand.cards[0] === card, hand.cast(1, willing)]).toEqual([0.5, false, false]);
  });
});

describe('energy', () => {
  beforeEach(() => wear(FireTalisman, Healing, GiantWoodFist));
  const after = (seconds: number) => {
    for (let step = 0; step < Math.round(seconds * 60); step++) hand.advance(1 / 60);
    return hand.energy;
  };

  it('comes as fast as the partner and his charge efficiency say, as far as there is room', () => {
    expect(after(5)).toBe(0);
    hand.begin(0);
    expect(after(6.1)).toBe(3);
    hand.begin(1);
    expect([after(6.1), after(60)]).toEqual([6, 10]);
    RoleSkinDataManager.getInstance().Data.usedSkinId = 8;
    hand.begin(0);
    expect([after(4.1), after(20)]).toEqual([2, 10]);
  });

  it('one long step brings one portion; the rest follows', () => {
    hand.begin(0);
    hand.advance(5);
    expect(hand.energy).toBe(1);
    hand.advance(0);
    expect(hand.energy).toBe(2);
  });

  it('is never less than nothing, and a card says how long it still takes', () => {
    hand.begin(0);
    hand.gain(2);
    expect(hand.pay(3)).toBe(false);
    hand.gain(-3);
    expect(hand.energy).toBe(0);
    hand.gain(1);
    hand.advance(0.5);
    const card = { ...hand.cards[0], cost: 3 };
    expect(hand.waitFor(card)).toBeCloseTo(3.5 / 6);
    hand.gain(2);
    expect(hand.waitFor(card)).toBe(0);
  });
});
