import type { Component } from './Component';
import { fill } from './fill';
import { type ComponentClass, Node } from './Node';

type Target = ComponentClass<Component> | typeof Node;

/** A link that some prefabs leave out. */
export interface Maybe<T extends Target> {
  maybe: T;
}
export const maybe = <T extends Target>(target: T): Maybe<T> => ({ maybe: target });

/** Name to what must stand there: one component or node, a list of them (`[Label]`), or `maybe(Label)`. */
export type LinkSpec = Record<string, Target | readonly [Target] | Maybe<Target>>;

type Made<T> = T extends abstract new (...args: any[]) => infer I ? I : never;
export type Links<L> = {
  [K in keyof L]: L[K] extends Target
    ? Made<L[K]>
    : L[K] extends readonly [infer T]
      ? Made<T>[]
      : L[K] extends Maybe<infer T>
        ? Made<T> | null
        : never;
};

/**
 * Gives a component what its prefab carries under the declared names. A node takes part with `link="title"`; it serves the
 * innermost component above it (or beside it) that declares that name, so that building blocks keep their own links.
 */
export function resolveLinks(component: Component, spec: LinkSpec): void {
  const places = new Map<string, Node[]>();
  for (const node of component.node.walk()) {
    for (const name of node.link.split(' ')) {
      if (!(name in spec)) continue;
      places.set(name, [...(places.get(name) ?? []), node]);
    }
  }
  const fail = (name: string, what: string) => {
    throw new Error(`${component.constructor.name} on "${component.node.name}": link "${name}" ${what}`);
  };
  const take = (name: string, node: Node, target: Target) => {
    node.link = node.link
      .split(' ')
      .filter(other => other !== name)
      .join(' ');
    if (target === Node) return node;
    return node.getComponent(target as ComponentClass<Component>) ?? fail(name, `is no ${target.name}`);
  };
  for (const [name, wanted] of Object.entries(spec)) {
    const found = places.get(name) ?? [];
    let value: unknown;
    if (Array.isArray(wanted)) value = found.map(node => take(name, node, wanted[0]));
    else if (found.length > 1) fail(name, `stands at ${found.length} places`);
    else if ('maybe' in wanted) value = found[0] ? take(name, found[0], wanted.maybe as Target) : null;
    else value = found[0] ? take(name, found[0], wanted as Target) : fail(name, 'is missing');
    fill(component, { [name]: value });
  }
}
