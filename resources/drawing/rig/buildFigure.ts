import type { Figure } from '#drawing/Figure';
import { round } from '#drawing/paint';
import type { AnimationJson, SkeletonJson } from '#engine/skeleton/SkeletonJson';
import { Bones } from './Bones';
import { boneTracks } from './boneTracks';
import { hangPictures, partOf } from './hangPictures';
import type { Controls, Motion } from './Motion';
import type { Rig } from './Rig';

/** Turns a rig into what the game loads. */
export function buildFigure<C extends Controls>(rig: Rig<C>): Figure {
  const slots = rig.order.split(/\s+/).filter(Boolean);
  for (const name of Object.keys(rig.parts)) {
    if (!slots.includes(name)) throw new Error(`"${name}" has no place in the order`);
  }
  for (const slot of slots) if (!rig.parts[partOf(slot)]) throw new Error(`no part "${slot}"`);

  const { skins, pictures } = hangPictures(rig, slots);
  const motions = Object.entries(rig.motions);
  const events = motions.flatMap(([, motion]) => (motion.events ?? []).map(([, name]) => name));
  const skeleton: SkeletonJson = {
    bones: restingBones(rig),
    slots: slots.map(name => {
      const { bone, show, alpha = 1 } = rig.parts[partOf(name)];
      return { name, bone, ...(show !== null && { attachment: show }), ...(alpha !== 1 && { color: white(alpha) }) };
    }),
    skins,
    events: Object.fromEntries([...new Set(events)].map(name => [name, {}])),
    animations: Object.fromEntries(motions.map(([name, motion]) => [name, animation(rig, motion, slots)])),
  };
  return { skeleton, pictures };
}

function restingBones<C extends Controls>(rig: Rig<C>): SkeletonJson['bones'] {
  const bones = new Bones(rig.bones);
  rig.solve(bones, rig.controls);
  const mirror = rig.faces === 'left' ? -1 : 1;
  return bones.names.map((name, i) => {
    const { turn, x, y, scaleX, scaleY } = bones.places[i];
    const parent = rig.bones[name][0];
    return {
      name,
      ...(parent !== null && { parent }),
      ...unusual({ x: mirror * x * rig.scale, y: -y * rig.scale, rotation: -mirror * turn }, 0),
      ...unusual({ scaleX, scaleY }, 1),
    };
  });
}

const unusual = (values: Record<string, number>, usual: number) =>
  Object.fromEntries(
    Object.entries(values)
      .map(([name, value]) => [name, round(value)])
      .filter(([, value]) => value !== usual && !Object.is(value, -0)),
  );

const white = (alpha: number) =>
  `ffffff${Math.round(alpha * 255)
    .toString(16)
    .padStart(2, '0')}`;
const seconds = (ms: number) => round(ms / 1000);

function animation<C extends Controls>(rig: Rig<C>, motion: Motion<C>, slots: string[]): AnimationJson {
  const pictures = slotTracks(rig, motion);
  const drawOrder = (motion.order ?? []).map(([ms, moved, behind]) => ({
    time: seconds(ms),
    ...(moved && { offsets: offsets(slots, moved, behind) }),
  }));
  const events = [...(motion.events ?? [])]
    .sort(([a], [b]) => a - b)
    .map(([ms, name, int]) => ({ time: seconds(ms), name, ...(int !== undefined && { int }) }));
  return {
    bones: boneTracks(rig, motion),
    ...(Object.keys(pictures).length && { slots: pictures }),
    ...(drawOrder.length && { drawOrder }),
    ...(events.length && { events }),
  };
}

/** What slots show and how visible they are. */
function slotTracks<C extends Controls>({ parts }: Rig<C>, { show = {}, fade = {} }: Motion<C>) {
  const tracks: NonNullable<AnimationJson['slots']> = {};
  for (const slot of new Set([...Object.keys(show), ...Object.keys(fade)])) {
    const part = parts[slot];
    if (!part) throw new Error(`no slot "${slot}"`);
    tracks[slot] = {};
    for (const [, name] of show[slot] ?? []) {
      const known = name === null || name in part.pictures || part.skins;
      if (!known) throw new Error(`no picture "${name}" for "${slot}"`);
    }
    if (show[slot]) tracks[slot].attachment = show[slot].map(([ms, name]) => ({ time: seconds(ms), name }));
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
