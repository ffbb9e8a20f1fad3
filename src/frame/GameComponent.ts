import { Component } from '#engine/Component';
import type { GameEvent } from './types/GameEvent';
import { vell } from './vell';

/** The base of screens and widgets that listen to what happens in the game. */
export class GameComponent extends Component {
  private readonly heard = new Map<GameEvent, (event: string, argument?: any) => void>();

  /**
   * Hears an event for as long as the component lives, but only while it is switched on; whatever happened meanwhile it has to
   * look up in `onEnable`. Asking again for the same event replaces the handler.
   */
  on(event: GameEvent, handler: (argument?: any) => void): void {
    this.off(event);
    const hear = (_: string, argument?: any) => {
      if (this.isRunning) handler(argument);
      else if (!this.isValid) this.off(event);
    };
    this.heard.set(event, hear);
    vell.message.on(event, hear, this);
  }

  off(event: GameEvent): void {
    const hear = this.heard.get(event);
    if (hear) vell.message.off(event, hear, this);
    this.heard.delete(event);
  }
}
