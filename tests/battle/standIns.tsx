import { BattleManager } from '#battle/BattleManager';
import { BattleRole } from '#battle/BattleRole';
import type { Box } from '#battle/drops/Box';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { EnemyStateType, EnemyType } from '#battle/enemies/enemyKinds';
import { Mover } from '#battle/Mover';
import type { Point } from '#engine/Node';
import { BattleInfo } from '#frame/types/BattleInfo';
import { vell } from '#frame/vell';
import type { monster_ty_info } from '#tables/monster_ty_info';

/** A hero who only walks and opens boxes, for tests of everything around him. */
export class Walker extends BattleRole {
  battleProperty = new BattleInfo();
  boxes: Box[] = [];
  recycled = 0;

  init(_bar: unknown, stats: BattleInfo, onReady: () => void): void {
    this.battleProperty = stats;
    this.initHP(stats.hp);
    onReady();
  }
  setTargetPos(goal: Point, onArrive: () => void): void {
    const mover = this.node.getComponent(Mover)!;
    mover.setSpeed(1500);
    mover.moveTo(goal, onArrive);
  }
  setBox(box: Box): void {
    this.boxes.push(box);
    box.playOpenAnim(() => this.boxes.splice(this.boxes.indexOf(box), 1));
  }
  getTargetBoxCount = () => this.boxes.length;
  setShieldChangeCallback(): void {}
  recycle(): void {
    this.recycled++;
  }
  override onDie(): void {
    BattleManager.instance.onHeroDead();
  }
  override onHpChange(): void {}
  override getColliderRadius = () => 40;
}

/** A demon that only stands there and dies. */
export class Dummy extends BattleRole {
  info!: monster_ty_info;
  state = EnemyStateType.idle;
  isVanish = false;
  isChasing = false;
  entered = '';

  get enemyType(): EnemyType {
    return this.info.EnemyType;
  }
  init(stats: BattleInfo, info: monster_ty_info): void {
    this.info = info;
    this.entered = '';
    this.initHP(stats.hp);
  }
  setOpenChase(isChasing: boolean): void {
    this.isChasing = isChasing;
  }
  drop(): void {
    this.entered = 'from above';
  }
  comeOut(): void {
    this.entered = 'through a door';
  }
  recycle(): void {
    vell.pool.put(this.node);
  }
  override onDie(): void {
    const enemy = this as unknown as EnemyRole;
    EnemyManager.instance.removeEnemy(enemy);
    BattleManager.instance.level!.recordEnemyDeath(enemy);
    if (this.enemyType === EnemyType.boss) BattleManager.instance.spawnBox(this.node.worldPosition);
    this.recycle();
  }
  override onHpChange(): void {}
  override getColliderRadius = () => 40;
}
