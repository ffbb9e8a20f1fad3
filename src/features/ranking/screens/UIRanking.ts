import { Component } from '#engine/Component';
import { RankingDataManager } from '#features/ranking/RankingDataManager';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { SCROLL_VERTICAL, ScrollList } from '#frame/widgets/ScrollList';

/** The leaderboard of builds. */
export class UIRanking extends Component.links({ InfiniteScroll: ScrollList, close: ButtonExt }) {
  override onEnable(): void {
    this.InfiniteScroll.setDataList(RankingDataManager.getInstance().ranking(), SCROLL_VERTICAL, [1.1, 0, 3.09], this);
  }

  override start(): void {
    this.close.onClick(() => this.Hide());
  }

  Hide(): void {
    vell.gui.remove(UIID.UIRanking);
  }
}
