import { EnemyManager } from '#battle/enemies/EnemyManager';
import { FollowSlowly } from '#battle/FollowSlowly';
import type { HeroRole } from '#battle/hero/HeroRole';
import { showEffect } from '#battle/showEffect';
import { BuffType } from '#battle/states/BuffType';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { vell } from '#frame/vell';
import type { Substitution } from './Substitution';

/** How far behind the hero the first doll hovers, the next ones behind it, and how high. */
const BEHIND = 150;
const APART = 50;
const HEIGHT = 120;

/** A paper doll behind the hero that takes a blow for him. */
export class SubstitutionItem extends FollowSlowly.links({ anim: Puppet, explode: Puppet, time: Label }) {
  /** Hits that it still takes. */
  private count = 0;
  private remainingTime = 0;
  /** Its place in their row. */
  private pos = 0;
  private role: HeroRole | null = null;
  private substitution: Substitution | null = null;

  /** Takes its place behind the hero, for so many hits and seconds. */
  init(hits: number, seconds: number, hero: HeroRole, place: number, spell: Substitution): void {
    this.show(true);
    this.count = hits;
    this.remainingTime = seconds;
    this.role = hero;
    this.substitution = spell;
    this.setPos(place);
    this.UpdateItem(hero.node, this.offset);
  }

  setPos(place: number): void {
    this.pos = place;
  }

  override update(dt: number): void {
    if (!this.role) return;
    this.updateOrientation(this.role);
    this.updateRemainingTime(dt);
  }

  private updateOrientation({ forward }: HeroRole): void {
    this.anim.node.scaleX = forward;
    this.offset = { x: -forward * (BEHIND + APART * this.pos), y: HEIGHT };
  }

  private updateRemainingTime(dt: number): void {
    this.remainingTime -= dt;
    this.updateTimeLabel();
    if (this.remainingTime <= 0) this.destroySelf();
  }

  private updateTimeLabel(): void {
    this.time.text = Math.max(0, Math.ceil(this.remainingTime));
  }

  /** Takes a hit. */
  trigger(): void {
    if (--this.count <= 0) this.recycle();
  }

  /** Stays behind where the hero stood, and bursts in the face of whoever struck him. */
  triggerExplosion(radius: number): void {
    this.scheduleOnce(() => {
      this.explode.node.active = true;
      this.explode.onComplete = () => this.recycle();
      this.explode.play('hit');
    }, 0.5);
    this.scheduleOnce(() => {
      this.anim.node.active = false;
      for (const enemy of EnemyManager.instance.getEnemiesInRange(this.node.worldPosition, radius)) {
        enemy.addBuff(BuffType.RoleDizziness);
      }
    }, 0.7);
  }

  recycle(): void {
    this.leave();
    vell.pool.put(this.node);
  }

  /** Nobody struck: what it had to give, it gives anyway. */
  private destroySelf(): void {
    const { substitution } = this;
    showEffect('smoke_effect', this.node.worldPosition);
    this.leave();
    substitution?.triggerShieldEffect();
    substitution?.triggerHealEffect();
    this.scheduleOnce(() => this.recycle(), 0.2);
  }

  private leave(): void {
    this.substitution?.removeSubstitutionItem(this);
    this.role = this.substitution = null;
    this.UpdateItem(null);
  }

  /** `isCounting`: it has seconds to live, which everybody can read. */
  show(isCounting: boolean): void {
    this.anim.node.active = true;
    this.explode.node.active = false;
    this.time.node.active = isCounting;
  }
}
