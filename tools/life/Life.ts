import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { GuideManager } from '#guides/GuideManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { prepareRecords } from '#startup/prepareRecords';
import { HABITS } from './habits';
import { type Money, waste } from './money';
import { VirtualGame } from './VirtualGame';

const DAY = 86_400_000;

/** When a player opens the game, as hours of the day. */
const SITTINGS = [8, 13, 21];

/** Somebody with habits. */
export interface Player {
  /** Does something for which a video is shown, and watches it. */
  watch(action: () => unknown): void;
  /** Spends some minutes with the game. */
  play(minutes: number): void;
}

/** A player's days with the game: he comes three times a day and does what his habits tell him. */
export class Life implements Player {
  day = 0;
  private game: VirtualGame;

  /** Whoever despises a money never spends any. */
  constructor(
    seed: number,
    private readonly despised: Money | null = null,
    private readonly birthday = new Date(2027, 0, 1).getTime(),
  ) {
    this.game = new VirtualGame(seed, birthday);
  }

  /** Lives through one day; the game is closed after each sitting. */
  live(): void {
    for (const hour of SITTINGS) {
      this.reopen(this.birthday + this.day * DAY + hour * 3_600_000);
      for (const habit of HABITS) {
        if (this.despised) waste(this.despised);
        habit(this);
      }
    }
    this.day++;
  }

  /** Closes the game and starts it again, at once or later. Its first second brings what has gathered meanwhile. */
  reopen(at?: number): void {
    this.game = this.game.reopen(at);
    prepareRecords();
    this.game.wait(0);
  }

  watch(action: () => unknown): void {
    action();
    this.game.wait(0.5);
  }

  play(minutes: number): void {
    this.game.wait(minutes);
    for (let ticks = 6 * minutes; ticks > 0; ticks--) TaskDataManager.getInstance().AddCumulativeTime();
  }

  /** Closes the game for good; answers what the device holds. The notice and the guides, which need a screen, are long behind him. */
  leave(): ReadonlyMap<string, string> {
    PlayerDataManager.getInstance().setOpenHint(true);
    GuideManager.instance.completeAllGuide();
    return this.game.close();
  }

  /** What went wrong in the whole life. */
  get errors(): readonly string[] {
    return this.game.errors;
  }
}
