import { BattleManager } from '#battle/BattleManager';
import type { BattleRole } from '#battle/BattleRole';
import { battleScreen } from '#battle/BattleScreen';
import { BattleType } from '#battle/BattleType';
import { feelBlow } from '#battle/feelBlow';
import { Hooks } from '#battle/Hooks';
import { showEffect } from '#battle/showEffect';
import type { Point } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { tween } from '#engine/time/Tweens';
import type { BattleInfo } from '#frame/types/BattleInfo';
import { Const } from '#frame/types/Const';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import type { EnemySkillBase } from '#skills/monster/EnemySkillBase';
import type { EnemySkillType } from '#skills/monster/EnemySkillType';
import { enemySkills } from '#skills/monster/enemySkills';
import { SkillTriggerType } from '#skills/monster/SkillTriggerType';
import type { TowerBossBuffType } from '#skills/monsterKing/TowerBossBuffType';
import { towerBossBuffs } from '#skills/monsterKing/towerBossBuffs';
import { monster_skill_info } from '#tables/monster_skill_info';
import type { monster_ty_info } from '#tables/monster_ty_info';
import { tower_buff_info } from '#tables/tower_buff_info';
import { EnemyAttack } from './EnemyAttack';
import type { EnemyHpBar } from './EnemyHpBar';
import { EnemyManager } from './EnemyManager';
import { EnemyStateType, EnemyType } from './enemyKinds';

/** Seconds between two looks for a target, and between two looks whether the hero can see it. */
const LOOK = 0.2;
const PEEP = 0.5;
/** Demons that wait farther away than this are not shown. */
const SIGHT = 1200;
/** A flyer comes down when its target is so close to its reach. */
const DESCENT = 100;
/** How far it steps back from somebody who stands on its feet. */
const STEP_BACK = 20;
/** Seconds in which a dead one falls, and in which it fades then; and how much faster than drawn it has to fall for that. */
const FALL = 0.3;
const FADE = 0.2;
const HASTE = 1.6;
/** How high above it its box appears. */
const BOX_HEIGHT = 100;

/**
 * A demon in a battle. It waits until somebody comes near or hits it, walks up to him, and uses its skills and attacks. The classes that
 * this one builds on hold what it shares with the hero (`Warrior`), what it is made of (`EnemyBody`), how it is moved (`EnemyMotion`), how
 * it takes hits (`EnemyDefence`) and how it attacks (`EnemyAttack`). One node lives many lives: `init` begins one, `recycle` ends it.
 */
export class EnemyRole extends EnemyAttack {
  private skillList: EnemySkillBase[] = [];

  // ---- a life begins -----------------------------------------------------------------------------------------------

  init(stats: BattleInfo, info: monster_ty_info): void {
    const { node } = this;
    this.info = info;
    this.battleProperty = stats;
    this.standStill();
    this.forgetSuffering();
    this.isChase = this.isUseSkill = this.isShowHp = false;
    this.paused = false;
    this.targetRole = this.endPoint = null;
    this.attackCooldown = Number.POSITIVE_INFINITY;
    this.lookIn = this.peepIn = 0;
    node.scale = info.Scale;
    node.opacity = 255;
    this.collider.enabled = true;
    for (const puppet of node.getComponentsInChildren(Puppet)) puppet.paused = false;
    this.anim.reset();
    this.look(true);
    this.mover.setSpeed(this.battleProperty.speed);
    this.mover.setOrientation(direction => this.updateOrientation(direction));
    if (this.canFly) this.originalHeight();
    this.isFlying = this.canFly;
    this.initToughness();
    this.initHP(this.battleProperty.hp);
    this.state = EnemyStateType.enter;
    this.idle();
    this.initskill(info.SkillID);
    this.initSkillBuffs();
    this.loadHpItem();
  }

  /** Gets up again, with other stats but everything that lies over them. */
  resetData(stats: BattleInfo): void {
    if (Number.isNaN(stats.healingReduction)) vell.log.error('设置了非法的healingReduction值NaN');
    this.battleProperty = stats;
    this.initHP(this.battleProperty.hp);
    this.isShowHp = false;
    this.openBossHpItem();
  }

  private initskill(ids: readonly number[]): void {
    for (const id of ids) {
      const row = monster_skill_info.get(id);
      const type = enemySkills[row?.EffectType as EnemySkillType];
      if (!type) continue;
      const skill = new type();
      skill.init(row, this);
      skill.setOnSkillEndCallback(() => this.skillEnd());
      this.skillList.push(skill);
    }
  }

