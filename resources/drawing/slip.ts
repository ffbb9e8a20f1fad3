import type { Picture } from './Picture';
import { oval, paint } from './paint';
import { text } from './text';

/** A slip of paper on a nail. */
export const slip = (words: readonly string[], size: number): Picture => ({
  width: 140,
  height: 236,
  svg:
    paint('M8,8H132V228H8Z', 'paper', { outline: 5 }) +
    words
      .map((word, i) => {
        const y = 143 + (i - (words.length - 1) / 2) * size * 1.15;
        return text(word, 70, y, { font: 'brush', size, colour: '#3a1a2c', outline: 0 });
      })
      .join('') +
    oval(70, 20, 8, 8, '#d93a33'),
});
