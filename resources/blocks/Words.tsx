import type { NodeProps } from '#engine/jsx-runtime';
import { SMALLEST } from '#engine/visuals/breakLines';
import { Label } from '#engine/visuals/Label';
import { RichText } from '#engine/visuals/RichText';
import type { Align, TextStyle } from '#engine/visuals/TextStyle';
import { LanguageLabel } from '#frame/language/LanguageLabel';

const ink = '#1a1230';
/** Letters may shrink to this part of their size. */
const READABLE = 0.8;

/** How words look: on dark ground, on paper, on a plaque, in a story. The outline grows with the letters. */
const looks = {
  light: { font: 'label', color: '#fff6dc', outline: ink },
  dim: { font: 'label', color: '#cfc4f5', outline: ink },
  gain: { font: 'label', color: '#8ff3c8', outline: ink },
  warning: { font: 'label', color: '#ff9c8a', outline: ink },
  paper: { font: 'label', color: '#7a2334', outline: null },
  story: { font: 'story', color: '#5a2a34', outline: null },
  title: { font: 'title', color: '#ffe9a0', outline: '#5a0f26', gradient: ['#fffbe0', '#ffd66b'] },
  headline: { font: 'title', color: '#ffd65a', outline: ink, gradient: ['#fffde0', '#ffd65a', '#e8602a'] },
} as const;
export type WordsLook = keyof typeof looks;

export interface WordsProps extends NodeProps {
  /** Key of the text; `text` is for what is no text of a language, such as numbers filled in later. */
  k?: string;
  text?: string | number;
  look?: WordsLook;
  fontSize?: number;
  color?: string;
  /** Colour of the outline; its width follows the size. */
  outline?: string;
  align?: Align;
  /**
   * Room for the words. To fit they become smaller, or take two lines when they would become too small to be read well; with `wrap`
   * they are broken into lines and keep their size.
   */
  room?: number;
  wrap?: boolean;
  /** Never takes two lines. */
  oneLine?: boolean;
  lineHeight?: number;
  /** Reads the tags in the text. */
  rich?: boolean;
}

/** Words of a screen, in the player's language. */
export function Words({
  k,
  text = '',
  look = 'light',
  fontSize: wanted = 26,
  room = 0,
  wrap = false,
  oneLine = false,
  rich = false,
  ...props
}: WordsProps) {
  const { color, outline, align = 'center', lineHeight = 1.25, with: more, ...node } = props;
  const fontSize = Math.max(SMALLEST, wanted);
  const style = looks[look];
  const edge = outline ?? style.outline;
  const own: Partial<TextStyle> = {
    font: style.font,
    color: color ?? style.color,
    gradient: color === undefined && 'gradient' in style ? style.gradient : null,
    outline: edge ? { color: edge, width: Math.max(3, fontSize * 0.14) } : null,
  };
  const anchor = { left: [0, 0.5], center: [0.5, 0.5], right: [1, 0.5] } as const;
  const parts = [k ? ([LanguageLabel, { dataID: k }] as const) : [], more ?? []].flat(1);
  const Written = rich ? RichText : Label;
  return (
    <Written
      anchor={anchor[align]}
      {...node}
      {...own}
      fontSize={fontSize}
      align={align}
      lineHeight={lineHeight}
      maxWidth={room}
      shrink={room > 0 && !wrap}
      foldsBelow={oneLine ? 0 : READABLE}
      text={String(text)}
      with={parts as NodeProps['with']}
    />
  );
}
