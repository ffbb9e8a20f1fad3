import { BattleManager } from '#battle/BattleManager';
import { payForBattle } from '#features/stamina';
import { SaveManager } from '#frame/saving/SaveManager';
import type { HeadlessGame } from '#headless';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#hub/GameItemManager';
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

/** Somebody who really fights his way through the campaign, and grows by what he finds there and does in between. */
export class Wanderer {
  /** What his device held when he came to each level for the first time. */
  readonly arrivals = new Map<number, Map<string, string>>();
  battles = 0;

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

  constructor(
    private readonly seed: number,
    private now = new Date(2027, 0, 1, 9).getTime(),
  ) {}

  get level(): number {
    return GameDataManager.getInstance().Data.level;
  }

  /** Fights the next level, or the one before it after a defeat, and takes home what he found. */
  async fight(): Promise<Outcome> {
    while (!this.game || !payForBattle()) await this.comeBack();
    this.battles++;
    if (!this.arrivals.has(this.level)) {
      SaveManager.Save();
      this.arrivals.set(this.level, new Map(this.device));
    }
    const isWary = GameDataManager.getInstance().failingCount > 0;
    const outcome = await fightLevel(this.game, Math.max(1, this.level - (isWary ? 1 : 0)));
    const driver = BattleManager.instance;
    GameItemManager.instance.AddGameItems(driver.awardList);
    RoleDataManager.getInstance().AddRoleExp(driver.expAward?.count ?? 0);
    driver.exitGame();
    growUp(this.viewer);
    wearTheBest();
    if (this.battles % ROUND === 0) this.lookAround();
    return outcome;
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
    this.game = await openBattles({ seed: this.seed + this.battles, date, device: this.device });
  }
}
