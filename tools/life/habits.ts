import { fight } from './habits/campaign';
import { openEverything } from './habits/chests';
import { raisePartner, raisePet, study } from './habits/company';
import { strengthenEquipment, visitTheWorkshops, wearTheBest } from './habits/gear';
import { growUp } from './habits/hero';
import { readTheNews } from './habits/hub';
import { exploreTheAbyss, fightTheKing } from './habits/realms';
import type { Life } from './Life';

/** What a sensible player does whenever he opens the game, in this order. Every feature has its place here. */
export const HABITS: readonly ((life: Life) => void)[] = [
  fight,
  exploreTheAbyss,
  fightTheKing,
  readTheNews,
  openEverything,
  growUp,
  study,
  raisePartner,
  raisePet,
  wearTheBest,
  strengthenEquipment,
  visitTheWorkshops,
];
