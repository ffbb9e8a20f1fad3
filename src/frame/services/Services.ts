import type { TimeScale } from '../../engine/time/TimeScale';
import type { AudioService } from './AudioService';
import type { Config } from './Config';
import type { LanguageService } from './LanguageService';
import type { Log } from './Log';
import type { MessageService } from './MessageService';
import type { PoolService } from './PoolService';
import type { RandomService } from './RandomService';
import type { ResourceService } from './ResourceService';
import type { ScreenService } from './ScreenService';
import type { StorageService } from './StorageService';
import type { TimerService } from './TimerService';

/** What the facade `vell` offers. */
export interface Services {
  /** Screens, toasts and the wait indicator. */
  gui: ScreenService;
  res: ResourceService;
  message: MessageService;
  timer: TimerService;
  storage: StorageService;
  audio: AudioService;
  language: LanguageService;
  /** Effects, used over and over. */
  pool: PoolService;
  /** How fast game time runs. */
  game: TimeScale;
  random: RandomService;
  log: Log;
  config: Config;
}
