import type { AnimationJson, RegionJson, SkeletonJson } from '../../../src/engine/skeleton/SkeletonJson';
import type { Figure } from '../Figure';
import type { Picture } from '../Picture';
import { drawPass, round } from '../paint';
import { Bones, type Place } from './Bones';
import { type FittedKey, fitKeys } from './fitKeys';
import { inkBox } from './inkBox';
import type { Controls, Motion } from './Motion';
import { perform } from './perform';
import type { Drawing, Rig } from './Rig';

/** Turns a rig into what the game loads: every motion is played once and written down with few curved keys. */
export function buildFigure<C extends Controls>(rig: Rig<C>): Figure {
  const bones = new Bones(rig.bones);
  rig.solve(bones, rig.controls);
  const rest = bones.places;
  const slots = rig.order.split(/\s+/).filter(Boolean);
  const { skins, pictures } = hangPictures(rig, slots);
  const motions = Object.entries(rig.motions);
  const eventNames = motions.flatMap(([, motion]) => (motion.events ?? []).map(([, name]) => name));
  const mirror = rig.faces === 'left' ? -1 : 1;
  const skeleton: SkeletonJson = {
    bones: bones.names.map((name, i) => {
      const { turn, x, y, scaleX, scaleY } = rest[i];
      const parent = rig.bones[name][0];
      return {
        name,
        ...(parent !== null && { parent }),
        ...unusual(
          { x: round2(mirror * x * rig.scale), y: round2(-y * rig.scale), rotation: round2(-mirror * turn) },
          0,
        ),
        ...unusual({ scaleX: round(scaleX), scaleY: round(scaleY) }, 1),
      };
    }),
    slots: slots.map(name => {
      const { bone, show, alpha } = rig.parts[plain(name)];
      return {
        name,
        bone,
        ...(show !== null && { attachment: show }),
        ...(alpha !== undefined && { color: white(alpha) }),
      };
    }),
    skins,
    events: Object.fromEntries([...new Set(eventNames)].map(name => [name, {}])),
    animations: Object.fromEntries(
      motions.map(([name, motion]) => [name, animation(rig, motion, rest, slots, bones.pinned)]),
    ),
  };
  return { skeleton, pictures };
}

/** "~leg" is the slot behind everything joined to the leg that holds only its outline. */
const plain = (slot: string) => slot.replace('~', '');
const round2 = (value: number) => Math.round(value * 100) / 100 + 0;
const white = (alpha: number) =>
  `ffffff${Math.round(alpha * 255)
    .toString(16)
    .padStart(2, '0')}`;
const unusual = (values: Record<string, number>, usual: number) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== usual));

/** Measures every drawing and gives it its place on its bone. */
function hangPictures<C extends Controls>(rig: Rig<C>, slots: string[]) {
  for (const name of Object.keys(rig.parts)) {
    if (!slots.includes(name)) throw new Error(`"${name}" has no place in the order`);
  }
  const pictures: Record<string, Picture> = {};
  /** Both arms are one drawing: what is drawn twice is one picture. */
  const paths = new Map<string, string>();
  const skins: Record<string, SkeletonJson['skins'][number]['attachments']> = { default: {} };
  for (const slot of slots) {
    const name = plain(slot);
    const part = rig.parts[name];
    if (!part) throw new Error(`no part "${name}"`);
    const half = slot !== name ? 'outline' : slots.includes(`~${slot}`) ? 'colour' : 'whole';
    const hang = (skin: string, picture: string, path: string, drawing: Drawing) => {
      const svg = drawPass(half, drawing);
      skins[skin] ??= {};
      skins[skin][slot] ??= {};
      if (!paths.has(svg)) paths.set(svg, path + (half === 'outline' ? '~' : ''));
      skins[skin][slot][picture] = hungPicture(rig, paths.get(svg)!, svg, pictures);
    };
    for (const [picture, drawing] of Object.entries(part.pictures)) {
      hang(part.skin ?? 'default', picture, picture === 'is' ? name : `${name}-${picture}`, drawing);
    }
    for (const [skin, drawing] of Object.entries(part.skins ?? {})) {
      hang(skin, part.show ?? 'is', `${name}-${skin}`, drawing);
    }
  }
  return { skins: Object.entries(skins).map(([name, attachments]) => ({ name, attachments })), pictures };
}

function hungPicture<C extends Controls>(
  { scale, faces, density }: Rig<C>,
  path: string,
  svg: string,
  pictures: Record<string, Picture>,
): RegionJson {
  const box = inkBox(svg);
  const mirror = faces === 'left' ? -1 : 1;
  const size = { width: round2(box.width * scale), height: round2(box.height * scale) };
  pictures[path] = { ...size, svg, box: [box.x, box.y, box.width, box.height], ...(density && { density }) };
  return {
    path,
    x: round2(mirror * (box.x + box.width / 2) * scale),
    y: round2(-(box.y + box.height / 2) * scale),
    ...size,
    ...(mirror < 0 && { scaleX: -1 }),
  };
}

