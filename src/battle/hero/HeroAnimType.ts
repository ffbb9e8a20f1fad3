/** What the hero's figure can do. These play once, ... */
export const onceOnly = [
  'attack_sword_1_1',
  'attack_sword_1_2',
  'attack_sword_2',
  'attack_spear_1_1',
  'attack_spear_1_2',
  'attack_spear_2',
  'attack_axe_1_1',
  'attack_axe_1_2',
  'attack_axe_2',
  'attack_tailsman_1',
  'attack_tailsman_2',
  'attack_bell_1',
  'attack_bell_2',
  'attack_orb_1',
  'attack_orb_2',
  'throw',
  'seal',
  'seal2',
  'dodge',
  'dodge_bell',
  'dash',
  'dash_bell',
  'die',
  'die_bell',
] as const;

/** ... and these go on until something else begins. */
export const stances = [
  'idle',
  'idle_tailsman',
  'idle_bell',
  'idle_orb',
  'walk',
  'walk_tailsman',
  'walk_bell',
  'walk_orb',
  'run',
] as const;

export type HeroAnimType = (typeof onceOnly)[number] | (typeof stances)[number];

export const heroAnimations: ReadonlySet<string> = new Set([...onceOnly, ...stances]);
