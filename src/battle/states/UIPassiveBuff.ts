import type { HeroRole } from '#battle/hero/HeroRole';
import { Component } from '#engine/Component';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { gk_buff_info } from '#tables/gk_buff_info';
import type { skill_buff_info } from '#tables/skill_buff_info';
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
  private readonly geniusBuffMap = new Map<number, Place>();
  private readonly passBuffMap = new Map<number, Place>();
  private readonly skinBuffMap = new Map<number, Place>();

  // ---- what lasts for the whole battle -----------------------------------------------------------------------------

  /** The hero's talents that have an icon; each of them keeps its own up to date. */
  initGenius({ geniusSkillList }: HeroRole): void {
    for (const [type, talent] of geniusSkillList) {
      if (talent.geniusInfo.Buff !== 1) continue;
      this.place(this.geniusBuffMap, type, icon => {
        icon.initGenius(talent.geniusInfo);
        talent.setBuffItem(icon);
      });
    }
  }

  /** The helps that were taken along from the level map. */
  initLevelBuff(): void {
    for (const seat of [1, 2]) {
      const taken = LevelSelectionDataManager.getInstance().GetActivatedBuffByPosition(seat);
      const row = taken && gk_buff_info.get(taken.buffId);
      if (row) this.place(this.passBuffMap, row.ID, icon => icon.initLevelBuff(row));
    }
  }

  /** The same for the skills of the partner. */
  initSkinBuff({ skinSkillList }: HeroRole): void {
    for (const skill of skinSkillList.values()) {
      if (skill.skinInfo.Buff !== 1) continue;
      this.place(this.skinBuffMap, skill.skinInfo.ID, icon => {
        icon.initSkinBuff(skill.skinInfo, skill.skillData);
        skill.setBuffItem(icon);
      });
    }
  }

  // ---- states, which come and go -----------------------------------------------------------------------------------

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
    if (icon) icon.hide();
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
    for (const row of [this.buffMap, this.geniusBuffMap, this.passBuffMap, this.skinBuffMap]) {
      for (const { icon } of row.values()) if (icon) vell.pool.put(icon.node);
      row.clear();
    }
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
