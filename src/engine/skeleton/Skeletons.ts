import { each } from '#engine/each';
import type { Puppet } from './Puppet';

/** All puppets on stage; moves them on once a step. Events and ends of animations are told from here. */
export class Skeletons {
  private puppets: Puppet[] = [];

  add(puppet: Puppet): void {
    if (!this.puppets.includes(puppet)) this.puppets.push(puppet);
  }

  advance(dt: number): void {
    each([...this.puppets], puppet => puppet.isRunning && puppet.advance(dt));
    this.puppets = this.puppets.filter(puppet => puppet.isRunning);
  }
}
