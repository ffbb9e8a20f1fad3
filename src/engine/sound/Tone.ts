/** One tone of an instrument, as a player sees it on his sheet. */
export interface Tone {
  /** Seconds from the beginning of the tape. */
  at: number;
  seconds: number;
  /** Hertz; 0 is the instrument's own pitch. */
  pitch: number;
  /** From 0 to 1. */
  strength: number;
  /** Pitches that it slides to without a new stroke or breath, and how many seconds after its beginning. */
  slides?: readonly [after: number, pitch: number][];
  /** Plucked or struck again and again for as long as it lasts; the others shake it. */
  isRolled?: boolean;
}
