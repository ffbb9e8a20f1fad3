import { vell } from '#frame/vell';

/** Draws from lists. */
export class RandomExtension {
  /** One entry, each as likely as the others. */
  static GetRandomItem<T>(list: readonly T[]): T {
    return list[vell.random.getRandomInt(0, list.length)];
  }

  /** An index, each as likely as its weight says; 0 when nothing has a weight. */
  static GetRandomIndex(weights: readonly number[] | null | undefined): number {
    const total = (weights ?? []).reduce((sum, weight) => sum + Math.max(0, weight), 0);
    if (!(total > 0)) return 0;
    const drawn = vell.random.fraction() * total;
    let reached = 0;
    const index = weights!.findIndex(weight => {
      reached += Math.max(0, weight);
      return weight > 0 && reached >= drawn;
    });
    return Math.max(0, index);
  }
}
