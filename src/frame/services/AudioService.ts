/** Music and sound effects, by path. */
export interface AudioService {
  playEffect(path: string): void;
  stopEffect(): void;
  playMusicLoop(path: string): void;
  stopMusic(): void;
  /** The path of the music that is on, or "". */
  readonly playingMusicName: string;
  /** 0 to 1. */
  musicVolume: number;
  effectVolume: number;
  musicOn: boolean;
  effectOn: boolean;
  pauseAll(): void;
  resumeAll(): void;
}
