import { compound, steady } from '#config/curve';

/** A tier of equipment: worn from hero level `LV` in the first life, and after `Phase` rebirths later on. */
export interface Tier {
  Phase: number;
  LV: number;
}

/** The tiers in the order in which a hero reaches them: ten in the first life, then one for each rebirth. */
export const tiers = (rebirths: number, lastLevel: number): Tier[] => [
  ...[1, 5, 10, 15, 20, 25, 30, 40, 50, lastLevel].map(LV => ({ Phase: 0, LV })),
  ...Array.from({ length: rebirths }, (_, i) => ({ Phase: i + 1, LV: 0 })),
];

/**
 * Attack of a glove by tier; everything else is measured by it. The first glove doubles the attack of a fresh hero, and
 * with it he wins the battle that he lost without.
 */
export const gearAttack = compound({ 1: 30, 10: 250, 19: 6000 });

/** The main stat of each slot, as a multiple of the glove's attack. */
export const gearSlots = {
  1: { stat: 'defence', value: 0.65 },
  2: { stat: 'hitPoints', value: 5 },
  3: { stat: 'attack', value: 1 },
  4: { stat: 'defence', value: 0.55 },
  5: { stat: 'attack', value: 0.8 },
  6: { stat: 'hitPoints', value: 4 },
} as const;

/** How far the main stat of a piece of quality 1 to 8 strays from its value, against a piece of quality 2. */
export const gearSpread = [0.7, 1, 1.35, 1.5, 1.65, 1.8, 1.9, 2];

/** The best quality that the first tiers can have; later tiers have all eight. */
export const bestQuality = [5, 6, 7];

/** What the extra entries of equipment are worth at quality 6, by tier. */
export const entryValue = {
  attack: (tier: number) => 0.06 + 0.012 * tier,
  critical: steady({ 1: 0.02, 19: 0.05 }),
  criticalDamage: steady({ 1: 0.04, 19: 0.12 }),
  dodge: steady({ 1: 0.02, 19: 0.04 }),
  block: steady({ 1: 0.02, 19: 0.05 }),
};

/** ... and at the other qualities. */
export const entryQuality = [0.4, 0.5, 0.6, 0.7, 0.85, 1, 1.25, 1.6];

/** Damage factor of a weapon by quality, before its pace: qualities above 7 are one to ten stars. */
export const weaponDamage = (quality: number) => 0.8 + 0.2 * quality;

/** Score of a weapon by quality. */
export const weaponScore = compound({ 1: 80, 7: 850, 8: 1800, 17: 60000 });
