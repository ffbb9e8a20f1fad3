import { Component } from '#engine/Component';
import { Node } from '#engine/Node';

/** One of the steps in which a statue shows its worth: hidden first, then a rise or none. */
export class StatueItem extends Component.links({ question: Node, right: Node, wrong: Node }) {
  Init(): void {
    this.show(this.question);
  }

  ShowResult(isRise: boolean): void {
    this.show(isRise ? this.right : this.wrong);
  }

  private show(sign: Node): void {
    for (const other of [this.question, this.right, this.wrong]) other.active = other === sign;
  }
}
