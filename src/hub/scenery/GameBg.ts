import { Component } from '#engine/Component';
import { removeFrom } from '#engine/removeFrom';
import { BgItem } from './BgItem';

export enum BGMoveState {
  Stop = 0,
  Move = 1,
  Run = 2,
}

/** A landscape in six layers that passes by behind somebody who walks, the near ones faster than the far ones. */
export class GameBg extends Component.links({
  yun: [BgItem] as const,
  mountain: [BgItem] as const,
  bg: [BgItem] as const,
  background: [BgItem] as const,
  floor: [BgItem] as const,
  foreground: [BgItem] as const,
}) {
  yun_speed = 0;
  mountain_speed = 0;
  bg_speed = 0;
  background_speed = 0;
  floor_speed = 0;
  foreground_speed = 0;

  state = BGMoveState.Stop;
  /** Things that lie on the ground and pass by with it. */
  private readonly followList: BgItem[] = [];
  private floorSpeed = 0;

  /** Gives every tile the speed of its layer. */
  init(): void {
    for (const [tiles, speed] of this.layers) for (const tile of tiles) tile.setSpeed(speed);
  }

  /** Walks. */
  move(): void {
    this.pass(BGMoveState.Move, 1);
  }

  run(): void {
    this.pass(BGMoveState.Run, 4);
  }

  /** Is thrown back. */
  fall(): void {
    this.pass(BGMoveState.Run, -1);
  }

  stop(): void {
    this.state = BGMoveState.Stop;
    for (const [tiles] of this.layers) for (const tile of tiles) tile.stop();
    for (const item of this.followList) item.stop();
  }

  addFollow(item: BgItem): void {
    if (!this.followList.includes(item)) this.followList.push(item);
  }

  removeFollow(item: BgItem): void {
    removeFrom(this.followList, item);
  }

  private pass(state: BGMoveState, factor: number): void {
    this.state = state;
    this.floorSpeed = this.floor_speed * factor;
    for (const [tiles, speed] of this.layers) for (const tile of tiles) glide(tile, speed * factor);
    for (const item of this.followList) glide(item, this.floorSpeed);
  }

  /** From back to front. */
  private get layers(): [tiles: BgItem[], speed: number][] {
    return [
      [this.yun, this.yun_speed],
      [this.mountain, this.mountain_speed],
      [this.bg, this.bg_speed],
      [this.background, this.background_speed],
      [this.floor, this.floor_speed],
      [this.foreground, this.foreground_speed],
    ];
  }
}

function glide(tile: BgItem, speed: number): void {
  tile.play();
  tile.setSpeed(speed);
}
