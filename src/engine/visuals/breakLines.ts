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

/**
 * Sets a text in lines. With a `limit` they break between words and between any two Chinese characters, or become as much
 * smaller as is needed when the text `shrinks`.
 */
export function breakLines(text: Span[], limit: number, shrinks: boolean): Line[] {
  const paragraphs = paragraphsOf(text);
  if (limit === 0) return paragraphs.map(lineOf);
  if (!shrinks) return paragraphs.flatMap(paragraph => wrap(paragraph, limit));
  const widest = Math.max(...paragraphs.map(paragraph => lineOf(paragraph).width));
  const factor = Math.min(1, limit / Math.max(1, widest));
  return paragraphs.map(paragraph => lineOf(paragraph.map(span => resized(span, factor))));
}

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

function wrap(paragraph: Span[], limit: number): Line[] {
  const lines: Line[] = [];
  const text = paragraph.map(span => span.text).join('');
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
  return [...lines, lineOf(cut(paragraph, start, end))];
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
