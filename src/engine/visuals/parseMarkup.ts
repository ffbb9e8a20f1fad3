import type { Span } from './breakLines';
import type { TextStyle } from './TextStyle';

type Look = Omit<Span, 'text'>;

/** What stands between two tags, or one tag: its slash, its name, and the rest of it. */
const PARTS = /<(\/?)([a-z]+)([^<>]*)>|[^<]+|</gi;

/** What a tag does to the look of the words behind it. */
const TAGS: Record<string, (look: Look, settings: string) => Look> = {
  color: (look, settings) => restyled(look, { color: colorIn(settings), gradient: null }),
  size: (look, settings) => restyled(look, { fontSize: numberIn(settings) }),
  outline: (look, settings) =>
    restyled(look, {
      outline: { color: colorIn(settings) ?? NAMED.black, width: numberIn(settings.replace(/color=\S+/, '')) ?? 2 },
    }),
  u: look => ({ ...look, underlined: true }),
};

/** Colours that texts call by their name, as they look in this game. */
const NAMED: Record<string, string> = {
  black: '#1a1230',
  white: '#ffffff',
  red: '#e04b4e',
  green: '#4eae4e',
  blue: '#5f8af0',
  yellow: '#ffd65a',
  orange: '#f28a2e',
  purple: '#a65cf0',
  gray: '#8c8aa2',
  grey: '#8c8aa2',
};

/** Reads a text with tags. Tags that are not known say nothing; one that is never closed goes on to the end. */
export function parseMarkup(text: string, style: TextStyle): Span[] {
  const open: { name: string; look: Look }[] = [];
  const spans: Span[] = [];
  const lookNow = () => open.at(-1)?.look ?? { style };
  for (const [part, slash, tag, settings] of text.matchAll(PARTS)) {
    const name = tag?.toLowerCase();
    if (name === undefined) spans.push({ ...lookNow(), text: part });
    else if (slash === '') open.push({ name, look: TAGS[name]?.(lookNow(), settings) ?? lookNow() });
    else closeTag(open, name);
  }
  return spans.length > 0 ? spans : [{ style, text: '' }];
}

/** Tags that were opened within the closed one and are still open end with it. */
function closeTag(open: { name: string }[], name: string): void {
  const last = open.findLastIndex(tag => tag.name === name);
  if (last >= 0) open.length = last;
}

/** Settings that can't be read leave the look as it was. */
function restyled(look: Look, change: Partial<TextStyle>): Look {
  const readable = Object.entries(change).filter(([, value]) => value !== undefined);
  if (readable.length < Object.keys(change).length) return look;
  return { ...look, style: { ...look.style, ...Object.fromEntries(readable) } };
}

function colorIn(settings: string): string | undefined {
  const [, color] = settings.match(/=\s*["']?(#[0-9a-f]{6}|[a-z]+)/i) ?? [];
  return color?.startsWith('#') ? color : NAMED[color?.toLowerCase() ?? ''];
}

function numberIn(settings: string): number | undefined {
  const [, number] = settings.match(/=\s*["']?([\d.]+)/) ?? [];
  return number === undefined ? undefined : Number(number);
}
