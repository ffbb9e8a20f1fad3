import { BattleManager } from '#battle/BattleManager';
import { BattleRole } from '#battle/BattleRole';
import { CameraFollow } from '#battle/camera/CameraFollow';
import type { DamageValue } from '#battle/DamageValue';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import { happens } from '#battle/happens';
import { SlidingHpBar } from '#battle/SlidingHpBar';
import { BuffType } from '#battle/states/BuffType';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { Puppet } from '#engine/skeleton/Puppet';
import { FlotageType } from '#frame/types/battleKinds';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';

/** What a wall is made of. */
export interface IceWallPlan {
  hp: number;
  defense: number;
  seconds: number;
  /** The largest share of its hit points that one hit takes. */
  maxHitRatio: number;
}

/** A wall of ice that demons attack in the hero's place. */
export class IceWallItem extends BattleRole.links({ anim: Puppet, hpItem: SlidingHpBar, collider: BoxSensor }) {
  private plan!: IceWallPlan;
  private onGone: () => void = () => {};
  private frozenProbability = 0;
  private explodeRadius = 0;

  init(plan: IceWallPlan, onGone: () => void): void {
    this.plan = plan;
    this.onGone = onGone;
    this.frozenProbability = this.explodeRadius = 0;
    this.initHP(plan.hp);
    this.anim.play('rise');
    this.anim.playNext('stand', { loop: true });
    this.scheduleOnce(this.destroySelf, plan.seconds);
    BattleManager.level.addFriendlyRole(this);
  }

  /** Whoever strikes it may freeze. */
  enableFrozen(chance: number): void {
    this.frozenProbability = chance;
  }
  /** It bursts at its end and freezes everybody so near. */
  enableExplode(radius: number): void {
    this.explodeRadius = radius;
  }

  override hit({ damage, crit, source }: DamageValue): number {
    const { defense, maxHitRatio } = this.plan;
    const taken = BattleManager.level.atLeast(damage - defense, crit);
    this.hitDamage(Math.min(taken, this.maxHp * maxHitRatio), crit);
    if (source?.isEnemy() && !source.isDie && happens(this.frozenProbability)) source.addBuff(BuffType.Freeze);
    return 0;
  }

  override hitDamage(amount: number, crit = false): number {
    const taken = Math.max(1, amount);
    const { x, y } = this.node.worldPosition;
    const style = crit ? FlotageType.CritFont : FlotageType.AttackFont;
    BattleManager.instance.AddArtFlutterText(Math.ceil(taken), { x, y: y + 130 }, style, 0, '-', true);
    return super.hitDamage(taken);
  }

  override onHpChange(hp: number, maxHp: number): void {
    this.hpItem.updateUI(hp, maxHp);
  }

  override getColliderRadius(): number {
    return this.collider.worldWidth / 2;
  }

  /** Its time is over, or another wall takes its place. */
  readonly destroySelf = (): void => {
    this.Hp = 0;
  };

  override onDie(): void {
    this.onGone();
    // One that the hero has left behind melts unheard.
    const isSeen = CameraFollow.instance.shows(this.node.worldPosition, this.getColliderRadius());
    if (isSeen) vell.audio.playEffect(`${Const.Audios}daoism_7_sl`);
    this.unschedule(this.destroySelf);
    BattleManager.level.removeFriendlyRole(this);
    const { explodeRadius } = this;
    const near =
      explodeRadius > 0 ? EnemyManager.instance.getEnemiesInRange(this.node.worldPosition, explodeRadius) : [];
    this.anim.onComplete = () => {
      this.anim.onComplete = null;
      for (const enemy of near) enemy.addBuff(BuffType.Freeze);
      vell.pool.put(this.node);
    };
    this.anim.play(near.length > 0 ? 'burst' : 'melt');
  }
}
