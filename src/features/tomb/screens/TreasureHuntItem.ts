import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Sprite } from '#engine/visuals/Sprite';
import type { TreasureHuntInfo } from '#features/tomb/TreasureHuntInfo';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Spray } from '#frame/widgets/Spray';
import type { UITreasureHunt } from './UITreasureHunt';

/** A brick in the wall of the tomb. It cracks and breaks under the spade, or flies apart beside a bomb. */
export class TreasureHuntItem extends Component.links({
  coverBtn: ButtonExt,
  cover: Sprite,
  shards: Spray,
  /** The flash of a bomb. */
  blast: Node,
}) {
  brick!: TreasureHuntInfo;
  private screen!: UITreasureHunt;

  override start(): void {
    this.coverBtn.onClick(() => this.screen.digAt(this.brick, this));
  }

  UpdateItem(brick: TreasureHuntInfo, screen: UITreasureHunt): void {
    this.brick = brick;
    this.screen = screen;
    this.refresh();
  }

  refresh(): void {
    const { isOpen, clickCount } = this.brick;
    this.coverBtn.node.active = !isOpen;
    this.cover.picture = `${Const.Texture_TreasureHunt}${clickCount > 0 ? 'xb_icon_3' : 'xb_icon_2'}`;
  }

  /** A stroke of the spade has hit it. */
  crack(): void {
    vell.audio.playEffect(Const.Audios + (this.brick.isOpen ? 'crumble' : 'dig'));
    this.refresh();
    this.shards.burst();
    const { node } = this.cover;
    Engine.running.tweens.stop(node);
    node.x = 0;
    tween(node).to(0.04, { x: 6 }).to(0.06, { x: -5 }).to(0.06, { x: 0 }).start();
  }

  PlayExplodeEffect(): void {
    if (this.coverBtn.node.active) this.shards.burst();
    this.refresh();
    this.blast.active = false;
    this.blast.active = true;
  }
}
