import { BattleManager } from '#battle/BattleManager';
import type { AdditionInfo } from '#frame/types/AdditionInfo';
import type { BattleInfo } from '#frame/types/BattleInfo';
import type { monster_ty_info } from '#tables/monster_ty_info';
import type { EnemyAnimType } from './EnemyAnimType';
import { EnemyManager } from './EnemyManager';
import { EnemyRole } from './EnemyRole';
import { EnemyStateType } from './enemyKinds';

/** How far from the level's end it stops. */
const MARGIN = 20;

/** The Miser Ghost: he runs from whoever hurts him, and once he runs for good. */
export class Enemy_WealthGhost extends EnemyRole {
  /** On his way out of the battle. */
  isEscape = false;
  isVanished = false;

  override init(stats: BattleInfo, info: monster_ty_info): void {
    this.isEscape = this.isVanished = false;
    super.init(stats, info);
  }

  protected override pose(state: EnemyStateType): EnemyAnimType | null {
    return state === EnemyStateType.move && this.endPoint ? 'run' : super.pose(state);
  }

  /** Looks round at the hero and runs so far the other way; `haste` lasts as long as he runs. */
  escape(haste: AdditionInfo, distance: number, isFinal = false): void {
    this.faceTarget(BattleManager.level.heroRole!.node.worldPosition);
    this.isEscape = isFinal;
    this.addition(haste);
    const { x, y } = this.node.worldPosition;
    const goal = this.clamped({ x: x - this.forward * distance, y }, this.collider.worldWidth + MARGIN);
    this.mover.setSpeed(this.battleProperty.speed);
    this.setEndPoint(goal, () => (isFinal ? this.vanish() : this.calmDown(haste)));
    this.addEffect('smoke2', null, this.moveEffectPos);
    if (this.state === EnemyStateType.move) this.showState();
  }

  private calmDown(haste: AdditionInfo): void {
    if (this.isDie) return;
    this.idle();
    this.cancelAddition(haste);
    this.cancelEffect('smoke2');
    this.setEndPoint(null);
  }

  /** He is out of the battle: nobody killed him, and nobody has to any more. */
  private vanish(): void {
    if (this.isDie || this.isVanished) return;
    this.isVanished = this.paused = true;
    this.collider.enabled = false;
    EnemyManager.instance.removeEnemy(this);
    const driver = BattleManager.instance;
    driver.level?.addEnemyCount(-1);
    driver.onBattleWin();
    this.DieAnim();
  }
}
