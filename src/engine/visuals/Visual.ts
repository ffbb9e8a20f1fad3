import { Component } from '../Component';
import { Changed } from '../Node';

/** Something that is seen: whoever draws looks at its fields whenever its node is marked. One visual a node. */
export abstract class Visual extends Component {
  protected redraw(): void {
    this.node?.mark(Changed.Look);
  }
}
