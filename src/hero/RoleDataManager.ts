import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { openedScreen, openScreen } from '#frame/screens/openScreen';
import { BattleInfo } from '#frame/types/BattleInfo';
import { RoleRebirthLevelProperty } from '#frame/types/effectValues';
import { GameEvent } from '#frame/types/GameEvent';
import type { Equipment } from '#frame/types/GameItemData';
import { PropId } from '#frame/types/PropId';
import { RedPointType } from '#frame/types/RedPointType';
import { vell } from '#frame/vell';
import { GuideDataManager } from '#guides/GuideDataManager';
import { GuideType } from '#guides/GuideType';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { HubPage } from '#hub/HubPage';
import { held } from '#items/props';
import { level_info } from '#tables/level_info';

export class RoleData extends IDataBase {
  /** Not used by the game. */
  roleId = 0;
  /** The level reached in each life; life 0 is the first. */
  roleLevelDic: Record<number, number> = {};
  /** Experience that has not been spent. */
  roleExp = 0;
  /** The levels of each life whose growth was taken; old games have them as flags by level. */
  levelGrowth: Record<number, number[] | Record<number, boolean>> = {};
  /** Rebirths so far, which is also the current life. */
  reincarnationCount = 0;
}

/** The stats that the first, second and third value of a level raise. */
const LEVEL_STATS = { 1: 'attack', 2: 'defense', 3: 'hp' } as const;

/** The hero: his levels in all his lives, and his rebirths. How strong all that he has makes him is reckoned in `vell.strength`. */
export class RoleDataManager extends DataManagerBase<RoleData> {
  constructor() {
    super('RoleData', RoleData);
  }

  // ---- levels ------------------------------------------------------------------------------------------------------

  /** The level of a life, which begins with 1 as soon as somebody asks for it. */
  GetRoleLevel(rebirth = this.Data.reincarnationCount): number {
    if (!this.Data.roleLevelDic[rebirth]) this.AddRoleLevel(1, rebirth);
    return this.Data.roleLevelDic[rebirth];
  }

  /** The levels of all lives so far. */
  GetAllRoleLevel(): number {
    let sum = 0;
    for (let life = 0; life <= this.Data.reincarnationCount; life++) sum += this.GetRoleLevel(life);
    return sum;
  }

  AddRoleLevel(levels: number, rebirth = this.Data.reincarnationCount): void {
    this.storeLevel((this.Data.roleLevelDic[rebirth] ?? 0) + levels, rebirth);
    vell.ledger.heroLevelsGained();
    this.markBattlePropertyDirty();
    this.changed();
    vell.ledger.reportHero();
  }

  SetRoleLevel(level: number, rebirth = this.Data.reincarnationCount): void {
    this.storeLevel(level, rebirth);
    this.markBattlePropertyDirty();
    this.changed();
  }

  AddRoleExp(amount: number): void {
    this.Data.roleExp += amount;
    this.changed();
  }

  ReduceRoleExp(amount: number): void {
    this.Data.roleExp = Math.max(this.Data.roleExp - amount, 0);
    this.changed();
  }

  /** Whether the next level can be taken; with `open` the player is asked to take it. */
  OpenLevelUpPanelIfNeeded(levelUpEffect: (() => void) | null, open = true): boolean {
    const level = this.GetRoleLevel();
    const cap = this.levelCap();
    const row = level_info.get(level);
    if (cap === null || level >= cap || !row || this.Data.roleExp < row.EXP) return false;
    if (!open) return true;
    const guides = GuideDataManager.getInstance();
    if (level === 1 && !guides.isRunning && !guides.isFinished(GuideType.UIRoleEquipGuide)) {
      const tabs = openedScreen('UIMain');
      if (!tabs || tabs.clickIndex === HubPage.Adventure) {
        vell.message.dispatchEvent(GameEvent.Event_TirggerGuide, GuideType.UIRoleEquipGuide);
      }
      // The guide opens the popup itself, in one of its steps.
      if (guides.isRunning) return true;
    }
    openScreen('UIRoleLevelUp', popup => {
      popup.UpdateItem(level_info.row(level + 1), row);
      popup.SetLevelUpEffectCallback(levelUpEffect);
    });
    return true;
  }

  /** The level at which the current life ends; null when the table has none. */
  levelCap(): number | null {
    const last = level_info.getAll().at(-1);
    const allDone = last && last.Rotate_n <= this.Data.reincarnationCount ? last : null;
    return (this.nextRebirth() ?? allDone)?.Rotate_lv ?? null;
  }

  // ---- growth ------------------------------------------------------------------------------------------------------

  GetLevelGrowth(level: number | string, rebirth = this.Data.reincarnationCount): boolean {
    const grown = this.Data.levelGrowth[rebirth];
    return Array.isArray(grown) ? grown.includes(Number(level)) : !!grown?.[Number(level)];
  }

