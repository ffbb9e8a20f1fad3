import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { BuyIconType } from '#items/flights/FlotageParam';
import { flightTo } from '#items/flightTo';
import { leaveForCamp } from '#modes/camp/leaveForCamp';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { ticketsForVideo, ticketVideosLeft } from '#modes/tower/tower';
import { UITownShop } from './UITownShop';
import { UITownTower } from './UITownTower';

const TOWER = 0;

/** The Demon Suppression Tower: its Monster King behind one tab, its shop behind the other. */
export class UITownTowerMain extends Component.links({
  toggleGroup: [ToggleExt] as const,
  uiTownTower: UITownTower,
  uiTownShop: UITownShop,
  /** More tickets for a video. */
  challengeRules: ButtonExt,
  buyCount: Label,
  close: ButtonExt,
}) {
  private selectIndex = -1;
  /** The tab at which it opens next. */
  private wanted = TOWER;

  override start(): void {
    this.toggleGroup.forEach((toggle, i) => {
      toggle.initIndex(i, index => this.onToggleClick(index));
    });
    this.challengeRules.onClick(() => this.ShowChallengeRules());
    this.close.onClick(() => this.Hide());
  }

  override onEnable(): void {
    vell.audio.playMusicLoop(`${Const.AudiosBG}zyt`);
    this.selectIndex = -1;
    this.choose(this.wanted);
    this.wanted = TOWER;
    // A link may have led here from the abyss.
    for (const screen of [UIID.UIMain, UIID.UICampsite, UIID.UIChasm]) vell.gui.remove(screen);
  }

  Hide(): void {
    leaveForCamp(UIID.UITownTowerMain);
  }

  // ---- tabs --------------------------------------------------------------------------------------------------------

  /** Links lead to one of the tabs: 0 the king, 1 the shop. */
  OnGoChallengeClick(tab: number): void {
    if (this.isRunning) this.choose(tab);
    else this.wanted = tab;
  }

  onToggleClick(tab: number): void {
    if (tab === this.selectIndex) return;
    this.selectIndex = tab;
    this.uiTownTower.node.active = tab === TOWER;
    this.uiTownShop.node.active = tab !== TOWER;
    if (tab === TOWER) this.refresh();
  }

  private choose(tab: number): void {
    this.toggleGroup[tab].setOn(true);
    this.onToggleClick(tab);
  }

  /** After a battle, and when tickets have come. */
  refresh(): void {
    this.uiTownTower.UpdateItem();
    this.UpdateBuyCount();
  }

  // ---- tickets -----------------------------------------------------------------------------------------------------

  UpdateBuyCount(): void {
    this.buyCount.text = `${ticketVideosLeft()}/${TownTowerDataManager.getInstance().maxChallengeCouponBuyCount}`;
  }

  ShowChallengeRules(): void {
    const counter = this.uiTownTower.challengeTicket.node.worldPosition;
    ticketsForVideo('tower', flightTo(counter, BuyIconType.ChallengeTicket), () => this.refresh());
  }
}
