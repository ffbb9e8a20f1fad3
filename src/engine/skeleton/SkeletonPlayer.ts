import type { Point } from '#engine/Node';
import { type Animation, PER_BONE, PLACE, type Region, SCALE, type Skeleton, TURN } from './Skeleton';

export interface PlayOptions {
  loop?: boolean;
  /** Seconds in which the pose shown before fades into the new animation. */
  mix?: number;
}
interface Play extends Required<PlayOptions> {
  animation: Animation;
}

/** A blow starts at once, a stance may be reached softly. */
const MIX_INTO_MOVE = 0.08;
const MIX_INTO_STANCE = 0.14;

/**
 * One figure on its way through its animations: moves time on, mixes, reports events and ends, and knows where every bone
 * and picture is. It draws nothing, so that a fight goes on the same with or without a screen.
 */
export class SkeletonPlayer {
  /** Factor on the time handed to `advance`; 0 freezes the figure. */
  speed = 1;
  /** Events, ends and misses are told in the order in which they happen; a listener may start another animation. */
  onEvent: ((name: string, int: number) => void) | null = null;
  /** Told once a play, and once a lap by an animation that repeats. */
  onComplete: ((animation: string) => void) | null = null;
  /** Told when an animation is asked for that the figure does not have. */
  onMissing: (animation: string) => void = name => console.warn(`${this.skeleton.path} has no animation "${name}"`);

  private readonly pose: Float64Array;
  private readonly placed: Float64Array;
  private front: Uint16Array;
  /** Time has passed since the pose was worked out, or the places of the bones: both only are when somebody looks. */
  private isStale = false;
  private areBonesStale = true;
  private readonly restPose: Float64Array;
  private readonly restOrder: Uint16Array;
  private readonly parents: Int16Array;
  private readonly shown: (Region | null)[];
  /** Pictures hung into slots by hand, by slot number. */
  private readonly hung = new Map<number, Region>();

  private playing: Play | null = null;
  private readonly queue: Play[] = [];
  private time = 0;
  /** Events up to here have been told; -1 before the first moment. */
  private told = -1;
  private ended = false;
  /** Counts up at every start, so that `advance` notices when a listener has started something else. */
  private starts = 0;

  /** What the pose before differed from the new animation's first one. */
  private readonly farewell: Float64Array;
  private mixed = 0;
  /** Only a pose that somebody has seen fades into the next animation. */
  private isSeen = false;

  constructor(
    readonly skeleton: Skeleton,
    private skinName = 'default',
  ) {
    const { bones, slots } = skeleton;
    this.restPose = Float64Array.from([...bones.flatMap(bone => bone.rest), ...slots.map(slot => slot.alpha)]);
    this.pose = this.restPose.slice();
    this.farewell = new Float64Array(this.pose.length);
    this.placed = new Float64Array(bones.length * 6);
    this.parents = Int16Array.from(bones, bone => bone.parent);
    this.restOrder = Uint16Array.from(slots.keys());
    this.front = this.restOrder;
    this.shown = slots.map(() => null);
    this.showRest();
  }

  /** The animation that plays, or the last one when it has ended. */
  get animation(): string | null {
    return this.playing?.animation.name ?? null;
  }

  /** Seconds into the animation. */
  get position(): number {
    return this.time;
  }

  get skin(): string {
    return this.skinName;
  }

  /** Six numbers a bone, a b c d x y: a point goes to (a x + c y + x, b x + d y + y) in the figure. */
  get world(): Float64Array {
    this.settle();
    if (this.areBonesStale) this.placeBones();
    return this.placed;
  }

  /** Slot numbers from back to front. */
  get order(): Uint16Array {
    this.settle();
    return this.front;
  }

  /**
   * Starts an animation at once; the one that ran never completes, and what was queued is dropped. An animation that the
   * figure does not have completes in the next `advance`, so that nobody waits for it for ever.
   */
  play(name: string, options: PlayOptions = {}): void {
    this.queue.length = 0;
    this.start(this.prepared(name, options));
  }

