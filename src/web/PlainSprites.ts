import { Container, Rectangle, Sprite, Texture } from 'pixi.js';
import type { View } from './view/View';

/** What the renderer draws by itself, without a game behind it: as many moving pictures as a view and all below it show. */
export class PlainSprites extends Container {
  constructor(like: View) {
    super();
    const copy = (view: View) => {
      for (const strip of view.strips) {
        for (let quad = strip.from; quad < strip.from + strip.count; quad++) this.addPicture(view, quad, strip.texture);
      }
      for (const child of view.children) copy(child as View);
    };
    copy(like);
  }

  /** Every picture goes on a little, turns and grows, as the parts of figures do. */
  move(frame: number): void {
    const turn = Math.sin(frame / 10) * 0.2;
    const size = 0.5 + Math.cos(frame / 15) * 0.05;
    for (const sprite of this.children) {
      sprite.position.set(sprite.x + turn, sprite.y);
      sprite.rotation = turn;
      sprite.scale.set(size);
    }
  }

  private addPicture(view: View, quad: number, { source }: Texture): void {
    const [, , left, bottom, , , , , , , right, top] = view.corners.subarray(quad * 16);
    const frame = new Rectangle(
      left * source.width,
      top * source.height,
      Math.max(1, (right - left) * source.width),
      Math.max(1, (bottom - top) * source.height),
    );
    const sprite = new Sprite(new Texture({ source, frame }));
    sprite.position.set((quad % 30) * 20 - 300, Math.floor(quad / 30) * 20 - 300);
    this.addChild(sprite);
  }
}
