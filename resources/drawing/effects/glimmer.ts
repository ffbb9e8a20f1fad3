import type { Ease, Motion } from '#drawing/rig/Motion';
import { type PartPlace, type Thing, thing } from '#drawing/rig/plans/thing';
import type { Drawing, Rig } from '#drawing/rig/Rig';

/** A moment of a piece of light. What it does not say stays as it was; x to the right, y up, `ease` is how the moment is reached. */
interface Moment {
  x?: number;
  y?: number;
  turn?: number;
  size?: number | readonly [wide: number, high: number];
  alpha?: number;
  ease?: Ease;
}

/** A drawing and its moments by milliseconds; it is seen from the first to the last. */
export type Piece = readonly [drawing: Drawing, moments: Readonly<Record<number, Moment>>];

interface Animation {
  ms: number;
  /** Ends as it begins. What turns all the way round does so without being told: leave it out there. */
  loop?: boolean;
  /** From back to front. */
  pieces: readonly Piece[];
}

/** An effect without a body: pictures that fly, grow, turn and fade, each for itself. */
export function glimmer(animations: Record<string, Animation>, density = 1.5): Rig<Thing<string>> {
  const named = Object.entries(animations).flatMap(([animation, { pieces }]) =>
    pieces.map((piece, i) => ({ name: `${animation}_${i + 1}`, animation, piece })),
  );
  const root: Record<string, readonly [string | null, number, number]> = { root: [null, 0, 0] };
  for (const { name } of named) root[name] = ['root', 0, 0];
  return {
    ...thing<string>(root),
    scale: 1,
    faces: 'right',
    parts: Object.fromEntries(
      named.map(({ name, piece }) => [name, { bone: name, show: null, pictures: { is: piece[0] } }]),
    ),
    order: named.map(({ name }) => name).join(' '),
    motions: Object.fromEntries(
      Object.entries(animations).map(([animation, { ms, loop }]) => [
        animation,
        moved(
          named.filter(piece => piece.animation === animation),
          ms,
          loop,
        ),
      ]),
    ),
    density,
  };
}

function moved(pieces: { name: string; piece: Piece }[], ms: number, loop = false): Motion<Thing<string>> {
  const show: NonNullable<Motion<never>['show']> = {};
  const fade: NonNullable<Motion<never>['fade']> = {};
  const keys: Motion<Thing<string>>['keys'][number][] = [];
  for (const { name, piece } of pieces) {
    const moments = Object.entries(piece[1]).map(([at, moment]) => [Number(at), moment] as const);
    const last = moments[moments.length - 1][0];
    const now = { x: 0, y: 0, turn: 0, size: 1 as number | readonly [number, number], alpha: 1 };
    fade[name] = [];
    const track: [number, number][] = [];
    for (const [at, { ease, ...change }] of moments) {
      Object.assign(now, change);
      const [wide, high] = typeof now.size === 'number' ? [now.size, now.size] : now.size;
      const place: PartPlace = [now.x, now.y, now.turn, wide, high];
      keys.push([at, { [name]: place }, ease ?? 'line']);
      track.push([at, now.alpha]);
    }
    fade[name] = track;
    const from = moments[0][0];
    show[name] = [
      ...(from > 0 ? [[0, null] as const] : []),
      [from, 'is'],
      ...(last < ms ? [[last, null] as const] : []),
    ];
  }
  return { ms, loop, keys: keys.sort(([a], [b]) => a - b), show, fade };
}
