import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import { GameEvent } from '#frame/types/GameEvent';

/** An entry of the hub behind which something ripens: it counts the time, and shines when there is something to take. */
export abstract class WaitingGift extends GameComponent.links({ time: Label, effect: Node }) {
  override onLoad(): void {
    this.on(GameEvent.Event_TextChange, () => this.refresh());
  }

  override onEnable(): void {
    this.refresh();
    this.schedule(this.refresh, 1);
  }

  override onDisable(): void {
    this.unschedule(this.refresh);
  }

  readonly refresh = (): void => {
    this.time.text = this.words();
    this.effect.active = this.isReady();
  };

  protected abstract words(): string;
  protected abstract isReady(): boolean;
}
