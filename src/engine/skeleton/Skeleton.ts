import { Curve } from './Curve';
import type { AnimationJson, KeyJson, RegionJson, SkeletonJson } from './SkeletonJson';

/** A picture in its place on a bone. */
export interface Region {
  name: string;
  /** The picture's key in the manifest. */
  picture: string;
  /** Carries the unit square round the picture's middle to the bone: a b c d x y. */
  matrix: readonly number[];
}
export interface Bone {
  name: string;
  /** The number of its parent, -1 for the root. */
  parent: number;
  /** Its pose at rest: turn, x, y, scale x, scale y. */
  rest: readonly number[];
}
export interface Slot {
  name: string;
  bone: number;
  attachment: string | null;
  alpha: number;
}
export interface Animation {
  name: string;
  /** In seconds. */
  duration: number;
  curves: Curve[];
  events: { time: number; name: string; int: number }[];
  attachments: { slot: number; times: number[]; names: (string | null)[] }[];
  /** Slot numbers from back to front; `null` is the order at rest. */
  orders: { times: number[]; slots: (Uint16Array | null)[] };
}

/** A pose is one row of numbers: five for each bone, in this order, then the alpha of each slot. */
export const TURN = 0;
export const PLACE = 1;
export const SCALE = 3;
export const PER_BONE = 5;

/** A figure as read from its file: bones, pictures and animations, shared by everyone who plays it. */
export class Skeleton {
  readonly bones: Bone[] = [];
  readonly slots: Slot[];
  readonly animations = new Map<string, Animation>();
  private readonly skins = new Map<string, Map<string, Region>>();
  private readonly boneNumbers = new Map<string, number>();
  private readonly slotNumbers = new Map<string, number>();

  /** `path` is what the game loads the figure by; its pictures are listed below it. */
  constructor(
    readonly path: string,
    json: SkeletonJson,
  ) {
    const paths: string[] = [];
    json.bones.forEach((bone, i) => {
      const parent = bone.parent === undefined ? -1 : this.bone(bone.parent);
      const { rotation = 0, x = 0, y = 0, scaleX = 1, scaleY = 1 } = bone;
      this.bones.push({ name: bone.name, parent, rest: [rotation, x, y, scaleX, scaleY] });
      this.boneNumbers.set(bone.name, i);
      paths.push(parent < 0 ? bone.name : `${paths[parent]}/${bone.name}`);
    });
    for (const [i, path] of paths.entries()) this.boneNumbers.set(path, i);
    this.slots = json.slots.map(({ name, bone, attachment = null, color }, i) => {
      this.slotNumbers.set(name, i);
      return { name, bone: this.bone(bone), attachment, alpha: alphaOf(color) };
    });
    for (const skin of json.skins) this.skins.set(skin.name, this.readSkin(skin.attachments));
    for (const [name, animation] of Object.entries(json.animations)) {
      this.animations.set(name, this.readAnimation(name, animation, json));
    }
  }

  /** The number of a bone, by name or by its path from the root ("root/body/hand"). */
  bone(nameOrPath: string): number {
    return found(this.boneNumbers.get(nameOrPath), 'bone', nameOrPath, this.path);
  }

  /** The number of a slot, or -1. */
  slot(name: string): number {
    return this.slotNumbers.get(name) ?? -1;
  }

  hasSkin(name: string): boolean {
    return this.skins.has(name);
  }

  /** The picture that a slot shows under a name: from the skin, else from the skin "default". */
  region(skin: string, slot: string, name: string): Region | null {
    const key = `${slot}/${name}`;
    return this.skins.get(skin)?.get(key) ?? this.skins.get('default')?.get(key) ?? null;
  }

  private readSkin(attachments: SkeletonJson['skins'][number]['attachments']): Map<string, Region> {
    const regions = new Map<string, Region>();
    for (const [slot, pictures] of Object.entries(attachments)) {
      for (const [name, region] of Object.entries(pictures))
        regions.set(`${slot}/${name}`, this.readRegion(name, region));
    }
    return regions;
  }

