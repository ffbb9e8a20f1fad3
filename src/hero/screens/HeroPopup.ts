import { maybe } from '#engine/links';
import { GameComponent } from '#frame/GameComponent';
import type { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';

/** A popup over the hero's page: when it closes, his partner may speak again. */
export abstract class HeroPopup extends GameComponent.links({
  close: maybe(ButtonExt),
  /** Everything around it. */
  bg: maybe(ButtonExt),
}) {
  protected abstract readonly screen: UIID;

  override start(): void {
    for (const button of [this.close, this.bg]) button?.onClick(() => this.Hide());
  }

  Hide(): void {
    vell.message.dispatchEvent(GameEvent.Event_DialogueVoiceStart);
    vell.gui.remove(this.screen);
  }
}
