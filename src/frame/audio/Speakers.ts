/** An effect that is being played. */
export interface Sound {
  volume: number;
  paused: boolean;
  stop(): void;
}

/** The piece in the background, which is played again and again. */
export interface Music {
  volume: number;
  paused: boolean;
  /** Goes over to another piece; the one before is heard until that is ready. "" is silence, at once. */
  play(path: string): void;
  /** Makes ready for a piece that will be wanted soon. */
  expect(path: string): void;
}

/** What makes sounds heard: a page's loudspeakers, or nothing at all. */
export interface Speakers {
  readonly music: Music;
  /**
   * Begins an effect, `from` seconds into it. `ended` is told, later, when it has played to its end or can't be played at all; not when it
   * is stopped.
   */
  play(path: string, volume: number, ended: () => void, from?: number): Sound;
}
