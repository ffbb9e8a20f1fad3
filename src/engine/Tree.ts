import { Component } from './Component';
import { each } from './each';
import { Node } from './Node';

/** Components that have a method of their own for something done every step, in the order in which they were switched on. */
class Rota {
  private readonly members = new Set<Component>();

  constructor(private readonly method: 'update' | 'lateUpdate') {}

  add(component: Component): void {
    if (component[this.method] === Component.prototype[this.method]) return;
    this.members.delete(component);
    this.members.add(component);
  }

  /** Whoever joins meanwhile waits for the next step; whoever has not started is passed over. */
  run(dt: number): void {
    each([...this.members], member => {
      if (!member.isRunning) this.members.delete(member);
      else if (member.hasStarted) member[this.method](dt);
    });
  }
}

/** The nodes that are on stage, and the callbacks that their components are owed. */
export class Tree {
  readonly root: Node;
  /** Nodes that look different since they were last drawn; only kept while somebody draws. */
  changed: Node[] | null = null;
  /** Nodes whose size changed in this step, and nodes whose children came, went or changed places; see `settle`. */
  readonly resized = new Set<Node>();
  readonly rearranged = new Set<Node>();
  /** Destroyed nodes, taken out at the end of the step. */
  readonly remains: Node[] = [];

  private readonly updates = new Rota('update');
  private readonly lateUpdates = new Rota('lateUpdate');
  private newcomers: Component[] = [];

  constructor() {
    this.root = new Node('root');
    this.root.tree = this;
  }

  /** `start` of components that were switched on since the last step. */
  startNewcomers(): void {
    const { newcomers } = this;
    this.newcomers = [];
    each(newcomers, component => component.begin());
  }

  update(dt: number): void {
    this.updates.run(dt);
  }

  lateUpdate(dt: number): void {
    this.lateUpdates.run(dt);
  }

  clearRemains(): void {
    for (const node of this.remains.splice(0)) node.detach();
  }

  // ---- told by nodes and components --------------------------------------------------------------------------------

  entered(node: Node): void {
    this.adopt(node);
    if (node.activeInTree) this.switched(node, true);
  }

  left(node: Node): void {
    node.tree = null;
    for (const child of node.children) this.left(child);
  }

  /** A part of the tree was switched on or off: everybody is loaded before anybody is enabled, parents first. */
  switched(node: Node, on: boolean): void {
    const concerned = this.componentsBelow(node);
    if (!on) {
      each(concerned, component => component.sleep());
      return;
    }
    const onStage = (component: Component) => component.enabled && component.node.activeInTree;
    each(concerned, component => onStage(component) && component.load());
    each(concerned, component => onStage(component) && component.wake());
  }

  woke(component: Component): void {
    if (!component.hasStarted) this.newcomers.push(component);
    this.updates.add(component);
    this.lateUpdates.add(component);
  }

  private adopt(node: Node): void {
    node.tree = this;
    // What changed while the node was away was told to nobody.
    if (node.changes !== 0) this.changed?.push(node);
    for (const child of node.children) this.adopt(child);
  }

  private componentsBelow(node: Node, found: Component[] = []): Component[] {
    found.push(...node.components);
    for (const child of node.children) if (child.active) this.componentsBelow(child, found);
    return found;
  }
}
