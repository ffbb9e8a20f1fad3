import { BattleManager } from '#battle/BattleManager';
import { battleScreen } from '#battle/BattleScreen';
import { EnemyAddition } from '#battle/EnemyAddition';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { happens } from '#battle/happens';
import type { HeroRole } from '#battle/hero/HeroRole';
import { fill } from '#engine/fill';
import { AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { HeroState } from '#frame/types/battleKinds';
import { GameEvent } from '#frame/types/GameEvent';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { towerLoot } from '#modes/tower/towerLoot';
import type { gk_level_tower_info } from '#tables/gk_level_tower_info';
import { FallingLevel } from './FallingLevel';

/** Seconds until the Monster King comes. */
const SILENCE = 1;
/** Seconds in which his last box reaches the hero. */
const LAST_BOX = 2;

/**
 * The cell of a Monster King. Each time he falls he leaves a box and gets up angrier, until his boxes or the time run out, or the hero
 * falls. However it ends, it is a victory: what counts is the damage and the boxes.
 */
export class TowerLevel extends FallingLevel {
  mapInfo!: gk_level_tower_info;

  /** Seconds left. */
  time = 0;
  /** Those that he has left. */
  boxCount = 0;
  private isBerserk = false;

  init(day: gk_level_tower_info): void {
    this.mapInfo = day;
    this.initData();
  }

  private initData(): void {
    const day = this.mapInfo;
    this.boss = day.Boss;
    this.boss_HP = day.Boss_Hp;
    this.levelName = day.Name;
    this.time = day.Boss_T_MAX;
    this.resetEnemyAddition();
    this.totalEnemies = this.calculateTotalEnemies();
    this.initEnemyDamageRange(day.NPC_lv);
    // The player has met him on the way in.
    BattleManager.instance.setOpenedBossHint(true);
  }

  /** Everybody grows with his anger. */
  override getEnemyAddition(): EnemyAddition {
    const { mapInfo: day, boxCount } = this;
    const addition = fill(new EnemyAddition(), { grade: day.NPC_lv });
    for (const rank of [1, 2, 3] as const) {
      addition[`Attack${rank}`] = day[`Attack${rank}`] + boxCount * day[`Attack${rank}_up`];
      addition[`HP${rank}`] = day[`HP${rank}`] + boxCount * day[`HP${rank}_up`];
      addition[`Defense${rank}`] = day[`DEF${rank}`] + boxCount * day[`DEF${rank}_up`];
    }
    return addition;
  }

  resetEnemyAddition(): void {
    this.enemyAddition = this.getEnemyAddition();
  }

  /** With the king. */
  calculateTotalEnemies(): number {
    return this.mapInfo.Monster_L + this.mapInfo.Monster_R + 1;
  }

  // ---- who falls ---------------------------------------------------------------------------------------------------

  override setHeroRole(hero: HeroRole, onReady: () => void): void {
    super.setHeroRole(hero, onReady);
    this.schedule(this.updateTime, 1);
    this.scheduleOnce(() => this.generateEnemies(), SILENCE);
  }

  generateEnemies(): void {
    this.spawnBoss();
    this.generateEnemyGroup(this.totalEnemies);
  }

  /** One demon, and after a while the next, up to the last step. */
  private generateEnemyGroup(last: number, step = 0): void {
    const { Monster_d, Monster_j, Monster_j_g, X_L, X_R, Time_L, Time_R } = this.mapInfo;
    const isRight = step % 2 === 0;
    const side = isRight ? { distance: X_L, pause: Time_L } : { distance: X_R, pause: Time_R };
    const pause = this.dropDemon(this.getRandomEnemyID(happens(Monster_j_g) ? Monster_j : Monster_d), side, isRight);
    if (step < last) this.scheduleOnce(() => this.generateEnemyGroup(last, step + 1), pause);
  }

  // ---- the clock ---------------------------------------------------------------------------------------------------

  private readonly updateTime = (): void => {
    this.time--;
    if (this.time <= 0) this.endTime();
    else if (this.getBerserkTime() <= 0) this.enrage();
    vell.message.dispatchEvent(GameEvent.Event_TowerBerserkTimeChange);
  };

  /** From now on he strikes faster, however often he falls. He may just be falling in. */
  private enrage(): void {
    const king = this.isBerserk ? null : EnemyManager.instance.getBossEnemy();
    if (!king) return;
    this.isBerserk = true;
    king.addition(new AdditionInfo(AdditionType.AttackSpeed, this.mapInfo.Boss_Buff));
  }

  /** Seconds until then. */
  getBerserkTime(): number {
    const { Boss_T, Boss_T_MAX } = this.mapInfo;
    return Boss_T - (Boss_T_MAX - this.time);
  }

  getRemainingTime(): number {
    return this.time;
  }

  private readonly endTime = (): void => {
    this.unschedule(this.updateTime);
    this.endLevel();
  };

  private endLevel(): void {
    const hero = this.heroRole!;
    BattleManager.instance.onBattleWin();
    if (hero.isDie) return;
    hero.idle();
    hero.switchState(HeroState.Stop);
  }

  // ---- the king falls ----------------------------------------------------------------------------------------------

  override onBossDie(king: EnemyRole): boolean {
    if (this.getRemainingBoxCount() > 0) this.dropBox(king);
    if (this.getRemainingBoxCount() > 0) {
      this.raise(king);
      return false;
    }
    this.scheduleOnce(this.endTime, LAST_BOX);
    return true;
  }

  private dropBox(king: EnemyRole): void {
    this.boxCount++;
    BattleManager.instance.spawnEquip(king.node.worldPosition, [GameItemData.of(GameItemType.TowerBox, 1, 1)], true);
    vell.message.dispatchEvent(GameEvent.Event_TowerBoxCountChange);
  }

  private raise(king: EnemyRole): void {
    this.resetEnemyAddition();
    const { grade, Attack3, HP3, Defense3 } = this.enemyAddition!;
    king.resetData(EnemyManager.instance.getEnemyBattleInfo(grade, king.info, Attack3, HP3, Defense3)!);
    battleScreen()?.showTowerHint();
  }

  /** Those that he still has. */
  getRemainingBoxCount(): number {
    return this.mapInfo.Boss_Hp_MAX - this.boxCount;
  }

  // ---- the end -----------------------------------------------------------------------------------------------------

  override isWon(): boolean {
    return this.time <= 0 || this.getRemainingBoxCount() <= 0 || (this.heroRole?.isDie ?? false);
  }

  override getBoxAwardList(): GameItemData[] {
    return towerLoot(this.boxCount, TownTowerDataManager.getInstance());
  }

  override recordWin(): void {
    const driver = BattleManager.instance;
    driver.addItemToBag(this.getBoxAwardList());
    TownTowerDataManager.getInstance().SetTodayTowerDamageRecord(driver.allHarm);
  }

  /** Nobody loses here. */
  override recordDefeat(): void {}
}
