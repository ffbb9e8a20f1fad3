import { BattleManager } from '#battle/BattleManager';
import type { BattleRole } from '#battle/BattleRole';
import { battleScreen } from '#battle/BattleScreen';
import { CameraFollow } from '#battle/camera/CameraFollow';
import { Drops } from '#battle/drops/Drops';
import type { EnemyAddition } from '#battle/EnemyAddition';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { EnemyType } from '#battle/enemies/enemyKinds';
import { Hooks } from '#battle/Hooks';
import type { HeroRole } from '#battle/hero/HeroRole';
import type { PetRole } from '#battle/pet/PetRole';
import { Component } from '#engine/Component';
import { maybe } from '#engine/links';
import { Node, type Point } from '#engine/Node';
import { removeFrom } from '#engine/removeFrom';
import { openScreen } from '#frame/screens/openScreen';
import { EnemyAppearType, LensesPositionType } from '#frame/types/battleKinds';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import type { GameItemData } from '#frame/types/GameItemData';
import { RandomExtension } from '#frame/util/RandomExtension';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { monster_sx_info } from '#tables/monster_sx_info';
import type { GameLevel } from './GameLevel';
import { LightFollow } from './LightFollow';

/** The hero looks out for demons this far, ... */
const SIGHT = 500;
/** ... and one this close stands on neither side of him. */
const ON_THE_SPOT = 10;

/** The light on the hero comes from chest height. */
const LANTERN = 100;

/**
 * The place of a battle: its ground, its bounds, who fights in it and how many are left. Each kind of battle has a level of
 * its own kind, which knows when it is won and what is written down then.
 */
