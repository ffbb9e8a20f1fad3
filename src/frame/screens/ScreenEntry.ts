import type { LayerType } from './LayerType';

/** What the screen table says about one screen. */
export interface ScreenEntry {
  layer: LayerType;
  prefab: string;
  /** Whether the screen goes when it closes; otherwise it is kept, with all its fields, for the next time. */
  destroy?: boolean;
  /** Off for pop-ups that bring an entrance of their own. */
  popupAnim?: boolean;
}
