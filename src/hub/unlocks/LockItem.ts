import { maybe } from '#engine/links';
import { Node } from '#engine/Node';
import { GameComponent } from '#frame/GameComponent';
import { GameEvent } from '#frame/types/GameEvent';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { FunctionType } from './FunctionType';
import { isUnlocked, refuseLocked } from './unlocked';

/** Covers the entry of a feature until it opens; a tap says how to get there. */
export class LockItem extends GameComponent.links({
  bgBtn: maybe(ButtonExt),
  /** Seen while the feature is closed, and while it is open. */
  shade: [Node] as const,
  openItem: [Node] as const,
}) {
  functionType = FunctionType.None;

  override onLoad(): void {
    this.on(GameEvent.Event_FunctionUnlock, () => this.refresh());
  }

  override onEnable(): void {
    this.refresh();
  }

  override start(): void {
    this.bgBtn?.onClick(() => refuseLocked(this.functionType));
  }

  private refresh(): void {
    const isOpen = isUnlocked(this.functionType);
    for (const node of this.shade) node.active = !isOpen;
    for (const node of this.openItem) node.active = isOpen;
  }
}