  SetLevelGrowth(level: number | string, rebirth = this.Data.reincarnationCount): void {
    const grown = (this.Data.levelGrowth[rebirth] ??= []);
    if (Array.isArray(grown)) grown.push(Number(level));
    else grown[Number(level)] = true;
    this.markBattlePropertyDirty();
    this.changed();
  }

  /** How far the current life has been cultivated: a level counts 1 when reached, and 2 more with its growth. */
  growthRatio(): number {
    const level = this.GetRoleLevel();
    const grown = level_info.getAll().filter(row => row.ID <= level && this.GetLevelGrowth(row.ID)).length;
    return (level + 2 * grown) / (3 * level);
  }

  /** At the start of the game: old games kept the growth as flags. */
  ConvertLevelGrowthFormat(): void {
    const { levelGrowth } = this.Data;
    for (const [life, grown] of Object.entries(levelGrowth)) {
      if (Array.isArray(grown)) continue;
      const taken = Object.entries(grown ?? {}).filter(([, isTaken]) => isTaken);
      levelGrowth[Number(life)] = taken.map(([level]) => Number(level));
    }
  }

  // ---- rebirth -----------------------------------------------------------------------------------------------------

  /** The row with the price and the gains of the next rebirth; null when all are done. */
  nextRebirth(): level_info | null {
    return level_info.getAll().find(row => row.Rotate_n === this.Data.reincarnationCount + 1) ?? null;
  }

  CanLevelUpAdvanced(): boolean {
    const next = this.nextRebirth();
    return (
      !!next &&
      this.GetRoleLevel() >= next.Rotate_lv &&
      this.growthRatio() >= next.Rotate_cz &&
      held(PropId.LawFragment) >= next.Rotate_dj
    );
  }

  AddReincarnationCount(): void {
    this.Data.reincarnationCount++;
    this.changed();
  }

  IsShowLevelUpRedPoint(): boolean {
    return this.OpenLevelUpPanelIfNeeded(null, false) || this.CanLevelUpAdvanced();
  }

  // ---- strength ----------------------------------------------------------------------------------------------------

  /** What a level gives in a life. */
  GetRoleLevelProperty(row: level_info, rebirth = this.Data.reincarnationCount): RoleRebirthLevelProperty {
    const times = Math.max(rebirth, 0);
    return fill(new RoleRebirthLevelProperty(), {
      effectValue1: row.Type1_n + row.Type1_z * times,
      effectValue2: row.Type2_n + row.Type2_z * times,
      effectValue3: row.Type3_n + row.Type3_z * times,
    });
  }

  /** What all levels, their growth and the rebirths give; the other stats mean nothing here. */
  GetRoleBaseProperty(): BattleInfo {
    const stats = fill(new BattleInfo(), { hp: 0, attack: 0, defense: 0 });
    for (let life = 0; life <= this.Data.reincarnationCount; life++) {
      const level = this.GetRoleLevel(life);
      for (const row of level_info.getAll()) {
        if (row.ID > level) continue;
        const gain = this.GetRoleLevelProperty(row, life);
        stats[LEVEL_STATS[row.Type1]] += gain.effectValue1;
        if (!this.GetLevelGrowth(row.ID, life)) continue;
        stats[LEVEL_STATS[row.Type2]] += gain.effectValue2;
        stats[LEVEL_STATS[row.Type3]] += gain.effectValue3;
      }
    }
    const reached = level_info.getAll().find(row => row.Rotate_n === this.Data.reincarnationCount);
    stats.healingReduction = reached?.Rotate_j ?? 0;
    stats.damageModified = reached?.Rotate_z ?? 0;
    return stats;
  }

  GetBattleProperty(withLevelBuffs = false, equips: Equipment[] | null = null, bareEquip = false): BattleInfo {
    return vell.strength.stats(withLevelBuffs, equips, bareEquip);
  }

  GetRoleBattleInfo(equips: Equipment[] | null = null, bareEquip = false): number {
    return vell.strength.fightNumber(equips, bareEquip);
  }

  /** Whoever changes anything that strengthens the hero calls this right afterwards. */
  markBattlePropertyDirty(): void {
    vell.strength.forget();
  }

  protected override onReplaced(): void {
    this.markBattlePropertyDirty();
  }

  private storeLevel(level: number, rebirth: number): void {
    this.Data.roleLevelDic[rebirth] = Math.min(level, level_info.getAll().at(-1)?.ID ?? level);
  }

  private changed(): void {
    this.Save();
    // With a higher level more can be worn.
    RedPointManager.instance.updateRedPointEvent(RedPointType.RoleLevelUp, RedPointType.Equip, RedPointType.Role);
  }
}
