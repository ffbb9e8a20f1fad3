import { fill, line } from '#drawing/paint';
import { radians } from './angles';
import type { Bones, Point } from './Bones';
import type { Controls, Motion } from './Motion';
import { posed } from './perform';
import type { Drawing, Rig } from './Rig';

/** One sweep of light. */
export interface Stroke {
  /** When it starts and ends, in milliseconds of the motion. */
  from: number;
  to: number;
  /** From where to where on the blade it comes, from the hand. */
  inner: number;
  outer: number;
  colours: Colours;
  bone?: string;
  /** Instead of the blade's way: a thrust that ends so far beyond the point. */
  stab?: number;
  /** Instead of the blade's way: a level ring round the figure, by its middle and half axes. */
  ring?: readonly [x: number, y: number, wide: number, high: number];
}
export type Colours = readonly [bright: string, middle: string, dark: string];
export type Effect = Rig<Record<string, number>>;

/** Milliseconds that a sweep stands after the blow, and until it is gone. */
const STAY = 67;
const GONE = 160;

/**
 * An effect that plays beside a figure: the light that a blade leaves in the air, painted along the very way it takes.
 * Every sweep opens, stands, thins out and is gone. `sweeps` names the motion and its strokes for each animation.
 */
export function trails<C extends Controls>(
  rig: Rig<C>,
  sweeps: Record<string, readonly [motion: string, ...strokes: Stroke[]]>,
): Effect {
  const parts: Effect['parts'] = {};
  const motions: Effect['motions'] = {};
  for (const [effect, [name, ...strokes]] of Object.entries(sweeps)) {
    const show: NonNullable<Motion<never>['show']> = {};
    const fade: NonNullable<Motion<never>['fade']> = {};
    strokes.forEach((stroke, i) => {
      const slot = `${effect}_${i + 1}`;
      const way = wayOf(rig, rig.motions[name], stroke);
      const at = (share: number) => way[Math.floor(share * (way.length - 1))].ms;
      const end = at(0.97);
      const picture = (done: number, gone: number) => sweepOfLight(way, done, gone, stroke.colours);
      parts[slot] = {
        bone: 'root',
        show: null,
        pictures: { open: picture(0.62, 0), full: picture(1, 0), thin: picture(1, 1) },
      };
      show[slot] = [
        [0, null],
        [at(0.25), 'open'],
        [at(0.72), 'full'],
        [end + STAY, 'thin'],
        [end + GONE, null],
      ];
      fade[slot] = [
        [end + STAY, 0.9],
        [end + GONE, 0],
      ];
    });
    motions[effect] = { ms: Math.max(...strokes.map(stroke => stroke.to)) + GONE + 10, keys: [], show, fade };
  }
  return {
    scale: rig.scale,
    faces: 'right',
    bones: { root: [null, 0, 0] },
    parts,
    order: Object.keys(parts).join(' '),
    controls: {},
    solve: () => {},
    motions,
  };
}

/** Even steps along the sweep: tip and root of the light, and when the blade is there. */
type Way = readonly { tip: Point; root: Point; ms: number }[];
const STEPS = 90;
/** Moments at which a blade's way is looked at: it does most of it in the last few milliseconds. */
const LOOKS = 400;

function wayOf<C extends Controls>(rig: Rig<C>, motion: Motion<C>, stroke: Stroke): Way {
  if (stroke.ring) return ringWay(stroke, stroke.ring);
  const at = posed(rig, motion);
  const bone = stroke.bone ?? 'weapon';
  if (stroke.stab !== undefined) return stabWay(at(stroke.to), bone, stroke, stroke.stab);
  const looks = Array.from({ length: LOOKS }, (_, i) => {
    const ms = stroke.from + ((stroke.to - stroke.from) * i) / (LOOKS - 1);
    const bones = at(ms);
    return { tip: bones.at(bone, 0, -stroke.outer), root: bones.at(bone, 0, -stroke.inner), ms };
  });
  return evenly(looks);
}

