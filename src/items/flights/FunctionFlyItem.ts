import { unlockIcon } from '#items/icons';
import type { lock_t_info } from '#tables/lock_t_info';
import { FlyingIcon } from './FlyingIcon';

/** A feature that has opened flies to its entry. */
export class FunctionFlyItem extends FlyingIcon<lock_t_info> {
  protected readonly iconOf = unlockIcon;
}
