import { vell } from '#frame/vell';

/** These belong to the place of a renderer, not to what it shows. */
const OF_ITS_PLACE = new Set<PropertyKey>(['angle', 'scale', 'position']);

export const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;
export const hasOwn = (target: object, key: PropertyKey): boolean => Object.hasOwn(target, key);
/** Objects may have changed inside. */
export const hasChanged = (value: unknown, old: unknown): boolean => isObject(value) || !Object.is(value, old);

/** For a `Proxy` of a renderer: tells a second object everything new that is written to it. */
export class RenderReactiveHandler<Renderer extends object> implements ProxyHandler<Renderer> {
  reactiveTarget: object | null = null;

  get(renderer: Renderer, key: PropertyKey): unknown {
    if (key === '__raw__') return renderer;
    if (key === '__isReactive__') return true;
    const value = Reflect.get(renderer, key);
    return typeof value === 'function' ? value.bind(renderer) : value;
  }

  set(renderer: Renderer, key: PropertyKey, value: unknown): boolean {
    if (key === 'activeInHierarchy') vell.log.warn(`${key}: ${renderer.constructor.name}`);
    const isNew = !(key in renderer) || hasChanged(value, Reflect.get(renderer, key));
    const isWritten = Reflect.set(renderer, key, value);
    if (isNew && this.reactiveTarget && !OF_ITS_PLACE.has(key)) Reflect.set(this.reactiveTarget, key, value);
    return isWritten;
  }
}
