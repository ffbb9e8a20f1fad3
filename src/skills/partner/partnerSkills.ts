import { AdditionType as A } from '#frame/types/AdditionInfo';
import { WeaponType as W } from '#frame/types/WeaponData';
import {
  bouncingOrb,
  frostWithShots,
  heavyStrikes,
  papersWithBlows,
  papersWithShots,
  rendingStrikes,
  ringOn,
  shakingStrikes,
  splitEarth,
  thunderAfterSpells,
  webWithShots,
} from './attacks';
import { better, energyAfterSpells, goldFromKills, healingWithBlows, shieldWithBlows, withWeapon } from './gifts';
import type { PartnerSkill } from './SkinSkillBace';
import { SkinSkillType as T } from './SkinSkillType';

export const partnerSkills: Record<T, PartnerSkill> = {
  // From the first star on: a technique.
  [T.SkinSkill_1]: withWeapon(W.sword, heavyStrikes),
  [T.SkinSkill_2]: withWeapon(W.tailsman, papersWithBlows),
  [T.SkinSkill_3]: withWeapon(W.spear, rendingStrikes),
  [T.SkinSkill_4]: withWeapon(W.axe, shakingStrikes),
  [T.SkinSkill_5]: withWeapon(W.sword, heavyStrikes),
  [T.SkinSkill_6]: withWeapon(W.bell, ringOn),
  [T.SkinSkill_7]: withWeapon(W.orb, bouncingOrb),
  [T.SkinSkill_8]: energyAfterSpells,

  // From the third star on: more of something.
  [T.SkinSkill_9]: withWeapon(W.sword, better(A.CombatIncrease)),
  [T.SkinSkill_10]: withWeapon(W.tailsman, better(A.firearmsIncrease)),
  [T.SkinSkill_11]: withWeapon(W.spear, better(A.TimberIncrease)),
  [T.SkinSkill_12]: withWeapon(W.axe, better(A.FireIncrease)),
  [T.SkinSkill_13]: withWeapon(W.sword, better(A.Heal)),
  [T.SkinSkill_14]: withWeapon(W.bell, better(A.SoilIncrease)),
  [T.SkinSkill_15]: withWeapon(W.orb, better(A.Goldncrease)),
  [T.SkinSkill_16]: withWeapon(W.orb, better(A.PropIncrease)),

  // From the fifth star on: what nobody else can do.
  [T.SkinSkill_17]: goldFromKills,
  [T.SkinSkill_18]: papersWithShots,
  [T.SkinSkill_19]: shieldWithBlows,
  [T.SkinSkill_20]: withWeapon(W.axe, splitEarth),
  [T.SkinSkill_21]: healingWithBlows,
  [T.SkinSkill_22]: webWithShots,
  [T.SkinSkill_23]: frostWithShots,
  [T.SkinSkill_24]: thunderAfterSpells,
};
