/** Samples for each second of all sounds that are made here. */
export const RATE = 32000;

/** Samples between two looks at whatever changes slowly: where a pitch, a band or a player is by now. */
export const LOOK = 32;

/** One channel of a sound; samples from -1 to 1. */
export type Samples = Float32Array;

/** A sound, ready to be heard. */
export interface Wave {
  /** Samples for each second. */
  rate: number;
  /** One channel, or left and right. */
  channels: Samples[];
  /** Whether it comes a little higher or lower, and softer, from time to time. */
  varies?: boolean;
}

/** What a file under `resources/audios/` exports: it makes its sound from nothing, and may take its time. */
export type MakeWave = () => Wave;
