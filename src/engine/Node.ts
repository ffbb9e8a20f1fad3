import type { Component } from './Component';
import { Matrix } from './Matrix';
import { removeFrom } from './removeFrom';
import type { Tree } from './Tree';
import type { TouchListener } from './touch/Touches';

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** What of a node changed since the screen was last drawn. */
export const Changed = { Place: 1, Look: 2, Children: 4, Everything: 7 } as const;

/** What `getComponent` is asked for: it finds subclasses, too. */
export type ComponentClass<T extends Component> = abstract new (...args: any[]) => T;

/** Classes that can be asked for by name; `src/named.ts` adds those of the game. */
export interface NamedComponents {
  Component: Component;
}

/**
 * A place in the tree: it has a position, a size, children and components, and nothing else happens in it.
 * x grows to the right, y upwards, angles in degrees counter-clockwise. The origin is the node's anchor point; children
 * are placed relative to it. Positions handed out are copies.
 */
export class Node {
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  parent: Node | null = null;
  /** The running tree, while the node is part of it. */
  tree: Tree | null = null;
  /** Names under which components of nodes above look for this one; see `Component.links`. */
  link = '';
  /** Bits of `Changed`, cleared by whoever draws. */
  changes: number = Changed.Everything;
  /** The listener list of this node, kept by `Touches`. */
  touchListeners: TouchListener[] | null = null;
  /** Set by masks: what is cut off at the node's edges can't be touched there. */
  clipsTouches = false;

  private destroyed = false;
  private shown = true;
  private _x = 0;
  private _y = 0;
  private _scaleX = 1;
  private _scaleY = 1;
  private _angle = 0;
  private _width = 0;
  private _height = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;
  private _opacity = 255;
  private _tint = 0xffffff;
  private _grey = false;
  private _priority = 0;
  private readonly matrix = new Matrix();
  private matrixStale = true;

  constructor(public name = '') {}

  // ---- place -------------------------------------------------------------------------------------------------------

  get x(): number {
    return this._x;
  }
  set x(value: number) {
    if (value === this._x) return;
    this._x = value;
    this.moved();
  }

  get y(): number {
    return this._y;
  }
  set y(value: number) {
    if (value === this._y) return;
    this._y = value;
    this.moved();
  }

  get position(): Point {
    return { x: this._x, y: this._y };
  }
  set position({ x, y }: Point) {
    this.x = x;
    this.y = y;
  }

  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(value: number) {
    if (value === this._scaleX) return;
    this._scaleX = value;
    this.moved();
  }

  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(value: number) {
    if (value === this._scaleY) return;
    this._scaleY = value;
    this.moved();
  }

  get scale(): Point {
    return { x: this._scaleX, y: this._scaleY };
  }
  /** One number scales both axes; a negative x mirrors the node. */
  set scale(value: Point | number) {
    this.scaleX = typeof value === 'number' ? value : value.x;
    this.scaleY = typeof value === 'number' ? value : value.y;
  }

  get angle(): number {
    return this._angle;
  }
  set angle(value: number) {
    if (value === this._angle) return;
    this._angle = value;
    this.moved();
  }

  get width(): number {
    return this._width;
  }
  set width(value: number) {
    if (value === this._width) return;
    this._width = value;
    this.resized();
  }

  get height(): number {
    return this._height;
  }
  set height(value: number) {
    if (value === this._height) return;
    this._height = value;
    this.resized();
  }

  get size(): Size {
    return { width: this._width, height: this._height };
  }
  set size({ width, height }: Size) {
    this.width = width;
    this.height = height;
  }

  /** Where the origin lies in the node's own box: 0, 0 is the lower left corner. */
  get anchor(): Point {
    return { x: this._anchorX, y: this._anchorY };
  }
  set anchor({ x, y }: Point) {
    this._anchorX = x;
    this._anchorY = y;
    this.mark(Changed.Look);
  }

  get worldPosition(): Point {
    const { tx, ty } = this.worldMatrix;
    return { x: tx, y: ty };
  }
  set worldPosition(point: Point) {
    this.position = this.parent ? this.parent.toLocal(point) : point;
  }