const each = (stroke: Stroke, place: (share: number) => readonly [tip: Point, root: Point]): Way =>
  Array.from({ length: STEPS }, (_, i) => {
    const share = i / (STEPS - 1);
    const [tip, root] = place(share);
    return { tip, root, ms: stroke.from + (stroke.to - stroke.from) * share };
  });

function ringWay(stroke: Stroke, [x, y, wide, high]: readonly number[]): Way {
  return each(stroke, share => {
    const angle = radians(196 - share * 214);
    const at = (size: number) => [x + Math.cos(angle) * wide * size, y + Math.sin(angle) * high * size];
    return [at(1), at(0.3)];
  });
}

function stabWay(bones: Bones, bone: string, stroke: Stroke, beyond: number): Way {
  const along = (side: number, share: number) => {
    const width = 17 * Math.sin(Math.PI * share ** 2);
    return bones.at(bone, side * width, -stroke.inner - (stroke.outer + beyond - stroke.inner) * share);
  };
  return each(stroke, share => [along(-1, share), along(1, share)]);
}

/** The same way in steps of the same length: a blade is slow at first and fast in the blow. */
function evenly(raw: Way): Way {
  const far = [0];
  for (let i = 1; i < raw.length; i++) {
    far.push(far[i - 1] + Math.hypot(raw[i].tip[0] - raw[i - 1].tip[0], raw[i].tip[1] - raw[i - 1].tip[1]));
  }
  return Array.from({ length: STEPS }, (_, i) => {
    const wanted = (far[far.length - 1] * i) / (STEPS - 1);
    const next = Math.max(
      1,
      far.findIndex(length => length >= wanted - 1e-6),
    );
    const share = (wanted - far[next - 1]) / (far[next] - far[next - 1] || 1);
    const from = raw[next - 1];
    const to = raw[next];
    return { tip: between(from.tip, to.tip, share), root: between(from.root, to.root, share), ms: to.ms };
  });
}

const between = (from: Point, to: Point, share: number): Point =>
  from.map((value, i) => value + (to[i] - value) * share);

/** `done` is how far the sweep has come, `gone` how much of it has faded from its start. */
function sweepOfLight(way: Way, done: number, gone: number, [bright, middle, dark]: Colours): Drawing {
  const start = Math.floor((0.3 + gone * 0.4) * way.length);
  const edge = `M${smooth(way.slice(start, Math.ceil(done * way.length)).map(step => step.tip))}`;
  return () =>
    fill(brushStroke(way, gone * 0.35, done, 1 - gone * 0.7), dark, 0.3) +
    fill(brushStroke(way, 0.1 + gone * 0.45, done, 0.72 - gone * 0.5), middle, 0.42) +
    fill(brushStroke(way, 0.26 + gone * 0.45, done, 0.4 - gone * 0.3), bright, 0.6) +
    fill(brushStroke(way, 0.42 + gone * 0.4, done, 0.2 - gone * 0.12), bright, 0.95) +
    line(edge, 3.5, bright, 0.95);
}

/** A point where it starts, widest before its end. */
function brushStroke(way: Way, from: number, to: number, width: number): string {
  const cut = way.slice(Math.floor(from * (way.length - 1)), Math.ceil(to * (way.length - 1)) + 1);
  const inner = cut.map(({ tip, root }, i) =>
    between(tip, root, width * Math.sin(Math.PI * (i / (cut.length - 1)) ** 1.6 * 0.86)),
  );
  return `M${smooth(cut.map(step => step.tip))}L${smooth(inner.reverse())}Z`;
}

/** A curve through every sixth point, from the first to the last. */
function smooth(all: Point[]): string {
  const points = all.filter((_, i) => i % 6 === 0 || i === all.length - 1);
  const text = (x: number, y: number) => `${x.toFixed(1)},${y.toFixed(1)}`;
  const curves = points.slice(1).map((to, i) => {
    const from = points[i];
    const before = points[i - 1] ?? from;
    const after = points[i + 2] ?? to;
    const leave = text(from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6);
    const arrive = text(to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6);
    return `C${leave} ${arrive} ${text(to[0], to[1])}`;
  });
  return text(points[0][0], points[0][1]) + curves.join('');
}
