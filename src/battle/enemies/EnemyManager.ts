import { BattleManager } from '#battle/BattleManager';
import { BattleRole } from '#battle/BattleRole';
import type { EnemyAddition } from '#battle/EnemyAddition';
import { PriorityControl } from '#battle/PriorityControl';
import type { Node, Point } from '#engine/Node';
import { perGame } from '#engine/perGame';
import { removeFrom } from '#engine/removeFrom';
import { EnemyAppearType } from '#frame/types/battleKinds';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { monster_ty_info } from '#tables/monster_ty_info';
import { battleInfoOf, factorsFor, hitPointsOf } from './demonStats';
import type { EnemyRole } from './EnemyRole';
import { EnemyStateType, EnemyType } from './enemyKinds';
import { Lane } from './Lane';

/** Those who drop in start this high. */
const SKY = 600;
/** Those who run in start this far from the hero. */
const SIDE = 600;
/** A door's threshold. */
const DOORSTEP = 80;

/** Brings demons into a battle and knows all that live. Whoever is dead, vanished or still entering is never found. */
export class EnemyManager {
  private enemies: EnemyRole[] = [];
  private arrivals = 0;

  static get instance(): EnemyManager {
    return perGame(EnemyManager, () => new EnemyManager());
  }

  // ---- coming and going --------------------------------------------------------------------------------------------

  /** Answers the demon when it stands in the field, or null with a line in the log. */
  spawnEnemy(
    id: string,
    point: Point,
    appearType: EnemyAppearType,
    addition: EnemyAddition,
  ): Promise<EnemyRole | null> {
    return new Promise(done => {
      const refuse = (reason: string) => {
        vell.log.error(reason);
        done(null);
      };
      if (id == null) return refuse('敌人ID不能为空');
      const row = monster_ty_info.get(id);
      if (!row) return refuse(`生成敌人失败，敌人信息未找到，ID: ${id}`);
      const factors = factorsFor(row.EnemyType, addition);
      if (!factors) return refuse(`生成敌人失败，敌人难度错误，ID: ${id}, 难度: ${row.EnemyType}`);
      const { level } = BattleManager.instance;
      if (!level) return refuse('关卡已结束，无法生成敌人');
      const arrived = (node: Node) => {
        const enemy = node.getComponent(BattleRole) as EnemyRole | null;
        if (!enemy) return refuse('敌人组件未找到');
        this.enemies.push(enemy);
        enemy.init(battleInfoOf(addition.grade, row, ...factors)!, row);
        this.place(enemy, point, appearType);
        node.getComponent(Lane)?.take(this.arrivals++);
        node.getComponent(PriorityControl)?.updatePriority();
        enemy.setOpenChase(appearType !== EnemyAppearType.StandBy);
        done(enemy);
      };
      const failed = () => refuse(level.node.isValid ? '实例化敌人预制体失败' : '关卡已结束，无法生成敌人');
      vell.pool.loadAndShow(Const.Prefab_EnemyRole + row.Prefab, level.elements, arrived, failed);
    });
  }

  removeEnemy(enemy: EnemyRole): void {
    removeFrom(this.enemies, enemy);
  }

  clearAllEnemies(): void {
    const { enemies } = this;
    this.enemies = [];
    for (const enemy of enemies) enemy.recycle();
    vell.log.info('所有敌人已清空');
  }

  // ---- stats -------------------------------------------------------------------------------------------------------

  readonly getEnemyBattleInfo = battleInfoOf;
  readonly getEnemyHP = hitPointsOf;

  // ---- who is there ------------------------------------------------------------------------------------------------

  /** The living, in the order in which they came; also those who are entering or have vanished. */
  getAllEnemies(): readonly EnemyRole[] {
    return this.enemies;
  }

  isAllEnemiesDefeated(): boolean {
    return this.enemies.length === 0;
  }

  getBossEnemy(): EnemyRole | null {
    return this.enemies.find(enemy => enemy.enemyType === EnemyType.boss && isThere(enemy)) ?? null;
  }

