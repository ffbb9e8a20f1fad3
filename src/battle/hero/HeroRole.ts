import { BattleManager } from '#battle/BattleManager';
import type { BattleRole } from '#battle/BattleRole';
import type { Box } from '#battle/drops/Box';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import type { HpBar } from '#battle/HpBar';
import { showEffect } from '#battle/showEffect';
import type { Point } from '#engine/Node';
import { removeFrom } from '#engine/removeFrom';
import type { BattleInfo } from '#frame/types/BattleInfo';
import { HeroState } from '#frame/types/battleKinds';
import { Const } from '#frame/types/Const';
import { TaoistMagicEffectType } from '#frame/types/effectKinds';
import { WeaponType } from '#frame/types/WeaponData';
import { vell } from '#frame/vell';
import { wornWeapons } from '#gear/wornWeapons';
import type { SkinSkillBace } from '#skills/partner/SkinSkillBace';
import { firstSights } from '#skills/spells/firstSights';
import type { HeroSkillBase } from '#skills/spells/HeroSkillBase';
import { HeroSkillType } from '#skills/spells/HeroSkillType';
import type { Substitution } from '#skills/spells/Substitution';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { daoism_info } from '#tables/daoism_info';
import { genius_wq_info } from '#tables/genius_wq_info';
import { weapon_info } from '#tables/weapon_info';
import { makeChargeAttack, makePartnerSkills, makeSpell, makeTalents, makeTraits } from './abilities';
import type { HeroAnimType } from './HeroAnimType';
import { HeroAttack } from './HeroAttack';
import { PALE } from './HeroDefence';

/** How far he sees demons. */
const SIGHT = 1000;
/** So near he can open a box, and so long he bends down to it. */
const REACH = 80;
const BEND = 0.5;
/** Seconds that a lightning step takes, and how far it carries him when nobody is there. */
const FLASH = 0.3;
const LEAP = 130;

/**
 * The hero in a battle. He fights by himself: he swings at the nearest demon, uses his artifact when it stands some way off, and else
 * walks up to it; with nobody near he goes on his way or opens a box. The classes that this one builds on hold what he shares with
 * demons (`Warrior`), what abilities hang on (`HeroHooks`), what he is made of (`HeroBody`), how he takes hits (`HeroDefence`) and how he
 * attacks (`HeroAttack`).
 */
export class HeroRole extends HeroAttack {
  readonly skinSkillList = new Map<number, SkinSkillBace>();
  private readonly skillList = new Map<number, HeroSkillBase>();

  // ---- before the battle -------------------------------------------------------------------------------------------

  /** `onReady`: he holds his weapons, the battle may begin. */
  init(hpItem: HpBar | null, stats: BattleInfo, onReady: () => void): void {
    this.hpItem = hpItem;
    this.battleProperty = stats;
    this.initHP(this.battleProperty.hp);
    this.walkAt(this.battleProperty.speed);
    this.mover.setOrientation(direction => this.updateOrientation(direction));
    this.addShieldByPercent(0);
    this.takeWeapons();
    this.learnMovements();
    this.prepareEffects();
    this.skinChange.loadWeaponSkinData(() => {
      this.updateSkin();
      onReady();
    });
    makeTalents(this);
    makeTraits(this);
    makePartnerSkills(this);
    this.switchState(HeroState.Stop);
    this.idle();
  }

  /** Without a melee weapon he has a wooden sword, without an artifact none. */
  private takeWeapons(): void {
    const [melee, artifact] = wornWeapons();
    this.nearWeaponType = melee?.weaponData.WeaponType ?? WeaponType.sword;
    this.farWeaponType = artifact?.weaponData.WeaponType ?? WeaponType.Null;
    this.isFar = artifact !== null;
    const meleeRow = weapon_info.get(melee?.id);
    if (meleeRow) {
      this.meleeElementType = meleeRow.Type_sx;
      this.attackRange = meleeRow.Atk_max;
      this.attackDamageRange = meleeRow.Atk_fw;
    }
    const artifactRow = weapon_info.get(artifact?.id);
    if (artifactRow) {
      this.rangedElementType = artifactRow.Type_sx;
      this.rangeBattleRange = artifactRow.Atk_max;
      this.minRangeBattleRange = artifactRow.Atk_min;
    }
    this.anim.prepareLights(this.nearWeaponType, this.farWeaponType);
    this.farWeapon.wear(artifact);
    if (this.isFar) this.farWeapon.show(false);
    this.addFollowFlipNode(this.farWeapon.node);
  }

