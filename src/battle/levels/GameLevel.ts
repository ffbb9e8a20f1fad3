import { BattleManager } from '#battle/BattleManager';
import { CameraFollow } from '#battle/camera/CameraFollow';
import { LevelLoot } from '#battle/drops/LevelLoot';
import { EnemyAddition } from '#battle/EnemyAddition';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { EnemyType } from '#battle/enemies/enemyKinds';
import type { HeroRole } from '#battle/hero/HeroRole';
import { fill } from '#engine/fill';
import { maybe } from '#engine/links';
import { Node, type Point } from '#engine/Node';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { VIPPrivilegeType } from '#features/vip/VIPPrivilegeType';
import { QuickSDKManager } from '#frame/loginAndVideos/QuickSDKManager';
import { EnemyAppearType } from '#frame/types/battleKinds';
import { GameEvent } from '#frame/types/GameEvent';
import type { GameItemData } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import type { LevelParam } from '#modes/campaign/LevelParam';
import { reliefOn } from '#modes/campaign/levels';
import type { gk_level_map_info } from '#tables/gk_level_map_info';
import { Level } from './Level';
import { MonsterPointData } from './MonsterPointData';
import { doorGroupsOf, getDoorPoints, getEnemyPoints, groupsOf } from './monsterPoints';

/** The second room begins here. */
const ROOM2_OFFSET = 4725;
const MISER = 'j13';
/** How far before the end of room 1 the hero looks for the way on. */
const BEFORE_THE_DOOR = 300;
/** How far before it he leaves when there is no door. */
const WAY_OUT = 100;
/** Units a second with which the camera goes over to room 2. */
const GLIDE = 1400;