  /** The middle of the node's box in the world, wherever its origin lies. */
  get middle(): Point {
    return this.toWorld({ x: (0.5 - this._anchorX) * this._width, y: (0.5 - this._anchorY) * this._height });
  }

  /** From this node's space into the world; read only. */
  get worldMatrix(): Matrix {
    if (this.matrixStale) {
      this.matrixStale = false;
      this.matrix.place(this._x, this._y, this._scaleX, this._scaleY, this._angle);
      if (this.parent) this.matrix.prepend(this.parent.worldMatrix);
    }
    return this.matrix;
  }

  toWorld(point: Point): Point {
    return this.worldMatrix.apply(point);
  }

  toLocal(point: Point): Point {
    return this.worldMatrix.applyInverse(point);
  }

  /** Whether a point of the world lies in the node's box. What has not yet grown from nothing has none. */
  contains(point: Point): boolean {
    if (this.worldMatrix.area === 0) return false;
    const { x, y } = this.toLocal(point);
    const left = -this._anchorX * this._width;
    const bottom = -this._anchorY * this._height;
    return x >= left && x <= left + this._width && y >= bottom && y <= bottom + this._height;
  }

  // ---- look --------------------------------------------------------------------------------------------------------

  /** 0 to 255, multiplied down the tree. */
  get opacity(): number {
    return this._opacity;
  }
  set opacity(value: number) {
    if (value === this._opacity) return;
    this._opacity = value;
    this.mark(Changed.Place);
  }

  /** A colour that everything below is multiplied with, 0xrrggbb. */
  get tint(): number {
    return this._tint;
  }
  set tint(value: number) {
    if (value === this._tint) return;
    this._tint = value;
    this.mark(Changed.Place);
  }

  /** Drawn without colour, with everything below it: sold out, locked, not affordable. */
  get grey(): boolean {
    return this._grey;
  }
  set grey(value: boolean) {
    if (value === this._grey) return;
    this._grey = value;
    this.mark(Changed.Place);
  }

  /** Siblings are drawn in the order of their priority, then of their place in the list. */
  get priority(): number {
    return this._priority;
  }
  set priority(value: number) {
    if (value === this._priority) return;
    this._priority = value;
    this.parent?.mark(Changed.Children);
  }

  /** Tells whoever draws that something is new. */
  mark(what: number): void {
    if (this.changes === 0) this.tree?.changed?.push(this);
    this.changes |= what;
  }

  // ---- the tree ----------------------------------------------------------------------------------------------------

  /** Whether the node itself is switched on; it is seen only when all above it are, too. */
  get active(): boolean {
    return this.shown;
  }
  set active(value: boolean) {
    if (value === this.shown) return;
    this.shown = value;
    this.mark(Changed.Place);
    if (this.parent) this.tree?.rearranged.add(this.parent);
    if (this.tree && (this.parent ? this.parent.activeInTree : true)) this.tree.switched(this, value);
  }

  get activeInTree(): boolean {
    for (let node: Node | null = this; node; node = node.parent) {
      if (!node.shown) return false;
      if (!node.parent) return node.tree?.root === node;
    }
    return false;
  }

  /** False once the node is destroyed or about to be. */
  get isValid(): boolean {
    return !this.destroyed;
  }

  get index(): number {
    return this.parent ? this.parent.children.indexOf(this) : 0;
  }
  set index(value: number) {
    const siblings = this.parent?.children;
    if (!siblings) return;
    removeFrom(siblings, this);
    siblings.splice(value < 0 ? siblings.length : value, 0, this);
    this.parent!.mark(Changed.Children);
  }

  /** Puts a node under this one, on top of its new siblings or at a given place (0 is behind all others). */
  add<N extends Node>(child: N, index = -1): N {
    if (child.destroyed) throw new Error(`"${child.name}" is destroyed and can't be added to "${this.name}"`);
    if (child.parent === this) {
      child.index = index;
      return child;
    }
    child.detach();
    child.parent = this;
    this.children.splice(index < 0 ? this.children.length : index, 0, child);
    child.spoilMatrix();
    this.mark(Changed.Children);
    this.tree?.rearranged.add(this);
    this.tree?.entered(child);
    return child;
  }

