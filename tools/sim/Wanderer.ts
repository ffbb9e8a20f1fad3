import { BattleManager } from '#battle/BattleManager';
import { payForBattle } from '#features/stamina';
import { SaveManager } from '#frame/saving/SaveManager';
import type { HeadlessGame } from '#headless';
import { GameDataManager } from '#modes/GameDataManager';
import { HABITS } from '#tools/life/habits';
import { fight } from '#tools/life/habits/campaign';
import { wearTheBest } from '#tools/life/habits/gear';
import { growUp } from '#tools/life/habits/hero';
import type { Life } from '#tools/life/Life';
import { fightLevel, type Outcome } from './fightLevel';
import { openBattles } from './openBattles';

/** Without stamina he closes the game and comes back so much later. */
const BREAK = 5 * 3_600_000;
/** Battles between two looks at everything else in the hub. */
const ROUND = 5;

export interface Fight extends Outcome {
  level: number;
}

/** Somebody who really fights his way through the campaign, and grows by what he finds there and does in between. */
export class Wanderer {
  readonly fights: Fight[] = [];

  private readonly device = new Map<string, string>();
  private game!: HeadlessGame;
  /** He watches videos as somebody with a whole life does. */
  private readonly viewer = {
    watch: (action: () => unknown) => {
      action();
      for (let step = 0; step < 30; step++) this.game.step();
    },
    play() {},
  } as Pick<Life, 'watch' | 'play'> as Life;

  /** A careless one looks at what he has only after a defeat. */
  constructor(
    private readonly seed: number,
    private readonly isCareless = false,
    private now = new Date(2027, 0, 1, 9).getTime(),
  ) {}

  get level(): number {
    return GameDataManager.getInstance().Data.level;
  }

  /** What his device holds now. */
  remember(): Map<string, string> {
    SaveManager.Save();
    return new Map(this.device);
  }

  /** Fights the next level, or the one before it after a defeat, and takes home what he found. */
  async fight(): Promise<void> {
    while (!this.game || !payForBattle()) await this.comeBack();
    const isWary = GameDataManager.getInstance().failingCount > 0;
    const level = Math.max(1, this.level - (isWary ? 1 : 0));
    const outcome = await fightLevel(this.game, level);
    this.fights.push({ level, ...outcome });
    BattleManager.instance.exitGame();
    growUp(this.viewer);
    if (this.isCareless && outcome.won) return;
    wearTheBest();
    if (this.isCareless || this.fights.length % ROUND === 0) this.lookAround();
  }

  /** Does everything else that there is to do in the hub. */
  private lookAround(): void {
    for (const habit of HABITS) if (habit !== fight) habit(this.viewer);
  }

  private async comeBack(): Promise<void> {
    if (this.game) {
      this.lookAround();
      SaveManager.Save();
      this.now += BREAK;
    }
    const date = new Date(this.now).toString();
    this.game = await openBattles({ seed: this.seed + this.fights.length, date, device: this.device });
  }
}
