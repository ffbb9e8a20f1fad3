import { round } from '#drawing/paint';
import type { AnimationJson } from '#engine/skeleton/SkeletonJson';
import { Bones, type Place } from './Bones';
import { type FittedKey, fitKeys } from './fitKeys';
import type { Controls, Motion } from './Motion';
import { perform } from './perform';
import type { Rig } from './Rig';

type Tracks = NonNullable<AnimationJson['bones']>;

/** Figures that share a body and its motions differ only in what they wear: each motion is played once for all. */
const played = new WeakMap<object, { solve: unknown; scale: number; tracks: Tracks }>();

/** Plays a motion and writes down how every bone moves, with as few keys as the eye allows. */
export function boneTracks<C extends Controls>(rig: Rig<C>, motion: Motion<C>): Tracks {
  const before = played.get(motion);
  if (before?.solve === rig.solve && before.scale === rig.scale) return before.tracks;

  const frames = perform(rig, motion);
  const bones = new Bones(rig.bones);
  rig.solve(bones, rig.controls);
  const time = (key: FittedKey) => round((motion.ms * key.at) / (frames.length - 1) / 1000);
  const mirror = rig.faces === 'left' ? -1 : 1;
  const jumps = flips(frames);
  const tracks: Tracks = {};
  bones.names.forEach((name, bone) => {
    const rest = bones.places[bone];
    const fitted = (slack: number, values: (place: Place) => number[]) =>
      fitKeys(
        frames.map(frame => values(frame[bone])),
        slack,
        jumps,
      );
    // degrees and game units; what only follows may be less exact
    const slack = rig.springs?.[name] || bones.pinned.has(name) ? 1.2 : 0.4;
    const rotate = fitted(slack, place => [-mirror * (place.turn - rest.turn)]);
    const translate = fitted(slack, place => [
      mirror * rig.scale * (place.x - rest.x),
      -rig.scale * (place.y - rest.y),
    ]);
    const scale = fitted(0.004, place => [place.scaleX / rest.scaleX, place.scaleY / rest.scaleY]);

    const track: Tracks[string] = {};
    const both = (key: FittedKey, rounded: (value: number) => number) => ({
      time: time(key),
      x: rounded(key.values[0]),
      y: rounded(key.values[1]),
      curve: key.curve,
    });
    if (moves(rotate, 0)) {
      track.rotate = rotate.map(key => ({ time: time(key), angle: round1(key.values[0]), curve: key.curve }));
    }
    if (moves(translate, 0)) track.translate = translate.map(key => both(key, round1));
    if (moves(scale, 1)) track.scale = scale.map(key => both(key, round));
    if (Object.keys(track).length) tracks[name] = track;
  });
  // an animation is as long as its longest track
  const [root] = bones.names;
  tracks[root] ??= {};
  tracks[root].rotate ??= [{ time: 0 }, { time: round(motion.ms / 1000) }];
  played.set(motion, { solve: rig.solve, scale: rig.scale, tracks });
  return tracks;
}

/**
 * The frames after which the figure turns round. Everything jumps there: on its way it would be as thin as a line, with
 * limbs in places that belong to neither side.
 */
function flips(frames: Place[][]): Set<number> {
  const after = new Set<number>();
  for (let f = 0; f < frames.length - 1; f++) {
    if (frames[f].some((place, bone) => place.scaleX * frames[f + 1][bone].scaleX < 0)) after.add(f);
  }
  return after;
}

const round1 = (value: number) => Math.round(value * 10) / 10 + 0;
const moves = (keys: FittedKey[], usual: number) =>
  keys.some(key => key.values.some(value => Math.abs(value - usual) > 5e-3));
