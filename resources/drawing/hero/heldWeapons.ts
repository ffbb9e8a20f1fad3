import { glow, line, place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { type Element, elementLight } from '#drawing/weapons/Weapon';
import { weapons } from '#drawing/weapons/weapons';

/** The kinds as the game names them in skins, slots and paths. */
export type WeaponKind = 'sword' | 'spear' | 'axe' | 'tailsman' | 'bell' | 'orb';

/** The game's key of each weapon. The first of a kind is what the hero holds when he has nothing better. */
const keys: Record<WeaponKind, Partial<Record<Element, number>>> = {
  sword: { wood: 2, metal: 1, water: 3 },
  spear: { wood: 4, earth: 5, fire: 6 },
  axe: { earth: 8, fire: 7, metal: 9 },
  tailsman: { fire: 10, water: 11, wood: 12 },
  bell: { metal: 13, fire: 14, earth: 15 },
  orb: { metal: 16, water: 17, wood: 18 },
};

/** What is small in the hand is drawn large for its icon. */
const sizes: Record<WeaponKind, number> = { sword: 1, spear: 1, axe: 1, tailsman: 0.6, bell: 0.72, orb: 0.72 };

/** How a weapon hangs across the back: a sword hilt up, everything with a head of its own head up. */
const onBack = { sword: [-92, -2, 122], spear: [16, 26, -54], axe: [10, 24, -62] } as const;

export interface HeldWeapon {
  held: Drawing;
  sheathed: Drawing;
  /** A bell while it rings. */
  ringing: Drawing;
}

export function heldWeapon(kind: WeaponKind, element: Element, quality: number): HeldWeapon {
  const key = keys[kind][element];
  if (!key) throw new Error(`There is no ${kind} of ${element}`);
  const held = () => place(0, 0, 0, sizes[kind], weapons[key].draw(quality));
  const [x, y, turn] = onBack[kind as keyof typeof onBack] ?? [0, 0, 0];
  const [bright, full] = elementLight[element];
  const rings =
    line('M-46,26C-56,44 -52,66 -38,80M46,26C56,44 52,66 38,80', 5, bright, 0.9) +
    line('M-62,16C-78,44 -72,76 -52,96M62,16C78,44 72,76 52,96', 4, full, 0.7);
  return {
    held,
    sheathed: () => place(x, y, turn, 1, held()),
    ringing: () => glow(0, 40, 84, full, 0.7) + held() + rings,
  };
}

/** What the hero holds of a kind when he has nothing better. */
export function plainWeapon(kind: WeaponKind): HeldWeapon {
  return heldWeapon(kind, Object.keys(keys[kind])[0] as Element, 1);
}
