/*
 * Builds the notice as SVG markup on a board of fixed size, in one of three languages. Paragraphs
 * are wrapped by character count and their rows stacked downwards into `words`, which is added
 * last so that it lies over the board and paper.
 */
import notice from '#texts/ui/UIHint';
import { cornered, plaque, plate, sheet } from './kit';
import type { Picture } from './Picture';
import { gilded, type Language, text } from './text';

/** The notice before the first game: a sheet of paper on a lacquer board. */

const languages: Language[] = ['zh', 'zh_tw', 'en'];
const width = 640;
const height = 620;
const left = 76;

export function noticePicture(language: Language): Picture {
  // The position in `languages` is also the index into both notice texts, so their entries must
  // keep the order zh, zh_tw, en.
  const which = languages.indexOf(language);
  const isChinese = language !== 'en';
  const size = isChinese ? 25 : 24;
  const font = language === 'zh_tw' ? 'readingTraditional' : 'reading';
  const lineHeight = size * 1.62;
  let y = 138;
  let words = '';
  for (const paragraph of notice.UIHint_4[which].split('\n')) {
    for (const row of wrap(paragraph, isChinese ? 19 : 43, isChinese)) {
      words += text(row, left, y, { size, font, align: 'start', colour: '#5a2a34', outline: 0 });
      y += lineHeight;
    }
    y += lineHeight * 0.45;
  }
  return {
    width,
    height,
    svg:
      plate(14, 44, width - 28, height - 64, { radius: 20, rim: 7 }) +
      sheet(40, 84, width - 80, height - 130) +
      cornered(8, 38, width - 16, height - 52, 1.1) +
      plaque(width / 2, 48, 330, 78) +
      text(notice.UIHint_3[which], width / 2, isChinese ? 63 : 60, {
        size: isChinese ? 46 : 34,
        font: language === 'zh_tw' ? 'traditional' : 'brush',
        gradient: gilded,
        outline: 5,
        outlineColour: '#5a0f26',
      }) +
      words,
  };
}

/** Breaks a paragraph into rows of at most `most` characters: Chinese anywhere but before punctuation, English between words. */
function wrap(paragraph: string, most: number, isChinese: boolean): string[] {
  const rows: string[] = [];
  let row = '';
  for (const piece of isChinese ? paragraph.match(/.[，。、]?/gu)! : paragraph.match(/\S+\s*/g)!) {
    // Space after the new piece does not count: with a limit of 43, a row of 40 characters still
    // takes a three-letter word, but a four-letter one starts the next row.
    if (row.length + piece.trimEnd().length > most) {
      rows.push(row);
      row = '';
    }
    row += piece;
  }
  return [...rows, row];
}
