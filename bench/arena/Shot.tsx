/*
 * Moves one projectile in a straight line until it touches something or leaves the field, then
 * sends it off again from a fighter of its side. The arena must have its fighters before the first
 * shot loads, because fly() picks one of them at once.
 */
import { kit } from '#blocks/kit';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { CircleSensor } from '#engine/sensors/CircleSensor';
import { Sprite } from '#engine/visuals/Sprite';
import type { Arena } from './Arena';
import { Fighter } from './Fighter';

const SPEED = 420;

/** Flies across the arena, hurts whom it meets, and starts again from one of its own side. */
export class Shot extends Component {
  arena!: Arena;
  side: 1 | -1 = 1;
  private direction = 0;

  static make(arena: Arena, i: number): Node {
    const side = i % 2 === 0 ? 1 : -1;
    const group = side === 1 ? 'HERO' : 'All';
    return (
      <Sprite
        name={`shot${i}`}
        picture={`${kit}star_on`}
        glow={i % 3 === 0}
        with={[
          [Shot, { arena, side }],
          [CircleSensor, { radius: 12, group }],
        ]}
      />
    );
  }

  override onLoad(): void {
    this.getComponent(CircleSensor)!.onBegin = (_, other) => {
      other.node.getComponent(Fighter)?.hurt(this.node.name);
      // It starts over even when the other node has no Fighter, or one who is already falling and
      // takes no harm.
      this.fly();
    };
    this.fly();
  }

  override update(dt: number): void {
    const { node, direction } = this;
    node.x += Math.cos(direction) * SPEED * dt;
    node.y += Math.sin(direction) * SPEED * dt;
    node.angle += 360 * dt;
    // The field reaches from -420 to 420 in x and from -700 to 300 in y.
    if (Math.abs(node.x) > 420 || Math.abs(node.y + 200) > 500) this.fly();
  }

  private fly(): void {
    const { fighters, random } = this.arena;
    const own = fighters.filter(fighter => fighter.side === this.side);
    const { x, y } = own[random.getRandomInt(0, own.length)].node;
    this.node.position = { x, y: y + 110 };
    // Up to 0.6 radians, about 34 degrees, off the level line; adding π turns side -1 to the left.
    this.direction = random.getRandomFloat(-0.6, 0.6) + (this.side === 1 ? 0 : Math.PI);
  }
}
