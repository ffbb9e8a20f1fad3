/** How one or two neighbouring numbers of a pose change over time, for example a bone's turn or its place. */
export class Curve {
  /** The key before the present time: time mostly runs on, so the search starts where the last one ended. */
  private key = 0;

  /** `shape` holds four numbers a key: -1 for a jump to the next key, 0 for a line, else the points of a cubic. */
  constructor(
    readonly target: number,
    private readonly times: Float64Array,
    private readonly first: Float64Array,
    private readonly second: Float64Array | null,
    private readonly shape: Float64Array,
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
    const { times, shape } = this;
    const kind = shape[key * 4];
    if (kind < 0) return 0;
    const passed = (time - times[key]) / (times[key + 1] - times[key]);
    return kind === 0 ? passed : height(passed, kind, shape[key * 4 + 1], shape[key * 4 + 2], shape[key * 4 + 3]);
  }
}

/** The height above x of the cubic through (0, 0) and (1, 1) with the inner points (x1, y1) and (x2, y2). */
function height(x: number, x1: number, y1: number, x2: number, y2: number): number {
  const even = Math.abs(x1 - 1 / 3) + Math.abs(x2 - 2 / 3) < 2e-3;
  const s = even ? x : along(x, x1, x2);
  const r = 1 - s;
  return 3 * r * r * s * y1 + 3 * r * s * s * y2 + s * s * s;
}

/** Where on the cubic x lies, by a few steps of Newton's method. */
function along(x: number, x1: number, x2: number): number {
  let s = x;
  for (let i = 0; i < 5; i++) {
    const r = 1 - s;
    const slope = 3 * r * r * x1 + 6 * r * s * (x2 - x1) + 3 * s * s * (1 - x2);
    if (slope < 1e-6) break;
    s = Math.min(1, Math.max(0, s - (3 * r * r * s * x1 + 3 * r * s * s * x2 + s * s * s - x) / slope));
  }
  return s;
}
