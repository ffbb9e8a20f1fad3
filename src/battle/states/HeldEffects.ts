import { BattleSpineEffect } from '#battle/BattleSpineEffect';
import type { Component } from '#engine/Component';
import type { Node, Point } from '#engine/Node';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';

interface Held {
  /** None while it is on its way. */
  effect: BattleSpineEffect | null;
}

/** The effects that stay on a fighter while something lasts, one for each name. */
export class HeldEffects {
  private readonly held = new Map<string, Held>();

  constructor(private readonly fighter: Component) {}

  add(
    name: string,
    prefab: string | null = null,
    parent: Node | null = null,
    place: Point = { x: 0, y: 0 },
    index = -1,
    scale = 1,
  ): void {
    if (this.held.has(name)) return;
    const held: Held = { effect: null };
    this.held.set(name, held);
    vell.pool.loadAndShow(prefab ?? Const.Prefab_BattleEffect + name, parent ?? this.fighter.node, node => {
      if (this.held.get(name) !== held) {
        vell.pool.put(node);
        return;
      }
      node.position = place;
      node.scale = scale;
      if (index >= 0) node.index = index;
      held.effect = node.getComponent(BattleSpineEffect);
    });
  }

  /** None while it is on its way. */
  find(name: string): BattleSpineEffect | null {
    return this.held.get(name)?.effect ?? null;
  }

  cancel(name: string): void {
    const { effect } = this.held.get(name) ?? {};
    this.held.delete(name);
    effect?.recycl();
  }

  clear(): void {
    for (const name of [...this.held.keys()]) this.cancel(name);
  }
}
