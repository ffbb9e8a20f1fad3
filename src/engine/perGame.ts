/**
 * Singletons belong to the running game, not to the module: a restart or a second game in the same test starts clean.
 * `enterGame` is called by the game before it does anything; everybody else only asks with `perGame`.
 */
export type GameStore = Map<unknown, unknown>;

let store: GameStore = new Map();

export function enterGame(next: GameStore): void {
  store = next;
}

/** What the running game holds under a key (usually a class); made when first asked for. */
export function perGame<T>(key: unknown, make: () => T): T {
  if (!store.has(key)) store.set(key, make());
  return store.get(key) as T;
}
