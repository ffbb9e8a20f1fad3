import type { Resources } from '#engine/resources/Resources';
import type { MessageBus } from '#engine/services/MessageBus';
import type { Random } from '#engine/services/Random';
import type { Timers } from '#engine/services/Timers';
import type { TimeScale } from '#engine/time/TimeScale';
import type { AudioManager } from '#frame/audio/AudioManager';
import type { HostBridge } from '#frame/platform/HostBridge';
import type { VideoLedger } from '#frame/platform/VideoLedger';
import type { EffectSingleCase } from '#frame/pools/EffectSingleCase';
import type { Config } from './Config';
import type { LanguageService } from './LanguageService';
import type { Log } from './Log';
import type { ScreenService } from './ScreenService';
import type { StorageService } from './StorageService';

/** What the facade `vell` offers. */
export interface Services {
  /** Screens, toasts and the wait indicator. */
  gui: ScreenService;
  res: Resources;
  message: MessageBus;
  timer: Timers;
  storage: StorageService;
  audio: AudioManager;
  language: LanguageService;
  /** Effects, used over and over. */
  pool: EffectSingleCase;
  /** How fast game time runs. */
  game: TimeScale;
  /** Chance in the rules. */
  random: Random;
  log: Log;
  config: Config;
  /** The device around the game. */
  host: HostBridge;
  videoLedger: VideoLedger;
}