  private readRegion(name: string, json: RegionJson): Region {
    const { path = name, x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1, width, height } = json;
    const cos = Math.cos((rotation * Math.PI) / 180);
    const sin = Math.sin((rotation * Math.PI) / 180);
    const wide = scaleX * width;
    const high = scaleY * height;
    return { name, picture: `${this.path}/${path}`, matrix: [cos * wide, sin * wide, -sin * high, cos * high, x, y] };
  }

  private readAnimation(name: string, animation: AnimationJson, json: SkeletonJson): Animation {
    const curves: Curve[] = [];
    const ends: number[] = [0];
    const add = <K extends KeyJson>(
      target: number,
      keys: K[] | undefined,
      first: (key: K) => number,
      second?: (key: K) => number,
    ) => {
      if (!keys?.length) return;
      const times = Float64Array.from(keys, key => key.time ?? 0);
      const numbers = (value: (key: K) => number) => Float64Array.from(keys, value);
      curves.push(new Curve(target, times, numbers(first), second ? numbers(second) : null, heights(keys)));
      ends.push(times[times.length - 1]);
    };

    for (const [bone, tracks] of Object.entries(animation.bones ?? {})) {
      const i = this.bone(bone);
      const [turn, x, y, scaleX, scaleY] = this.bones[i].rest;
      add(i * PER_BONE + TURN, tracks.rotate, key => turn + (key.angle ?? 0));
      add(
        i * PER_BONE + PLACE,
        tracks.translate,
        key => x + (key.x ?? 0),
        key => y + (key.y ?? 0),
      );
      add(
        i * PER_BONE + SCALE,
        tracks.scale,
        key => scaleX * (key.x ?? 1),
        key => scaleY * (key.y ?? 1),
      );
    }

    const attachments: Animation['attachments'] = [];
    for (const [slotName, tracks] of Object.entries(animation.slots ?? {})) {
      const slot = this.knownSlot(slotName);
      add(this.bones.length * PER_BONE + slot, tracks.color, key => alphaOf(key.color));
      const keys = tracks.attachment;
      if (keys) attachments.push({ slot, times: keys.map(key => key.time ?? 0), names: keys.map(key => key.name) });
    }

    const drawOrder = animation.drawOrder ?? [];
    const orders = {
      times: drawOrder.map(key => key.time ?? 0),
      slots: drawOrder.map(key => (key.offsets ? this.reordered(key.offsets) : null)),
    };
    const events = (animation.events ?? []).map(event => ({
      time: event.time ?? 0,
      name: event.name,
      int: event.int ?? json.events?.[event.name]?.int ?? 0,
    }));
    for (const times of [orders.times, ...attachments.map(track => track.times)]) ends.push(times.at(-1) ?? 0);
    for (const event of events) ends.push(event.time);
    return { name, duration: Math.max(...ends), curves, events, attachments, orders };
  }

  /** Slots with an offset move; the others keep their order in the places left. */
  private reordered(moves: { slot: string; offset: number }[]): Uint16Array {
    const order = new Uint16Array(this.slots.length);
    const places = new Map(moves.map(move => [this.knownSlot(move.slot), move.offset]));
    const taken = new Set<number>();
    for (const [slot, offset] of places) {
      order[slot + offset] = slot;
      taken.add(slot + offset);
    }
    let place = 0;
    for (const slot of this.slots.keys()) {
      if (places.has(slot)) continue;
      while (taken.has(place)) place++;
      order[place++] = slot;
    }
    return order;
  }

  private knownSlot(name: string): number {
    return found(this.slotNumbers.get(name), 'slot', name, this.path);
  }
}

function found(number: number | undefined, kind: string, name: string, path: string): number {
  if (number === undefined) throw new Error(`${path} has no ${kind} "${name}"`);
  return number;
}

const alphaOf = (color?: string) => (color ? parseInt(color.slice(6, 8) || 'ff', 16) / 255 : 1);

/** The way to the next key as a cubic; a line is one, too. */
const heights = (keys: KeyJson[]): Float64Array =>
  Float64Array.from(
    keys.flatMap(({ curve = [1 / 3, 2 / 3] }) => (curve === 'stepped' ? [Number.NaN, Number.NaN] : curve)),
  );
