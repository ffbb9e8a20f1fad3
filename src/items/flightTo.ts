import { fill } from '#engine/fill';
import type { Point } from '#engine/Node';
import { Const } from '#frame/types/Const';
import { type BuyIconType, FlotageParam } from '#items/flights/FlotageParam';

/** What the player has got flies to its counter as soon as he has seen it. */
export const flightTo = (counter: Point, gameItem: BuyIconType): FlotageParam =>
  fill(new FlotageParam(), { pos: counter, gameItem, name: `${Const.Prefab_UI_FlyToItem}buyIconFlyItem` });
