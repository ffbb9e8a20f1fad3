import { enterGame, type GameStore } from '../../src/engine/perGame';
import { type JsonTable, JsonTables } from '../../src/engine/services/JsonTables';
import { Scheduler } from '../../src/engine/time/Scheduler';
import { TimeScale } from '../../src/engine/time/TimeScale';
import { SaveManager } from '../../src/frame/saving/SaveManager';
import { StorageManager } from '../../src/frame/saving/StorageManager';
import { UIID } from '../../src/frame/screens/UIID';
import type { MessageHandler } from '../../src/frame/services/MessageService';
import type { ScreenCallbacks } from '../../src/frame/services/ScreenService';
import { provideServices } from '../../src/frame/vell';

interface Wishes {
  /** The local date on which the game starts. */
  date?: string;
  /** What the device holds already; hand over `device` of an earlier game to start that player's next one. */
  device?: Map<string, string>;
  /** Design tables by name, as in resources/config/game. */
  tables?: Record<string, JsonTable>;
  /** Fractions that chance gives out, over and over. */
  chance?: number[];
}

/** A running game without screens, for the rules: it remembers what it was asked to show, and its clock moves when told. */
export function startHeadless({
  date = '2024-05-01 10:00',
  device = new Map(),
  tables = {},
  chance = [0.5],
}: Wishes = {}) {
  const store: GameStore = new Map();
  enterGame(store);
  for (const [name, table] of Object.entries(tables)) JsonTables.running.put(name, table);

  const game = new Scheduler();
  const real = new Scheduler();
  const scale = new TimeScale();
  const handlers: { event: string; handler: MessageHandler; owner: object }[] = [];
  let now = new Date(date).getTime();
  let drawn = 0;

  const seen = {
    device,
    toasts: [] as string[],
    logs: [] as string[],
    sounds: [] as string[],
    /** Names of sent events. */
    events: [] as string[],
    /** Opened screens with what they were given. */
    opened: [] as { screen: string; params: any; callbacks: ScreenCallbacks }[],
    scale,
    /** Lets time pass in steps, as the game does. */
    pass(seconds: number) {
      for (let step = 0; step < Math.round(seconds * 60); step++) {
        now += 1000 / 60;
        game.advance(scale.value / 60);
        real.advance(1 / 60);
      }
    },
    /** Sets the clock on without any timer running: the night between two days of play. */
    sleepUntil(later: string) {
      now = new Date(later).getTime();
    },
    /** Writes what is due and starts the same player's next game. */
    restart(wishes: Wishes = {}) {
      SaveManager.Save();
      return startHeadless({ date: new Date(now).toString(), device, tables, chance, ...wishes });
    },
  };

  const fraction = () => chance[drawn++ % chance.length];
  const open = new Set<UIID>();
  provideServices({
    game: scale,
    message: {
      dispatchEvent(event, argument) {
        seen.events.push(event);
        for (const entry of [...handlers]) {
          if (entry.event === event && handlers.includes(entry)) entry.handler.call(entry.owner, event, argument);
        }
      },
      on: (event, handler, owner) => void handlers.push({ event, handler, owner }),
      off(event, handler, owner) {
        const at = handlers.findIndex(e => e.event === event && e.handler === handler && e.owner === owner);
        if (at >= 0) handlers.splice(at, 1);
      },
    },
    timer: {
      getClientTime: () => Math.round(now),
      schedule: (callback, seconds, clock = 'game') =>
        (clock === 'game' ? game : real).add(callback, { delay: seconds, times: Number.POSITIVE_INFINITY }),
      scheduleOnce: (callback, seconds, clock = 'game') =>
        (clock === 'game' ? game : real).add(callback, { delay: seconds, times: 1 }),
      unschedule(callback) {
        game.remove(callback);
        real.remove(callback);
      },
    },
    random: {
      fraction,
      getRandomInt: (min, max) => min + Math.floor(fraction() * (max - min)),
      getRandomFloat: (min, max) => min + fraction() * (max - min),
    },
    storage: new StorageManager(
      {
        get: key => device.get(key) ?? null,
        set: (key, text) => void device.set(key, text),
        remove: key => void device.delete(key),
        clear: () => device.clear(),
      },
      null,
    ),
    language: {
      current: 'en',
      getLangByID: key => (tables.Language?.[key]?.en as string) ?? key,
      setLanguage() {},
    },
    log: {
      info: text => void seen.logs.push(text),
      warn: text => void seen.logs.push(text),
      error: text => void seen.logs.push(text),
    },
    audio: {
      playEffect: path => void seen.sounds.push(path),
      playMusicLoop: path => void seen.sounds.push(path),
      stopEffect() {},
      stopMusic() {},
      pauseAll() {},
      resumeAll() {},
      playingMusicName: '',
      musicVolume: 1,
      effectVolume: 1,
      musicOn: true,
      effectOn: true,
    },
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
      toast: text => void seen.toasts.push(text),
    },
  });
  return seen;
}
