import { STEP } from '#engine/Engine';
import type { Puppet } from '#engine/skeleton/Puppet';
import { HAIR } from '#engine/time/Scheduler';
import { vell } from '#frame/vell';

/**
 * What is heard of a figure's movement. It keeps time with the figure, as blows do: it meets its blow however fast the figure moves, falls
 * silent while that is held and goes on with it. A movement that is cut short isn't heard striking; what has struck rings out.
 */
export class MovementSound {
  /** Seconds of the movement: the blow that the sound leads to, and the last one. */
  private readonly blow: number;
  private readonly last: number;
  /** Seconds of the sound up to that blow. It is drawn for the usual speed, with the slow motion in which heavy blows begin. */
  private readonly lead: number;
  private isHeard = false;
  private effect: number | null = null;

  /** `delay`: seconds of the movement from now on. */
  constructor(
    private readonly figure: Puppet,
    private readonly path: string,
    delay: number,
  ) {
    const start = this.position + delay;
    const { skeleton, animation } = figure.player!;
    const { duration = 0, events = [] } = skeleton.animations.get(animation ?? '') ?? {};
    const blows = events.filter(({ name }) => name === 'attack').map(({ time }) => time);
    this.blow = blows.find(time => time >= start - HAIR) ?? start;
    this.lead = vell.game.lasting(this.blow - this.position) - vell.game.lasting(delay);
    this.last = Math.max(start, blows.at(-1) ?? duration);
  }

  /** Called every step. Answers whether it still depends on the figure. */
  follow(): boolean {
    const isHeld = this.figure.paused || this.figure.speed === 0;
    if (!isHeld && !this.isHeard) this.begin();
    if (this.isHeard && this.hasStruck) return false;
    if (isHeld) this.stop();
    return true;
  }

  /** The movement is over, or something else has taken its place. */
  end(): void {
    if (!this.hasStruck) this.stop();
  }

  stop(): void {
    if (this.effect !== null) vell.audio.stopEffect(this.effect);
    this.effect = null;
    this.isHeard = false;
  }

  private begin(): void {
    const place = this.lead - vell.game.lasting((this.blow - this.position) / this.figure.speed) / vell.game.target;
    if (place < -HAIR) return;
    this.isHeard = true;
    this.effect = vell.audio.playEffect(this.path, place < STEP ? 0 : place);
  }

  private get hasStruck(): boolean {
    return this.position >= this.last;
  }

  private get position(): number {
    return this.figure.player?.position ?? 0;
  }
}
