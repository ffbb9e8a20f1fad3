/** How one or two neighbouring numbers of a pose change over time, for example a bone's turn or its place. */
export class Curve {
  /** The key before the present time: time mostly runs on, so the search starts where the last one ended. */
  private key = 0;

  /** `heights` holds the two inner points of a cubic for each key; none (NaN) for a jump to the next key. */
  constructor(
    readonly target: number,
    private readonly times: Float64Array,
    private readonly first: Float64Array,
    private readonly second: Float64Array | null,
    private readonly heights: Float64Array,
  ) {}

  apply(time: number, pose: Float64Array): void {
    const { times, first, second, target } = this;
    const last = times.length - 1;
    let key = time < times[this.key] ? 0 : this.key;
    while (key < last && times[key + 1] <= time) key++;
    this.key = key;

    const way = key < last && time > times[key] ? this.eased(key, time) : 0;
    pose[target] = way === 0 ? first[key] : first[key] + (first[key + 1] - first[key]) * way;
    if (second) pose[target + 1] = way === 0 ? second[key] : second[key] + (second[key + 1] - second[key]) * way;
  }

  /** How far the numbers are on their way to the next key. */
  private eased(key: number, time: number): number {
    const { times, heights } = this;
    const low = heights[key * 2];
    if (Number.isNaN(low)) return 0;
    const passed = (time - times[key]) / (times[key + 1] - times[key]);
    const left = 1 - passed;
    return passed * (3 * left * (left * low + passed * heights[key * 2 + 1]) + passed * passed);
  }
}
