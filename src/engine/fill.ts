/** Sets these properties of an object, and answers it. Unlike `Object.assign`, it lets the compiler look at their names. */
export function fill<T extends object>(target: T, ...values: Partial<T>[]): T {
  return Object.assign(target, ...values);
}
