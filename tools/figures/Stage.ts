import path from 'node:path';
import type { Canvas, SKRSContext2D } from '@napi-rs/canvas';
import type { Figure } from '#drawing/Figure';
import type { Picture } from '#drawing/Picture';
import { Skeleton } from '#engine/skeleton/Skeleton';
import type { SkeletonPlayer } from '#engine/skeleton/SkeletonPlayer';
import { canvasOf } from '#tools/canvasOf';
import { drawingFonts } from '#tools/fonts/drawingFonts';
import type { ModuleRunner } from '#tools/moduleRunner.mjs';

export interface Spot {
  x: number;
  y: number;
  zoom: number;
  alpha?: number;
  /** Figures face right on our sheets, whichever way their data faces; this turns them round. */
  left?: boolean;
}

/** Draws figures on a canvas as the game shows them, for the sheets and films by which we look at our work. */
export class Stage {
  private readonly pictures = new Map<string, Picture>();
  private readonly images = new Map<string, Canvas>();
  private readonly mirrored = new Set<Skeleton>();

  private constructor(
    private readonly modules: ModuleRunner,
    private readonly fonts: string[],
  ) {}

  static async open(modules: ModuleRunner): Promise<Stage> {
    return new Stage(modules, await drawingFonts(path.resolve('build/cache')));
  }

  /** Builds a figure by its path below resources/spine, for example "Role/Hero/hero_1". */
  async figure(name: string): Promise<Skeleton> {
    const key = `spine/${name.replace(/^(.*\/)?spine\//, '').replace(/\.ts$/, '')}`;
    const { default: build } = await this.modules.import(path.resolve('resources', `${key}.ts`));
    const { skeleton: json, pictures } = (build as () => Figure)();
    for (const [part, picture] of Object.entries(pictures)) this.pictures.set(`${key}/${part}`, picture);
    const skeleton = new Skeleton(key, json);
    const regions = json.skins.flatMap(skin => Object.values(skin.attachments).flatMap(slot => Object.values(slot)));
    if (regions.some(region => region.scaleX === -1)) this.mirrored.add(skeleton);
    return skeleton;
  }

  /** Hangs a picture of another figure into a slot: "slot=figure:skin:picture". */
  async hang(player: SkeletonPlayer, wish: string): Promise<void> {
    const [slot, figure, skin, picture] = wish.split(/[=:]/);
    player.hang(slot, (await this.figure(figure)).region(skin, slot, picture));
  }

  draw(pen: SKRSContext2D, player: SkeletonPlayer, { x, y, zoom, alpha = 1, left = false }: Spot): void {
    const { skeleton, world } = player;
    const flip = this.mirrored.has(skeleton) !== left ? -zoom : zoom;
    for (const slot of player.order) {
      const region = player.region(slot);
      const visible = player.alpha(slot) * alpha;
      if (!region || visible <= 0) continue;
      const [a, b, c, d, atX, atY] = region.matrix;
      const [boneA, boneB, boneC, boneD, boneX, boneY] = world.subarray(skeleton.slots[slot].bone * 6);
      pen.setTransform(
        (boneA * a + boneC * b) * flip,
        -(boneB * a + boneD * b) * zoom,
        -(boneA * c + boneC * d) * flip,
        (boneB * c + boneD * d) * zoom,
        x + (boneA * atX + boneC * atY + boneX) * flip,
        y - (boneB * atX + boneD * atY + boneY) * zoom,
      );
      pen.globalAlpha = visible;
      pen.drawImage(this.image(region.picture), -0.5, -0.5, 1, 1);
    }
    pen.resetTransform();
    pen.globalAlpha = 1;
  }

  private image(key: string): Canvas {
    const before = this.images.get(key);
    if (before) return before;
    const picture = this.pictures.get(key);
    if (!picture) throw new Error(`no picture ${key}`);
    const canvas = canvasOf(picture, DENSITY, this.fonts);
    this.images.set(key, canvas);
    return canvas;
  }
}

const DENSITY = 1.5;

/** How high a figure stands at rest, in game units, judged by its highest bone and picture. */
export function heightOf(player: SkeletonPlayer): number {
  const { skeleton, world } = player;
  let top = 60;
  for (const slot of skeleton.slots.keys()) {
    const region = player.region(slot);
    if (!region || player.alpha(slot) === 0) continue;
    const [, , c, d, atX, atY] = region.matrix;
    const [, boneB, , boneD, , boneY] = world.subarray(skeleton.slots[slot].bone * 6);
    top = Math.max(top, boneB * atX + boneD * atY + boneY + Math.abs(boneB * c + boneD * d) / 2);
  }
  return top;
}
