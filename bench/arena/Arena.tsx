import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { Random } from '#engine/services/Random';
import { Fighter } from './Fighter';
import { Flash } from './Flash';
import { Shot } from './Shot';

/** The largest crowd that the game ever shows at once. */
export const CROWD = { fighters: 40, shots: 60, flashes: 20 };

/** After so many steps a run can be compared with others. */
export const COMPARED = 600;

/** Two bands fight without end: as much going on as in the game's worst moment, and the same for every run. */
export class Arena extends Component {
  readonly random = new Random(2027);
  readonly fighters: Fighter[] = [];
  /** What has happened, in its order. */
  readonly log: string[] = [];
  /** Set when the run can be compared: everything that happened, and where everybody stands, in one number. */
  digest: string | null = null;

  private flashes: Flash[] = [];
  private steps = 0;

  override attachTo(node: Node): void {
    super.attachTo(node);
    const add = <T extends Component>(made: Node, type: new () => T) => node.add(made).getComponent(type)!;
    for (let i = 0; i < CROWD.fighters; i++) this.fighters.push(add(Fighter.make(this, i), Fighter));
    for (let i = 0; i < CROWD.shots; i++) add(Shot.make(this, i), Shot);
    for (let i = 0; i < CROWD.flashes; i++) this.flashes.push(add(Flash.make(), Flash));
  }

  override update(): void {
    if (++this.steps === COMPARED) this.digest = digestOf([...this.log, ...this.places()]);
  }

  /** The one that was lit longest ago lights up again. */
  flash(x: number, y: number): void {
    const flash = this.flashes.shift()!;
    this.flashes.push(flash);
    flash.light(x, y);
  }

  private places(): string[] {
    return [...this.node.walk()].map(
      ({ name, x, y, angle }) => `${name} ${x.toFixed(4)} ${y.toFixed(4)} ${angle.toFixed(4)}`,
    );
  }
}

function digestOf(lines: string[]): string {
  let hash = 0x811c9dc5;
  for (const line of lines) {
    for (let i = 0; i < line.length; i++) hash = Math.imul(hash ^ line.charCodeAt(i), 0x01000193);
  }
  return `${lines.length}-${(hash >>> 0).toString(16)}`;
}

declare module '#engine/Node' {
  interface NamedComponents {
    Arena: Arena;
  }
}
