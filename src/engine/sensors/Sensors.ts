import SAT from 'sat';
import { each } from '#engine/each';
import type { Sensor } from './Sensor';

const meets = (a: Sensor, b: Sensor): boolean => a.group !== b.group || a.group === 'default';

const overlap = (a: Sensor, b: Sensor): boolean => {
  const p = a.bounds;
  const q = b.bounds;
  if (p.left > q.right || q.left > p.right || p.bottom > q.top || q.bottom > p.top) return false;
  const one = a.outline;
  const other = b.outline;
  if (one instanceof SAT.Circle) {
    return other instanceof SAT.Circle ? SAT.testCircleCircle(one, other) : SAT.testCirclePolygon(one, other);
  }
  return other instanceof SAT.Circle ? SAT.testPolygonCircle(one, other) : SAT.testPolygonPolygon(one, other);
};

/** Tells sensors when they meet and part: once a step, in the order in which they appeared. */
export class Sensors {
  private present: Sensor[] = [];
  /** For each sensor those that it touches and that appeared before it. */
  private readonly touching = new Map<Sensor, Set<Sensor>>();

  /** Sensors that were switched on since the last report: whatever they touched before belongs to a former life. */
  private readonly newcomers = new Set<Sensor>();

  add(sensor: Sensor): void {
    this.newcomers.add(sensor);
  }

  report(): void {
    const begins: [Sensor, Sensor][] = [];
    const ends: [Sensor, Sensor][] = [];
    const { newcomers } = this;
    const here = this.present.filter(sensor => sensor.isRunning && !newcomers.has(sensor));
    for (const sensor of newcomers) if (sensor.isRunning) here.push(sensor);
    for (const sensor of here) sensor.measure();

    for (const [late, earlier] of this.touching) {
      for (const early of earlier) {
        const stay = late.isRunning && early.isRunning && !newcomers.has(late) && !newcomers.has(early);
        if (stay && meets(late, early) && overlap(late, early)) continue;
        earlier.delete(early);
        ends.push([early, late]);
      }
      if (earlier.size === 0) this.touching.delete(late);
    }
    for (let i = 1; i < here.length; i++) {
      const late = here[i];
      const known = this.touching.get(late);
      for (let j = 0; j < i; j++) {
        const early = here[j];
        if (!meets(early, late) || known?.has(early) || !overlap(early, late)) continue;
        begins.push([early, late]);
      }
    }
    this.present = here;
    newcomers.clear();

    each(ends, ([early, late]) => {
      early.onEnd?.(early, late);
      late.onEnd?.(late, early);
    });
    each(begins, ([early, late]) => {
      // A shot that went out with its first hit does not hit a second one.
      if (!early.isRunning || !late.isRunning) return;
      const earlier = this.touching.get(late) ?? new Set();
      this.touching.set(late, earlier.add(early));
      early.onBegin?.(early, late);
      if (early.isRunning && late.isRunning) late.onBegin?.(late, early);
    });
  }
}
