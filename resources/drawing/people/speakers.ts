/*
 * Turns the outfits of two battle partners into rigs for talking, by taking a finished partner
 * rig, removing some slots and replacing its scale and motions.
 */
import type { Dress } from '#drawing/hero/Dress';
import type { HeroControls, HeroMotion } from '#drawing/hero/motions/poses';
import { idle } from '#drawing/hero/motions/stances';
import { partnerRig } from '#drawing/hero/partnerRig';
import { li } from '#drawing/hero/partners/li';
import { qian } from '#drawing/hero/partners/qian';
import type { Rig } from '#drawing/rig/Rig';
import { brotherTalks, sisterTalks } from './motions/talk';

/** A partner who stands beside a text box and talks: larger than in battle, with empty hands. */
function speaker(dress: Dress, talk: HeroMotion): Rig<HeroControls> {
  const { parts, order, ...body } = partnerRig(dress);
  // Matches by the start of the name, so a slot called weaponGlow would go too. The same test
  // filters parts and order; filtering just one would leave order naming a slot that has no
  // drawing, or the reverse.
  const isWeapon = (slot: string) => /^(weapon|charm)/.test(slot);
  return {
    ...body,
    scale: 1.4,
    parts: Object.fromEntries(Object.entries(parts).filter(([slot]) => !isWeapon(slot))),
    order: order
      .split(' ')
      .filter(slot => !isWeapon(slot))
      .join(' '),
    motions: { talk, idle },
  };
}

export const juniorBrother = speaker(qian, brotherTalks);
export const seniorSister = speaker(li, sisterTalks);
