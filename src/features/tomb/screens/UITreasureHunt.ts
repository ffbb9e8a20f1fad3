import { ProgressBar } from '#engine/controls/ProgressBar';
import { Engine } from '#engine/Engine';
import { fill } from '#engine/fill';
import { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import {
  brickAt,
  collectFinds,
  currentLayer,
  dig,
  explode,
  goDeeper,
  isBare,
  rewardAt,
  spadesForVideo,
  spadeVideosLeft,
} from '#features/tomb/digging';
import { spadesHeld, TreasureHuntDataManager } from '#features/tomb/TreasureHuntDataManager';
import type { TreasureHuntInfo, TreasureHuntReward } from '#features/tomb/TreasureHuntInfo';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { refuse } from '#frame/screens/notices';
import { openScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { TimeUtil } from '#frame/util/TimeUtil';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fillRows } from '#frame/widgets/fillRows';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { BuyIconType } from '#items/flights/FlotageParam';
import { flightTo } from '#items/flightTo';
import { isBeingRewarded } from '#items/isBeingRewarded';
import { leaveForCamp } from '#modes/camp/leaveForCamp';
import { CollectionPage } from './CollectionPage';
import { TreasureHuntAward } from './TreasureHuntAward';
import { TreasureHuntItem } from './TreasureHuntItem';

/** Seconds in which the next layer comes into sight. */
const DESCENT = 0.5;

const CAMP = [UIID.UIMain, UIID.UICampsite];
const tomb = () => TreasureHuntDataManager.getInstance();

/** The sealed demon tomb: a wall of bricks to dig through, with a statue behind it and the way down behind that. */
export class UITreasureHunt extends GameComponent.links({
  toggleGroup: [ToggleExt] as const,
  treasureHuntPage: Node,
  collectionPage: CollectionPage,
  close: ButtonExt,
  /** How deep the player is. */
  numberPlies: Label,
  scheduleBar: ProgressBar,
  shovelNumber: Label,
  countDown: Label,
  addShovelBtn: ButtonExt,
  /** Videos left today. */
  residueCount: Label,
  wall: Node,
  items: [TreasureHuntItem] as const,
  awardItem: Node,
}) {
  /** The next layer is still coming into sight: taps were meant for the one before. */
  private isDescending = false;

  override onLoad(): void {
    this.on(GameEvent.Event_PropChange, () => this.UpdateMessage());
  }

  override onEnable(): void {
    vell.audio.playMusicLoop(`${Const.AudiosBG}fmm`);
    this.toggleGroup[0].setOn(true);
    this.ToggleOnValueChanged(0);
    this.schedule(this.showCountdown, 1);
    goOnHere(GuideType.DemonSealedTombGuide);
    for (const screen of CAMP) vell.gui.remove(screen);
  }

  override onDisable(): void {
    this.unschedule(this.showCountdown);
  }

  override start(): void {
    this.toggleGroup.forEach((toggle, i) => {
      toggle.initIndex(i, index => this.ToggleOnValueChanged(index));
    });
    this.close.onClick(() => this.Hide());
    this.addShovelBtn.onClick(() => this.OnClickAddShovel());
  }

  ToggleOnValueChanged(index: number): void {
    this.treasureHuntPage.active = index === 0;
    this.collectionPage.node.active = index === 1;
    if (index === 0) this.UpdateTreasureHunt();
  }

  Hide(): void {
    leaveForCamp(UIID.UITreasureHunt);
  }

  // ---- what is seen ------------------------------------------------------------------------------------------------

  get awardList(): TreasureHuntAward[] {
    return this.awardItem.children.map(marker => marker.getComponent(TreasureHuntAward)!);
  }

  GetItemByXY(xAxle: number, yAxle: number): TreasureHuntItem | null {
    const brick = brickAt({ xAxle, yAxle });
    return this.items.find(item => item.brick === brick) ?? null;
  }

  GetAwardByXY(xAxle: number, yAxle: number): TreasureHuntReward | null {
    return rewardAt({ xAxle, yAxle }) ?? null;
  }

  UpdateTreasureHunt(): void {
    const { bricks } = currentLayer(this.items.length);
    this.items.forEach((item, i) => {
      item.UpdateItem(bricks[i], this);
    });
    this.UpdateTreasureHuntItem();
    this.UpdateMessage();
  }

  UpdateTreasureHuntItem(): void {
    fillRows(
      this.awardItem,
      currentLayer().rewards,
      `${Const.Prefab_UI_TreasureHunt}TreasureHuntAward`,
      (marker, reward) => marker.getComponent(TreasureHuntAward)!.UpdateItem(reward, this),
    );
  }

  UpdateMessage(): void {
    const { maxShovelCount, maxGetShovelCount } = tomb();
    this.numberPlies.text = phrase(text('UITreasureHunt_n_2'), tomb().GetTier(), text('UITreasureHunt_n_3'));
    this.shovelNumber.text = `${spadesHeld()}/${maxShovelCount}`;
    this.scheduleBar.value = spadesHeld() / maxShovelCount;
    this.residueCount.text = `(${spadeVideosLeft()}/${maxGetShovelCount})`;
    this.showCountdown();
  }

  private readonly showCountdown = (): void => {
    const { beginRecoverTime } = tomb().Data;
    const left = beginRecoverTime + tomb().recoverShovelInterval - vell.timer.getClientTime();
    this.countDown.text =
      beginRecoverTime === 0
        ? text('UITreasureHunt_n_1')
        : phrase(text('UITreasureHunt_2'), TimeUtil.countdown(Math.max(left, 0)));
  };

  // ---- what the player does ----------------------------------------------------------------------------------------

  digAt(brick: TreasureHuntInfo, item: TreasureHuntItem): void {
    if (this.isDescending || isBeingRewarded()) return;
    if (!dig(brick, () => this.offerSpades())) return;
    item.crack();
    this.UpdateMessage();
  }

  take(reward: TreasureHuntReward): void {
    if (this.isDescending || isBeingRewarded()) return;
    if (reward.isTreasure) this.openStatue(reward);
    else if (reward.isBomb) this.BombAward(reward);
    else this.GetAllAward();
  }

  /** Takes all that lies bare; answers whether there was anything. */
  GetAllAward(): boolean {
    const hasFound = collectFinds();
    if (hasFound) this.UpdateTreasureHuntItem();
    return hasFound;
  }

  BombAward(bomb: TreasureHuntReward): void {
    vell.audio.playEffect(`${Const.Audios}bomb`);
    for (const { axle } of explode(bomb)) this.GetItemByXY(axle.xAxle, axle.yAxle)!.PlayExplodeEffect();
    this.UpdateTreasureHuntItem();
  }

  OnClickAddShovel(): void {
    const flight = flightTo(this.shovelNumber.node.worldPosition, BuyIconType.Shovel);
    if (!isBeingRewarded()) spadesForVideo('tomb', flight, () => this.UpdateMessage());
  }

  EnterNextLevel(): void {
    const hasFound = goDeeper();
    this.UpdateTreasureHunt();
    this.descend();
    if (!hasFound) goOnHere(GuideType.TreasureCollectionGuide);
  }

  private openStatue(statue: TreasureHuntReward): void {
    if (!isBare(statue)) refuse('TreasureHuntAward_t_1');
    else if (statue.isGet) this.EnterNextLevel();
    else openScreen('UIOpenStatue', screen => screen.SetActiveCallback(() => this.UpdateTreasureHuntItem()));
  }

  private offerSpades(): void {
    const counter = this.shovelNumber.node.worldPosition;
    openScreen('UIShovel', screen => screen.RefreshFlotageParam(counter));
  }

  /** The next wall comes up from below. What lies behind it would shine through until it stands there. */
  private descend(): void {
    const { wall, awardItem } = this;
    vell.audio.playEffect(`${Const.Audios}deeper`);
    this.isDescending = true;
    awardItem.active = false;
    Engine.running.tweens.stop(wall);
    fill(wall, { y: -500, opacity: 0 });
    tween(wall)
      .to(DESCENT, { y: 0, opacity: 255 }, { easing: 'quadOut' })
      .call(() => {
        this.isDescending = false;
        awardItem.active = true;
      })
      .start();
  }
}
