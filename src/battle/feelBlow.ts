import { CameraFollow } from '#battle/camera/CameraFollow';
import { Component } from '#engine/Component';
import { perGame } from '#engine/perGame';
import { vell } from '#frame/vell';
import { BattleWorld } from './BattleWorld';

/** Seconds that the battle stands still for a heavy blow, and the least between two of them. */
const BLINK = 0.06;
const CALM = 0.5;

/**
 * A heavy blow lands: everything stands still for a blink, and the view trembles. Blows in quick succession are felt once; what is
 * great, a spell of the player or the end of a boss, also right after one of them.
 */
export function feelBlow(isGreat = false): void {
  perGame(Senses, () => BattleWorld.running.addComponent(Senses)).feel(isGreat ? 2 : 1);
}

class Senses extends Component {
  /** What has just been felt: 0 nothing, 1 a blow, 2 something great. */
  private felt = 0;

  feel(weight: number): void {
    if (weight <= this.felt || vell.game.value < vell.game.target) return;
    this.felt = weight;
    this.scheduleOnce(this.forget, CALM);
    vell.game.standStill(BLINK);
    CameraFollow.instance.shakeCamera(0.6, 0.013, 1);
  }

  private readonly forget = (): void => {
    this.felt = 0;
  };
}