  /** What his attacks and spells show has to be there on the frame, also for the first one. */
  private prepareEffects(): void {
    const { hitEffect, heavyHitEffect } = this.meleeMoves;
    const effects = new Set([hitEffect, heavyHitEffect, 'inkSplash']);
    for (const name of effects) vell.pool.preload(2, Const.Prefab_BattleEffect + name);
    if (this.farWeaponType !== WeaponType.Null) {
      vell.pool.preload(2, Const.Prefab_Bullet + this.getBulletPrefabByWeaponType(this.farWeaponType));
    }
    for (const spell of RoleTaoistMagicDataManager.getInstance().GetAllPutOnTaoistMagic()) {
      for (const prefab of firstSights[spell as HeroSkillType]) vell.pool.preload(1, prefab);
    }
  }

  /** What the tables say of his movements with these weapons. */
  private learnMovements(): void {
    for (const row of genius_wq_info.getAll()) {
      const isMelee = row.Type === this.nearWeaponType;
      if (!isMelee && row.Type !== this.farWeaponType) continue;
      this.attackAnimMap.set(row.AnimName, row);
      if (isMelee && row.TriggerType_n !== 0) this.heavyStrikeCount = row.TriggerType_n;
      if (row.Speed_jc !== 0) this.anim.setAnimSpeed(row.AnimName as HeroAnimType, row.Speed_jc);
      if (row.ChargeAttack === 0) continue;
      const charge = makeChargeAttack(this, row);
      if (isMelee) this.meleeChargeAttackSkill = charge;
      else this.rangedChargeAttackSkill = charge;
    }
  }

  /** New stats in the middle of a battle; a higher maximum does not heal. */
  setBattleInfo(stats: BattleInfo): void {
    this.battleProperty = stats;
    this.maxHp = this.battleProperty.hp;
  }

  addLevelUpEffect(): void {
    showEffect('levelUpEffect', this.node.worldPosition);
  }

  // ---- every step --------------------------------------------------------------------------------------------------

  override update(dt: number): void {
    if (this.isDie) return;
    if (this.attackCooldown > 0) this.attackCooldown -= dt;
    if (this.thunderous) this.thunderous.time += dt;
    if (this.state === HeroState.Move) this.leaveTrail(dt);
    if (!this.isDizziness) this.updateAI();
  }

  private updateAI(): void {
    if (this.state !== HeroState.Idle && this.state !== HeroState.Move) return;
    this.targetEnemy = EnemyManager.instance.getClosestEnemy(this.node.worldPosition, SIGHT);
    if (this.targetEnemy) this.fight();
    else this.goOn();
  }

  private fight(): void {
    const target = this.targetEnemy!;
    if (this.isStepDue) this.stepTo(target);
    const distance = this.computeDistanceToTarget(target);
    const hasArtifact = this.farWeaponType !== WeaponType.Null;
    if (distance <= this.attackRange) this.meleeAttack();
    else if (hasArtifact && distance >= this.minRangeBattleRange && distance <= this.rangeBattleRange)
      this.rangeAttack();
    else if (this.targetItem) this.checkItem(distance);
    else this.moveToTarget(target.node.worldPosition);
  }

  private goOn(): void {
    if (this.targetItem) {
      this.checkItem(Number.POSITIVE_INFINITY);
      return;
    }
    if (!this.endPoint) return;
    if (this.isStepDue) this.stepAhead();
    else if (this.state !== HeroState.Move) this.moveToTarget(this.endPoint, () => this.arriveTarget());
  }

  // ---- his way -----------------------------------------------------------------------------------------------------

  private endPoint: Point | null = null;
  private endAction: (() => void) | null = null;

  /** Where he walks while there is nobody to fight. */
  setTargetPos(point: Point, onArrive: () => void): void {
    this.endPoint = point;
    this.endAction = onArrive;
  }

  private arriveTarget(): void {
    const { endAction } = this;
    this.idle();
    this.endPoint = this.endAction = null;
    endAction?.();
  }

