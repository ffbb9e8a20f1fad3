import { SpineAnim, WHITE } from '#battle/SpineAnim';
import { maybe } from '#engine/links';
import type { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { type Tween, tween } from '#engine/time/Tweens';
import { WeaponType } from '#frame/types/WeaponData';
import { type HeroAnimType, onceOnly } from './HeroAnimType';

/** The light, noise or flame beside an attack. An orb needs none. */
const LIGHTS: Partial<Record<HeroAnimType, string>> = {
  attack_sword_1_1: 'attack1',
  attack_sword_1_2: 'attack2',
  attack_sword_2: 'attack3',
  attack_spear_1_1: 'attack1',
  attack_spear_1_2: 'attack2',
  attack_spear_2: 'attack3',
  attack_axe_1_1: 'axe_atk_1_1',
  attack_axe_1_2: 'axe_atk_1_2',
  attack_axe_2: 'axe_atk_3',
  attack_tailsman_1: 'attack_tailsman_1',
  attack_tailsman_2: 'attack_tailsman_2',
  attack_bell_1: 'bell_yinbo',
  attack_bell_2: 'bell_yinbo2',
};

const LIGHT = 'spine/Role/Hero/effect/';
const MELEE = /_(sword|spear|axe)_/;
const ONCE: ReadonlySet<string> = new Set(onceOnly);
/** Light enough that a face is still a face when blow follows blow. */
const RED = { r: 255, g: 160, b: 145, a: 255 };

/** Moves the hero's figure, and lets the light of his weapons shine. */
export class HeroRoleAnim extends SpineAnim.links({
  /** The light of his melee weapon and of his artifact; figures that only stand around have none. */
  meleeLight: maybe(Puppet),
  rangedLight: maybe(Puppet),
}) {
  /** What plays; nothing once a movement is over, so that it can be asked for again. */
  animType: HeroAnimType | null = null;

  /** An animation whose end is the end of the movement, although that repeats. */
  private tempAnimName: string | null = null;
  private light: Puppet | null = null;
  private tint: Tween<Puppet> | null = null;

  override attachTo(node: Node): void {
    super.attachTo(node);
    this.anim.onComplete = animation => this.complete(animation);
  }

  /** Brings the light of the weapons that he is going to use. */
  prepareLights(melee: WeaponType, artifact: WeaponType): void {
    if (this.meleeLight) this.meleeLight.skeleton = LIGHT + WeaponType[melee];
    const isSeen = artifact === WeaponType.tailsman || artifact === WeaponType.bell;
    if (this.rangedLight && isSeen) this.rangedLight.skeleton = LIGHT + WeaponType[artifact];
  }

  switchAnimState(type: HeroAnimType): void {
    if (this.isFrozen || type === this.animType) return;
    this.animType = type;
    this.playMovement(type, type, !ONCE.has(type));
    this.shineFor(type);
  }

  playAttackAnim(
    type: HeroAnimType,
    onEnd: () => void,
    onHit: () => void,
    onCount: ((hits: number) => void) | null = null,
  ): void {
    this.switchAnimState(type);
    this.onEnd = onEnd;
    this.onHit = onHit;
    this.onCount = onCount;
  }

  /** `onThrow` when the paper leaves the hand. */
  playThrowAnim(onThrow: () => void): void {
    this.switchAnimState('throw');
    this.onHit = onThrow;
  }

  playSealAnim(onSealed: () => void): void {
    this.switchAnimState('seal2');
    this.onHit = onSealed;
  }

  setTempAnimName(name: string | null): void {
    this.tempAnimName = name;
  }

  setAnimSpeed(type: HeroAnimType, speed: number): void {
    this.speeds.set(type, speed);
    if (type === this.animType) this.setSpeed(speed);
  }

  /** Tints the figure for some seconds. */
  changeColor(color: Puppet['color'], seconds = 4): void {
    this.tint?.stop();
    this.tint = tween(this.anim)
      .to(0.3, { color })
      .delay(seconds - 0.4)
      .to(0.1, { color: WHITE })
      .start();
  }

  /** Hurt. */
  flashRed(): void {
    this.changeColor(RED, 0.5);
  }
  get isTinted(): boolean {
    return this.tint !== null && !this.tint.isOver;
  }

  private complete(animation: string): void {
    if (!ONCE.has(this.animType ?? '') && animation !== this.tempAnimName) return;
    this.animType = this.tempAnimName = null;
    this.endMovement();
  }

  private shineFor(type: HeroAnimType): void {
    if (this.light) this.light.node.active = false;
    const animation = LIGHTS[type];
    this.light = animation ? (MELEE.test(type) ? this.meleeLight : this.rangedLight) : null;
    if (!this.light) return;
    this.light.node.active = true;
    this.light.speed = this.speeds.get(type) ?? 1;
    this.light.play(animation!);
  }
}
