import { BattleManager } from '#battle/BattleManager';
import { PriorityControl } from '#battle/PriorityControl';
import { Component } from '#engine/Component';
import { Puppet } from '#engine/skeleton/Puppet';
import { tween } from '#engine/time/Tweens';
import { Const } from '#frame/types/Const';
import type { GameItemData } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';

/** The size at which its figure is shown. */
const SIZE = 0.3;
/** Seconds from the start of the opening until the lid is up. */
const LID = 0.5;

/** The box that a boss leaves. It waits for the hero to open it; what it holds is in his bag already and only shown here. */
export class Box extends Component.links({
  priorityControl: PriorityControl,
  epicIdle: Puppet,
  epicOpen: Puppet,
}) {
  private items: readonly GameItemData[] = [];
  private isOpen = false;

  /** `onShown`: it has landed and can be opened. */
  init(onShown: () => void, items: readonly GameItemData[]): void {
    this.items = items;
    this.epicIdle.play('box_g2', { loop: true });
    this.epicOpen.node.opacity = 0;
    const { node } = this;
    node.scale = 0;
    node.opacity = 0;
    tween(node)
      .to(0.25, { scaleX: SIZE, scaleY: SIZE, opacity: 255 })
      .to(0.2, { worldPosition: { y: BattleManager.level.getGroundY() - 15 } })
      .call(() => {
        this.priorityControl.updatePriority();
        onShown();
      })
      .start();
  }

  /** Opens it once; `onOpened` when the lid is up, then everything flies out. */
  playOpenAnim(onOpened: () => void): void {
    if (this.isOpen) return;
    this.isOpen = true;
    vell.audio.playEffect(`${Const.Audios}box`);
    this.epicIdle.node.active = false;
    this.epicOpen.node.opacity = 255;
    this.epicOpen.play('box_2');
    this.scheduleOnce(() => {
      onOpened();
      const driver = BattleManager.instance;
      if (this.items.length > 0) driver.spawnEquip(this.node.worldPosition, this.items, false);
      else driver.onBattleWin();
    }, LID);
  }
}
