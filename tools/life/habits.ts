import { fight, prepare } from './habits/campaign';
import { openEverything } from './habits/chests';
import { raisePet } from './habits/company';
import { strengthenEquipment, visitTheWorkshops } from './habits/gear';
import { checkInForToday, enjoyVIP, finishTasks } from './habits/gifts';
import { growUp } from './habits/hero';
import { readTheNews } from './habits/hub';
import { exploreTheAbyss, fightTheKing } from './habits/realms';
import { goShopping } from './habits/shop';
import { digInTheTomb, tendTreasures } from './habits/tomb';
import type { Player } from './Life';

/** What a sensible player does whenever he opens the game, in this order. Every feature has its place here. */
export const HABITS: readonly ((player: Player) => void)[] = [
  checkInForToday,
  enjoyVIP,
  fight,
  exploreTheAbyss,
  fightTheKing,
  readTheNews,
  openEverything,
  digInTheTomb,
  tendTreasures,
  finishTasks,
  goShopping,
  growUp,
  raisePet,
  prepare,
  strengthenEquipment,
  visitTheWorkshops,
];
