import { compound, steady } from '../curve';

/**
 * What a common demon of level 1 to 254 has, before the factors of its kind and of the battle. The hero's defence takes
 * away most of a blow, so attack runs close above the defence that he has at that point of the journey.
 */
export const demonLevel = {
  hitPoints: compound({
    1: 80,
    2: 148,
    5: 380,
    12: 900,
    20: 1550,
    45: 5000,
    60: 11500,
    80: 32000,
    133: 130000,
    254: 500000,
  }),
  attack: compound({ 1: 50, 2: 70, 5: 130, 12: 280, 20: 430, 45: 1000, 60: 1900, 80: 3900, 133: 8800, 254: 12000 }),
  defence: compound({ 1: 3, 5: 15, 12: 38, 45: 170, 80: 760, 133: 2150, 254: 4600 }),
  /** No hit does less than this, however good the armour: about a fortieth of the hero's hit points. */
  leastDamage: [
    compound({ 1: 8, 2: 12, 5: 22, 10: 40, 20: 85, 45: 320, 80: 1800, 133: 7000, 254: 36000 }),
    compound({ 1: 12, 2: 16, 5: 40, 10: 67, 20: 140, 45: 500, 80: 2800, 133: 11000, 254: 56000 }),
  ],
};

/** The factors of campaign levels, which carry on where the hero's own growth would make it easy. */
export const levelFactor = {
  attack: steady({ 1: 0.6, 12: 1, 45: 2, 90: 3.8, 133: 6 }),
  hitPoints: steady({ 1: 0.6, 12: 1, 45: 2, 90: 3.8, 133: 6 }),
  defence: steady({ 1: 1, 133: 3 }),
  /** Elites have so many times the hit points of common demons. */
  elite: 2.5,
};

/** The Abyss, by the layers behind the hero: 1 to 75. */
export const abyss = {
  /** Level of the demons. Their factors are those of the campaign level of that number. */
  level: steady({ 1: 12, 75: 109 }),
  /** The combat power with which a layer is a fair fight, in ten thousands. */
  power: compound({ 1: 2, 15: 12, 38: 80, 75: 1259.4 }),
  /** Quality of gems to expect, up to 5. */
  gems: steady({ 1: 0.6, 75: 4 }),
};

/**
 * The tower, by how far the hero has come: band 1 to 9 after that many rebirths, the last five for more and more of them. A
 * hero who has come that far brings the Monster King down about ten times.
 */
export const tower = {
  level: steady({ 1: 55, 14: 254 }),
  attack: compound({ 1: 2.2, 3: 3.3, 6: 8.6, 9: 26, 11: 49, 14: 700 }),
  hitPoints: compound({ 1: 1.4, 3: 2.2, 6: 6.9, 9: 24, 11: 40, 14: 1050 }),
  defence: compound({ 1: 1.9, 3: 2.3, 6: 4.8, 9: 12, 11: 17, 14: 160 }),
  /** Shares of those that each fall adds. */
  anger: { attack: 0.1, hitPoints: 0.25, defence: 0.025 },
};
