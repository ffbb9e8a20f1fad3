import { fight } from './habits/campaign';
import { strengthenEquipment, visitTheWorkshops, wearTheBest } from './habits/gear';
import { growUp } from './habits/hero';
import { readTheNews } from './habits/hub';
import type { Life } from './Life';

/** What a sensible player does whenever he opens the game, in this order. Every feature has its place here. */
export const HABITS: readonly ((life: Life) => void)[] = [
  fight,
  readTheNews,
  growUp,
  wearTheBest,
  strengthenEquipment,
  visitTheWorkshops,
];
