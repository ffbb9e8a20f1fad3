import { Engine, STEP } from '#engine/Engine';
import { enterGame } from '#engine/perGame';
import { Resources } from '#engine/resources/Resources';
import { type JsonTable, JsonTables } from '#engine/services/JsonTables';
import { MessageBus } from '#engine/services/MessageBus';
import { Random } from '#engine/services/Random';
import { Timers } from '#engine/services/Timers';
import { AudioManager } from '#frame/audio/AudioManager';
import { SilentSpeakers } from '#frame/audio/SilentSpeakers';
import { FakeHost } from '#frame/loginAndVideos/FakeHost';
import { EffectSingleCase } from '#frame/pools/EffectSingleCase';
import { storeIn } from '#frame/saving/DeviceStore';
import { SaveManager } from '#frame/saving/SaveManager';
import { StorageManager } from '#frame/saving/StorageManager';
import { UIID } from '#frame/screens/UIID';
import type { ScreenCallbacks } from '#frame/services/ScreenService';
import { provideServices } from '#frame/vell';
import { rules } from '#hub/rules';

interface Wishes {
  /** The local date on which the game starts. */
  date?: string;
  /** What the device holds already. */
  device?: Map<string, string>;
  language?: 'zh' | 'zh_tw' | 'en';
  /** Design tables by name; the real ones stand in `realTables`. */
  tables?: Record<string, JsonTable>;
  /** The fractions that chance gives out, over and over. */
  chance?: number[];
}

/** Chance as a test wants it. */
class ArrangedChance extends Random {
  private drawn = 0;

  constructor(private readonly fractions: number[]) {
    super(0);
  }

  override fraction(): number {
    return this.fractions[this.drawn++ % this.fractions.length];
  }
}

/** The message bus, with a memory. */
class RecordingBus extends MessageBus {
  readonly sent: string[] = [];

  override dispatchEvent(event: string, argument?: unknown): void {
    this.sent.push(event);
    super.dispatchEvent(event, argument);
  }
}

/** A running game without screens, for the rules: it remembers what it was asked to show, and its clock moves when told. */
export function startHeadless({
  date = '2024-05-01 10:00',
  language = 'en',
  device = new Map(),
  tables = {},
  chance = [0.5],
}: Wishes = {}) {
  enterGame(new Map());
  for (const [name, table] of Object.entries(tables)) JsonTables.running.put(name, table);

  const engine = Engine.running;
  const message = new RecordingBus();
  const open = new Set<UIID>();
  let now = new Date(date).getTime();
  engine.now = now;

  const seen = {
    device,
    host: new FakeHost(),
    /** Names of sent events. */
    events: message.sent,
    toasts: [] as string[],
    logs: [] as string[],
    speakers: new SilentSpeakers(),
    /** Opened screens with what they were given. */
    opened: [] as { screen: string; params: any; callbacks: ScreenCallbacks }[],
    /** How many videos were counted as watched. */
    videosWatched: 0,
    scale: engine.time,
    /** Lets time pass in steps, as the game does. */
    pass(seconds: number) {
      for (let step = 0; step < Math.round(seconds / STEP); step++) engine.step((now += STEP * 1000));
    },
    /** Sets the clock without any timer running: the night between two days of play. */
    sleepUntil(later: string) {
      engine.now = now = new Date(later).getTime();
    },
    /** Writes what is due and starts the same player's next game. */
    restart(wishes: Wishes = {}) {
      SaveManager.Save();
      return startHeadless({ date: new Date(now).toString(), device, tables, chance, ...wishes });
    },
  };
  const spanning = rules();
  const log = (text: string) => void seen.logs.push(text);

  provideServices({
    message,
    game: engine.time,
    timer: new Timers(engine),
    res: Resources.running,
    random: new ArrangedChance(chance),
    host: seen.host,
    ...spanning,
    ledger: { ...spanning.ledger, campaignLevel: () => 1, videoWatched: () => void seen.videosWatched++ },
    storage: new StorageManager(storeIn(device), null),
    language: {
      current: language,
      languages: ['zh', 'zh_tw', 'en'],
      getLangByID: key => (tables.Language?.[key]?.[language] as string) ?? key,
      hasText: key => key in (tables.Language ?? {}),
      pathOf: stem => `${stem}_en`,
      setLanguage() {},
      loadFont: async () => {},
    },
    config: { loadingTimeoutGui: 1000, localDataKey: '', localDataIv: '', giftCodeListAddress: '', TEST: false },
    log: { info: log, warn: log, error: log },
    audio: new AudioManager(seen.speakers),
    pool: new EffectSingleCase(),
    gui: {
      open(id, params, callbacks = {}) {
        if (open.has(id)) return;
        open.add(id);
        seen.opened.push({ screen: UIID[id], params, callbacks });
      },
      openAsync: async () => null,
      has: id => open.has(id),
      get: () => null,
      remove: id => void open.delete(id),
      clear: () => open.clear(),
      toast: text => void seen.toasts.push(text),
      clearToasts() {},
      waitOpen() {},
    },
  });
  return seen;
}
