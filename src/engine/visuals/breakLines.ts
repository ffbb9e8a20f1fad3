import { TextMeasure } from './TextMeasure';
import type { TextStyle } from './TextStyle';

/** Words that look the same. */
export interface Span {
  text: string;
  style: TextStyle;
  underlined?: boolean;
}

export interface Line {
  spans: Span[];
  width: number;
  /** Of the largest letters. */
  fontSize: number;
}

/** Smaller letters can't be read on a phone. */
export const SMALLEST = 18;
/** A last line that fills less than this part of its room looks lost. */
const LOST = 0.3;
/** Where one takes breath, best first. */
const PAUSES = [/[.!?。！？]$/, /[,;:，；：]$/];

/**
 * Sets a text in lines. With a `limit` they break between words and between any two Chinese characters, or become as much
 * smaller as is needed when the text `shrinks`. Before they would be smaller than the part `foldsBelow` of their size it takes two
 * lines, and more before nobody could read it; 0 keeps it on one.
 */
export function breakLines(text: Span[], limit: number, shrinks: boolean, foldsBelow = 0): Line[] {
  const paragraphs = paragraphsOf(text);
  if (limit === 0) return paragraphs.map(lineOf);
  if (!shrinks) return paragraphs.flatMap(paragraph => wrap(paragraph, limit));
  // Blanks at an end would push the words off their middle.
  const rows = paragraphs.map(paragraph => cut(paragraph, 0, wordsOf(paragraph).trimEnd().length));
  const whole = shrunk(rows, limit);
  if (foldsBelow === 0 || rows.length > 1) return whole;
  const { fontSize } = lineOf(rows[0]);
  const least = Math.min(fontSize, SMALLEST);
  if (whole[0].fontSize >= Math.max(least, foldsBelow * fontSize)) return whole;
  const halves = shrunk(halve(rows[0]), limit);
  if (halves[0].fontSize >= least) return halves;
  const small = rows[0].map(span => resized(span, least / fontSize));
  return shrunk(
    wrap(small, limit).map(({ spans }) => spans),
    limit,
  );
}

function shrunk(rows: Span[][], limit: number): Line[] {
  const factor = Math.min(1, limit / Math.max(1, widest(rows)));
  return rows.map(row => lineOf(row.map(span => resized(span, factor))));
}

const wordsOf = (paragraph: Span[]): string => paragraph.map(span => span.text).join('');

const widest = (rows: Span[][]): number => Math.max(...rows.map(row => lineOf(row).width));

function paragraphsOf(text: Span[]): Span[][] {
  const paragraphs: Span[][] = [[]];
  for (const span of text) {
    span.text.split(/\r?\n/).forEach((part, i) => {
      if (i > 0) paragraphs.push([]);
      paragraphs.at(-1)!.push({ ...span, text: part });
    });
  }
  return paragraphs;
}

/** Two lines part at the end of a sentence or at a comma, if they can, and no word is lost in a last line that others could fill up. */
function wrap(paragraph: Span[], limit: number): Line[] {
  const lines = fillLines(paragraph, limit);
  for (const pause of lines.length === 2 ? PAUSES : []) {
    const halves = halve(paragraph, pause).map(lineOf);
    if (halves.length === 2 && halves.every(({ width }) => width <= limit)) return halves;
  }
  const isFine = (rows: Line[]) => rows.length === 1 || rows.at(-1)!.width >= limit * LOST;
  for (let room = limit, fitting = lines; room > limit / 2 && fitting.length === lines.length; room *= 0.95) {
    if (isFine(fitting)) return fitting;
    fitting = fillLines(paragraph, room);
  }
  return lines;
}

function fillLines(paragraph: Span[], limit: number): Line[] {
  const lines: Line[] = [];
  const text = wordsOf(paragraph);
  let start = 0;
  let end = 0;
  for (const piece of TextMeasure.running.pieces(text)) {
    const next = end + piece.length;
    if (end > start && lineOf(cut(paragraph, start, end + piece.trimEnd().length)).width > limit) {
      lines.push(lineOf(cut(paragraph, start, start + text.slice(start, end).trimEnd().length)));
      start = end;
    }
    end = next;
  }
  return [...lines, lineOf(cut(paragraph, start, text.trimEnd().length))];
}

/** Two lines, as even as the words allow; a single word stays on one. They may part only `after` certain letters. */
function halve(paragraph: Span[], after = /$/): Span[][] {
  const text = wordsOf(paragraph);
  let best = [paragraph];
  let middle = 0;
  for (const piece of TextMeasure.running.pieces(text)) {
    middle += piece.length;
    if (!after.test(piece.trimEnd())) continue;
    const halves = [cut(paragraph, 0, text.slice(0, middle).trimEnd().length), cut(paragraph, middle, text.length)];
    if (widest(halves) < widest(best)) best = halves;
  }
  return best;
}

/** The letters from one place in a paragraph to another. */
function cut(paragraph: Span[], from: number, to: number): Span[] {
  const parts: Span[] = [];
  let start = 0;
  for (const span of paragraph) {
    const text = span.text.slice(Math.max(0, from - start), Math.max(0, to - start));
    if (text !== '') parts.push({ ...span, text });
    start += span.text.length;
  }
  // An empty line is as high as the letters that might stand there.
  return parts.length > 0 ? parts : [{ ...paragraph[0], text: '' }];
}

function lineOf(spans: Span[]): Line {
  const measure = TextMeasure.running;
  return {
    spans,
    width: spans.reduce((width, { text, style }) => width + measure.width(text, style), 0),
    fontSize: Math.max(...spans.map(({ style }) => style.fontSize)),
  };
}

const resized = (span: Span, factor: number): Span => ({
  ...span,
  style: { ...span.style, fontSize: span.style.fontSize * factor },
});
