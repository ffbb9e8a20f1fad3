import { Layout } from '#engine/controls/Layout';

/** Rows of reward icons and the like: each row stands in the middle. */
export class CenterLayout extends Layout {
  override direction: Layout['direction'] = 'wrap';
}
