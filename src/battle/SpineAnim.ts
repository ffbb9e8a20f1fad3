import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import type { Region, Skeleton } from '#engine/skeleton/Skeleton';
import { type Tween, tween } from '#engine/time/Tweens';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { MovementSound } from './MovementSound';

/** Seconds that somebody who is hit is white, however slowly the battle goes. */
const BLINK = 0.06;
/** How far a hit bends somebody over, in degrees, and how much it squashes him. */
const LEAN = 12;
const SQUASH = 0.08;
/** The colour of a figure that nothing has happened to. */
export const WHITE = { r: 255, g: 255, b: 255, a: 255 };
/** How a figure announces that several hits follow. */
const COUNTS = new Set(['attackCount', 'attackCount2', 'attackCount3']);

/**
 * Moves the figure beside it: what the drivers of the hero, the demons and the pet have in common. Figures face left. Fights are timed by
 * them: a blow hurts when the figure says "attack", shares its damage among as many hits as the figure has announced, and is over when
 * the animation is. Whatever cuts a movement short takes its hits, its sound and its end away.
 */
export class SpineAnim extends Component {
  declare anim: Puppet;
  protected onEnd: (() => void) | null = null;
  protected onHit: (() => void) | null = null;
  protected onCount: ((hits: number) => void) | null = null;
  /** Told of each change of movement. */
  private action: (() => void) | null = null;
  /** How much faster or slower than drawn some movements are. */
  protected readonly speeds = new Map<string, number>();
  /** What is heard of the running movement, until it has struck. */
  private voice: MovementSound | null = null;
  /** The figure whose pictures `changeSlot` borrows. */
  private skinData: Skeleton | null = null;
  private blinking: Tween<SpineAnim> | null = null;
  private flinching: Tween<SpineAnim> | null = null;
  private readonly known = new Map<string, Region>();

  override attachTo(node: Node): void {
    super.attachTo(node);
    this.anim = node.getComponent(Puppet)!;
    this.anim.onEvent = (name, int) => {
      if (name === 'attack') this.onHit?.();
      else if (COUNTS.has(name)) this.onCount?.(int);
    };
  }

  setActionCallback(onChange: (() => void) | null): void {
    this.action = onChange;
  }

  /** Begins a movement in place of the running one. */
  protected playMovement(movement: string, animation: string, loop: boolean): void {
    this.onEnd = this.onHit = this.onCount = null;
    this.playAnim(animation, loop);
    this.setSpeed(this.speeds.get(movement) ?? 1);
    this.action?.();
  }

  /** It is over; what it leads to may begin the next one. */
  protected endMovement(): void {
    const { onEnd } = this;
    this.onEnd = null;
    onEnd?.();
  }

  /** A missing animation is logged and over in the next step. */
  playAnim(name: string, loop = false): void {
    if (this.anim.player && !this.anim.has(name)) vell.log.error(` 动画缺失: ${name}`);
    this.hush();
    this.anim.play(name, { loop });
  }

  /** Lets the movement that has just begun be heard, after `delay` of its seconds. */
  sound(name: string, delay = 0): MovementSound | null {
    this.hush();
    if (name === '') return null;
    const voice = new MovementSound(this.anim, Const.Audios + name, delay);
    this.voice = voice.follow() ? voice : null;
    return voice;
  }
  private hush(): void {
    this.voice?.end();
    this.voice = null;
  }

  override lateUpdate(): void {
    if (this.voice?.follow() === false) this.voice = null;
  }

  override onDisable(): void {
    this.hush();
  }

  /** Freezes the figure; the drivers start nothing else meanwhile. */
  stopAnim(): void {
    this.setSpeed(0);
  }

  recover(): void {
    this.setSpeed(1);
  }

  setSpeed(speed: number): void {
    this.anim.speed = speed;
  }

  get isFrozen(): boolean {
    return this.anim.speed === 0;
  }

  pause(): void {
    this.anim.paused = true;
  }

  resume(): void {
    this.anim.paused = false;
  }

  setColor(color: Puppet['color']): void {
    this.anim.color = color;
  }

  /** Somebody has been hit. */
  blink(): void {
    this.blinking?.stop();
    this.anim.isWhite = true;
    this.blinking = tween(this as SpineAnim)
      .real()
      .delay(BLINK)
      .call(() => this.endBlink())
      .start();
  }
  protected endBlink(): void {
    this.anim.isWhite = false;
  }

  /**
   * A hit goes through the body: 1 bends it to the right as far as it goes, -1 to the left, and it straightens up again. Most of it
   * is there at once, for the battle may stand still at this very moment.
   */
  flinch(way: number): void {
    this.flinching?.stop();
    this.bend(0.6 * way);
    this.flinching = tween(this as SpineAnim)
      .to(0.05, {}, { onUpdate: ratio => this.bend(way * (0.6 + 0.4 * ratio)) })
      .to(0.2, {}, { onUpdate: ratio => this.bend(way * (1 - ratio)), easing: 'sineInOut' })
      .start();
  }
  protected endFlinch(): void {
    this.flinching?.stop();
    this.bend(0);
  }
  private bend(way: number): void {
    const { node } = this.anim;
    const squash = SQUASH * Math.abs(way);
    node.angle = -LEAN * way;
    node.scaleX = Math.sign(node.scaleX) * (1 + squash);
    node.scaleY = 1 - squash;
  }

  /** `isFlipped`: facing right. */
  setOrientation(isFlipped: boolean): void {
    this.anim.node.scaleX = isFlipped ? -1 : 1;
  }

  isAnimation(name: string): boolean {
    return this.anim.has(name);
  }

  changeSkin(name: string): void {
    if (name === '' || name === this.anim.skin) return;
    const { player } = this.anim;
    if (player && !player.skeleton.hasSkin(name)) {
      vell.log.warn(` 没有这个皮肤: ${name}`);
      return;
    }
    this.anim.skin = name;
  }

  setSkinData(figure: Skeleton): void {
    this.skinData = figure;
  }

  /** Hangs a picture of the lending figure into a slot of this one. */
  changeSlot(slot: string, skin: string, sourceSlot: string, attachment: string): void {
    const region = this.borrowed(skin, sourceSlot, attachment);
    if (!region) return;
    if (this.anim.player && this.anim.player.skeleton.slot(slot) < 0) vell.log.warn(`没有找到插槽: ${slot}`);
    else this.anim.hang(slot, region);
  }

  clearAttachmentCache(): void {
    this.known.clear();
  }

  private borrowed(skin: string, slot: string, attachment: string): Region | null {
    const { skinData, known } = this;
    if (!skinData) return null;
    const key = [skinData.path, skin, slot, attachment].join('_');
    const region = known.get(key) ?? skinData.region(skin, slot, attachment);
    if (region) known.set(key, region);
    else vell.log.warn(skinData.hasSkin(skin) ? `没有找到附件: ${attachment}` : `没有找到皮肤: ${skin}`);
    return region;
  }
}