  /** The Monster King brings the strengths and weaknesses of the day. */
  private initSkillBuffs(): void {
    const { type, level } = BattleManager.instance;
    if (this.enemyType !== EnemyType.boss || type !== BattleType.Tower) return;
    for (const id of TownTowerDataManager.getInstance().Data.buffIds) {
      const row = tower_buff_info.get(id);
      if (!row) {
        vell.log.error(`找不到爬塔BUFF数据，ID:${id}`);
        continue;
      }
      const values = [row.Param1, row.Param2, row.Param3, row.Param4].map(StringExtension.ToFloat);
      towerBossBuffs[row.EffectType as TowerBossBuffType]?.(this, level!.heroRole!, values);
    }
  }

  // ---- every step --------------------------------------------------------------------------------------------------

  override update(dt: number): void {
    const { state } = this;
    if (this.paused || state === EnemyStateType.die || state === EnemyStateType.enter) return;
    if (BattleManager.instance.isGameOver) return;
    if (!this.isRested) this.attackCooldown += dt;
    this.showIfNear(dt);
    if (state === EnemyStateType.down) this.lieThere(dt);
    else if (this.isHelpless) return;
    else if (this.endPoint) this.goTo(this.endPoint);
    else this.lookAround(dt);
  }

  private lookAround(dt: number): void {
    this.lookIn -= dt;
    if (this.lookIn <= 0) {
      this.lookIn = LOOK;
      if (!this.targetRole || this.targetRole.isDie) this.retarget();
    }
    if (!this.isFree || !this.targetRole) return;
    if (this.targetRole.isDie) this.targetRole = null;
    else this.fight(this.targetRole);
  }

  private get isFree(): boolean {
    return this.state === EnemyStateType.idle || this.state === EnemyStateType.move;
  }

  private fight(target: BattleRole): void {
    this.openBossHpItem();
    const distance = this.computeDistanceToTarget(target);
    if (this.isChase && this.isInRange(distance)) {
      this.startSkillClocks();
      if (this.useSkill(SkillTriggerType.OnApproachTarget)) return;
    }
    const { range, triggerRange } = this.battleProperty;
    const isTooClose = distance < this.info.Attack_fw_d;
    if (!isTooClose && distance <= triggerRange) {
      this.mover.stop();
      if (!this.useSkill(SkillTriggerType.OnAttack)) this.attack();
      return;
    }
    this.move();
    this.mover.moveTo(isTooClose ? this.behindMe(target) : target.node.worldPosition);
    if (this.canFly && distance < range + DESCENT) this.setFlyState(false);
  }

  private behindMe(target: BattleRole): Point {
    const { x, y } = this.node.worldPosition;
    const away = Math.sign(x - target.node.worldPosition.x);
    return this.clamped({ x: x + away * STEP_BACK, y }, this.getColliderRadius());
  }

  // ---- whom it fights ----------------------------------------------------------------------------------------------

  private lookIn = 0;

  /** Chooses its target again. */
  retarget(): void {
    this.targetRole = this.getTarget();
  }

  private getTarget(): BattleRole | null {
    const range = this.isChase ? Number.POSITIVE_INFINITY : this.info.Trigger;
    return BattleManager.level.getNearestFriendlyRole(this.node.worldPosition, range);
  }

  setOpenChase(isOpen: boolean): void {
    this.isChase = isOpen;
    if (!isOpen) return;
    this.node.opacity = 255;
    this.openBossHpItem();
  }

  private peepIn = 0;

  /** Those who wait far away are not drawn. */
  private showIfNear(dt: number): void {
    if (this.targetRole || this.isChase) return;
    this.peepIn -= dt;
    const hero = BattleManager.instance.level?.heroRole;
    if (this.peepIn > 0 || !hero) return;
    this.peepIn = PEEP;
    const { x, y } = this.node.worldPosition;
    const there = hero.node.worldPosition;
    this.node.opacity = Math.hypot(there.x - x, there.y - y) < SIGHT ? 255 : 0;
  }

  // ---- where it is sent --------------------------------------------------------------------------------------------

  protected endPoint: Point | null = null;
  private arriveAction: (() => void) | null = null;

  /** Before anything else it walks there; null lets it do what it wants again. */
  setEndPoint(point: Point | null, onArrive: (() => void) | null = null): void {
    this.endPoint = point;
    this.arriveAction = onArrive;
  }

  private goTo(point: Point): void {
    if (!this.isFree) return;
    this.move();
    this.mover.moveTo(point, () => this.arriveAction?.());
  }

  // ---- skills ------------------------------------------------------------------------------------------------------

  /** Whether the skills that have to be waited for have been started in this life. */
  private isUseSkill = false;

  private startSkillClocks(): void {
    if (this.isUseSkill) return;
    this.isUseSkill = true;
    for (const skill of this.skillList) skill.updateCD();
  }

