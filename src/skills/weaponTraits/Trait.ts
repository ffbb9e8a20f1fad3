import type { HeroRole } from '#battle/hero/HeroRole';

/**
 * What a weapon's trait does in battle: it hangs itself on the moments of the hero's fight, once, at its beginning. `values` are
 * `Effect0` to `Effect4` of its row; they mean something else for each.
 */
export type Trait = (hero: HeroRole, values: readonly number[]) => void;
