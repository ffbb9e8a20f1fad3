import type { HostBridge } from '#frame/loginAndVideos/HostBridge';
import { Engine, STEP } from './engine/Engine';
import type { Node } from './engine/Node';
import { enterGame, type GameStore } from './engine/perGame';
import { type ResourceSource, Resources } from './engine/resources/Resources';
import { MessageBus } from './engine/services/MessageBus';
import { Random } from './engine/services/Random';
import { TextInput } from './engine/services/TextInput';
import { Timers } from './engine/services/Timers';
import { breathe } from './engine/time/breathe';
import { Label } from './engine/visuals/Label';
import { TextMeasure } from './engine/visuals/TextMeasure';
import { AudioManager } from './frame/audio/AudioManager';
import type { Speakers } from './frame/audio/Speakers';
import { LanguageManager } from './frame/language/LanguageManager';
import { EffectSingleCase } from './frame/pools/EffectSingleCase';
import type { DeviceStore } from './frame/saving/DeviceStore';
import { SaveManager } from './frame/saving/SaveManager';
import { StorageManager } from './frame/saving/StorageManager';
import { StorageSecuritySimple } from './frame/saving/StorageSecuritySimple';
import { LayerManager } from './frame/screens/LayerManager';
import type { Config } from './frame/services/Config';
import type { Log } from './frame/services/Log';
import type { Services } from './frame/services/Services';
import { provideServices, vell } from './frame/vell';

/** What a game needs from the place it runs in: a page, or Node. */
export interface Platform {
  resources: ResourceSource;
  /** Milliseconds since 1970. */
  now: () => number;
  /** Chance of the rules. Looks have a source of their own, so that a prettier spark does not change a battle. */
  seed: number;
  store: DeviceStore;
  host: HostBridge;
  speakers: Speakers;
  log: Log;
  config: Config;
  measure?: TextMeasure;
  textInput?: TextInput;
}

/** A running game, driven from outside: by the page's frames, by tests, by balance runs. */
export class Game {
  private readonly store: GameStore = new Map();
  readonly engine: Engine;
  readonly services: Services;

  constructor(readonly platform: Platform) {
    enterGame(this.store);
    this.engine = Engine.running;
    this.services = vell;
    Resources.running.source = platform.resources;
    if (platform.measure) this.store.set(TextMeasure, platform.measure);
    if (platform.textInput) this.store.set(TextInput, platform.textInput);
    provideServices({
      message: new MessageBus(),
      timer: new Timers(this.engine),
      random: new Random(platform.seed),
      game: this.engine.time,
      storage: new StorageManager(
        platform.store,
        new StorageSecuritySimple(platform.config.localDataKey + platform.config.localDataIv),
      ),
      audio: new AudioManager(platform.speakers),
      log: platform.log,
      config: platform.config,
      host: platform.host,
      res: Resources.running,
      language: new LanguageManager(),
      pool: new EffectSingleCase(),
      gui: new LayerManager(this.root),
    });
  }

  get root(): Node {
    return this.engine.tree.root;
  }

  /** One sixtieth of a second. Before the next step, code that waits for a promise must have the chance to go on. */
  step(): void {
    enterGame(this.store);
    this.engine.step(this.platform.now());
  }

  /** Steps for some seconds, as fast as the machine can. */
  async run(seconds: number): Promise<void> {
    for (let steps = Math.round(seconds / STEP); steps > 0; steps--) {
      this.step();
      await breathe();
    }
  }

  /** Writes what has changed since the last step: a page that is hidden may never take another. */
  save(): void {
    enterGame(this.store);
    SaveManager.Save();
  }

  /** A node by its names from the root, or by the end of such a path. */
  find(path: string): Node | null {
    const [first, ...rest] = path.split('/');
    for (const node of this.root.walk()) {
      if (node.name !== first) continue;
      const found = rest.length > 0 ? node.find(rest.join('/')) : node;
      if (found) return found;
    }
    return null;
  }

  /** Touches the middle of a node as a finger would; throws when something else lies above it. */
  press(target: string | Node): void {
    const node = typeof target === 'string' ? this.find(target) : target;
    if (!node?.activeInTree)
      throw new Error(`Nothing to press at "${typeof target === 'string' ? target : target.name}"`);
    const point = node.middle;
    const { touches } = this.engine;
    const taker = touches.targets(point)[0];
    const own = taker && [...node.walk()].includes(taker);
    if (!own)
      throw new Error(
        `"${node.name}" can't be pressed: ${taker ? `"${taker.name}" lies above it` : 'it takes no touches'}`,
      );
    touches.start(0, point);
    touches.end(0, point);
  }

  /** All words that can be read in a part of the screen. */
  texts(part: Node = this.root): string[] {
    return part
      .getComponentsInChildren(Label)
      .filter(label => label.text !== '' && label.node.activeInTree)
      .map(label => label.text);
  }
}
