import { BattleManager } from '#battle/BattleManager';
import type { BattleScreen } from '#battle/BattleScreen';
import { BattleType } from '#battle/BattleType';
import { BossHpItem } from '#battle/enemies/BossHpItem';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { EnemyType } from '#battle/enemies/enemyKinds';
import type { Level } from '#battle/levels/Level';
import type { BuffProcessor } from '#battle/states/BuffProcessor';
import type { PassiveBuffItem } from '#battle/states/PassiveBuffItem';
import { UIPassiveBuff } from '#battle/states/UIPassiveBuff';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { Engine } from '#engine/Engine';
import { Node, type Point } from '#engine/Node';
import { type Easing, tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { tell } from '#frame/screens/notices';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { FormatTool } from '#frame/util/FormatTool';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { GuideManager } from '#guides/GuideManager';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { daoism_info } from '#tables/daoism_info';
import { monster_ty_info } from '#tables/monster_ty_info';
import { role_info } from '#tables/role_info';
import type { skill_buff_info } from '#tables/skill_buff_info';
import { BuffDescription } from './BuffDescription';
import { EnergyRow } from './EnergyRow';
import { HpItem } from './HpItem';
import { LevelProgress } from './LevelProgress';
import { LevelTitle } from './LevelTitle';
import { SpawnSpeedButton } from './SpawnSpeedButton';
import { SpeedButton } from './SpeedButton';
import { SpellHand } from './SpellHand';
import { TowerPanel } from './TowerPanel';
import { UIBattleSkillItem } from './UIBattleSkillItem';

/** Energy with which the player can cast what the tutorial gave him. */
const FIRST_CAST = 4;
/** Demons between these distances are hit for certain, and don't fall by the sword before. */
const BLADE = 150;
const THROW = 450;
/** Seconds that energy flies from somewhere in the battle to its counter. */
const FLIGHT = 1.25;
/** Until the doors stand open. */
const DOORS = 0.6;

/** The screen in front of a battle: how everybody is doing, the spells at hand, and the few things that the player decides. */
export class UIBattle
  extends GameComponent.links({
    /** Both slide in as the battle begins. */
    top: Node,
    bottom: Node,
    title: LevelTitle,

    head: Sprite,
    hpItem: HpItem,
    shieldProgress: ProgressBar,
    passiveBuff: UIPassiveBuff,
    description: BuffDescription,

    levelName: Label,
    journey: LevelProgress,
    bossHpItem: BossHpItem,
    bossName: Label,
    tower: TowerPanel,

    speedButton: SpeedButton,
    spawnSpeed: SpawnSpeedButton,
    pause: ButtonExt,

    energyRow: EnergyRow,
    skillList: [UIBattleSkillItem] as const,
  })
  implements BattleScreen
{
  readonly hand = new SpellHand();

  // ---- a battle begins ---------------------------------------------------------------------------------------------

  override onLoad(): void {
    this.on(GameEvent.Event_EnergyChargeEfficiencyChange, () => this.updateEnergyChargeEfficiency());
    this.pause.onClick(() => this.OnPauseClick());
    this.skillList.forEach((card, place) => {
      card.cast = () => this.useSkill(place);
    });
  }

  /** The level is still on its way. */
  override onEnable(): void {
    this.randAllSkill();
    this.top.y = 300;
    this.bottom.y = -420;
    this.title.node.active = this.tower.node.active = false;
    this.showLevelProgress();
    this.head.picture = Const.Texture_PropIcon + role_info.row(RoleSkinDataManager.getInstance().Data.usedSkinId).Icon;
  }

  startBattle(): void {
    const { type } = BattleManager.instance;
    const { level } = BattleManager;
    const hero = level.heroRole!;
    this.hand.begin(hero.battleProperty.chargeEfficiency);
    this.speedButton.UpdateTimeScale();
    this.spawnSpeed.UpdateMonsterSpeedUI();

    const name = nameOf(level);
    this.levelName.text = name;
    this.title.show(name, this.occasion());
    this.journey.node.active = type !== BattleType.Tower;
    this.tower.node.active = type === BattleType.Tower;

    this.passiveBuff.initGenius(hero);
    this.passiveBuff.initLevelBuff();
    this.passiveBuff.initSkinBuff(hero);
    this.slideIn(this.top, 'bounceOut');
    this.slideIn(this.bottom, 'quadOut');
  }

  /** How often the player has set out, or where to. */
  private occasion(): string {
    const { type } = BattleManager.instance;
    if (type === BattleType.Secret) return text('UIBattle_r_2');
    if (type === BattleType.Tower) return text('UIBattle_r_3');
    const { battleCount } = HistoryDataManager.getInstance().Data;
    const count = `<color=#ffd65a>${battleCount + 1}</color>`;
    return FormatTool.FormatString(text('UIBattle_r_1'), count);
  }

  private slideIn(part: Node, easing: Easing): void {
    Engine.running.tweens.stop(part);
    tween(part).delay(DOORS).to(0.8, { y: 0 }, { easing }).start();
  }

  // ---- energy and spells -------------------------------------------------------------------------------------------

  override update(dt: number): void {
    const { energy } = this.hand;
    const hasCome = this.hand.advance(dt);
    if (hasCome) this.energyChanged(energy, true);
    this.updateEnergyUI();
    this.updateCooldownUI();
    if (this.isLessonDue) this.teachSpells();
  }

  /** The player has got enough energy for his first spell. */
  private isLessonDue = false;

  /** He learns to cast it when there is somebody to be hit. */
  private teachSpells(): void {
    const place = BattleManager.instance.level?.heroRole?.node.worldPosition;
    if (!place) return;
    const demons = EnemyManager.instance;
    const isTarget = (demon: EnemyRole) =>
      demon.enemyType === EnemyType.boss || demons.computeDistanceToTarget(place, demon) > BLADE;
    if (!demons.getEnemiesInRange(place, THROW).some(isTarget)) return;
    this.isLessonDue = false;
    goOnHere(GuideType.UIPropPopup_1);
  }

  updateEnergy(amount: number, burst = false): void {
    const { energy } = this.hand;
    this.hand.gain(amount);
    this.energyChanged(energy, burst);
  }

  reduceEnergy(amount: number): void {
    this.updateEnergy(-amount);
  }

  /** Answers false, and takes nothing, when there is not enough. */
  useEnergy(amount: number): boolean {
    const { energy } = this.hand;
    const isPaid = this.hand.pay(amount);
    this.energyChanged(energy, false);
    return isPaid;
  }

  flyFlame(from: Point, amount: number): void {
    if (amount <= 0) return;
    const items = GameItemManager.instance;
    const start = items.transition(from, this.node);
    const goal = this.energyRow.energyCount.node.worldPosition;
    const flame = `${Const.Prefab_UI_FlyToItem}energyFlyItem`;
    items.showSkillItem2(start, goal, flame, this.node, () => this.updateEnergy(amount), amount, true, FLIGHT);
  }

  /** A tap on a card; answers whether its spell was cast. */
  useSkill(place: number): boolean {
    const hero = BattleManager.instance.level?.heroRole;
    if (!this.hand.canPay(place)) this.energyRow.refuse();
    return !!hero && this.hand.cast(place, hero);
  }

  private randAllSkill(): void {
    this.hand.deal();
    this.updateEnergyUI();
    this.updateCooldownUI();
  }

  /** For developers. */
  refreshTaoistSkills(id?: number): void {
    this.hand.redraw(daoism_info.get(id));
  }

  private updateEnergyChargeEfficiency(): void {
    const hero = BattleManager.instance.level?.heroRole;
    if (hero) this.hand.charge(hero.battleProperty.chargeEfficiency);
  }

  private energyChanged(before: number, burst: boolean): void {
    const { energy } = this.hand;
    if (Math.floor(energy) === Math.floor(before)) return;
    this.updateEnergyUI(burst);
    this.isLessonDue = energy >= FIRST_CAST && GuideManager.running === GuideType.UIPropPopup_1;
  }

  updateEnergyUI(burst = false): void {
    this.energyRow.show(this.hand);
    if (burst) this.energyRow.burst(this.hand.energy);
  }

  updateCooldownUI(): void {
    const { hand } = this;
    this.skillList.forEach((item, place) => {
      const card = hand.cards[place] ?? null;
      item.show(card, card ? hand.waitFor(card) : 0);
    });
  }

  // ---- who is how well ---------------------------------------------------------------------------------------------

  updateShieldProgress(shield: number, most: number): void {
    this.shieldProgress.value = shield / most;
  }

  showLevelProgress(): void {
    this.bossHpItem.node.active = false;
    this.journey.node.active = true;
  }

  showBossHp(bars: number, maxHp: number): void {
    const { boss } = BattleManager.level;
    this.bossName.text = text(monster_ty_info.get(boss)?.name ?? '');
    this.bossHpItem.node.active = true;
    this.bossHpItem.init(bars, maxHp);
    this.journey.node.active = false;
  }

  showTowerHint(): void {
    this.tower.showTowerHint();
  }

  getPassiveBuffItem(id: number): PassiveBuffItem | null {
    return this.passiveBuff.getBuff(id);
  }

  addPassiveBuffItem(buff: skill_buff_info, processor: BuffProcessor): void {
    this.passiveBuff.addBuff(buff, processor);
  }

  removePassiveBuffItem(id: number): void {
    this.passiveBuff.closeBuff(id);
  }

  hideSkillDesc(): void {
    this.description.hideSkillDesc();
  }

  showSkillDesc(place: Point, name: string, description: string): void {
    this.description.showSkillDesc(place, `【${name}】`, description);
  }

  // ---- the pause ---------------------------------------------------------------------------------------------------

  private OnPauseClick(): void {
    if (GuideManager.isDoing) tell('UIBattle_t_1');
    else if (vell.gui.has(UIID.UIBattleHint)) tell('UIBattle_t_2');
    else vell.gui.open(UIID.UIBattleBackpack);
  }
}

/** Levels of the campaign are known by their number and place, as in the hub. */
function nameOf(level: Level): string {
  if (!level.isCampaign()) return text(level.levelName);
  const { ID, Map_n } = level.levelInfo;
  return phrase(`${ID}.`, text(Map_n));
}