  private moveToTarget({ x }: Point, onArrive = () => this.idle()): void {
    this.mover.moveTo({ x, y: this.node.worldPosition.y }, onArrive);
    this.switchState(HeroState.Move);
  }

  /** Puts him at once beside a place: so far before it, or behind it, as he sees it. */
  moveNearEnemy(place: Point, offset = -100): void {
    const { x, y } = this.node.worldPosition;
    const goal = { x: place.x + Math.sign(place.x - x) * offset, y };
    this.node.worldPosition = BattleManager.level.clampPosition(goal, this.getColliderRadius());
  }

  // ---- boxes -------------------------------------------------------------------------------------------------------

  private readonly targetBoxes: Box[] = [];
  private targetItem: Box | null = null;
  /** The one whose lid is going up. */
  private opened: Box | null = null;

  /** A box stands there for him to open. */
  setBox(box: Box): void {
    if (!this.targetBoxes.includes(box)) this.targetBoxes.push(box);
    this.targetItem = this.getClosestBox();
  }

  getTargetBoxCount(): number {
    return this.targetBoxes.length;
  }

  /** Goes for the box, or for a demon that is nearer. */
  private checkItem(distance: number): void {
    const way = this.distanceTo(this.targetItem!);
    if (way < REACH) this.openBox();
    else this.moveToTarget((way < distance ? this.targetItem! : this.targetEnemy!).node.worldPosition);
  }

  /** He bends down. Whatever gets between him and the box before its lid moves makes him come back to it. */
  private openBox(): void {
    this.switchState(HeroState.OpenBox);
    this.mover.stop();
    this.scheduleOnce(this.liftLid, BEND);
  }

  private readonly liftLid = (): void => {
    const box = this.targetItem;
    if (this.state !== HeroState.OpenBox || !box) return;
    this.opened = box;
    this.targetItem = this.getClosestBox();
    box.playOpenAnim(() => this.leaveBox(box));
  };

  private leaveBox(box: Box): void {
    removeFrom(this.targetBoxes, box);
    if (this.state === HeroState.OpenBox) this.idle();
    if (this.targetBoxes.length === 0 && !EnemyManager.instance.getBossEnemy()) this.endPoint = null;
  }

  private getClosestBox(): Box | null {
    const closed = this.targetBoxes.filter(box => box !== this.opened && box.node.isValid);
    return closed.reduce<Box | null>(
      (best, box) => (best && this.distanceTo(best) < this.distanceTo(box) ? best : box),
      null,
    );
  }

  private distanceTo({ node }: Box): number {
    const { x, y } = this.node.worldPosition;
    const box = node.worldPosition;
    return Math.hypot(box.x - x, box.y - y);
  }

  // ---- the lightning step of a spell -------------------------------------------------------------------------------

  /** Seconds between two steps and since the last one; none while he can't step. */
  private thunderous: { interval: number; time: number } | null = null;

  /** He may step at once, and then every `interval` seconds; `onBlock` when he blocks somebody. */
  setThunderousState(isOn: boolean, interval: number, onBlock: ((source: BattleRole | null) => void) | null): void {
    this.thunderous = isOn ? { interval, time: interval } : null;
    this.thunderousBlock = onBlock;
  }

  private get isStepDue(): boolean {
    return this.thunderous !== null && this.thunderous.time >= this.thunderous.interval;
  }

  /** In front of a target that he would have to walk to, behind one that is near or far away. */
  private stepTo(target: EnemyRole): void {
    const distance = this.computeDistanceToTarget(target);
    const isBefore = distance > this.attackRange && distance <= this.rangeBattleRange;
    const offset = (target.getColliderRadius() + 80) * (isBefore ? -1 : 1);
    const place = target.node.worldPosition;
    const side = Math.sign(place.x - this.node.worldPosition.x);
    this.faceTo(place);
    this.flash({ x: place.x + side * offset, y: place.y + 100 }, () => {
      this.moveNearEnemy(place, offset);
      this.faceTo(place);
    });
  }

