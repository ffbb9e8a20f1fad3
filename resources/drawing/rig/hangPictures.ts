import type { Picture } from '#drawing/Picture';
import { drawPass } from '#drawing/paint';
import type { RegionJson, SkeletonJson } from '#engine/skeleton/SkeletonJson';
import { inkBox } from './inkBox';
import type { Controls } from './Motion';
import type { Drawing, Rig } from './Rig';

/** "~leg" is the slot behind everything joined to the leg that holds only its outline. */
export const partOf = (slot: string) => slot.replace('~', '');

/** How many times smaller soft lights are painted than shown. */
const SOFT = 4;

/** Draws the parts of a rig, measures them and gives them their places on their bones. */
export function hangPictures<C extends Controls>(rig: Rig<C>, slots: string[]) {
  const pictures: Record<string, Picture> = {};
  /** Both arms are one drawing: what is drawn twice is one picture. */
  const paths = new Map<string, string>();
  const skins: Record<string, SkeletonJson['skins'][number]['attachments']> = { default: {} };
  for (const slot of slots) {
    const name = partOf(slot);
    const part = rig.parts[name];
    const half = slot !== name ? 'outline' : slots.includes(`~${slot}`) ? 'colour' : 'whole';
    const hang = (skin: string, picture: string, path: string, drawing: Drawing) => {
      const svg = drawPass(half, drawing);
      if (!paths.has(svg)) paths.set(svg, half === 'outline' ? `${path}~` : path);
      skins[skin] ??= {};
      skins[skin][slot] ??= {};
      skins[skin][slot][picture] = hungPicture(rig, paths.get(svg)!, svg, pictures, part.soft ? SOFT : 1);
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
  shrunk: number,
): RegionJson {
  const box = inkBox(svg);
  const mirror = faces === 'left' ? -1 : 1;
  const size = { width: round2(box.width * scale), height: round2(box.height * scale) };
  const painted = { width: size.width / shrunk, height: size.height / shrunk };
  pictures[path] = { ...painted, svg, box: [box.x, box.y, box.width, box.height], ...(density && { density }) };
  return {
    path,
    x: round2(mirror * (box.x + box.width / 2) * scale),
    y: round2(-(box.y + box.height / 2) * scale),
    ...size,
    ...(mirror < 0 && { scaleX: -1 }),
  };
}

const round2 = (value: number) => Math.round(value * 100) / 100 + 0;
