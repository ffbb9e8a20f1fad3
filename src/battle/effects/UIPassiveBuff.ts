import { Component } from '../../engine/Component';
import { Const } from '../../frame/types/Const';
import { vell } from '../../frame/vell';
import type { skill_buff_info } from '../../tables/skill_buff_info';
import type { BuffProcessor } from './BuffProcessor';
import { PassiveBuffItem } from './PassiveBuffItem';

/** An icon, or none while it is on its way, and who waits for it. */
interface Place {
  icon: PassiveBuffItem | null;
  ready: (icon: PassiveBuffItem) => void;
}

/** A row of icons for what is at work: each thing has its own, which is hidden and shown again as it goes and comes. */
export class UIPassiveBuff extends Component {
  /** On the screen, where its icons explain themselves when they are tapped; not over a head in the battle. */
  isUI = true;

  private readonly buffMap = new Map<number, Place>();

  /** Shows that a fighter is in a state, and hands the icon to whoever keeps its time. */
  addBuff(buff: skill_buff_info, processor: BuffProcessor): void {
    this.place(this.buffMap, buff.ID, icon => {
      icon.initBuffType(buff);
      processor.setBuffItem(buff.ID, icon);
    });
  }

  getBuff(id: number): PassiveBuffItem | null {
    return this.buffMap.get(id)?.icon ?? null;
  }

  closeBuff(id: number): void {
    const icon = this.getBuff(id);
    if (icon) icon.node.active = false;
    else this.buffMap.delete(id);
  }

  /** Hides the states of all. */
  clossBuffIcon(): void {
    for (const id of [...this.buffMap.keys()]) this.closeBuff(id);
  }

  override onDisable(): void {
    this.clear();
  }

  /** Gives all icons back. */
  clear(): void {
    for (const { icon } of this.buffMap.values()) if (icon) vell.pool.put(icon.node);
    this.buffMap.clear();
  }

  /** `ready` fills the icon: now, or when it has come, unless it is not wanted any more by then. */
  private place(row: Map<number, Place>, key: number, ready: Place['ready']): void {
    const known = row.get(key);
    if (known) {
      known.ready = ready;
      if (known.icon) this.show(known.icon, ready);
      return;
    }
    const place: Place = { icon: null, ready };
    row.set(key, place);
    vell.pool.loadAndShow(`${Const.Prefab_BattleUI}passiveBuffItem`, this.node, node => {
      if (row.get(key) !== place) {
        vell.pool.put(node);
        return;
      }
      place.icon = node.getComponent(PassiveBuffItem)!;
      place.icon.btn.enabled = this.isUI;
      this.show(place.icon, place.ready);
    });
  }

  private show(icon: PassiveBuffItem, ready: Place['ready']): void {
    icon.node.active = true;
    ready(icon);
  }
}