  /** Nobody is there: he is faster on his way. */
  private stepAhead(): void {
    const { x, y } = this.node.worldPosition;
    this.switchState(HeroState.Idle);
    this.switchState(HeroState.Stop);
    this.flash({ x: x + LEAP, y: y + 68 }, () => {
      this.moveNearEnemy({ x: x + LEAP, y }, 0);
      if (this.state === HeroState.Stop) this.idle();
    });
  }

  private flash(place: Point, land: () => void): void {
    this.thunderous!.time = 0;
    vell.audio.playEffect(`${Const.Audios}daoism_11_cf`);
    showEffect('flash_effect', place);
    this.scheduleOnce(() => {
      if (!this.isDie) land();
    }, FLASH);
  }

  // ---- abilities ---------------------------------------------------------------------------------------------------

  /** Casts a spell; true when it is to be paid. */
  useSkill(row: daoism_info): boolean {
    if (this.isDie) return false;
    const spell = this.skillList.get(row.ID) ?? this.initActiveSkills(row);
    if (!spell) {
      vell.log.error(`使用失败，没有找到对应的道术技能，ID:${row.ID}`);
      return false;
    }
    const isCast = spell.useSkill(row);
    if (isCast) this.hooks.spellCast.run();
    return isCast;
  }

  /** Learns a spell; null when there is none. */
  initActiveSkills(row: daoism_info): HeroSkillBase | null {
    const spell = makeSpell(this, row);
    if (spell) this.skillList.set(row.ID, spell);
    return spell;
  }

  /** Leaves him at the far side of his target, or, without one, so far ahead. */
  dashForward(onEnd: () => void, extra = 0, ignoreTarget = false): void {
    if ([HeroState.Die, HeroState.Dash, HeroState.Dodge].includes(this.state)) return;
    this.switchState(HeroState.Dash);
    this.anim.changeColor(PALE, 0.8);
    const { x } = this.node.worldPosition;
    const target = ignoreTarget ? null : this.targetEnemy;
    const there = target?.node.worldPosition.x ?? x;
    const goal = target
      ? there + (there < x ? -1 : 1) * (target.getColliderRadius() + 100 + extra)
      : x + this.forward * (240 + extra);
    this.updateOrientation({ x: goal - x, y: 0 });
    this.setInvincible(0.4);
    this.scheduleOnce(() => this.slideTo(goal, 0.4, onEnd), 0.4);
  }

  private trail = { effect: '', interval: 0, time: 0, isUp: false };

  /** From now on he leaves an effect behind every few seconds that he walks, a little higher and lower in turn; '' ends it. */
  addMoveEffect(effect: string, interval: number, isUp = false): void {
    this.trail = { effect, interval, time: 0, isUp };
  }

  private leaveTrail(dt: number): void {
    const { trail } = this;
    if (trail.effect === '') return;
    trail.time += dt;
    if (trail.time < trail.interval) return;
    trail.time = 0;
    const { x, y } = this.node.worldPosition;
    showEffect(trail.effect, { x: x - 50 * this.forward, y: y + (trail.isUp ? 8 : -8) });
    trail.isUp = !trail.isUp;
  }

  /** What mastering the Substitution Technique gives him once a battle. */
  private freeSubstitution: Substitution | null = null;

  protected override escapesDeath(damage: number): boolean {
    const spells = RoleTaoistMagicDataManager.getInstance();
    if (!spells.GetTaoistMagicMaxQualitySkillUnlocked(TaoistMagicEffectType.Substitution)) return false;
    if (this.freeSubstitution?.isHeavy(damage)) {
      this.freeSubstitution.triggerSkill();
      return true;
    }
    const driver = BattleManager.instance;
    if (this.Hp + this.shield > damage || driver.isTriggerSubstitute) return false;
    driver.setTriggerSubstitute(true);
    void this.UpdateFreeSubstitution();
    return true;
  }

  private async UpdateFreeSubstitution(): Promise<void> {
    const spell = makeSpell(this, daoism_info.row(HeroSkillType.Substitution)) as Substitution;
    this.freeSubstitution = spell;
    await spell.generateSubstitutionItems();
    spell.setOnSubstitutionTriggered(() => {
      this.freeSubstitution = null;
    });
    spell.triggerSkill();
  }

  override recycle(): void {
    this.forgetModifiers();
    this.clearAllEffects();
    this.forgetHooks();
    for (const spell of this.skillList.values()) spell.breakSkill();
  }
}