function animation<C extends Controls>(
  rig: Rig<C>,
  motion: Motion<C>,
  rest: Place[],
  slots: string[],
  pinned: Set<string>,
): AnimationJson {
  const frames = perform(rig, motion);
  const seconds = (ms: number) => round(ms / 1000);
  const time = (key: FittedKey) => seconds((motion.ms * key.at) / (frames.length - 1));
  const mirror = rig.faces === 'left' ? -1 : 1;
  const bones: NonNullable<AnimationJson['bones']> = {};
  Object.keys(rig.bones).forEach((name, bone) => {
    const { turn, x, y, scaleX, scaleY } = rest[bone];
    const keys = (slack: number, values: (place: Place) => number[], flips = false) =>
      fitKeys(
        frames.map(frame => values(frame[bone])),
        slack,
        flips,
      );
    // what only follows may be less exact: degrees and game units
    const slack = rig.springs?.[name] || pinned.has(name) ? 1.2 : 0.4;
    const rotate = keys(slack, place => [-mirror * (place.turn - turn)]);
    const translate = keys(slack, place => [mirror * rig.scale * (place.x - x), -rig.scale * (place.y - y)]);
    const scale = keys(0.004, place => [place.scaleX / scaleX, place.scaleY / scaleY], true);
    const tracks: (typeof bones)[string] = {};
    if (moves(rotate, 0)) {
      tracks.rotate = rotate.map(key => ({ time: time(key), angle: round1(key.values[0]), ...key.curve }));
    }
    const both = (key: FittedKey, rounded: (value: number) => number) => ({
      time: time(key),
      x: rounded(key.values[0]),
      y: rounded(key.values[1]),
      ...key.curve,
    });
    if (moves(translate, 0)) tracks.translate = translate.map(key => both(key, round1));
    if (moves(scale, 1)) tracks.scale = scale.map(key => both(key, round));
    if (Object.keys(tracks).length) bones[name] = tracks;
  });
  // the length of an animation is that of its longest track
  const [root] = Object.keys(rig.bones);
  bones[root] ??= {};
  bones[root].rotate ??= [{ time: 0 }, { time: seconds(motion.ms) }];

  const pictures = slotTracks(rig, motion, seconds);
  const drawOrder = (motion.order ?? []).map(([ms, moved, behind]) => ({
    time: seconds(ms),
    ...(moved && { offsets: offsets(slots, moved, behind) }),
  }));
  const events = [...(motion.events ?? [])]
    .sort(([a], [b]) => a - b)
    .map(([ms, name, int]) => ({ time: seconds(ms), name, ...(int !== undefined && { int }) }));
  return {
    bones,
    ...(Object.keys(pictures).length && { slots: pictures }),
    ...(drawOrder.length && { drawOrder }),
    ...(events.length && { events }),
  };
}

const round1 = (value: number) => Math.round(value * 10) / 10 + 0;
const moves = (keys: FittedKey[], usual: number) =>
  keys.some(key => key.values.some(value => Math.abs(value - usual) > 5e-3));

/** What slots show and how visible they are. */
function slotTracks<C extends Controls>(
  { parts }: Rig<C>,
  { show = {}, fade = {} }: Motion<C>,
  seconds: (ms: number) => number,
): NonNullable<AnimationJson['slots']> {
  const tracks: NonNullable<AnimationJson['slots']> = {};
  for (const slot of new Set([...Object.keys(show), ...Object.keys(fade)])) {
    const part = parts[slot];
    if (!part) throw new Error(`no slot "${slot}"`);
    tracks[slot] = {};
    const shown = show[slot]?.map(([ms, name]) => ({ time: seconds(ms), name }));
    for (const { name } of shown ?? []) {
      if (name !== null && !(name in part.pictures) && !part.skins)
        throw new Error(`no picture "${name}" for "${slot}"`);
    }
    if (shown) tracks[slot].attachment = shown;
    if (fade[slot]) tracks[slot].color = fade[slot].map(([ms, alpha]) => ({ time: seconds(ms), color: white(alpha) }));
  }
  return tracks;
}

/** How far slots move in the order when some are drawn right behind another one; outlines go with their parts. */
function offsets(slots: string[], names: string, behind = ''): { slot: string; offset: number }[] {
  const moved = names.split(' ').flatMap(name => (slots.includes(`~${name}`) ? [`~${name}`, name] : [name]));
  const others = slots.filter(slot => !moved.includes(slot));
  const at = others.indexOf(behind);
  if (at < 0 || others.length + moved.length !== slots.length) throw new Error(`no slots "${names}" or "${behind}"`);
  const order = [...others.slice(0, at), ...moved, ...others.slice(at)];
  return moved.map(slot => ({ slot, offset: order.indexOf(slot) - slots.indexOf(slot) }));
}
