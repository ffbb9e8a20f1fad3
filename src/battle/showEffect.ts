import type { Node, Point } from '#engine/Node';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { BattleManager } from './BattleManager';

/** Shows an effect at a place of the battle; it goes by itself. `ready` may still change it. */
export function showEffect(name: string, place: Point, ready: (node: Node) => void = () => {}): void {
  const { level } = BattleManager.instance;
  if (!level) return;
  vell.pool.loadAndShow(Const.Prefab_BattleEffect + name, level.bulletParent, node => {
    node.worldPosition = place;
    ready(node);
  });
}

/** The same on somebody, who takes it along. */
export function showEffectOn(node: Node, name: string, place: Point = { x: 0, y: 0 }): void {
  vell.pool.loadAndShow(Const.Prefab_BattleEffect + name, node, effect => {
    effect.position = place;
  });
}
