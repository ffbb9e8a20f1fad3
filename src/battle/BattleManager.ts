import { CameraFollow } from '#battle/camera/CameraFollow';
import { floatNumber, floatWords } from '#battle/floatingTexts/floatingTexts';
import type { BuffProcessor } from '#battle/states/BuffProcessor';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Node';
import { perGame } from '#engine/perGame';
import { OpenMultiplierSpeedDataManager } from '#features/battleSpeed/OpenMultiplierSpeedDataManager';
import { QuickSDKManager } from '#frame/loginAndVideos/QuickSDKManager';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { openScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { FlotageType } from '#frame/types/battleKinds';
import { GameEvent } from '#frame/types/GameEvent';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { looks } from '#frame/util/looks';
import { vell } from '#frame/vell';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { HubPage } from '#hub/HubPage';
import { GameItemManager } from '#items/GameItemManager';
import type { ChasmParam } from '#modes/abyss/ChasmParam';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import type { LevelParam } from '#modes/campaign/LevelParam';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { gk_level_map_info } from '#tables/gk_level_map_info';
import type { gk_level_tower_info } from '#tables/gk_level_tower_info';
import type { skill_buff_info } from '#tables/skill_buff_info';
import { battleScreen } from './BattleScreen';
import { BattleType } from './BattleType';
import { BattleWorld } from './BattleWorld';
import { backToHub } from './backToHub';
import { battleMusic } from './battleMusic';
import { Entrance } from './Entrance';
import { grantLoot } from './grantLoot';
import type { Level } from './levels/Level';
import type { UIBattleWin } from './screens/UIBattleWin';

/** Seconds between the hero's death and the word of defeat. */
const MOURNING = 1;
/** The name under which popups of the battle hold the time. */
const POPUP = 'battle popup';
const MOST_HARM = Number.MAX_SAFE_INTEGER;

type Failed = (reason: string) => void;

/**
 * Runs one battle, from the moment a screen asks for it until the player is back in the hub. Everybody in a battle finds it
 * here, and the level in `level`; outside a battle there is none.
 */
export class BattleManager extends Component {
  type = BattleType.Normal;
  level: Level | null = null;
  /** The battle is decided or left: nothing can be won, lost or dropped any more. */
  isGameOver = false;
  /** Everything found in this battle; it is the player's as soon as that is decided. */
  awardList: GameItemData[] = [];
  expAward: GameItemData | null = null;
  /** The hero has escaped death once. */
  isTriggerSubstitute = false;
  /** All damage done to demons. */
  allHarm = 0;

  private isOpenedBossHint = false;
  private isLeaving = false;
  private entrance: Entrance | null = null;
  private onLoaded: () => void = () => {};
  private onFail: Failed = () => {};

  static get instance(): BattleManager {
    return perGame(BattleManager, () => BattleWorld.running.addComponent(BattleManager));
  }

  /** The level of the running battle, for whoever only lives in one. */
  static get level(): Level {
    const { level } = BattleManager.instance;
    if (!level) throw new Error('There is no battle');
    return level;
  }

  // ---- entries: the caller has opened `UIBattle`; `onLoaded` opens the doors, `onFail` says why there is no battle -------

  startGame(level: LevelParam, onLoaded: () => void, onFail: Failed): void {
    const entrance = this.prepare(BattleType.Normal, onLoaded, onFail);
    const map = gk_level_map_info.get(level.Map_ID);
    if (!map) {
      this.fail(`关卡地图数据不存在，地图ID:${level.Map_ID}`);
      return;
    }
    entrance.bring('GameLevel', map.MapPrefab, battle => battle.init(level, map), level.Map_ID);
    vell.audio.playMusicLoop(battleMusic(level));
  }

  startSecretGame(layer: ChasmParam, onLoaded: () => void, onFail: Failed): void {
    this.prepare(BattleType.Secret, onLoaded, onFail).bring('Secret', layer.MapPrefab, level => level.init(layer));
  }

  startTowerGame(day: gk_level_tower_info, onLoaded: () => void, onFail: Failed): void {
    this.prepare(BattleType.Tower, onLoaded, onFail).bring('TowerLevel', day.MapPrefab, level => level.init(day));
  }

  private prepare(type: BattleType, onLoaded: () => void, onFail: Failed): Entrance {
    this.gameClear();
    this.type = type;
    this.onLoaded = onLoaded;
    this.onFail = onFail;
    this.isGameOver = false;
    this.isLeaving = false;
    this.awardList = [];
    this.expAward = null;
    this.isTriggerSubstitute = false;
    this.isOpenedBossHint = false;
    this.allHarm = 0;
    this.entrance = new Entrance({
      enter: level => {
        this.level = level;
        this.node.add(level.node);
      },
      begin: () => this.startBattle(),
      fail: reason => this.fail(reason),
    });
    return this.entrance;
  }

  private startBattle(): void {
    this.onLoaded();
    battleScreen()?.startBattle();
    goOnHere(GuideType.UIRoleEquipGuide);
    if (this.level?.isCampaign()) QuickSDKManager.customEvent(`level_enter_${this.level.levelInfo.ID}`);
    const partners = RoleSkinDataManager.getInstance();
    partners.SetLastUsedSkinId(partners.Data.usedSkinId);
    SDKManager.gc();
  }

  /** Nobody is left behind shut doors: whatever stands already goes, and the caller hears why. */
  private fail(reason: string): void {
    vell.log.error(reason);
    this.isGameOver = true;
    this.gameClear();
    this.onFail(reason);
  }

  // ---- how it ends -------------------------------------------------------------------------------------------------

  /** Asked whenever something happened that may have won the battle. */
  onBattleWin(): void {
    const { level } = this;
    if (this.isGameOver || !level?.isWon() || level.drops.waitingBoxes > 0) return;
    level.recordWin();
    this.decide(level);
    const present = (screen: UIBattleWin) => {
      const { awardList, allHarm, expAward, type } = this;
      screen.UpdateItem(awardList, allHarm, expAward, type);
    };
    openScreen('UIBattleWin', present, () => this.exitGame());
  }

  /** In the tower the hero always falls in the end; what counts is how far he came. */
  onHeroDead(): void {
    if (this.type === BattleType.Tower) this.onBattleWin();
    else this.onBattleFail();
  }

  onBattleFail(): void {
    const { level } = this;
    if (this.isGameOver || !level) return;
    level.recordDefeat();
    this.decide(level);
    this.scheduleOnce(this.showDefeat, MOURNING);
  }

  private readonly showDefeat = (): void => {
    openScreen(
      'UIBattleFail',
      screen => screen.UpdateItem(this.awardList, this.expAward),
      () => this.exitGame(),
    );
  };

  /** What was found is the player's at once; the screen that shows it may never come. */
  private decide(level: Level): void {
    this.isGameOver = true;
    level.interruptEnemyGeneration();
    LevelSelectionDataManager.getInstance().AddKilledEnemyCount(level.deadEnemies);
    grantLoot(this.awardList, this.expAward);
  }

  /** The player gives up: no reward, no record of a defeat. */
  exitBattle(): void {
    if (this.isGameOver || !this.level) return;
    const percent = Math.min(99, 100 * this.level.getLevelParam());
    QuickSDKManager.customEvent('level', { level_lrogress: percent });
    GameDataManager.getInstance().failingCount++;
    this.exitGame();
  }

  /** Leaves the battle for a page of the hub; the second tap of a double tap changes nothing. */
  exitGame(page = HubPage.Adventure): void {
    if (this.isLeaving) return;
    this.isLeaving = true;
    this.isGameOver = true;
    OpenMultiplierSpeedDataManager.getInstance().StopSpeedTimeAccumulation();
    this.level?.interruptEnemyGeneration();
    const screen = {
      [BattleType.Normal]: null,
      [BattleType.Secret]: UIID.UIChasm,
      [BattleType.Tower]: UIID.UITownTowerMain,
    };
    const origin = page === HubPage.Adventure ? screen[this.type] : null;
    this.gameOver(origin ? HubPage.Camp : page, origin);
  }

  private gameOver(page: HubPage, screen: UIID | null): void {
    vell.game.releaseAll();
    vell.game.target = 1;
    RoleTaoistMagicDataManager.getInstance().SetIsOpenNewTaoist();
    backToHub(page, screen, () => {
      vell.gui.remove(UIID.UIBattle);
      vell.gui.remove(UIID.UIBattleBackpack);
      this.gameClear();
    });
    LevelSelectionDataManager.getInstance().RefreshBuffAfterLevelEnd();
  }

  /** Nothing of a battle is left after this. */
  private gameClear(): void {
    this.entrance?.callOff();
    this.unschedule(this.showDefeat);
    const { level } = this;
    if (!level) return;
    CameraFollow.instance.park();
    level.dismissActors();
    vell.pool.release();
    level.node.destroy();
    this.level = null;
    SDKManager.gc();
  }

  // ---- gains -------------------------------------------------------------------------------------------------------

  addItemToBag(items: readonly GameItemData[] | null): void {
    if (this.isGameOver) return;
    this.awardList = GameItemManager.instance.MergeAwardList(this.awardList, items);
  }

  addExpAward(amount: number): void {
    if (this.isGameOver || !(amount > 0)) return;
    const { x, y } = this.level!.heroRole!.node.worldPosition;
    this.AddArtFlutterText(amount, { x, y: y + looks().getRandomInt(80, 121) }, FlotageType.ExpFont, 0, '+');
    this.expAward ??= GameItemData.of(GameItemType.Prop, PropId.Experience, 0);
    this.expAward.count += amount;
  }

  /** The boss's box; the king of the tower leaves none. */
  spawnBox(place: Point): void {
    const { level } = this;
    if (this.type === BattleType.Tower || !level) return;
    const loot = level.getBoxAwardList();
    this.addItemToBag(loot);
    level.drops.box(place, loot);
  }

  /** Only shows items; whoever drops them has put them into the bag. */
  spawnEquip(place: Point, items: readonly GameItemData[], randomJump: boolean): void {
    this.level?.drops.items(place, items, randomJump);
  }

  spawnMonsterElixir(place: Point, randomJump: boolean): void {
    this.level?.drops.core(place, randomJump);
  }

  /** What still hits when the battle is decided no longer counts. */
  addAllHarm(amount = 0): void {
    if (this.isGameOver || !(amount > 0)) return;
    this.allHarm = Math.min(this.allHarm + amount, MOST_HARM);
    vell.message.dispatchEvent(GameEvent.Event_TowerTotalDamageChange);
  }

  // ---- floating texts ----------------------------------------------------------------------------------------------

  /** A number, or the word of its style, jumps up at a place of the battle. `isWound`: damage that hurts the player's side. */
  AddArtFlutterText(value: number, place: Point, type: FlotageType, fontSize = 0, prefix = '', isWound = false): void {
    if (this.level) floatNumber(this.level.ui, place, { value, type, fontSize, prefix, isWound });
  }

  AddFlutterText(text: string, place: Point, fontSize = 0, color = '#ffffff'): void {
    if (this.level) floatWords(this.level.ui, text, place, fontSize, color);
  }

  // ---- time --------------------------------------------------------------------------------------------------------

  /** The speed that the player has chosen: 1, 1.25 or 1.5. It applies whenever nothing holds the time. */
  setTargetScale(scale: number): void {
    vell.game.target = scale;
  }

  /** Slows the battle down, or stops it with 0, for as long as `holder` shows itself. */
  setGlobalGameTimeScale(scale: number, holder = POPUP): void {
    vell.game.hold(holder, scale);
  }

  /** `holder` is done: when nobody else holds the time, the chosen speed applies again. */
  restoreGlobalGameTimeScale(holder = POPUP): void {
    vell.game.release(holder);
  }

  /** For `duration` seconds as the player sees them. */
  SlowMotion(duration = 1, scale = 0.3): void {
    if (scale > 0 && scale <= 1) vell.game.slowMotion(duration * scale, scale);
    else vell.log.error('timeScale 必须在 (0, 1] 范围内');
  }

  // ---- once a battle -----------------------------------------------------------------------------------------------

  setTriggerSubstitute(isUsed: boolean): void {
    this.isTriggerSubstitute = isUsed;
  }

  /** Whether the player knows this boss already, or has just been told of him. */
  getOpenedBossHint(): boolean {
    return this.isOpenedBossHint || HistoryDataManager.getInstance().isHintedBossId(this.level?.boss ?? '');
  }

  setOpenedBossHint(isOpened: boolean): void {
    this.isOpenedBossHint = isOpened;
  }

  // ---- the hero's status icons, which stand on the battle screen -------------------------------------------------------

  getPassiveBuffItem(id: number): unknown {
    return battleScreen()?.getPassiveBuffItem(id) ?? null;
  }

  addPassiveBuffItem(buff: skill_buff_info, processor: BuffProcessor): void {
    battleScreen()?.addPassiveBuffItem(buff, processor);
  }

  removePassiveBuffItem(id: number): void {
    battleScreen()?.removePassiveBuffItem(id);
  }
}
