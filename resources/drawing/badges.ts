import { icon } from './icons';
import { qualities, qualityRim } from './kit';
import type { Picture, Pictures } from './Picture';
import { clip, fill, ink, linear, type Material, paint, place } from './paint';
import { headline, type Language, text } from './text';

/** Words and ranks that are pictures. */

const names: Record<Language, readonly string[]> = {
  zh: ['普通', '优秀', '精良', '史诗', '传说', '神话', '梦幻', '炫彩'],
  zh_tw: ['普通', '優秀', '精良', '史詩', '傳說', '神話', '夢幻', '炫彩'],
  en: ['Normal', 'Good', 'Excellent', 'Epic', 'Legend', 'Myth', 'Dreamy', 'Colorful'],
};

/** The name of a quality on a ribbon of its colour. */
function qualityBadge(quality: number, language: Language): Picture {
  const { deep, light, floor } = qualities[quality - 1];
  const metal = linear(qualityRim(quality), [0, 0, quality > 6 ? 1 : 0, 1]);
  const shape = 'M8,5H112L120,22L112,39H8L0,22Z';
  const word = names[language][quality - 1];
  const ground = linear([
    [0, floor],
    [1, deep],
  ]);
  return {
    width: 128,
    height: 48,
    box: [-4, -1, 128, 48],
    svg:
      `${metal.definition}${ground.definition}<path d="${shape}" fill="${ink}" stroke="${ink}" stroke-width="8" stroke-linejoin="round"/>` +
      `<path d="${shape}" fill="${metal.url}"/><path d="M11,9H109L115.500,22L109,35H11L4.500,22Z" fill="${ground.url}"/>` +
      clip(shape, fill('M0,5H120V17H0Z', '#fff', 0.2)) +
      text(word, 60, 22 + (language === 'en' ? 7.5 : 9), {
        size: language === 'en' ? (word.length > 7 ? 19 : 22) : 25,
        font: language === 'zh_tw' ? 'traditional' : 'label',
        outline: 3.4,
        outlineColour: deep,
        gradient: ['#ffffff', light],
      }),
  };
}

export const qualityBadges = (language: Language): Pictures =>
  Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7, 8].map(quality => [`ty_pzbq_${quality}`, () => qualityBadge(quality, language)]),
  );

const letters = ['D', 'C', 'B', 'A', 'S', 'SS', 'SSS', 'EX'];

/** The grade of pets and partners, in letters that all languages read. */
export function gradeLetters(quality: number): string {
  const { light, rim, deep } = qualities[quality - 1];
  const word = letters[quality - 1];
  const gradient = quality === 8 ? ['#fff3a0', '#ff8ad8', '#9a7aff'] : ['#ffffff', light, rim];
  return text(word, 0, 17, {
    size: word.length > 2 ? 38 : 48,
    gradient,
    outline: 6,
    outlineColour: deep,
    drop: 2,
    spacing: word.length > 1 ? -4 : 0,
  });
}

const medals: Record<number, Material> = {
  1: ['#fffbd0', '#ffc83a', '#b8602a'],
  2: ['#ffffff', '#ccd8f0', '#6f7fae'],
  3: ['#ffd8b0', '#e08a52', '#86402e'],
};

/** First, second and third place: a medal with its number. */
export function placeMedal(rank: number): string {
  const of = medals[rank];
  return (
    paint('M-26,2L-34,46L-16,38L-4,50L0,16ZM26,2L34,46L16,38L4,50L0,16Z', 'red', { size: 0.4, moon: false }) +
    paint(
      'M0,-48L10,-41L22,-42L27,-31L38,-25L36,-13L42,-3L34,6L32,18L20,20L12,29L0,25L-12,29L-20,20L-32,18L-34,6L-42,-3L-36,-13L-38,-25L-27,-31L-22,-42L-10,-41Z',
      of,
      { size: 0.5, moon: false },
    ) +
    `<circle cy="-9" r="23" fill="none" stroke="${of[2]}" stroke-width="3"/>` +
    text(String(rank), 0, 6, { size: 42, outline: 4, outlineColour: of[2], colour: '#fffdf0' })
  );
}

/** The cup for the list of the strongest. */
export const trophy = (rank: number) =>
  place(0, -2, 0, 1.04, icon('trophy', medals[rank])) +
  text(String(rank), 0, 0, { size: 32, outline: 3.6, outlineColour: medals[rank][2], colour: '#fffdf0' });

/** A headline in the gold of the great moments. */
export function goldenWords(words: string, language: Language): Picture {
  const size = language === 'en' ? 58 : 82;
  return {
    width: 420,
    height: 120,
    box: [-210, -70, 420, 120],
    svg: text(words, 0, size * 0.3, {
      size,
      font: language === 'zh_tw' ? 'traditional' : 'brush',
      gradient: headline,
      outline: 7,
      outlineColour: '#4a1030',
      drop: 4,
    }),
  };
}
