import type { BattleInfo } from '#frame/types/BattleInfo';

/** What a bonus raises: a stat itself, or the share by which attack, defence and hit points grow at the very end. */
export type Target = keyof BattleInfo | 'attack%' | 'defense%' | 'hp%';

export type Bonus = readonly [target: Target, amount: number];

/** Looks up what a kind of effect raises; kinds that raise no stat give no bonus. */
export function bonusFor(targets: Readonly<Record<number, Target | undefined>>, kind: number, amount: number): Bonus[] {
  const target = targets[kind];
  return target ? [[target, amount]] : [];
}
