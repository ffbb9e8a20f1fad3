import { BattleManager } from '#battle/BattleManager';
import { EnemyAddition } from '#battle/EnemyAddition';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { EnemyType } from '#battle/enemies/enemyKinds';
import type { HeroRole } from '#battle/hero/HeroRole';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import type { GameItemData } from '#frame/types/GameItemData';
import { bossBox, demonGem } from '#modes/abyss/abyssLoot';
import { ChasmDataManager } from '#modes/abyss/ChasmDataManager';
import type { ChasmParam } from '#modes/abyss/ChasmParam';
import { FallingLevel } from './FallingLevel';

/** Seconds until the first demon falls, and from the last one to the boss. */
const SILENCE = 2;
const DREAD = 0.5;

/** A layer of the abyss: demons fall in one after the other, then the boss. It is won when nobody is left. */
export class Secret extends FallingLevel {
  mapInfo!: ChasmParam;

  /** Those who have fallen, without the boss, and the gems that they left. */
  generatedEnemyCount = 0;
  spawnedEquipmentCount = 0;
  /** The player can call them faster. */
  private multiplierSpeed = 1;

  init(stage: ChasmParam): void {
    this.mapInfo = stage;
    this.initData();
  }

  private initData(): void {
    const stage = this.mapInfo;
    this.boss = stage.Boss;
    this.boss_HP = stage.Boss_Hp;
    this.levelName = phrase(text(stage.Name), text(stage.Name_2));
    this.enemyAddition = this.getEnemyAddition();
    this.totalEnemies = this.calculateTotalEnemies();
    this.initEnemyDamageRange(stage.NPC_lv);
  }

  override getEnemyAddition(): EnemyAddition {
    return EnemyAddition.of(this.mapInfo.NPC_lv, this.mapInfo);
  }

  /** With the boss. */
  calculateTotalEnemies(): number {
    return this.mapInfo.Monster_L + this.mapInfo.Monster_R + 1;
  }

  // ---- who falls ---------------------------------------------------------------------------------------------------

  override setHeroRole(hero: HeroRole, onReady: () => void): void {
    super.setHeroRole(hero, onReady);
    this.scheduleOnce(() => this.generateEnemies(), SILENCE);
  }

  generateEnemies(): void {
    this.generatedEnemyCount = 0;
    this.generateEnemyGroup(this.totalEnemies - 1);
  }

  /** One of so many who are still to come. */
  private generateEnemyGroup(left: number): void {
    const { Monster_d, X_L, X_R, Time_L, Time_R } = this.mapInfo;
    const isRight = left % 2 === 0;
    const side = isRight ? { distance: X_L, pause: Time_L } : { distance: X_R, pause: Time_R };
    const pause = this.dropDemon(this.getRandomEnemyID(Monster_d), side, isRight);
    this.generatedEnemyCount++;
    if (left > 1) this.scheduleOnce(() => this.generateEnemyGroup(left - 1), pause / this.multiplierSpeed);
    else this.generationComplete();
  }

  private generationComplete(): void {
    this.scheduleOnce(() => this.spawnBoss(), DREAD);
  }

  /** Counts from the next one on. */
  setMultiplierSpeed(factor: number): void {
    this.multiplierSpeed = factor;
  }

  // ---- what they leave ---------------------------------------------------------------------------------------------

  override recordEnemyDeath(enemy: EnemyRole): void {
    super.recordEnemyDeath(enemy);
    // A gem asks whether the battle is won when it arrives. A boss's box is only on its way in the next step.
    if (!this.getDroppedEquipment(enemy)) this.scheduleOnce(this.askForVictory);
  }

  /** Lets it leave its gem, if it has one; answers whether it had. */
  private getDroppedEquipment(enemy: EnemyRole): boolean {
    const gem = enemy.enemyType === EnemyType.boss ? null : demonGem(this.mapInfo, this.spawnedEquipmentCount);
    if (gem) this.leave(gem, enemy);
    return gem !== null;
  }

  private leave(gem: GameItemData, enemy: EnemyRole): void {
    const driver = BattleManager.instance;
    this.spawnedEquipmentCount++;
    driver.addItemToBag([gem]);
    driver.spawnEquip(enemy.node.worldPosition, [gem], true);
  }

  private readonly askForVictory = (): void => BattleManager.instance.onBattleWin();

  override getBoxAwardList(): GameItemData[] {
    return bossBox(this.mapInfo);
  }

  // ---- the end -----------------------------------------------------------------------------------------------------

  override isWon(): boolean {
    return this.getSurplusEnemyCount() <= 0;
  }

  /** Only the layer that the player has come to leads further down. */
  override recordWin(): void {
    const abyss = ChasmDataManager.getInstance();
    const { currentLevel, currentSubLevel } = abyss.Data;
    const { Name_1, Level_1 } = this.mapInfo;
    if (Name_1 === currentLevel && Level_1 === currentSubLevel) abyss.AddLevel();
  }

  override recordDefeat(): void {}
}
