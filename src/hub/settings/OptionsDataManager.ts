import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { vell } from '#frame/vell';

export class OptionsData extends IDataBase {
  /** Volumes from 0 to 100. */
  MusicVolume = 100;
  SoundVolume = 100;
  IsMusic = true;
  IsSound = true;
}

/** How loud the player wants it. */
export class OptionsDataManager extends DataManagerBase<OptionsData> {
  constructor() {
    super('OptionsData', OptionsData);
  }

  SetMusicStatus(on: boolean): void {
    this.change({ IsMusic: on });
  }

  SetSoundEffectStatus(on: boolean): void {
    this.change({ IsSound: on });
  }

  SetMusicVolume(volume: number): void {
    this.change({ MusicVolume: inPercent(volume) });
  }

  SetSoundVolume(volume: number): void {
    this.change({ SoundVolume: inPercent(volume) });
  }

  /** At the start of the game, and after every change. */
  apply(): void {
    const { MusicVolume, SoundVolume, IsMusic, IsSound } = this.Data;
    vell.audio.musicVolume = MusicVolume / 100;
    vell.audio.effectVolume = SoundVolume / 100;
    vell.audio.musicOn = IsMusic;
    vell.audio.effectOn = IsSound;
  }

  private change(options: Partial<OptionsData>): void {
    fill(this.Data, options);
    this.Save();
    this.apply();
  }
}

const inPercent = (volume: number) => Math.min(Math.max(volume, 0), 100);
