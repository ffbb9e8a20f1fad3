import { levelBuffIcon } from '#items/icons';
import type { gk_buff_info } from '#tables/gk_buff_info';
import { FlyingIcon } from './FlyingIcon';

/** A help for the next battles flies to its place on the level map. */
export class ActivatedBuffFlyItem extends FlyingIcon<gk_buff_info> {
  protected readonly iconOf = levelBuffIcon;
}
