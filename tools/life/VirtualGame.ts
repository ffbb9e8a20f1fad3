import { STEP } from '#engine/Engine';
import { JsonTables } from '#engine/services/JsonTables';
import { SilentSpeakers } from '#frame/audio/SilentSpeakers';
import { FakeHost } from '#frame/loginAndVideos/FakeHost';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { storeIn } from '#frame/saving/DeviceStore';
import { provideServices } from '#frame/vell';
import { Game } from '#game';
import { rules } from '#hub/rules';
import { settings } from '#resources/settings';
import { tables } from '#resources/tables';
import { USER } from '#startup/user';

/**
 * The rules of the game without any screen, on a clock that moves when told. Every popup fails to open, and nobody
 * minds.
 */
export class VirtualGame {
  private readonly game: Game;

  constructor(
    private readonly seed: number,
    private now: number,
    private readonly device = new Map<string, string>(),
    /** Of this game and of those before it. */
    readonly errors: string[] = [],
  ) {
    this.game = new Game({
      resources: { prefab: () => null, picture: () => null, skeleton: () => null, fetch: () => {} },
      now: () => this.now,
      seed,
      store: storeIn(device),
      host: new FakeHost(),
      speakers: new SilentSpeakers(),
      log: { info() {}, warn() {}, error: text => void this.errors.push(text) },
      config: settings,
    });
    for (const [name, table] of Object.entries(tables)) JsonTables.running.put(name, table);
    provideServices(rules());
    this.step();
    SDKManager.initSDK();
    this.game.services.storage.setUser(USER);
  }

  /** Goes through a moment of the game: videos end, popups are given up. */
  step(): void {
    this.now += STEP * 1000;
    this.game.step();
  }

  /**
   * Lets time pass: the clock jumps, then whatever looks at it once a second and every show that is on has its turn.
   */
  wait(minutes: number): void {
    this.now += minutes * 60_000;
    for (let steps = 0; steps <= 2 / STEP; steps++) this.step();
  }

  /** Closes the game as a player does; answers what his device holds then. */
  close(): ReadonlyMap<string, string> {
    this.game.save();
    return this.device;
  }

  reopen(at = this.now): VirtualGame {
    this.close();
    return new VirtualGame(this.seed + 1, at, this.device, this.errors);
  }
}
