import { Engine } from '#engine/Engine';
import { Matrix } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { perGame } from '#engine/perGame';
import { LayerType } from '#frame/screens/LayerType';

const STILL: Matrix = Object.freeze(new Matrix());

/**
 * The world of the battles, behind all screens. The camera moves and scales this node, which only changes what is seen: places
 * in the battle stay the same wherever it looks. `CameraFollow` carries points from here to the screen and back.
 */
export class BattleWorld extends Node {
  /** Every game has one. */
  static get running(): BattleWorld {
    return perGame(BattleWorld, () => {
      const { root } = Engine.running.tree;
      return (root.find(LayerType.Game) ?? root).add(new BattleWorld('battle'), 0);
    });
  }

  override get worldMatrix(): Matrix {
    return STILL;
  }
}
