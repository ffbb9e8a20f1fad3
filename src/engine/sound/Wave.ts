/** A sound, ready to be heard. */
export interface Wave {
  /** Samples for each second. */
  rate: number;
  /** One channel, or left and right; samples from -1 to 1. */
  channels: Float32Array[];
}

/** What a file under `resources/audios/` exports: it makes its sound from nothing, and may take its time. */
export type MakeWave = () => Wave;
