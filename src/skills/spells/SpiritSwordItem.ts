import { BattleManager } from '#battle/BattleManager';
import type { HeroRole } from '#battle/hero/HeroRole';
import { Component } from '#engine/Component';
import type { Node, Point } from '#engine/Node';

/** How far to the sides and how high a sword circles, and the seconds of one round. */
const WIDE = 200;
const HIGH = 60;
const ROUND = 1.5;

/** Lets a sword of the array circle the hero until it is sent off: behind everybody on its way back, before them on its way forth. */
export class SpiritSwordItem extends Component {
  private hero: HeroRole | null = null;
  private height = 0;
  private time = 0;

  override onEnable(): void {
    this.setShow(true);
  }

  startFloating(hero: HeroRole, height: number): void {
    this.hero = hero;
    this.height = height;
    this.time = 0;
    this.node.scale = 0.6;
  }

  stopFloating(): void {
    this.hero = null;
  }

  setShow(isShown: boolean): void {
    this.node.opacity = isShown ? 255 : 0;
  }

  /** Behind everybody. */
  setToRoleLayer(): void {
    this.moveTo(BattleManager.level.elements);
  }
  /** Before everybody. */
  setToAboveRoleLayer(): void {
    this.moveTo(BattleManager.level.bulletParent);
  }
  private moveTo(layer: Node): void {
    if (this.node.parent !== layer) this.node.moveTo(layer, 0);
  }

  override update(dt: number): void {
    if (!this.hero) return;
    this.time += dt;
    const turn = (this.time / ROUND) * 2 * Math.PI;
    if (Math.cos(turn) < 0) this.setToAboveRoleLayer();
    else this.setToRoleLayer();
    this.node.worldPosition = this.placeAt(turn);
  }

  private placeAt(turn: number): Point {
    const { x, y } = this.hero!.node.worldPosition;
    return { x: x - WIDE * Math.sin(turn), y: y + this.height + (HIGH / 2) * (1 - Math.cos(turn)) };
  }
}
