import { BattleManager } from '#battle/BattleManager';
import { showEffect } from '#battle/showEffect';
import type { Point } from '#engine/Node';
import { removeFrom } from '#engine/removeFrom';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { HeroSkillBase } from './HeroSkillBase';
import { SubstitutionItem } from './SubstitutionItem';

/** How far the hero leaps away from a blow, and for how long he can't be seen. */
const LEAP = 300;
const GONE = 0.2;

/** The Substitution Technique: while a doll hovers behind the hero, it takes the next heavy hit, and he is somewhere else. */
export class Substitution extends HeroSkillBase {
  /** In their order behind him. */
  private readonly substitutionItemList: SubstitutionItem[] = [];
  private onSubstitutionTriggered: (() => void) | null = null;

  protected override onInit(): void {
    if (this.hasQuality(2)) this.skillData.param2 = this.tier(2);
    if (!this.hasQuality(6)) return;
    this.skillData.param3 = this.tier(6);
    this.skillData.param4 = this.tier(6, 2);
  }

  override executeSkill(): boolean {
    this.playSound();
    void this.generateSubstitutionItems().then(() => {
      this.role.removeHitCallback(this.hitCallback);
      if (this.substitutionItemList.length > 0) this.role.setHitCallback(this.hitCallback);
    });
    return true;
  }

  async generateSubstitutionItems(): Promise<void> {
    const { param1, param3, param4 } = this.skillData;
    for (let i = 0; i < param1; i++) {
      const doll = await this.spawnSubstitutionItem(this.role.node.worldPosition);
      if (!doll) continue;
      doll.init(param3, param4, this.role, this.substitutionItemList.length, this);
      this.substitutionItemList.push(doll);
    }
  }

  /** Told whenever a doll has gone. */
  setOnSubstitutionTriggered(action: () => void): void {
    this.onSubstitutionTriggered = action;
  }

  private readonly hitCallback = (damage: number): boolean => {
    if (this.substitutionItemList.length === 0 || !this.isHeavy(damage)) return false;
    this.triggerSkill();
    this.playSound('daoism_6_sx');
    return true;
  };

  /** Whether a hit is worth a doll. */
  isHeavy(damage: number): boolean {
    return damage >= this.skillData.param2 * this.role.maxHp;
  }

  /** A hit lands on the first doll. */
  triggerSkill(): void {
    this.triggerShieldEffect();
    this.substitutionItemList[0]?.trigger();
    this.triggerHealEffect();
    this.leap();
    if (this.substitutionItemList.length === 0) this.role.removeHitCallback(this.hitCallback);
  }

  /** He is healed once a second for a while, whether the doll was struck or its time is up. */
  triggerHealEffect(): void {
    const { role } = this;
    const { param5, param6 } = this.skillData;
    for (let i = 0; i < param6; i++) {
      const heal = () => role.AddHP(Math.ceil(param5 * (role.maxHp - role.Hp)), 'healingEffect', { x: -1, y: 73.5 });
      role.scheduleOnce(heal, i);
    }
  }

  /** His shield grows once, also when the doll's time is up, but not beyond a limit. */
  triggerShieldEffect(): void {
    if (!this.hasQuality(3)) return;
    const quality = this.hasQuality(7) ? 7 : 3;
    const missing = this.tier(quality, 2) - this.role.shield / this.role.maxHp;
    if (missing > 0) this.role.addShieldByPercent(Math.min(this.tier(quality), missing));
  }

  /** Backwards, or forwards where the level ends; a doll is left in his place. */
  private leap(): void {
    const { role } = this;
    const { level } = BattleManager;
    const here = role.node.worldPosition;
    const back = here.x - LEAP * role.forward;
    const x = level.checkPosition(back) ? back : here.x + LEAP * role.forward;
    const there = level.clampPosition({ x, y: here.y }, role.getColliderRadius());
    for (const place of [here, there]) showEffect('smoke_effect', place);
    role.node.worldPosition = there;
    role.node.opacity = 0;
    role.scheduleOnce(() => {
      role.node.opacity = 255;
    }, GONE);
    void this.leaveDecoy(here);
  }

  private async leaveDecoy(place: Point): Promise<void> {
    const doll = await this.spawnSubstitutionItem(place);
    if (!doll) return;
    doll.show(false);
    doll.node.opacity = 0;
    doll.scheduleOnce(() => {
      doll.node.opacity = 255;
      if (this.hasQuality(5)) doll.triggerExplosion(this.tier(5, 2));
      else doll.scheduleOnce(() => doll.recycle(), 1);
    }, GONE);
  }

  private spawnSubstitutionItem(place: Point): Promise<SubstitutionItem | null> {
    return new Promise(done => {
      const { elements } = BattleManager.level;
      const ready = (node: SubstitutionItem['node']) => {
        node.worldPosition = place;
        node.opacity = 255;
        done(node.getComponent(SubstitutionItem));
      };
      vell.pool.loadAndShow(`${Const.Prefab_BattleEffect}substitution`, elements, ready, () => done(null));
    });
  }

  removeSubstitutionItem(doll: SubstitutionItem): void {
    if (!removeFrom(this.substitutionItemList, doll)) return;
    this.onSubstitutionTriggered?.();
    this.refreshSubstitutionItems();
  }

  /** They close up. */
  private refreshSubstitutionItems(): void {
    for (const [place, doll] of this.substitutionItemList.entries()) doll.setPos(place);
  }
}
