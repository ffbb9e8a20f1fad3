/**
 * Families of the game: "title" for headlines, plaques and damage, "label" for buttons, captions and numbers, "story" for
 * dialogue and descriptions on paper.
 */
export type FontFamily = 'title' | 'label' | 'story';

export interface TextStyle {
  font: FontFamily;
  fontSize: number;
  /** "#rrggbb" */
  color: string;
  outline: { color: string; width: number } | null;
  /** Colours from top to bottom in place of the one colour. */
  gradient: readonly string[] | null;
}

export type Align = 'left' | 'center' | 'right';
