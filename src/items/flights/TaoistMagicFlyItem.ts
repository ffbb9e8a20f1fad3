import { spellIcon } from '#items/icons';
import type { daoism_info } from '#tables/daoism_info';
import { FlyingIcon } from './FlyingIcon';

/** A new spell flies to the page of spells. */
export class TaoistMagicFlyItem extends FlyingIcon<daoism_info> {
  protected readonly iconOf = spellIcon;
}
