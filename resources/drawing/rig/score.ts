import { clamp } from './angles';
import type { Controls, Ease, Motion } from './Motion';

/** The values of all controls at a time in milliseconds: a pose sets only what it names, the rest runs on. */
export function score<C extends Controls>(controls: C, motion: Motion<C>): (ms: number) => C {
  const tracks = Object.entries(controls).map(([name, rest]) => {
    const late = motion.late?.[name] ?? 0;
    const numbers = typeof rest === 'number' ? [rest] : rest;
    const curves = numbers.map((number, i) => {
      const marks = motion.keys.flatMap(([time, pose, ease = 'soft']): Mark[] => {
        const value = pose[name] as number | readonly number[] | undefined;
        return value === undefined ? [] : [{ time, value: typeof value === 'number' ? value : value[i], ease }];
      });
      return marks.length ? curve(marks, motion.ms, !!motion.loop) : () => number;
    });
    // at the end of a motion that does not repeat, what was late has caught up
    const delayed = (ms: number) =>
      motion.loop ? ms - late : ms - late * clamp((motion.ms - ms) / (3 * late || 1), 0, 1);
    const value = (ms: number) => curves.map(at => at(delayed(ms)));
    return [name, typeof rest === 'number' ? (ms: number) => value(ms)[0] : value] as const;
  });
  return ms => Object.fromEntries(tracks.map(([name, value]) => [name, value(ms)])) as C;
}

export interface Mark {
  time: number;
  value: number;
  ease: Ease;
}

/** One number over time. */
export function curve(marks: Mark[], length: number, loop: boolean): (ms: number) => number {
  const all = loop ? repeated(marks, length) : [...marks].sort((a, b) => a.time - b.time);
  const speeds = all.map((mark, i) => speedAt(all[i - 1], mark, all[i + 1]));
  return ms => {
    const time = loop ? ((ms % length) + length) % length : ms;
    const next = all.findIndex(mark => mark.time > time);
    if (next < 0) return all[all.length - 1].value;
    if (next === 0) return all[0].value;
    const from = all[next - 1];
    const to = all[next];
    const span = to.time - from.time;
    const u = (time - from.time) / span;
    if (to.ease !== 'soft') return from.value + (to.value - from.value) * eases[to.ease](u);
    const u2 = u * u;
    const u3 = u2 * u;
    return (
      (2 * u3 - 3 * u2 + 1) * from.value +
      (u3 - 2 * u2 + u) * span * speeds[next - 1] +
      (3 * u2 - 2 * u3) * to.value +
      (u3 - u2) * span * speeds[next]
    );
  };
}

const eases: Record<Exclude<Ease, 'soft'>, (u: number) => number> = {
  line: u => u,
  in: u => u * u * (1.6 * u - 0.6 * u * u),
  out: u => 1 - (1 - u) ** 3,
  both: u => u * u * (3 - 2 * u),
};

/** The lap before and the lap after, so that the first and the last key have neighbours. */
function repeated(marks: Mark[], length: number): Mark[] {
  const lap = [...marks].sort((a, b) => a.time - b.time);
  const end = lap[lap.length - 1];
  if (end.time === length && lap.length > 1) {
    // the key at the end is the one at the start
    lap.pop();
    if (lap[0].time === 0) lap[0] = { ...lap[0], ease: end.ease };
    else lap.unshift({ ...end, time: 0 });
  }
  return [-1, 0, 1].flatMap(turn => lap.map(mark => ({ ...mark, time: mark.time + turn * length })));
}

/** A soft key is passed at the mean speed of its neighbours, but slowly enough never to overshoot them. */
function speedAt(before: Mark | undefined, mark: Mark, after: Mark | undefined): number {
  if (!before || !after || before.time === mark.time || after.time === mark.time) return 0;
  const arriving = (mark.value - before.value) / (mark.time - before.time);
  const leaving = (after.value - mark.value) / (after.time - mark.time);
  if (mark.ease === 'line' && after.ease === 'soft') return arriving;
  if (mark.ease === 'soft' && after.ease === 'line') return leaving;
  if (mark.ease !== 'soft' || after.ease !== 'soft' || arriving * leaving <= 0) return 0;
  const mean = (after.value - before.value) / (after.time - before.time);
  const most = 3 * Math.min(Math.abs(arriving), Math.abs(leaving));
  return Math.sign(mean) * Math.min(Math.abs(mean), most);
}
