import { Component } from '#engine/Component';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';

/** The battle stands still and holds its breath for as long as this is on the screen, however it goes away. */
export class BattleStop extends Component {
  /** How fast it still goes. */
  speed = 0;
  /** What is heard in its place. */
  sound = 'button';

  override onEnable(): void {
    vell.game.hold(this.node.name, this.speed);
    vell.audio.stopEffect();
    vell.audio.playEffect(Const.Audios + this.sound);
  }

  override onDisable(): void {
    vell.game.release(this.node.name);
  }
}
