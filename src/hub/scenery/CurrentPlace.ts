import { Showcase } from '#frame/widgets/Showcase';
import { currentPlace } from '#hub/scenery/current';
import { GameBg } from './GameBg';

/** The landscape to which the player's way through the campaign has led him, standing still behind a page. */
export class CurrentPlace extends Showcase {
  override onEnable(): void {
    this.show(currentPlace(), GameBg, () => {});
  }
}
