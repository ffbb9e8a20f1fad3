import { Component } from './Component';
import { Align, type Edges } from './controls/Align';
import { fill } from './fill';
import { Node } from './Node';

/**
 * What prefabs are written in: `<Label link="title" text="..." y={150} />` makes a node with that component, a capitalised
 * function is a building block, `<node>` is a bare node. Nothing is rendered by this; it only builds the tree once.
 */
export interface NodeProps {
  name?: string;
  x?: number;
  y?: number;
  /** Width and height. */
  size?: readonly [width: number, height: number];
  width?: number;
  height?: number;
  anchor?: readonly [x: number, y: number];
  scale?: number | readonly [x: number, y: number];
  angle?: number;
  opacity?: number;
  tint?: number;
  grey?: boolean;
  active?: boolean;
  priority?: number;
  /** Keeps the node at edges of its parent. */
  edges?: Edges;
  /** The names under which components above find this one, separated by blanks. */
  link?: string;
  /** More components; one with settings is a pair: `with={[Monster, { speed: 3 }]}`; several are a list of such. */
  with?: With;
  children?: Child;
}

type AnyComponent = new () => Component;
type Setting = AnyComponent | readonly [AnyComponent, object];
export type With = Setting | readonly Setting[];
export type Child = Node | null | undefined | false | '' | readonly Child[];

/** Fields of a component that a prefab may set. */
type Settings<C> = {
  [K in keyof C as K extends keyof Component ? never : C[K] extends (...args: any[]) => any ? never : K]?: C[K];
};

const FRAGMENT = Symbol('fragment');
export const Fragment = FRAGMENT as unknown as (props: { children?: Child }) => Node;

export function jsx(type: unknown, props: Record<string, any>): Node {
  if (type === FRAGMENT) return props.children;
  if (typeof type === 'function' && !(type.prototype instanceof Component)) return type(props);
  const { name, children, with: more, ...rest } = props;
  const main = typeof type === 'function' ? (type as AnyComponent) : null;
  const node = new Node(name ?? props.link?.split(' ')[0] ?? main?.name ?? 'node');
  const settings = setUp(node, rest);
  const components = (main ? [[main, settings] as const] : []).concat(listOf(more) as []);
  const added = components.map(([part, values]) => [node.addComponent(part), values] as const);
  addAll(node, children);
  for (const [component, values] of added) {
    component.fillLinks();
    fill(component, values);
  }
  return node;
}
export const jsxs = jsx;
export const jsxDEV = jsx;

/** Gives the node what is the node's and answers the rest, which is the component's. */
function setUp(node: Node, props: Record<string, any>): object {
  const { size, anchor, scale, edges, link, ...rest } = props;
  if (size) node.size = { width: size[0], height: size[1] };
  if (anchor) node.anchor = { x: anchor[0], y: anchor[1] };
  if (scale !== undefined) node.scale = typeof scale === 'number' ? scale : { x: scale[0], y: scale[1] };
  if (link) node.link = link;
  if (edges) node.addComponent(Align).edges = edges;
  const own: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(rest)) {
    if (value === undefined) continue;
    if (NODE_FIELDS.has(key)) (node as any)[key] = value;
    else own[key] = value;
  }
  return own;
}

const NODE_FIELDS = new Set(['x', 'y', 'width', 'height', 'angle', 'opacity', 'tint', 'grey', 'active', 'priority']);

function listOf(more: With | undefined): (readonly [AnyComponent, object])[] {
  if (!more) return [];
  if (typeof more === 'function') return [[more, {}]];
  if (typeof more[0] === 'function' && more.length === 2 && typeof more[1] !== 'function' && !Array.isArray(more[1])) {
    return [more as readonly [AnyComponent, object]];
  }
  return (more as readonly Setting[]).flatMap(listOf);
}

function addAll(node: Node, children: Child): void {
  if (Array.isArray(children)) for (const child of children) addAll(node, child);
  else if (children) node.add(children as Node);
}

export namespace JSX {
  export type Element = Node;
  export type ElementType = keyof IntrinsicElements | ((props: any) => Node) | (new () => Component);
  export type ElementClass = Component;
  export interface ElementChildrenAttribute {
    children: unknown;
  }
  export type LibraryManagedAttributes<C, P> = C extends new () => infer I
    ? I extends Component
      ? NodeProps & Settings<I>
      : P
    : P;
  export interface IntrinsicElements {
    node: NodeProps;
  }
}