  /** Starts an animation when the running one, or the lap it is in, and all queued before are over. */
  playNext(name: string, options: PlayOptions = {}): void {
    const next = this.prepared(name, options);
    if (!this.playing || (this.ended && !this.queue.length)) this.start(next);
    else this.queue.push(next);
  }

  /** The figure has left the stage: nothing of its pose is left in what it plays when it comes back. */
  forget(): void {
    this.isSeen = false;
  }

  /** Moves on by `dt` seconds and tells what is passed on the way. */
  advance(dt: number): void {
    this.isSeen = true;
    let left = dt * this.speed;
    if (left <= 0) return;
    this.mixed += left;
    while (this.playing) {
      const { animation, loop } = this.playing;
      const { duration, events } = animation;
      const start = this.starts;
      const passed = this.told;
      const to = this.time + left;
      this.time = this.told = Math.min(to, duration);
      this.isStale = true;
      for (const event of events) {
        if (event.time <= passed || event.time > this.told) continue;
        this.onEvent?.(event.name, event.int);
        if (start !== this.starts) return;
      }
      if (to < duration || this.ended) return;

      left = to - duration;
      this.ended = !loop || duration === 0;
      this.onComplete?.(animation.name);
      if (start !== this.starts) return;
      const next = this.queue.shift();
      if (next) this.start(next);
      else if (this.ended) return;
      else this.startLap();
      if (left <= 0) return;
    }
  }

  /** Puts on another skin; pictures hung by hand come off. */
  setSkin(name: string): void {
    this.skinName = name;
    this.hung.clear();
    this.showRest();
    this.isStale = true;
  }

  /**
   * Hangs a picture, also one of another figure, into a slot until the skin changes. It takes the place of whatever the
   * slot would show; animations can still hide it.
   */
  hang(slot: string, region: Region | null): void {
    const i = this.skeleton.slot(slot);
    if (i < 0) return;
    if (region) this.hung.set(i, region);
    else this.hung.delete(i);
    this.showRest();
    this.isStale = true;
  }

  /** Where a point of a bone is in the figure. */
  point(bone: number, out: Point = { x: 0, y: 0 }, x = 0, y = 0): Point {
    const { world } = this;
    const i = bone * 6;
    out.x = world[i] * x + world[i + 2] * y + world[i + 4];
    out.y = world[i + 1] * x + world[i + 3] * y + world[i + 5];
    return out;
  }

  /** The picture that a slot shows now. */
  region(slot: number): Region | null {
    this.settle();
    return this.shown[slot];
  }

  alpha(slot: number): number {
    this.settle();
    return this.pose[this.parents.length * PER_BONE + slot];
  }

  private prepared(name: string, { loop = false, mix = loop ? MIX_INTO_STANCE : MIX_INTO_MOVE }: PlayOptions): Play {
    const animation = this.skeleton.animations.get(name);
    if (animation) return { animation, loop, mix };
    this.onMissing(name);
    return { animation: emptyAnimation(name), loop: false, mix: 0 };
  }

  private start(play: Play): void {
    this.settle();
    const before = this.playing && this.isSeen && play.mix > 0 ? this.seenPose() : null;
    this.playing = play;
    this.ended = false;
    this.starts++;
    this.mixed = Infinity;
    this.startLap();
    if (before) this.fadeFrom(before);
  }

  /** The pose, without what shows no picture: that is nowhere, and appears where the next animation wants it. */
  private seenPose(): Float64Array {
    const { parents, shown } = this;
    const { slots } = this.skeleton;
    const pose = this.pose.slice();
    const isSeen = new Uint8Array(parents.length);
    for (let slot = 0; slot < slots.length; slot++) {
      if (shown[slot]) isSeen[slots[slot].bone] = 1;
      else pose[parents.length * PER_BONE + slot] = Number.NaN;
    }
    // Whatever carries something that is seen is there, too.
    for (let bone = parents.length - 1; bone > 0; bone--) if (isSeen[bone]) isSeen[parents[bone]] = 1;
    for (const { bone } of slots) if (!isSeen[bone]) pose.fill(Number.NaN, bone * PER_BONE, (bone + 1) * PER_BONE);
    return pose;
  }

