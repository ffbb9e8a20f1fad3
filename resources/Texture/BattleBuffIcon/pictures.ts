import { type Ground, set, squareEmblem } from '#drawing/emblems';
import { iconPicture } from '#drawing/iconPicture';
import { icon } from '#drawing/icons';
import { roundBox } from '#drawing/kit';
import {
  arrowDown,
  bolt,
  boot,
  brokenShield,
  burst,
  chain,
  fist,
  flame,
  heart,
  leaf,
  moon,
  mountain,
  poisonFlame,
  shield,
  skull,
  snowflake,
  soulFlame,
  spiderWeb,
  swirl,
  vine,
} from '#drawing/motifs';
import type { Pictures } from '#drawing/Picture';
import { fill, ink, line, paint } from '#drawing/paint';

/** The states in battle, `icon_skill_buff_<key>`. What demons do has a red rim, what the hero does a golden one. */
const barred = (thing: string) => thing + line('M-36,-36L36,36', 17, ink) + line('M-36,-36L36,36', 8.5, '#ff5a4a');

type State = [ground: Ground, art: () => string];

const vertigo: State = ['violet', () => swirl()];
const coma: State = [
  'night',
  () => set(moon(), 1) + line('M2,-8H22L4,12H24', 11, ink) + line('M2,-8H22L4,12H24', 5, '#fff'),
];
const web: State = ['steel', () => spiderWeb()];
const poison: State = ['jade', () => set(poisonFlame(), 0.9, 0, -4) + set(skull(), 0.58, 0, 16)];
const openArmour: State = ['steel', () => brokenShield('iron')];
const weakness: State = ['night', () => set(fist('ghost'), 0.84, -6, -6) + set(arrowDown(), 0.56, 24, 22)];
const sluggish: State = ['earth', () => icon('snail', 'paper')];
const rage: State = ['red', () => icon('oni', 'red')];

const states: Record<number, State> = {
  1: vertigo,
  2: coma,
  3: web,
  4: poison,
  5: ['earth', () => set(flame(), 0.9, 0, -8) + set(mountain('rock'), 0.6, 0, 32)], // Ground Fire
  6: ['ember', () => set(flame(), 0.74, -22, 4) + set(flame(), 0.74, 22, 4) + set(flame(), 1, 0, -2)], // Blaze
  7: openArmour,
  8: weakness,
  9: sluggish,
  10: rage,
  11: ['violet', () => soulFlame() + set(icon('fangs', 'bone'), 0.62, 0, 14)], // Soul Drain
  12: ['red', () => barred(heart('green'))], // No Healing
  13: ['ember', () => flame()],
  14: ['blue', () => set(boot('blue'), 0.86, -6, -6) + set(arrowDown(), 0.56, 24, 20)],
  15: ['steel', () => chain()],
  16: vertigo,
  17: ['blue', () => snowflake()],
  18: poison,
  19: coma,
  20: ['ember', () => burst('red', 10) + set(burst('paper', 8), 0.5)],
  21: [
    'gold',
    () =>
      line('M-40,-26V26M-22,-36V36M22,-36V36M40,-26V26', 15, ink) +
      line('M-40,-26V26M-22,-36V36M22,-36V36M40,-26V26', 7, '#fff3b0') +
      set(burst(), 0.56),
  ], // Oscillation
  22: ['jade', () => set(heart('green'), 0.92, -4, 2) + set(leaf(), 0.56, 24, -22)],
  23: ['earth', () => shield(['#e8c898', '#a88058', '#5a3c44'], 'orange')],
  24: [
    'earth',
    () =>
      set(boot('leather'), 0.82, 0, -14) +
      paint(
        'M-48,20C-40,8 -24,16 -12,12C4,6 20,16 32,10C46,8 52,22 44,34C30,48 -30,48 -44,36C-50,32 -52,26 -48,20Z',
        ['#c89a6e', '#7a5240', '#45303a'],
        {
          size: 0.5,
          moon: false,
        },
      ),
  ], // Mire
  25: openArmour,
  26: sluggish,
  27: ['red', () => set(fist('red'), 0.8, 0, 4) + set(bolt(), 0.5, -28, -24) + set(bolt(), 0.5, 30, -24)],
  28: weakness,
  29: web,
  30: ['jade', () => set(vine(), 0.9)],
  31: ['violet', () => brokenShield('violet') + set(burst(), 0.5)],
};

const lastOfDemons = 12;

export default {
  ...Object.fromEntries(
    Object.entries(states).map(([key, [ground, art]]) => [
      `icon_skill_buff_${key}`,
      () => iconPicture(squareEmblem(ground, Number(key) <= lastOfDemons ? '#e8453a' : '#f0b940', art())),
    ]),
  ),
  /** Lies over an icon and shrinks with the time that is left. */
  shade: () => iconPicture(fill(roundBox(-40, -40, 80, 80, 15), ink, 0.5)),
} as Pictures;
