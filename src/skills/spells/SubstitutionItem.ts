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
export class SubstitutionItem extends FollowSlowly.links({ doll: Puppet, explosion: Puppet, time: Label }) {
  private hits = 0;
  private remainingTime = 0;
  private place = 0;
  private hero: HeroRole | null = null;
  private spell: Substitution | null = null;

  /** Takes its place behind the hero, for so many hits and seconds. */
  init(hits: number, seconds: number, hero: HeroRole, place: number, spell: Substitution): void {
    this.show(true);
    this.hits = hits;
    this.remainingTime = seconds;
    this.hero = hero;
    this.spell = spell;
    this.setPos(place);
    this.UpdateItem(hero.node, this.offset);
  }

  setPos(place: number): void {
    this.place = place;
  }

  override update(dt: number): void {
    const { hero } = this;
    if (!hero) return;
    this.doll.node.scaleX = hero.forward;
    this.offset = { x: -hero.forward * (BEHIND + APART * this.place), y: HEIGHT };
    this.remainingTime -= dt;
    this.time.text = Math.max(0, Math.ceil(this.remainingTime));
    if (this.remainingTime <= 0) this.timeOut();
  }

  /** Takes a hit. */
  trigger(): void {
    if (--this.hits <= 0) this.recycle();
  }

  /** Stays behind where the hero stood, and bursts in the face of whoever struck him. */
  triggerExplosion(radius: number): void {
    this.scheduleOnce(() => {
      this.explosion.node.active = true;
      this.explosion.onComplete = () => this.recycle();
      this.explosion.play('hit');
    }, 0.5);
    this.scheduleOnce(() => {
      this.doll.node.active = false;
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
  private timeOut(): void {
    const { spell } = this;
    showEffect('smoke_effect', this.node.worldPosition);
    this.leave();
    spell?.comfort();
    this.scheduleOnce(() => this.recycle(), 0.2);
  }

  private leave(): void {
    this.spell?.removeSubstitutionItem(this);
    this.hero = this.spell = null;
    this.UpdateItem(null);
  }

  /** `isCounting`: it has seconds to live, which everybody can read. */
  show(isCounting: boolean): void {
    this.doll.node.active = true;
    this.explosion.node.active = false;
    this.time.node.active = isCounting;
  }
}