  /** What is left of the old pose fades while the new animation already runs. */
  private fadeFrom(before: Float64Array): void {
    this.settle();
    const { pose, farewell } = this;
    for (let i = 0; i < pose.length; i++) farewell[i] = before[i] - pose[i] || 0;
    for (let i = 0; i < this.parents.length * PER_BONE; i += PER_BONE) {
      farewell[i + TURN] -= 360 * Math.round(farewell[i + TURN] / 360);
      // a mirrored bone flips at once, or it would shrink to a line on its way
      if (before[i + SCALE] * pose[i + SCALE] < 0) farewell[i + SCALE] = 0;
    }
    this.mixed = 0;
    this.isStale = true;
  }

  private startLap(): void {
    this.time = 0;
    this.told = -1;
    this.showRest();
    this.isStale = true;
  }

  private showRest(): void {
    this.skeleton.slots.forEach((slot, i) => {
      this.shown[i] = this.hung.get(i) ?? this.picture(i, slot.attachment);
    });
  }

  private picture(slot: number, name: string | null): Region | null {
    if (name === null) return null;
    return this.hung.get(slot) ?? this.skeleton.region(this.skinName, this.skeleton.slots[slot].name, name);
  }

  private settle(): void {
    if (!this.isStale) return;
    this.isStale = false;
    this.areBonesStale = true;
    this.sample();
  }

  /** Reads the animation at the present time into the pose, the pictures and their order. */
  private sample(): void {
    if (!this.playing) return;
    const { pose, time, farewell } = this;
    const { animation, mix } = this.playing;
    pose.set(this.restPose);
    for (const curve of animation.curves) curve.apply(time, pose);
    for (const { slot, times, names } of animation.attachments) {
      const key = keyAt(times, time);
      if (key >= 0) this.shown[slot] = this.picture(slot, names[key]);
    }
    const key = keyAt(animation.orders.times, time);
    this.front = (key >= 0 && animation.orders.slots[key]) || this.restOrder;
    if (this.mixed >= mix) return;
    const passed = this.mixed / mix;
    const share = 1 - passed * passed * (3 - 2 * passed);
    for (let i = 0; i < pose.length; i++) pose[i] += farewell[i] * share;
  }

  private placeBones(): void {
    this.areBonesStale = false;
    const { pose, placed: world, parents } = this;
    for (let bone = 0; bone < parents.length; bone++) {
      const from = bone * PER_BONE;
      const to = bone * 6;
      const turn = (pose[from + TURN] * Math.PI) / 180;
      const x = pose[from + PLACE];
      const y = pose[from + PLACE + 1];
      const a = Math.cos(turn) * pose[from + SCALE];
      const b = Math.sin(turn) * pose[from + SCALE];
      const c = -Math.sin(turn) * pose[from + SCALE + 1];
      const d = Math.cos(turn) * pose[from + SCALE + 1];
      if (parents[bone] < 0) {
        world[to] = a;
        world[to + 1] = b;
        world[to + 2] = c;
        world[to + 3] = d;
        world[to + 4] = x;
        world[to + 5] = y;
        continue;
      }
      const up = parents[bone] * 6;
      const upA = world[up];
      const upB = world[up + 1];
      const upC = world[up + 2];
      const upD = world[up + 3];
      world[to] = upA * a + upC * b;
      world[to + 1] = upB * a + upD * b;
      world[to + 2] = upA * c + upC * d;
      world[to + 3] = upB * c + upD * d;
      world[to + 4] = upA * x + upC * y + world[up + 4];
      world[to + 5] = upB * x + upD * y + world[up + 5];
    }
  }
}

const emptyAnimation = (name: string): Animation => ({
  name,
  duration: 0,
  curves: [],
  events: [],
  attachments: [],
  orders: { times: [], slots: [] },
});

/** The last key that has been reached, or -1. */
function keyAt(times: number[], time: number): number {
  let key = -1;
  while (key + 1 < times.length && times[key + 1] <= time) key++;
  return key;
}
