/** A few points of a curve: where it is at 1, at 10, at 60 ... */
type Points = Record<number, number>;

/** From point to point the value rises by the same amount each step; outside of them it stays. */
export const steady = (points: Points) => through(points, (from, to, share) => from + (to - from) * share);

/** From point to point the value rises by the same share each step, as hit points and damage do. */
export const compound = (points: Points) => through(points, (from, to, share) => from * (to / from) ** share);

/** A share without the noise of binary fractions, to a hundredth of a percent. */
export const fraction = (value: number) => Math.round(value * 10000) / 10000;

/** Large whole numbers are easier to compare with three digits that count: 23,416 becomes 23,400. */
export function plain(value: number): number {
  const unit = 10 ** Math.max(0, Math.floor(Math.log10(value)) - 2);
  return Math.round(value / unit) * unit;
}

function through(points: Points, between: (from: number, to: number, share: number) => number) {
  const stops = Object.keys(points).map(Number);
  return (at: number): number => {
    const next = stops.find(stop => stop >= at);
    if (next === undefined) return points[stops.at(-1)!];
    const last = stops[stops.indexOf(next) - 1];
    return last === undefined ? points[next] : between(points[last], points[next], (at - last) / (next - last));
  };
}
