import { set } from './emblems';
import { icon } from './icons';
import {
  bell,
  bolt,
  boot,
  burst,
  cloud,
  crack,
  fist,
  flame,
  heart,
  lotus,
  mountain,
  paperDoll,
  person,
  snowflake,
  talisman,
  vine,
  wall,
  wave,
} from './motifs';
import { fill, glow, ink, line, oval, place } from './paint';
import type { Language } from './text';
import { text } from './text';
import { weaponIcon } from './weapons/weapons';

/** The fifteen spells, each about 96 across around 0,0. */

const blueSword = (x: number, y: number, turn: number, scale: number) => place(x, y, turn, scale, weaponIcon(3, 3));

/** What the healing seal says. */
const heal: Record<Language, string> = { zh: '愈', zh_tw: '癒', en: 'HEAL' };

const arcs = (colour: string) =>
  line('M-44,34A50,50 0 0 1 -44,-24M44,34A50,50 0 0 0 44,-24', 10, ink) +
  line('M-44,34A50,50 0 0 1 -44,-24M44,34A50,50 0 0 0 44,-24', 4.4, colour);

export const spells: Record<number, (language: Language) => string> = {
  // Fire Talisman
  1: () =>
    set(flame(), 0.86, -20, -6, -10) +
    set(flame(), 0.8, 22, -2, 12) +
    set(talisman(), 0.78, 0, 2) +
    set(flame(), 0.4, -14, 34) +
    set(flame(), 0.36, 14, 36),
  // Spirit Sword
  2: () =>
    glow(0, 0, 56, '#7fd0ff', 0.7) + blueSword(-23, -19, 0, 0.7) + blueSword(23, 21, 0, 0.7) + blueSword(0, 0, 0, 0.98),
  // Juling Fist
  3: () => set(burst('gold', 11, 0.68), 1.06) + set(fist('teal'), 0.72, 0, 2),
  // Healing: the seal speaks the player's language
  4: language => {
    const word = heal[language];
    const size = word.length > 1 ? 15 : 42;
    return (
      glow(0, -6, 56, '#8effc0', 0.75) +
      set(lotus('green'), 0.98, 0, 8) +
      `<circle cy="-8" r="29" fill="${ink}"/><circle cy="-8" r="25" fill="#fff6dc"/><circle cy="-8" r="21.5" fill="none" stroke="#3fcf9a" stroke-width="2.5"/>` +
      text(word, 0, -8 + size * 0.36, {
        size,
        outline: 0,
        colour: '#14766f',
        font: language === 'zh_tw' ? 'traditional' : 'label',
      })
    );
  },
  // Golden Bell Shield
  5: () => glow(0, 0, 56, '#ffe58a', 0.7) + arcs('#fff3b0') + set(bell(), 0.86, 0, -2),
  // Substitution
  6: () =>
    set(cloud('ghost'), 0.72, -20, 26) +
    set(cloud('ghost'), 0.62, 24, 30) +
    set(paperDoll(), 0.92, 0, -6, -8) +
    set(cloud('white'), 0.5, 2, 40),
  // Ice Wall
  7: () => set(wall(), 1, 0, 0) + set(snowflake(), 0.5, 22, 22),
  // Ivy
  8: () => glow(0, 0, 52, '#b8f08a', 0.5) + set(vine(), 0.88),
  // Tiancan Foot: a whole mountain, foot first
  9: () =>
    set(burst('orange', 11, 0.6), 0.9, 0, 26) +
    line('M-34,-48V-26M34,-48V-26M-16,-52V-40M18,-52V-38', 9, ink) +
    line('M-34,-48V-26M34,-48V-26M-16,-52V-40M18,-52V-38', 4, '#fff3b0') +
    set(mountain(), 0.82, 0, -4) +
    fill('M-30,30h60v9h-60z', '#30346e'),
  // Heart-Burning Flames
  10: () =>
    set(flame(), 1.02, 0, -8) +
    set(heart('red'), 0.72, 0, 18) +
    set(flame(['#ffb03a', '#ffe26a', '#fffbe0']), 0.4, 0, 18),
  // Three Thousand Thunderbolt Movements
  11: () => set(bolt(), 0.66, -26, -10, 12) + set(bolt('blue'), 0.56, 30, -18, -8) + set(boot('indigo'), 0.84, 2, 6),
  // Water Phantom
  12: () =>
    glow(0, 0, 54, '#7fd0ff', 0.6) +
    `<g opacity=".6">${set(person('ghost'), 0.8, -22, -8, -6)}</g>` +
    set(person('blue'), 0.9, 12, -4, 4) +
    set(wave(), 0.42, -26, 32),
  // Five Thunder
  13: () =>
    [-34, -17, 0, 17, 34]
      .map((x, i) => set(bolt(i % 2 ? 'violet' : 'gold'), i % 2 ? 0.52 : 0.64, x, i % 2 ? 12 : 18, -x * 0.3))
      .join('') + set(cloud(['#8a96e0', '#4a55a8', '#24285e']), 0.98, 0, -24),
  // Earth-shattering
  14: () =>
    set(mountain(['#e0b080', '#9a6a48', '#4c2f3a']), 0.86, 0, -12) +
    set(crack(), 1, 0, 28) +
    oval(-36, -30, 6, 5, '#4c2f3a') +
    oval(38, -26, 5, 4, '#4c2f3a'),
  // Divine Dragon's Breath
  15: () =>
    set(flame(), 0.6, 34, 26, 100) + set(icon('dragon-head', 'jade', [['gold', 'M150,0H400V110H150Z']]), 0.92, -6, -4),
};

/** The light that a spell's card sheds behind the picture: damage, healing, control, blessing, secret art. */
export const spellLight = (spell: number) =>
  ['#ff8a3a', '#6fe0a0', '#6fb4ff', '#ffd65a', '#b07aff'][Math.floor((spell - 1) / 3)];
