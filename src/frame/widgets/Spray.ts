import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Sprite } from '#engine/visuals/Sprite';

/** Units a second by which pieces fall faster and faster. */
const GRAVITY = 1500;

/** Throws small things up into the air: out of a chest, or off a wall. They turn, fall and fade. */
export class Spray extends Component {
  /** What flies, by turns. */
  pictures: readonly string[] = [];
  pieces = 9;
  /** Width and height of a piece. */
  across = 68;
  /** Units a second upwards at the start, and to the sides at most. */
  up = 760;
  aside = 420;
  seconds = 0.95;

  burst(): void {
    // To all sides alike, however few they are.
    for (let i = 0; i < this.pieces; i++) {
      this.throw(this.pictures[i % this.pictures.length], (2 * (i + Math.random())) / this.pieces - 1);
    }
  }

  private throw(picture: string, side: number): void {
    const { seconds, across } = this;
    const piece = this.node.add(new Node('piece'));
    const sprite = piece.addComponent(Sprite);
    sprite.picture = picture;
    piece.size = { width: across, height: across };
    const up = this.up * (0.7 + 0.3 * Math.random());
    const aside = this.aside * side;
    const spin = 500 * (Math.random() - 0.5);
    const fly = (part: number) => {
      const time = part * seconds;
      piece.position = { x: aside * time, y: up * time - (GRAVITY * time * time) / 2 };
      piece.angle = spin * time;
      piece.scale = Math.min(1, 0.3 + part * 4);
      piece.opacity = 255 * Math.min(1, 3 * (1 - part));
    };
    fly(0);
    tween(piece)
      .to(seconds, {}, { onUpdate: fly })
      .call(() => piece.destroy())
      .start();
  }
}
