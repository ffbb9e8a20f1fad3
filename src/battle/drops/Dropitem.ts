import { arc } from '#battle/arc';
import { BattleManager } from '#battle/BattleManager';
import { Component } from '#engine/Component';
import { Node, type Point } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { type Tween, tween } from '#engine/time/Tweens';
import { Sprite } from '#engine/visuals/Sprite';
import { Const } from '#frame/types/Const';
import type { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { looks } from '#frame/util/looks';
import { vell } from '#frame/vell';
import { coreLook, dropLook } from './dropLook';

/** Seconds of a jump, of a breath up or down on the ground, and of the flight to the hero. */
const JUMP = 0.5;
const BREATH = 1;
const FLIGHT = 0.25;
/** The things of one box come out one after the other. */
const IN_TURN = 0.05;
/** How much lower than where it came from a thing lands. */
const FALL = -50;
/** Where the hero takes it: at his belt. */
const BELT = 45;

/** Something that a demon or a box gave: it jumps out, shines a while, and flies to the hero, who may have won by that. */
export class Dropitem extends Component.links({ shadow: Node, streak: Node, icon: Sprite, effect: Puppet }) {
  private gameItemData: GameItemData | null = null;
  private finishCallback: (() => void) | null = null;
  private isFlying = false;
  private elapsedTime = 0;
  private size = 0;

  /** `index`: its number among the things that come out together; `randomJump`: anywhere, else side by side. */
  init(from: Point, index: number, randomJump: boolean, item: GameItemData): void {
    this.gameItemData = item;
    this.finishCallback = null;
    this.show(dropLook(item));
    this.jump(from, index, randomJump);
  }

  /** A core; what to do with it is asked when the hero has it. */
  initMonsterElixir(from: Point, index: number, randomJump: boolean, onArrive: () => void): void {
    this.gameItemData = null;
    this.finishCallback = onArrive;
    this.show(coreLook);
    this.jump(from, index, randomJump);
  }

  override update(dt: number): void {
    if (!this.isFlying) return;
    const hero = BattleManager.instance.level?.heroRole?.node.worldPosition;
    if (!hero) return;
    this.elapsedTime += dt;
    const part = Math.min(this.elapsedTime / FLIGHT, 1);
    const { x, y } = this.node.worldPosition;
    const way = { x: hero.x - x, y: hero.y + BELT - y };
    this.node.worldPosition = { x: x + way.x * part, y: y + way.y * part };
    if (part === 1) this.arrive();
  }

  private show({ glow, picture }: { glow: string; picture: string }): void {
    const { effect, icon } = this;
    icon.picture = picture;
    effect.node.active = glow !== '';
    if (glow !== '') effect.play(glow, { loop: true });
  }

  private jump(from: Point, index: number, randomJump: boolean): void {
    const { node } = this;
    this.size ||= node.scaleX;
    this.isFlying = false;
    this.shadow.active = this.streak.active = false;
    node.worldPosition = from;
    node.scale = 0;

    const shift = randomJump ? looks().getRandomFloat(-100, 100) : fanOut(index);
    this.tweenAnim(IN_TURN * index, { x: from.x + shift, y: from.y + FALL });
  }

  /** After `delay` seconds it leaps to the ground; there it breathes a while, then it flies. */
  private tweenAnim(delay: number, ground: Point): void {
    const { node } = this;
    const from = node.worldPosition;
    const height = looks().getRandomFloat(80, 105);
    const leap = (ratio: number) => {
      node.worldPosition = arc(ratio, from, ground, height);
    };
    tween(node)
      .delay(delay)
      .parallel(
        tween(node).to(JUMP, {}, { onUpdate: leap }) as Tween<Node>,
        tween(node).to(JUMP / 2, { scaleX: this.size, scaleY: this.size }, { easing: 'cubicOut' }),
      )
      .call(() => {
        this.shadow.active = true;
      })
      .to(BREATH, { worldPosition: { y: ground.y + 6 } }, { easing: 'sineInOut' })
      .to(BREATH, { worldPosition: { y: ground.y - 6 } }, { easing: 'sineInOut' })
      .call(() => this.fly())
      .start();
  }

  private fly(): void {
    this.shadow.active = false;
    this.streak.active = true;
    this.elapsedTime = 0;
    this.isFlying = true;
  }

  private arrive(): void {
    this.isFlying = false;
    if (this.gameItemData?.type === GameItemType.Gold) vell.audio.playEffect(`${Const.Audios}gain`);
    const { finishCallback } = this;
    this.finishCallback = null;
    finishCallback?.();
    vell.pool.put(this.node);
    BattleManager.instance.onBattleWin();
  }
}

/** 0, -50, 50, -100, 100 ...: side by side, from the middle outwards. */
const fanOut = (index: number) => 50 * Math.ceil(index / 2) * (index % 2 === 1 ? -1 : 1);
