import type { Node, Point } from '#engine/Node';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { Fire } from './Fire';

/** Sets the ground at a place on fire; `setUp` says how it burns. */
export function kindle(effect: string, layer: Node, place: Point, setUp: (fire: Fire) => void): void {
  vell.pool.loadAndShow(
    Const.Prefab_BattleEffect + effect,
    layer,
    node => {
      node.worldPosition = place;
      setUp(node.getComponent(Fire)!);
    },
    () => vell.log.error('加载火焰特效失败'),
  );
}
