import { axeChop, axeSomersault, axeWhirl } from './axe';
import { bellToll, bellWave } from './bell';
import { dash, dashBell, die, dieBell, dodge, dodgeBell, longSeal, quickSeal, throwPaper } from './moves';
import { orbComet, orbThrow } from './orb';
import { paperFire, paperThrow } from './papers';
import { spearSlam, spearThrust, spearWheel } from './spear';
import { idle, idleBell, idleOrb, idlePapers, run, walk, walkBell, walkOrb, walkPapers } from './stances';
import { swordChop, swordCut, swordStorm } from './sword';

/** All motions of the hero and his partners, under the names that the game calls them by. */
export const heroMotions = {
  attack_sword_1_1: swordCut,
  attack_sword_1_2: swordChop,
  attack_sword_2: swordStorm,
  attack_spear_1_1: spearThrust,
  attack_spear_1_2: spearSlam,
  attack_spear_2: spearWheel,
  attack_axe_1_1: axeChop,
  attack_axe_1_2: axeSomersault,
  attack_axe_2: axeWhirl,
  attack_bell_1: bellWave,
  attack_bell_2: bellToll,
  attack_tailsman_1: paperThrow,
  attack_tailsman_2: paperFire,
  attack_orb_1: orbThrow,
  attack_orb_2: orbComet,
  idle,
  idle_bell: idleBell,
  idle_orb: idleOrb,
  idle_tailsman: idlePapers,
  walk,
  walk_bell: walkBell,
  walk_orb: walkOrb,
  walk_tailsman: walkPapers,
  run,
  throw: throwPaper,
  seal: longSeal,
  seal2: quickSeal,
  dodge,
  dodge_bell: dodgeBell,
  dash,
  dash_bell: dashBell,
  die,
  die_bell: dieBell,
};
