import type { Node } from '#engine/Node';
import type { ScreenCallbacks } from '#frame/services/ScreenService';
import type { ScreenEntry } from './ScreenEntry';

/** One opening of a screen, from the call until it has closed. */
export class Opening {
  /** Not there while the screen is loading. */
  node: Node | null = null;
  stage: 'opening' | 'open' | 'closing' | 'closed' = 'opening';

  constructor(
    readonly entry: ScreenEntry,
    readonly params: any,
    readonly callbacks: ScreenCallbacks,
  ) {}
}
