import type { ResourceName } from './ColumnForms';
import { Table } from './Table';

/** The sounds of the game. Nothing in the game reads it: sounds are played by their paths. */
export interface SoundColumns {
  /** 0 music, 1 an effect. */
  Type: number;
  /** 1 when it is heard in battles. */
  PlayScene: number;
  Filename: ResourceName;
  Volume: number;
}

export class music_info extends Table<SoundColumns, string>('music') {}
