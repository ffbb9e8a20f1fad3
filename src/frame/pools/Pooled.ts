import { Component } from '#engine/Component';

/** Marks a node that belongs to the effect pool, and where. */
export class Pooled extends Component {
  path = '';
  /** In the game, not waiting in the pool. */
  out = false;
}
