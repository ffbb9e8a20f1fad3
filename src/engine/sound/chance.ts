import { Random } from '#engine/services/Random';

let dice = new Random(1);

/** All noise and every human inaccuracy in sounds comes from here. */
export const chance = (from: number, to: number): number => from + dice.fraction() * (to - from);

/** Called before a sound is made, so that it comes out the same each time. */
export function repeatChances(): void {
  dice = new Random(1);
}