  getClosestEnemy(point: Point, range: number, exclude: readonly EnemyRole[] = []): EnemyRole | null {
    return this.closest(point, range, enemy => !exclude.includes(enemy));
  }

  /** `left`: to the left of the point, else to its right. */
  getSideClosestEnemy(point: Point, range: number, left: boolean): EnemyRole | null {
    return this.closest(point, range, enemy => isBeside(enemy, point, left));
  }

  getFarthestEnemy(point: Point, range: number): EnemyRole | null {
    let best: EnemyRole | null = null;
    let farthest = 0;
    for (const enemy of this.enemies) {
      const distance = isThere(enemy) ? distanceTo(enemy, point) : 0;
      if (distance <= farthest || distance > range) continue;
      farthest = distance;
      best = enemy;
    }
    return best;
  }

  getEnemiesInRange(point: Point, range: number): EnemyRole[] {
    return this.enemies.filter(enemy => isThere(enemy) && distanceTo(enemy, point) <= range);
  }

  /** Measured to the demon's side. */
  getSideEnemies(point: Point, range: number, left: boolean): EnemyRole[] {
    return this.enemies.filter(
      enemy => isThere(enemy) && isBeside(enemy, point, left) && this.computeDistanceToTarget(point, enemy) <= range,
    );
  }

  /** From a point to a demon's side. */
  computeDistanceToTarget(point: Point, enemy: EnemyRole | null): number {
    if (!enemy) return 0;
    const { x, y } = enemy.node.worldPosition;
    return Math.hypot(Math.max(0, Math.abs(point.x - x) - enemy.getColliderRadius()), point.y - y);
  }

  // ---- all at once -------------------------------------------------------------------------------------------------

  damageAllEnemies(amount: number): void {
    for (const enemy of this.enemies.filter(isThere)) enemy.hitDamage(amount);
    vell.log.info(`所有敌人受到了 ${amount} 点伤害`);
  }

  setAllEnemiesToIdle(): void {
    for (const enemy of this.enemies) {
      if (!enemy.isDie && enemy.state !== EnemyStateType.enter) enemy.targetRole = null;
    }
    vell.log.info('所有敌人已设置为待机状态');
  }

  // ---- private steps -----------------------------------------------------------------------------------------------

  private place(enemy: EnemyRole, { x, y }: Point, appearType: EnemyAppearType): void {
    const { node } = enemy;
    const heroX = () => BattleManager.instance.level?.heroRole?.node.worldPosition.x ?? x;
    switch (appearType) {
      case EnemyAppearType.DropFromAbove:
        node.worldPosition = { x, y: y + SKY };
        enemy.drop();
        return;
      case EnemyAppearType.AppearFromLeft:
        node.worldPosition = { x: heroX() - SIDE, y };
        return;
      case EnemyAppearType.AppearFromRight:
        node.worldPosition = { x: heroX() + SIDE, y };
        return;
      case EnemyAppearType.AppearFromDoor:
        node.worldPosition = { x, y: y + DOORSTEP };
        enemy.comeOut();
        return;
      default:
        node.worldPosition = { x, y };
    }
  }

  private closest(point: Point, range: number, isWanted: (enemy: EnemyRole) => boolean): EnemyRole | null {
    let best: EnemyRole | null = null;
    let closest = range;
    for (const enemy of this.enemies) {
      if (!isThere(enemy) || !isWanted(enemy)) continue;
      const distance = distanceTo(enemy, point);
      if (distance >= closest) continue;
      closest = distance;
      best = enemy;
    }
    return best;
  }
}

const isThere = (enemy: EnemyRole) => !enemy.isDie && !enemy.isVanish && enemy.state !== EnemyStateType.enter;

const isBeside = (enemy: EnemyRole, { x }: Point, left: boolean) =>
  left ? enemy.node.worldPosition.x < x : enemy.node.worldPosition.x > x;

function distanceTo(enemy: EnemyRole, { x, y }: Point): number {
  const place = enemy.node.worldPosition;
  return Math.hypot(place.x - x, place.y - y);
}
