import { presentPlace } from '#hub/present';
import { Showcase } from '#hub/widgets/Showcase';
import { GameBg } from './GameBg';

/** The landscape to which the player's way through the campaign has led him, standing still behind a page. */
export class PresentPlace extends Showcase {
  override onEnable(): void {
    this.show(presentPlace(), GameBg, () => {});
  }
}
