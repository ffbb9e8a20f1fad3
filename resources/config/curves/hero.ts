import { compound } from '#config/curve';

/** Experience from a hero level to the next. A battle brings 60 to 80, so the first levels come quickly, the last take six. */
export const experienceForLevel = compound({ 1: 20, 60: 500 });

/** What a hero level adds to attack, defence and hit points: in the first life, and more for each rebirth. */
export const levelGain = { first: [10, 10, 50], perRebirth: [5, 5, 25] };

/** Bonus to all damage dealt, and share of damage that no longer arrives, after so many rebirths. */
export const rebirthDamage = (rebirths: number) => 0.05 * rebirths;
export const rebirthProtection = (rebirths: number) => Math.min(0.05 * rebirths, 0.8);

/** Cultivation progress that the first, second ... rebirth asks for; all later ones want it complete. */
export const rebirthProgress = [0.5, 0.6, 0.7, 0.8, 0.9, 1];
