import { BattleManager } from '#battle/BattleManager';
import { payForBattle } from '#features/stamina/stamina';
import { SaveManager } from '#frame/saving/SaveManager';
import type { HeadlessGame } from '#headless';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { HABITS } from '#tools/life/habits';
import { fight, prepare } from '#tools/life/habits/campaign';
import { strengthenEquipment } from '#tools/life/habits/gear';
import { takeLevels } from '#tools/life/habits/hero';
import { readTheNews } from '#tools/life/habits/hub';
import type { Player } from '#tools/life/Life';
import { fightLevel, type Outcome } from './fightLevel';
import { openBattles } from './openBattles';

/** Without stamina he closes the game and comes back so much later. */
const BREAK = 8 * 3_600_000;
/** So many times stronger than at his defeat he tries again. */
const GROWN = 1.05;
/** What the game itself shows everybody, and what gold is first seen to be for. */
const PLAIN = [readTheNews, strengthenEquipment];
/** Battles between two looks at everything else in the hub. */
const ROUND = 5;

export interface Fight extends Outcome {
  level: number;
}

/**
 * A plain one wears, learns and strengthens, and leaves chests, shops and videos alone; a careless one looks at what he has only
 * after a defeat.
 */
export type Style = 'keen' | 'plain' | 'careless';

/** Somebody who really fights his way through the campaign, and grows by what he finds there and does in between. */
export class Wanderer {
  readonly fights: Fight[] = [];

  private readonly device = new Map<string, string>();
  private game!: HeadlessGame;
  /** His combat power when he lost last, 0 after a victory there, and how many levels back he practises since. */
  private lostWith = 0;
  private retreat = 0;
  /** He watches videos as somebody with a whole life does. */
  private readonly viewer: Player = {
    watch: (action: () => unknown) => {
      action();
      for (let step = 0; step < 30; step++) this.game.step();
    },
    play() {},
  };

  constructor(
    private readonly seed: number,
    private readonly style: Style = 'keen',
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

  /** Fights the next level, or one that he can win until he is stronger than at his last defeat, and takes home what he found. */
  async fight(): Promise<void> {
    while (!this.game || !payForBattle()) await this.comeBack();
    const next = this.level;
    const power = RoleDataManager.getInstance().GetRoleBattleInfo();
    const isReady = power > GROWN * this.lostWith;
    const level = isReady ? next : Math.max(1, next - this.retreat);
    const outcome = await fightLevel(this.game, level);
    this.fights.push({ level, ...outcome });
    if (!outcome.won) {
      this.retreat = isReady ? Math.max(this.retreat, 3) : 2 * this.retreat;
      this.lostWith = isReady ? power : this.lostWith;
    } else if (level === next) this.retreat = this.lostWith = 0;
    BattleManager.instance.exitGame();
    takeLevels();
    const isCareless = this.style === 'careless';
    if (isCareless && outcome.won) return;
    prepare();
    if (isCareless || this.fights.length % ROUND === 0) this.lookAround('left');
  }

  /** Does everything else that there is to do in the hub. He has patience for videos only once in a sitting. */
  private lookAround(videos: 'watched' | 'left'): void {
    this.game.host.videos = videos;
    for (const habit of this.style === 'plain' ? PLAIN : HABITS) if (habit !== fight) habit(this.viewer);
  }

  private async comeBack(): Promise<void> {
    if (this.game) {
      this.lookAround('watched');
      SaveManager.Save();
      this.now += BREAK;
    }
    const date = new Date(this.now).toString();
    this.game = await openBattles({ seed: this.seed + this.fights.length, date, device: this.device });
    // Stamina that came back meanwhile is counted every second.
    await this.game.run(1.1);
  }
}
