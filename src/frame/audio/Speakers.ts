/** A sound that is being played. */
export interface Sound {
  volume: number;
  paused: boolean;
  stop(): void;
}

/** What makes sounds heard: a page's loudspeakers, or nothing at all. */
export interface Speakers {
  /**
   * Begins a sound. `ended` is told, later, when it has played to its end or can't be played at all; not when it is stopped.
   */
  play(path: string, options: { volume: number; loop: boolean }, ended: () => void): Sound;
  /** Makes ready for a piece of music that will be wanted soon. */
  expectMusic(path: string): void;
}
