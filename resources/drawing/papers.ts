import type { Picture } from './Picture';
import { oval, paint, place } from './paint';
import { text } from './text';

interface Writing {
  size: number;
  /** The brush lacks many traditional characters. */
  font?: 'brush' | 'traditional';
}

/** Lines around the middle of a paper. */
const written = (lines: readonly string[], x: number, y: number, { size, font = 'brush' }: Writing, colour: string) =>
  lines
    .map((line, i) => {
      const below = (i - (lines.length - 1) / 2) * 1.15 + 0.36;
      return text(line, x, y + below * size, { font, size, colour, outline: 0 });
    })
    .join('');

/** A slip of paper on a nail. */
export const slip = (lines: readonly string[], writing: Writing): Picture => ({
  width: 140,
  height: 236,
  svg:
    paint('M8,8H132V228H8Z', 'paper', { outline: 5 }) +
    written(lines, 70, 126, writing, '#3a1a2c') +
    oval(70, 20, 8, 8, '#d93a33'),
});

/** What is pasted on a jar, not quite straight, and says what it held. */
export const label = (lines: readonly string[], writing: Writing, width: number, height: number): Picture => ({
  width: width + 32,
  height: height + 32,
  svg: place(
    width / 2 + 16,
    height / 2 + 16,
    -4,
    1,
    paint(`M${-width / 2},${-height / 2}h${width}v${height}h${-width}Z`, 'paper', { outline: 5 }) +
      written(lines, 0, -4, writing, '#d93a33'),
  ),
});
