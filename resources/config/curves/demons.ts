import { compound, steady } from '#config/curve';

/**
 * What a common demon of level 1 to 254 has, before the factors of its kind and of the battle. With them its attack is a
 * little above the hero's defence at that point of the journey, and two or three blows bring it down. The first night is meant
 * to be lost, and the second to be won.
 */
export const demonLevel = {
  hitPoints: compound({
    1: 80,
    2: 76,
    5: 340,
    12: 760,
    20: 1150,
    45: 2100,
    60: 3300,
    80: 5300,
    97: 7300,
    133: 12000,
    254: 305000,
  }),
  attack: compound({
    1: 50,
    2: 46,
    5: 135,
    12: 285,
    20: 375,
    45: 510,
    60: 680,
    80: 1080,
    97: 1320,
    133: 1550,
    254: 46000,
  }),
  defence: compound({ 1: 3, 5: 15, 12: 35, 45: 110, 80: 300, 133: 900, 254: 3500 }),
  /** No hit does less than this, however good the armour: about a fortieth of the hero's hit points. */
  leastDamage: [
    compound({ 1: 8, 2: 8, 5: 22, 10: 40, 20: 75, 45: 200, 80: 800, 133: 3200, 254: 30000 }),
    compound({ 1: 12, 2: 12, 5: 40, 10: 67, 20: 120, 45: 320, 80: 1250, 133: 5000, 254: 46000 }),
  ],
};

/** The factors of campaign levels, which carry on where the hero's own growth would make it easy. */
export const levelFactor = {
  attack: steady({
    1: 0.6,
    4: 0.61,
    8: 0.75,
    10: 0.87,
    12: 1.05,
    16: 1.45,
    24: 2.1,
    30: 2.75,
    36: 3.75,
    45: 5.3,
    62: 9.3,
    84: 10.4,
    97: 16.2,
    133: 24,
    250: 32,
  }),
  hitPoints: steady({
    1: 0.6,
    4: 0.65,
    8: 0.95,
    12: 1.15,
    16: 1.5,
    24: 2.4,
    30: 3.1,
    36: 3.15,
    60: 4.5,
    85: 5,
    97: 6.5,
    133: 7.1,
    250: 22,
  }),
  defence: steady({ 1: 1, 133: 3, 250: 7.7 }),
  /** Elites have so many times the hit points of common demons. */
  elite: 2.5,
};

/** The Abyss, by the layers behind the hero: 1 to 75. */
export const abyss = {
  /** Level of the demons, and their factors. */
  level: steady({ 1: 12, 75: 109 }),
  attack: compound({ 1: 1, 15: 2.6, 38: 7, 75: 29 }),
  hitPoints: compound({ 1: 1, 15: 3.5, 38: 11, 75: 93 }),
  defence: compound({ 1: 1, 38: 3.5, 75: 8 }),
  /** The combat power with which that is a fair fight, in ten thousands. */
  power: compound({ 1: 2, 15: 12, 38: 80, 75: 1259.4 }),
  /** What each layer of the endless relics adds to the last values above. */
  endless: { attack: 0.6, hitPoints: 2, defence: 0.1, power: 0.03 },
  /** Quality of gems to expect, up to 5. */
  gems: steady({ 1: 0.6, 75: 4 }),
};

/**
 * The tower, by how far the hero has come: band 1 to 9 after that many rebirths, the last five for more and more of them. A
 * hero who has come that far brings the Monster King down about ten times.
 */
export const tower = {
  level: steady({ 1: 55, 14: 254 }),
  attack: compound({ 1: 5.5, 3: 12, 6: 47, 9: 49, 11: 44, 14: 183 }),
  hitPoints: compound({ 1: 3, 3: 9.6, 6: 52, 9: 92, 11: 98, 14: 1210 }),
  defence: compound({ 1: 3.4, 3: 5.8, 6: 11.5, 9: 23.5, 11: 27, 14: 210 }),
  /** Shares of those that each fall adds. */
  anger: { attack: 0.1, hitPoints: 0.25, defence: 0.025 },
};