export abstract class Level extends Component.links({
  /** Where the hero begins; its height is the ground's. */
  startPos: Node,
  light: maybe(LightFollow),
  /** Actors, drops, boxes and whatever stands on the ground. */
  elements: Node,
  /** Shots and effects. */
  bulletParent: Node,
  /** Floating texts. */
  ui: Node,
  leftBoundary: Node,
  rightBoundary: Node,
}) {
  heroRole: HeroRole | null = null;
  pet: PetRole | null = null;
  /** Summons at the hero's side, whom demons attack, too. */
  otherRoles: BattleRole[] = [];

  totalEnemies = 0;
  deadEnemies = 0;
  /** Key of its name. */
  levelName = '';
  /** The boss's key in `monster_ty`. */
  boss = '';
  /** Layers of his bar. */
  boss_HP = 0;
  enemyAddition: EnemyAddition | null = null;
  readonly drops = new Drops(this);
  /** Every hit does at least something between the two. */
  minDamage = 0;
  minDamageLimit = 0;

  private readonly onEnemyKilledCallback = new Hooks<[EnemyRole]>();
  private isBossAnnounced = false;

  /** Whether the battle is one of the campaign. */
  isCampaign(): this is GameLevel {
    return false;
  }

  // ---- what each kind brings ---------------------------------------------------------------------------------------

  abstract getEnemyAddition(): EnemyAddition;
  /** What the boss's box holds. */
  abstract getBoxAwardList(): GameItemData[];
  /** Whether the battle is won as things stand, but for boxes. */
  abstract isWon(): boolean;
  /** Writes down how the battle ended. */
  abstract recordWin(): void;
  abstract recordDefeat(): void;

  // ---- beginning ---------------------------------------------------------------------------------------------------

  /** `onReady`: the hero holds his weapons. */
  setHeroRole(hero: HeroRole, onReady: () => void): void {
    this.heroRole = hero;
    this.elements.add(hero.node);
    const screen = battleScreen();
    hero.setShieldChangeCallback((shield, maxHp) => screen?.updateShieldProgress(shield, maxHp));
    hero.init(screen?.hpItem ?? null, RoleDataManager.getInstance().GetBattleProperty(true), onReady);
    this.light?.UpdateItem(hero.node, { x: 0, y: LANTERN });
    CameraFollow.instance.setTarget(hero.node);
  }

  setPetRole(pet: PetRole): void {
    this.pet = pet;
    this.elements.add(pet.node);
    const { x, y } = this.heroRole!.node.worldPosition;
    pet.node.worldPosition = { x: x - 50, y };
  }

  /** Reads the least damage of demons of a level; the levels beyond the table are like its last one. */
  initEnemyDamageRange(grade: number): void {
    const row = monster_sx_info.get(grade);
    if (!row) vell.log.error(`基础敌人信息信息未找到 ${grade}`);
    const { DPS_min, DPS_max } = row ?? monster_sx_info.getAll().at(-1) ?? { DPS_min: 5, DPS_max: 10 };
    this.minDamage = DPS_min;
    this.minDamageLimit = DPS_max;
  }

  /** However thick the skin, every hit does something. `crit`: a critical one on the hero's side, which does more. */
  atLeast(damage: number, crit = false): number {
    const { minDamage, minDamageLimit } = this;
    if (damage >= minDamage) return damage;
    return crit ? 2 * minDamageLimit : vell.random.getRandomInt(minDamage, minDamageLimit + 1);
  }

  // ---- every step --------------------------------------------------------------------------------------------------

  override update(_dt: number): void {
    // Where a fallen hero lies is looked at until the end.
    if (!this.heroRole || this.heroRole.isDie) return;
    const hero = this.heroRole.node.worldPosition;
    const near = EnemyManager.instance.getEnemiesInRange(hero, SIGHT);
    CameraFollow.instance.setLensesPosition(sideOf(near, hero.x));
    if (near.some(enemy => enemy.enemyType === EnemyType.boss)) this.announceBoss();
  }

  /** The first time that the player meets a boss, it has something to say; later he only hears that it is there. */
  private announceBoss(): void {
    if (this.isBossAnnounced) return;
    this.isBossAnnounced = true;
    const driver = BattleManager.instance;
    if (driver.getOpenedBossHint()) {
      vell.audio.playEffect(`${Const.Audios}boss`);
      return;
    }
    driver.setOpenedBossHint(true);
    HistoryDataManager.getInstance().addHintedBossId(this.boss);
    openScreen('UIBattleHint', screen => screen.UpdateItem(this.boss));
  }

  // ---- demons ------------------------------------------------------------------------------------------------------

  /** Whoever comes besides the plan also has to be counted with `addEnemyCount`. */
  async spawnEnemy(point: Point, id: string, appearType = EnemyAppearType.StandBy): Promise<EnemyRole | null> {
    if (!id) {
      vell.log.error('敌人ID不能为空');
      return null;
    }
    this.enemyAddition ??= this.getEnemyAddition();
    return EnemyManager.instance.spawnEnemy(id, point, appearType, this.enemyAddition);
  }

  getRandomEnemyID(ids: readonly string[] | null): string {
    if (ids?.length) return RandomExtension.GetRandomItem(ids);
    vell.log.error('敌人列表为空');
    return '';
  }

  addEnemyCount(count: number): void {
    this.totalEnemies += count;
  }

  /** A boss has no hit points left; where this answers false he has got up again. */
  onBossDie(_boss: EnemyRole): boolean {
    return true;
  }

  recordEnemyDeath(enemy: EnemyRole): void {
    this.deadEnemies++;
    this.onEnemyKilledCallback.run(enemy);
    vell.message.dispatchEvent(GameEvent.Event_LevelProgress);
  }

  setOnEnemyKilledCallback(onKill: ((enemy: EnemyRole) => void) | null): void {
    if (onKill) this.onEnemyKilledCallback.add(onKill);
  }

  getSurplusEnemyCount(): number {
    return this.totalEnemies - this.deadEnemies;
  }

  /** How much of the way to the last demon is done, 0 to 1. */
  getLevelParam(): number {
    const { totalEnemies, deadEnemies } = this;
    if (totalEnemies <= 1) return totalEnemies > 0 && deadEnemies >= totalEnemies ? 1 : 0;
    return Math.min(1, deadEnemies / (totalEnemies - 1));
  }

  /** No more demons come by themselves: the battle is decided. */
  interruptEnemyGeneration(): void {}

  /** Whoever fights here goes back to where he came from. */
  dismissActors(): void {
    EnemyManager.instance.clearAllEnemies();
    this.heroRole?.recycle();
  }

  // ---- friends -----------------------------------------------------------------------------------------------------

  addFriendlyRole(role: BattleRole): void {
    this.otherRoles.push(role);
  }

  removeFriendlyRole(role: BattleRole): void {
    removeFrom(this.otherRoles, role);
  }

  /** Whom a demon at a place would attack: the hero, or a summon that is nearer. */
  getNearestFriendlyRole({ x }: Point, range: number): BattleRole | null {
    if (!this.heroRole) return null;
    let nearest: BattleRole | null = null;
    let distance = Number.POSITIVE_INFINITY;
    for (const role of [this.heroRole, ...this.otherRoles]) {
      if (role.isDie) continue;
      const way = Math.abs(x - role.node.worldPosition.x) - role.getColliderRadius();
      if (way > range || way >= distance) continue;
      nearest = role;
      distance = way;
    }
    return nearest;
  }

  // ---- ground ------------------------------------------------------------------------------------------------------

  /** The left and right end of where actors may go. */
  protected get bounds(): readonly [left: Node, right: Node] {
    return [this.leftBoundary, this.rightBoundary];
  }

  checkPosition(x: number): boolean {
    const [left, right] = this.bounds;
    return x >= left.worldPosition.x && x <= right.worldPosition.x;
  }

  /** The point, brought between the bounds and `margin` away from them. */
  clampPosition({ x, y }: Point, margin: number): Point {
    const [left, right] = this.bounds;
    return { x: Math.max(left.worldPosition.x + margin, Math.min(x, right.worldPosition.x - margin)), y };
  }

  /** The height on which everybody stands; also where those end up who step out of a door. */
  getGroundY(): number {
    return this.startPos.worldPosition.y;
  }
}

/** To the side on which all demons in sight are; to the right, where the level goes on, when there are none. */
function sideOf(near: readonly EnemyRole[], x: number): LensesPositionType {
  if (near.length === 0) return LensesPositionType.Right;
  const left = near.some(enemy => enemy.node.worldPosition.x < x - ON_THE_SPOT);
  const right = near.some(enemy => enemy.node.worldPosition.x > x + ON_THE_SPOT);
  if (left === right) return LensesPositionType.Middle;
  return left ? LensesPositionType.Left : LensesPositionType.Right;
}
