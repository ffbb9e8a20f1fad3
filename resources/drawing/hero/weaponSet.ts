/*
 * Turns one kind of weapon and one element into a figure with pictures in eight qualities. A table
 * says which slots the kind fills, under what name and with which drawing; its entries become
 * parts on a minimal rig, and buildFigure makes the figure from that. The rig has a single bone
 * and no motions, as it exists to carry pictures.
 */
import type { Figure } from '#drawing/Figure';
import { buildFigure } from '#drawing/rig/buildFigure';
import type { Drawing, Part, Rig } from '#drawing/rig/Rig';
import type { Element } from '#drawing/weapons/Weapon';
import { heldWeapon, type WeaponKind } from './heldWeapons';
import { heroBody } from './heroBody';

/**
 * The names below put a fixed 0 before the number, so this works for one digit: 10 would give
 * "_010".
 */
const qualities = [1, 2, 3, 4, 5, 6, 7, 8];

/**
 * One weapon in its eight qualities, as pictures for the slots of the hero's skeleton: "sword_wood_03" in the slot
 * "weapon", "sword_wood_back_03" in "weapon_back", in a skin named after the kind.
 */
export function weaponSet(kind: WeaponKind, element: Element): Figure {
  const name = `${kind}_${element}`;
  const held = (quality: number) => heldWeapon(kind, element, quality).held;
  const sheathed = (quality: number) => heldWeapon(kind, element, quality).sheathed;
  const ringing = (quality: number) => heldWeapon(kind, element, quality).ringing;
  // The record needs an entry for every kind, so a new one is a type error until its slots are
  // given. The drawings are functions here and run for the chosen kind alone.
  const slots: Record<WeaponKind, Record<string, [name: string, (quality: number) => Drawing]>> = {
    sword: { weapon: [name, held], weapon_back: [`${name}_back`, sheathed] },
    spear: { weapon: [name, held], weapon_back: [`${name}_back`, sheathed] },
    axe: { weapon: [name, held], weapon_back: [`${name}_back`, sheathed] },
    tailsman: { weapon_tailsman_l: [`weapon_${name}_l`, held], weapon_tailsman_r: [`weapon_${name}_r`, held] },
    bell: { weapon_bell: [name, held], weapon_bell_cast: [`${name}_cast`, ringing] },
    orb: { weapon_orb: [`weapon_${name}`, held] },
  };
  const parts = Object.entries(slots[kind]).map(([slot, [attachment, drawing]]): [string, Part] => {
    // For a bell the second slot gets its cast name followed by _01 to _08, each with the ringing
    // drawing of that quality.
    const pictures = qualities.map(quality => [`${attachment}_0${quality}`, drawing(quality)]);
    return [slot, { bone: 'root', show: null, skin: kind, pictures: Object.fromEntries(pictures) }];
  });
  // Takes scale and faces from the hero's body, so a change there reaches the weapons too. The
  // order is the slot names joined by spaces, in the order of the table.
  const rig: Rig<Record<string, never>> = {
    scale: heroBody.scale,
    faces: heroBody.faces,
    bones: { root: [null, 0, 0] },
    parts: Object.fromEntries(parts),
    order: Object.keys(slots[kind]).join(' '),
    controls: {},
    solve: () => {},
    motions: {},
  };
  return buildFigure(rig);
}