/** A level of the campaign: one or two rooms that the hero walks through, demon after demon, to the boss at the end. */
export class GameLevel extends Level.links({
  endPos1: Node,
  startPos2: maybe(Node),
  endPos2: maybe(Node),
  leftBoundary2: maybe(Node),
  rightBoundary2: maybe(Node),
  /** From room 1 to room 2. */
  nextDoor: maybe(Node),
  /** Where demons step out, and the pictures of those doors standing open. */
  doorList: [Node] as const,
  doorList2: [Node] as const,
  doorOpenList1: [Node] as const,
  doorOpenList2: [Node] as const,
  /** Scenery of one room only. */
  envList1: [Node] as const,
  envList2: [Node] as const,
}) {
  levelInfo!: LevelParam;
  mapInfo!: gk_level_map_info;
  /** 1 or 2, as soon as the hero stands. */
  roomIndex = 0;
  pathPoints: MonsterPointData[] = [];

  private loot!: LevelLoot;

  override isCampaign(): this is GameLevel {
    return true;
  }

  // ---- the plan ----------------------------------------------------------------------------------------------------

  init(level: LevelParam, map: gk_level_map_info): void {
    this.levelInfo = level;
    this.mapInfo = map;
    this.boss = level.Boss;
    this.boss_HP = level.Boss_HP;
    this.levelName = level.Name;
    this.enemyAddition = this.getEnemyAddition();
    this.initEnemyDamageRange(this.enemyAddition.grade);
    this.loot = new LevelLoot(level.ID, map);
    this.setRoomEnv(2, false);

    vell.log.info(`关卡信息初始化完成:${JSON.stringify(level)}`);
    this.pathPoints = this.plan();
    this.totalEnemies = this.calculateTotalEnemies();
    this.deadEnemies = 0;
    this.spawnEnemies(this.pathPoints, EnemyAppearType.StandBy);
    vell.message.dispatchEvent(GameEvent.Event_LevelProgress);
  }

  /** The level's own factors, lowered a little for every defeat that the player has suffered here. */
  override getEnemyAddition(): EnemyAddition {
    const { levelInfo: level } = this;
    const relief = reliefOn(level);
    return fill(EnemyAddition.of(level.ID, level), {
      attackAddition: -relief.attack,
      hpAddition: -relief.hitPoints,
    });
  }

  calculateTotalEnemies(): number {
    return this.pathPoints.length;
  }

  private plan(): MonsterPointData[] {
    const { mapInfo: map, doorList, doorList2 } = this;
    const boss = fill(new MonsterPointData(), {
      enemyID: this.levelInfo.Boss,
      posX: this.lastRoomEnd.worldPosition.x,
    });
    return [
      ...getEnemyPoints(...groupsOf(map, 1), 0),
      ...getDoorPoints(doorGroupsOf(map, 1), doorList),
      ...(map.Room === 2 ? getEnemyPoints(...groupsOf(map, 2), ROOM2_OFFSET) : []),
      ...(map.Room === 2 ? getDoorPoints(doorGroupsOf(map, 2), doorList2) : []),
      boss,
      ...this.misers(),
    ];
  }

  /** Miser Ghosts, by chance: one a room, as long as the map allows more. */
  private misers(): MonsterPointData[] {
    const { Room, Yuanbao_max, Yuanbao_g_1, Yuanbao_g_2, Yuanbao_x_1, Yuanbao_x_2 } = this.mapInfo;
    const rooms = [
      { chance: Yuanbao_g_1, between: Yuanbao_x_1, start: 0 },
      { chance: Yuanbao_g_2, between: Yuanbao_x_2, start: ROOM2_OFFSET },
    ].slice(0, Room);
    const found: MonsterPointData[] = [];
    for (const { chance, between, start } of rooms) {
      if (found.length >= Yuanbao_max || vell.random.fraction() > chance) continue;
      const posX = start + vell.random.getRandomFloat(between[0], between[1]);
      found.push(fill(new MonsterPointData(), { enemyID: MISER, appearType: EnemyAppearType.AppearFromRight, posX }));
    }
    return found;
  }

  /** Of some points, those where demons appear in one way. */
  spawnEnemies(points: readonly MonsterPointData[], appearType: EnemyAppearType): void {
    for (const point of points) if (point.appearType === appearType) this.spawnAt(point);
  }

  private spawnAt({ enemyID, appearType, posX, offsetX, offsetY }: MonsterPointData): void {
    const pool = { dn: this.mapInfo.Monster_d, jn: this.mapInfo.Monster_j }[enemyID];
    const place = { x: posX + offsetX, y: this.getGroundY() + offsetY };
    void this.spawnEnemy(place, pool ? this.getRandomEnemyID(pool) : enemyID, appearType);
    if (appearType === EnemyAppearType.AppearFromDoor) this.openDoor(place);
  }

  // ---- the hero's way ----------------------------------------------------------------------------------------------

  override setHeroRole(hero: HeroRole, onReady: () => void): void {
    super.setHeroRole(hero, onReady);
    this.roomIndex = 0;
    this.switchRoom();
  }

  /** Whoever waits for the hero to come by appears when he does. */
  override update(dt: number): void {
    const { heroRole, pathPoints } = this;
    if (heroRole) {
      const { x } = heroRole.node.worldPosition;
      for (let i = pathPoints.length - 1; i >= 0; i--) {
        const point = pathPoints[i];
        if (point.appearType === EnemyAppearType.StandBy || point.posX > x) continue;
        pathPoints.splice(i, 1);
        this.spawnAt(point);
      }
    }
    super.update(dt);
  }

  /** Puts the hero into the next room and sends him on his way through it. */
  private switchRoom(): void {
    if (this.roomIndex + 1 > this.mapInfo.Room) {
      vell.log.info('没有下个房间了');
      return;
    }
    this.roomIndex++;
    const hero = this.heroRole!;
    const start = this.roomIndex === 1 ? this.startPos : this.startPos2!;
    const [left, right] = this.bounds;
    const camera = CameraFollow.instance;
    camera.setCameraBoundaries(left.worldPosition.x, right.worldPosition.x);
    if (this.roomIndex === 2) {
      camera.moveToPosition(camera.getClampedCameraPosition(), GLIDE);
      this.scheduleOnce(() => this.setRoomEnv(1, false), 1);
    }
    hero.setTargetPos(this.roomGoal(), () => this.onReachTargetPoint());
    hero.node.worldPosition = start.worldPosition;
  }

  /** To the boss; or, with another room to come, close to the way out. */
  private roomGoal(): Point {
    if (this.roomIndex === this.mapInfo.Room) return this.lastRoomEnd.worldPosition;
    const { x, y } = this.rightBoundary.worldPosition;
    return { x: x - BEFORE_THE_DOOR, y };
  }

  private onReachTargetPoint(): void {
    if (this.roomIndex === this.mapInfo.Room) return;
    this.setRoomEnv(2, true);
    this.openNextDoor();
    const end = this.rightBoundary.worldPosition;
    const way = this.nextDoor?.worldPosition ?? { x: end.x - WAY_OUT, y: end.y };
    this.heroRole!.setTargetPos(way, () => this.switchRoom());
  }

  private openNextDoor(): void {
    if (this.nextDoor) this.nextDoor.active = true;
  }

  /** Shows the door picture nearest to a place as standing open. */
  private openDoor({ x }: Point): void {
    const doors = this.roomIndex === 1 ? this.doorOpenList1 : this.doorOpenList2;
    const distance = (door: Node) => Math.abs(door.worldPosition.x - x);
    const nearest = doors.reduce<Node | null>(
      (best, door) => (best && distance(best) <= distance(door) ? best : door),
      null,
    );
    if (nearest) nearest.active = true;
  }

  private setRoomEnv(room: 1 | 2, isShown: boolean): void {
    for (const scenery of room === 1 ? this.envList1 : this.envList2) scenery.active = isShown;
  }

  private get lastRoomEnd(): Node {
    return this.mapInfo.Room === 2 ? this.endPos2! : this.endPos1;
  }

  protected override get bounds(): readonly [left: Node, right: Node] {
    return this.roomIndex === 2 ? [this.leftBoundary2!, this.rightBoundary2!] : super.bounds;
  }

  // ---- gains -------------------------------------------------------------------------------------------------------

  override recordEnemyDeath(enemy: EnemyRole): void {
    super.recordEnemyDeath(enemy);
    BattleManager.instance.addExpAward(this.experienceForKill());
    this.getDroppedEquipment(enemy);
    this.getDroppedMonsterElixir(enemy);
  }

  /** Lets it leave its piece of equipment, if it has one. */
  getDroppedEquipment({ enemyType, node }: EnemyRole): void {
    const piece = this.loot.equipmentOf(enemyType);
    if (!piece) return;
    BattleManager.instance.addItemToBag([piece]);
    BattleManager.instance.spawnEquip(node.worldPosition, [piece], true);
  }

  /** The same with its core. */
  getDroppedMonsterElixir({ enemyType, node }: EnemyRole): void {
    if (this.loot.dropsCore(enemyType)) BattleManager.instance.spawnMonsterElixir(node.worldPosition, true);
  }

  /** Levels far behind the player's own teach him nothing any more. */
  private experienceForKill(): number {
    const behind = Math.max(0, GameDataManager.getInstance().Data.level - this.levelInfo.ID);
    const share = 1 - Math.min(1, 0.2 * behind);
    const vip = VIPPrivilegeDataManager.getInstance().GetVIPPrivilegeByType(VIPPrivilegeType.GainExp);
    const bonus = this.heroRole!.battleProperty.expAddition + (vip?.value ?? 0);
    return Math.ceil(Math.ceil(this.levelInfo.EXP * share) * (1 + bonus));
  }

  override getBoxAwardList(): GameItemData[] {
    return this.loot.box();
  }

  setDropItem(item: GameItemData | null): void {
    this.loot.force(item);
  }

  // ---- the end -----------------------------------------------------------------------------------------------------

  /** The boss decides; whoever else is still standing runs away. */
  override isWon(): boolean {
    const bossLives = EnemyManager.instance
      .getAllEnemies()
      .some(enemy => enemy.enemyType === EnemyType.boss && !enemy.isDie);
    return this.getSurplusEnemyCount() <= 0 || !bossLives;
  }

  override recordWin(): void {
    const { ID } = this.levelInfo;
    const campaign = GameDataManager.getInstance();
    if (ID >= campaign.Data.level) campaign.PassLevel();
    campaign.failingCount = 0;
    HistoryDataManager.getInstance().AddCustomsPassRecord(ID);
    QuickSDKManager.customEvent(`level_complete_${ID}`);
  }

  override recordDefeat(): void {
    const { ID } = this.levelInfo;
    GameDataManager.getInstance().failingCount++;
    HistoryDataManager.getInstance().AddCustomsFailRecord(ID);
    const percent = 100 * this.getLevelParam();
    QuickSDKManager.customEvent(`level_progress_${ID}_${percent <= 33 ? 1 : percent <= 66 ? 2 : 3}`);
  }
}