  /** Takes the node out of the tree; it keeps everything and can be added again. */
  detach(): void {
    const { parent } = this;
    if (!parent) return;
    const { tree } = this;
    if (tree && this.activeInTree) tree.switched(this, false);
    if (this.parent !== parent) return; // a component moved it on while it was being switched off
    removeFrom(parent.children, this);
    parent.mark(Changed.Children);
    tree?.rearranged.add(parent);
    this.parent = null;
    tree?.left(this);
    this.spoilMatrix();
  }

  /** Moves the node under another one without moving it on the screen. */
  moveTo(parent: Node, index = -1): void {
    const place = this.worldPosition;
    parent.add(this, index);
    this.worldPosition = place;
  }

  /** Ends the node and everything below it: callbacks run now, it leaves the tree at the end of the step. */
  destroy(): void {
    if (this.destroyed) return;
    const { tree } = this;
    if (tree && this.activeInTree) tree.switched(this, false);
    this.end();
    if (tree) tree.remains.push(this);
    else this.detach();
  }

  destroyChildren(): void {
    for (const child of [...this.children]) child.destroy();
  }

  find(path: string): Node | null {
    let node: Node | undefined = this;
    for (const name of path.split('/')) node = node?.children.find(child => child.name === name);
    return node ?? null;
  }

  /** This node and all below it, parents first, in drawing order of the list. */
  *walk(): Generator<Node> {
    yield this;
    for (const child of this.children) yield* child.walk();
  }

  // ---- components --------------------------------------------------------------------------------------------------

  addComponent<T extends Component>(component: (new () => T) | T): T {
    const added = typeof component === 'function' ? new component() : component;
    added.attachTo(this);
    this.components.push(added);
    if (this.activeInTree) this.tree!.switched(this, true);
    return added;
  }

  getComponent<T extends Component>(wanted: ComponentClass<T>): T | null;
  getComponent<N extends keyof NamedComponents>(wanted: N): NamedComponents[N];
  getComponent(wanted: string | ComponentClass<Component>): Component | null {
    for (const component of this.components) if (is(component, wanted)) return component;
    return null;
  }

  getComponents<T extends Component>(wanted: ComponentClass<T>): T[] {
    return this.components.filter(component => component instanceof wanted) as T[];
  }

  /** The first one in this node or below it. */
  getComponentInChildren<T extends Component>(wanted: ComponentClass<T>): T | null;
  getComponentInChildren<N extends keyof NamedComponents>(wanted: N): NamedComponents[N];
  getComponentInChildren(wanted: any): Component | null {
    for (const node of this.walk()) {
      const found = node.getComponent(wanted);
      if (found) return found as Component;
    }
    return null;
  }

  getComponentsInChildren<T extends Component>(wanted: ComponentClass<T>): T[] {
    return [...this.walk()].flatMap(node => node.getComponents(wanted));
  }

  // ---- private steps -----------------------------------------------------------------------------------------------

  private moved(): void {
    this.spoilMatrix();
    this.mark(Changed.Place);
  }

  private resized(): void {
    this.mark(Changed.Look);
    this.tree?.resized.add(this);
  }

  private spoilMatrix(): void {
    if (this.matrixStale) return;
    this.matrixStale = true;
    for (const child of this.children) child.spoilMatrix();
  }

  private end(): void {
    this.destroyed = true;
    for (const component of [...this.components]) component.finish();
    for (const child of this.children) if (!child.destroyed) child.end();
  }
}

function is(component: Component, wanted: string | ComponentClass<Component>): boolean {
  if (typeof wanted !== 'string') return component instanceof wanted;
  for (let type = component.constructor; type?.name; type = Object.getPrototypeOf(type)) {
    if (type.name === wanted) return true;
  }
  return false;
}
