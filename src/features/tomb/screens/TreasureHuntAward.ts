import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Sprite } from '#engine/visuals/Sprite';
import { TreasureHuntDataManager } from '#features/tomb/TreasureHuntDataManager';
import type { Axle, TreasureHuntReward } from '#features/tomb/TreasureHuntInfo';
import { statueOf } from '#features/tomb/tombLayout';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { GuideManager } from '#guides/GuideManager';
import { GuideType } from '#guides/GuideType';
import { lookOf } from '#items/itemLooks';
import type { UITreasureHunt } from './UITreasureHunt';

/** Width and height of a brick. */
export const BRICK = 120;

/** The statue of each size. */
export const STATUE_PICTURES = {
  1: `${Const.Texture_TreasureHunt}xb_js_3`,
  2: `${Const.Texture_TreasureHunt}xb_js_2`,
  3: `${Const.Texture_TreasureHunt}xb_js_1`,
};
const BOMB = `${Const.Texture_TreasureHunt}xb_icon_7`;
const WAY_DOWN = `${Const.Texture_TreasureHunt}xb_icon_8`;

/** What lies behind the bricks: it can be seen and taken where they are gone. */
export class TreasureHuntAward extends Component.links({
  icon: Sprite,
  getBtn: ButtonExt,
  /** Turns over the way down, where the statue stood. */
  vortexEffect: Node,
  /** Warns of a bomb. */
  bombEffect: Node,
}) {
  treasureHuntReward!: TreasureHuntReward;
  private screen!: UITreasureHunt;

  override start(): void {
    this.getBtn.onClick(() => this.onClick());
  }

  onClick(): void {
    this.screen.take(this.treasureHuntReward);
  }

  UpdateItem(reward: TreasureHuntReward, screen: UITreasureHunt): void {
    this.treasureHuntReward = reward;
    this.screen = screen;
    const { isGet, isTreasure, isBomb, axleList } = reward;
    const isWayDown = isTreasure && isGet;
    this.node.active = !isGet || isTreasure;
    this.vortexEffect.active = isWayDown;
    this.bombEffect.active = isBomb;
    this.node.position = middleOf(isWayDown ? axleList.slice(0, 1) : axleList);
    this.icon.picture = isWayDown ? WAY_DOWN : pictureOf(reward);
    const { width, height } = this.icon.info!;
    const size = isTreasure || isBomb ? { width, height } : { width: 84, height: 84 };
    this.icon.node.size = size;
    this.getBtn.node.size = { width: Math.max(size.width, BRICK * 0.9), height: Math.max(size.height, BRICK * 0.9) };
    if (isWayDown) tellOfTreasures();
  }
}

function pictureOf({ isTreasure, isBomb, itemData }: TreasureHuntReward): string {
  if (isTreasure) return STATUE_PICTURES[statueOf(TreasureHuntDataManager.getInstance().GetTreasureHuntList())];
  if (isBomb) return BOMB;
  return lookOf(itemData!)!.icon;
}

/** The middle of what covers these places, from the upper left corner of the wall. */
function middleOf(places: readonly Axle[]): { x: number; y: number } {
  const middle = (axis: 'xAxle' | 'yAxle') => {
    const along = places.map(place => place[axis]);
    return ((Math.min(...along) + Math.max(...along) + 1) / 2) * BRICK;
  };
  return { x: middle('xAxle'), y: -middle('yAxle') };
}

/** Behind the first statue begins the search for treasures. */
function tellOfTreasures(): void {
  const guide = GuideType.TreasureCollectionGuide;
  if (!GuideManager.instance.isFinishGuide(guide)) vell.message.dispatchEvent(GameEvent.Event_TirggerGuide, guide);
}