  private isInRange(distance: number): boolean {
    return this.skillList.some(skill => skill.skillRange >= distance);
  }

  /** Whether a skill takes this moment. */
  useSkill(moment: SkillTriggerType): boolean {
    if (!this.skillList.some(skill => skill.trigger(moment))) return false;
    this.switchState(EnemyStateType.skill);
    return true;
  }

  /** One that is cut short has something else to do by then. */
  private skillEnd(): void {
    if (this.state === EnemyStateType.skill) this.idle();
  }

  override breakSkill(): void {
    for (const skill of this.skillList) skill.breakSkill();
  }

  // ---- its bar -----------------------------------------------------------------------------------------------------

  private isShowHp = false;

  /** The boss has his on the battle screen, all others over their heads. */
  private loadHpItem(): void {
    if (this.enemyType === EnemyType.boss) {
      this.setHPItem(battleScreen()?.bossHpItem ?? null);
      return;
    }
    const { hpItemPos, skillList } = this;
    if (!hpItemPos) {
      vell.log.warn('敌人生命值UI位置未设置');
      return;
    }
    vell.pool.loadAndShow(`${Const.Prefab_BattleUI}enemyHpItem`, hpItemPos, node => {
      // Each life has a list of its own.
      if (skillList !== this.skillList) {
        vell.pool.put(node);
        return;
      }
      node.position = { x: 0, y: 0 };
      this.setHPItem(node.getComponent('EnemyHpItem'));
    });
  }

  setHPItem(bar: EnemyHpBar | null): void {
    this.hpItem = bar;
    this.onToughnessChange();
    bar?.updateUI(this.Hp, this.maxHp);
  }

  private openBossHpItem(): void {
    if (this.isShowHp || this.enemyType !== EnemyType.boss) return;
    this.isShowHp = true;
    battleScreen()?.showBossHp(BattleManager.level.boss_HP, this.maxHp);
  }

  private hpChanged: ((hp: number, maxHp: number) => void) | null = null;

  /** One action only. */
  setHpChangeCallback(onChange: ((hp: number, maxHp: number) => void) | null): void {
    this.hpChanged = onChange;
  }

  override onHpChange(hp: number, maxHp: number): void {
    this.hpItem?.updateUI(hp, maxHp);
    this.hpChanged?.(hp, maxHp);
  }

  // ---- its end -----------------------------------------------------------------------------------------------------

  private died: (() => void) | null = null;
  private readonly dieHooks = new Hooks<[EnemyRole]>();

  /** The first to hear of its death; one action only. */
  setDieCallback(onDie: (() => void) | null): void {
    this.died = onDie;
  }
  addDieCallback(onDie: (enemy: EnemyRole) => void): void {
    this.dieHooks.add(onDie);
  }
  removeDieCallback(onDie: (enemy: EnemyRole) => void): void {
    this.dieHooks.remove(onDie);
  }

  override onDie(): void {
    const driver = BattleManager.instance;
    const { level } = BattleManager;
    if (this.enemyType === EnemyType.boss && !level.onBossDie(this)) return;
    this.standStill();
    this.anim.recover();
    this.anim.setAnimSpeed('die', HASTE);
    this.switchState(EnemyStateType.die);
    this.collider.enabled = false;
    this.died?.();
    this.dieHooks.run(this);
    EnemyManager.instance.removeEnemy(this);
    level.recordEnemyDeath(this);
    this.dataClean();
    this.DieAnim();
    this.targetRole = null;
    if (this.canFly) this.backToGround();
    const isBoss = this.enemyType === EnemyType.boss;
    showEffect(isBoss ? 'inkBurst' : 'inkSplash', this.getColliderCenterWorldPos());
    if (!isBoss) return;
    vell.audio.playEffect(`${Const.Audios}bossFall`);
    feelBlow(true);
    driver.SlowMotion(0.4, 0.3);
    const { x, y } = this.node.worldPosition;
    driver.spawnBox({ x, y: y + BOX_HEIGHT });
  }

  /** Nothing that came over it in this life stays. */
  private dataClean(): void {
    this.buffProcessor.removeAllBuffs();
    this.clearAllEffects();
    this.breakSkill();
    this.skillList = [];
    this.forgetModifiers();
  }

  /** Falls, fades, and is gone. */
  DieAnim(): void {
    tween(this.node)
      .delay(FALL)
      .to(FADE, { opacity: 0 })
      .call(() => this.recycle())
      .start();
  }

  /** Back to the pool. */
  recycle(): void {
    this.dataClean();
    this.hpItem?.recycle();
    this.hpItem = null;
    this.meleeHit = this.rangedHit = this.hpChanged = this.died = null;
    this.dieHooks.clear();
    vell.pool.put(this.node);
  }
}
