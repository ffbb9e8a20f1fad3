import { BattleManager } from '#battle/BattleManager';
import type { BattleRole } from '#battle/BattleRole';
import type { BuffIcon } from '#battle/BuffIcon';
import { Component } from '#engine/Component';
import type { BuffParam } from '#frame/types/effectValues';
import { skill_buff_info } from '#tables/skill_buff_info';
import { BuffData } from './BuffData';
import type { BuffType } from './BuffType';

/** The states that a fighter is in, at most one of each kind. */
export class BuffProcessor extends Component {
  private readonly buffList = new Map<BuffType, BuffData>();

  /** `duration` 0 keeps the table's; `attack` is the attacker's: what burns or poisons hurts by it. A state that runs already only starts anew. */
  addBuff(type: BuffType, role: BattleRole, duration = 0, params: BuffParam | null = null, attack = 100): void {
    const running = this.buffList.get(type);
    if (running) {
      running.resetTimer(duration);
      return;
    }
    const row = skill_buff_info.get(type);
    if (!row) return;
    this.buffList.set(type, new BuffData(type, row, role, duration, params, attack));
    if (role.isEnemy()) role.hpItem?.addBuff(row, this);
    else BattleManager.instance.addPassiveBuffItem(row, this);
  }

  removeBuff(type: BuffType): void {
    const buff = this.buffList.get(type);
    if (!buff) return;
    this.buffList.delete(type);
    buff.end();
    const role = buff.role;
    if (role.isEnemy()) role.hpItem?.closeBuff(type);
    else BattleManager.instance.removePassiveBuffItem(type);
  }

  removeAllBuffs(): void {
    for (const type of [...this.buffList.keys()]) this.removeBuff(type);
  }

  hasBuff(type: BuffType): boolean {
    return this.buffList.has(type);
  }

  /** Hands over the icon of a state; it may have ended meanwhile. */
  setBuffItem(type: BuffType, item: BuffIcon): void {
    this.buffList.get(type)?.setBuffItem(item);
  }

  override update(dt: number): void {
    this.updateBuff(dt);
  }

  updateBuff(dt: number): void {
    for (const [type, buff] of [...this.buffList]) {
      if (this.buffList.get(type) === buff && !buff.updateData(dt)) this.removeBuff(type);
    }
  }
}
