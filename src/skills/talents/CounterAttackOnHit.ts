import type { BattleRole } from '#battle/BattleRole';
import type { BuffIcon } from '#battle/BuffIcon';
import { showEffectOn } from '#battle/showEffect';
import { WeaponType } from '#frame/types/WeaponData';
import { Countdown } from '#skills/Countdown';
import { GeniusSkillBase } from './GeniusSkillBase';

/** Seconds until the guardian has risen, and how far a counter blow reaches. */
const RISE = 0.6;
const REACH = 400;

/** Acala Guard: after enough hits a guardian rises behind him, and his shadow strikes back at everybody who hits him. */
export class CounterAttackOnHit extends GeniusSkillBase {
  private readonly guard = new Countdown();
  /** Hits taken since the last guard, and blows dealt in this one. */
  private count = 0;
  private attackCount = 0;

  protected override onInit(): void {
    this.role.setHitDamageCallback((_, source) => this.take(source));
  }

  override setBuffItem(item: BuffIcon): void {
    super.setBuffItem(item);
    this.show();
  }

  private show(): void {
    this.buffItem?.udpateText(`${this.skillData.effectValue1 - this.count}`);
  }

  private take(source: BattleRole): void {
    if (!this.guard.isRunning) {
      this.count++;
      if (this.count >= this.skillData.effectValue1) this.call();
      this.show();
    }
    if (this.guard.isRunning && this.attackCount < this.skillData.effectValue4) this.strikeBack(source);
  }

  private call(): void {
    const { role } = this;
    this.playSound('genius_4');
    this.guard.start(this.skillData.effectValue2);
    this.count = this.attackCount = 0;
    showEffectOn(role.back, 'appearAcala');
    this.scheduleOnce(() => role.addEffect('acala', null, role.back), RISE);
  }

  /** One blow at a time. */
  private strikeBack(source: BattleRole): void {
    const { role } = this;
    const shadow = role.animShadow;
    const place = shadow?.node.parent;
    if (!shadow || !place || place.active || !source.isEnemy()) return;
    this.attackCount++;
    place.active = true;
    place.scaleX = source.node.worldPosition.x < role.node.worldPosition.x ? 1 : -1;
    shadow.changeSkin(WeaponType[WeaponType.axe]);
    let hits = 1;
    const movement = role.meleeMoves.heavy;
    shadow.playAttackAnim(
      movement,
      () => {
        place.active = false;
      },
      () => {
        if (role.computeDistanceToTarget(source) > REACH) return;
        role.blow(source, this.skillData.effectValue3, role.getToughnessPierce(movement), { share: 1 / hits });
      },
      count => {
        hits = count;
      },
    );
  }

  override update(dt: number): void {
    if (!this.guard.isRunning) return;
    this.guard.pass(dt, this.buffItem);
    if (!this.guard.isRunning) this.role.cancelEffect('acala');
  }
}
