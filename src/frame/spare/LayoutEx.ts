import { Layout } from '#engine/controls/Layout';

/** Rows that begin at the left; a background aligned to the node is left out. */
export class LayoutEx extends Layout {
  override direction: Layout['direction'] = 'wrap';
  override justify: Layout['justify'] = 'start';
}
