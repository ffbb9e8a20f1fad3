/*
 * Composes the title of the game as a picture of 750 by 330 whose origin lies in the middle of its
 * width and 150 below its top. A table picks wording, font and size for the language; the ink
 * stroke and the words are tilted together, and the seal is laid over them.
 */
import { brushStroke } from './kit';
import type { Picture } from './Picture';
import { ink, paint, place } from './paint';
import { headline, type Language, type Lettering, text } from './text';

const names: Record<Language, { words: string; seal: string; size: number; font: Lettering['font'] }> = {
  zh: { words: '朱砂夜行', seal: '降妖', size: 156, font: 'brush' },
  zh_tw: { words: '硃砂夜行', seal: '降妖', size: 150, font: 'traditional' },
  en: { words: 'Cinnabar Night', seal: '降妖', size: 124, font: 'brush' },
};

/** The name of the game on a stroke of ink, with a red seal. */
export function gameTitle(language: Language): Picture {
  const { words, seal, size, font } = names[language];
  const letters = { font, size, gradient: headline, outline: 8, outlineColour: '#2a0f30', drop: 5 };
  // Spreading splits the seal by whole characters. It needs two, one above the other; a third
  // would be dropped.
  const [above, below] = [...seal];
  return {
    width: 750,
    height: 330,
    box: [-375, -150, 750, 330],
    svg:
      place(0, 0, -3, 1, brushStroke(640, 216, ink) + text(words, 0, size * 0.35, letters)) +
      place(
        277,
        128,
        6,
        0.86,
        paint('M-30,-50h60v100h-60Z', 'red', { outline: 4 }) +
          text(above, 0, -8, { font: 'brush', size: 42, outline: 0 }) +
          text(below, 0, 36, { font: 'brush', size: 42, outline: 0 }),
      ),
  };
}
