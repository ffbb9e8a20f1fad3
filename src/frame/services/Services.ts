import type { Resources } from '#engine/resources/Resources';
import type { MessageBus } from '#engine/services/MessageBus';
import type { Random } from '#engine/services/Random';
import type { Timers } from '#engine/services/Timers';
import type { TimeScale } from '#engine/time/TimeScale';
import type { AudioManager } from '#frame/audio/AudioManager';
import type { HostBridge } from '#frame/loginAndVideos/HostBridge';
import type { EffectSingleCase } from '#frame/pools/EffectSingleCase';
import type { ByKind } from '#frame/types/GameItemData';
import type { RedPointType } from '#frame/types/RedPointType';
import type { Config } from './Config';
import type { LanguageService } from './LanguageService';
import type { Ledger } from './Ledger';
import type { Log } from './Log';
import type { ScreenService } from './ScreenService';
import type { StorageService } from './StorageService';
import type { StrengthService } from './StrengthService';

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

  // Rules that span many features; `src/hub/rules.ts` brings them.

  /** What else a deed of the player counts for. */
  ledger: Ledger;
  /** How strong the hero is. */
  strength: StrengthService;
  /** What lights each badge: any of these. */
  badges: Record<RedPointType, readonly (() => boolean)[]>;
  /**
   * Who takes each kind of item; answering false says that nothing could be granted. Keepers get one of their own, whatever the
   * giver does with his; the others only count.
   */
  owners: Record<'keepers' | 'counters', ByKind<unknown>>;
}
