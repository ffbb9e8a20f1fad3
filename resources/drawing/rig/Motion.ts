/** What a rig's controls are set to; a pose names only those that it sets. */
export type Controls = Record<string, number | readonly number[]>;
export type Pose<C> = { readonly [K in keyof C]?: C[K] extends number ? number : readonly number[] };

/**
 * How a pose is reached. `soft` flows through it; `out` arrives gently (an anticipation, a hold); `in` arrives at full
 * speed (a blow); `both` starts and ends gently (a return to rest); `line` keeps one speed (a foot on the ground).
 */
export type Ease = 'soft' | 'in' | 'out' | 'both' | 'line';
export type Key<C> = readonly [ms: number, pose: Pose<C>, ease?: Ease];

type Keyed<T extends readonly unknown[]> = readonly (readonly [ms: number, ...T])[];

/** One animation of a figure, as its animator writes it: poses at their times. */
export interface Motion<C> {
  ms: number;
  loop?: boolean;
  /** Two keys at the same moment let a control jump: so a direction gets another name, -148 for 212, and another way on. */
  keys: readonly Key<C>[];
  /** Controls that run some milliseconds behind the keys: what is light follows what is heavy. */
  late?: { readonly [K in keyof C]?: number };
  /** What the game is told, with a whole number where it asks for one. */
  events?: Keyed<[name: string, int?: number]>;
  /** Which picture a slot shows from when on; `null` shows none. */
  show?: Record<string, Keyed<[picture: string | null]>>;
  /** How visible a slot is, 0 to 1, changing evenly between the keys. */
  fade?: Record<string, Keyed<[alpha: number]>>;
  /** From when on slots (one or more names) are drawn right behind another one; without slots all return to their places. */
  order?: Keyed<[slots?: string, behind?: string]>;
  /** Ground that the game covers while this plays, in game units: hair and cloth feel it. */
  travel?: number | Keyed<[x: number, ease?: Ease]>;
}
