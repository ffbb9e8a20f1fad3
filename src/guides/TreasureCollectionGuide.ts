import { CollectionDataManager } from '#features/CollectionDataManager';
import type { CollectionItem } from '#features/screens/CollectionItem';
import type { TreasureHuntAward } from '#features/screens/TreasureHuntAward';
import { UICollectionPopup } from '#features/screens/UICollectionPopup';
import { UITreasureHunt } from '#features/screens/UITreasureHunt';
import { UIID } from '#frame/screens/UIID';
import { GuideBace, type Step } from './GuideBace';

/** The tab of the treasures in the tomb. */
const TREASURES = 1;
/** Seconds in which the reward for a treasure's new level has floated to its place. */
const RISE = 1;

/** Behind the first statue: the way down, and a treasure that wakes up and is fed. */
export class TreasureCollectionGuide extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.showHeroAndTip(),
    () => this.pointAt(this.wayDown),
    // What was left lying about is shown first.
    () => this.waitForReward(() => this.wayDown.onClick()),

    () => this.showHeroAndTip(),
    () => this.pointAt(this.screen(UITreasureHunt).toggleGroup[TREASURES]),
    () => {
      this.screen(UITreasureHunt).toggleGroup[TREASURES].setOn(true);
      this.showHeroAndTip();
    },
    () => this.pointAt(this.treasure),
    () => {
      const { ID } = this.treasure.treasure;
      if (!CollectionDataManager.getInstance().IsUnlockCollection(ID)) this.treasure.OnClick();
      this.pointAt(this.treasure);
    },
    () => this.waitFor(() => this.treasure.OnClick(), UIID.UICollectionPopup),

    () => this.showHeroAndTip(),
    () => this.pointAt(this.screen(UICollectionPopup).giveGift),
    () =>
      this.waitFor(() => {
        this.screen(UICollectionPopup).OnClickGiveGift();
        // Without a new level there is no more to show.
        this.after(RISE, this.finishGuide);
      }, UIID.UICollectionPopup),
    () => this.pointAt(this.screen(UICollectionPopup).collectionAwardList[0]),
    () => this.waitForReward(() => this.screen(UICollectionPopup).collectionAwardList[0].onClickAwardBtn()),

    () => this.showHeroAndTip(),
    () => this.pointAt(this.screen(UICollectionPopup).close),
    () => {
      this.screen(UICollectionPopup).Hide();
      this.pointAt(this.screen(UITreasureHunt).close);
    },
    () => {
      this.screen(UITreasureHunt).Hide();
      this.after(0.25, () => this.pointAtTab(UIID.UIMainPanel));
    },
    () => this.goHome(),
  ];

  private get wayDown(): TreasureHuntAward {
    const statue = this.screen(UITreasureHunt).awardList.find(
      ({ treasureHuntReward }) => treasureHuntReward.isTreasure,
    );
    if (!statue) throw new Error('There is no statue');
    return statue;
  }

  private get treasure(): CollectionItem {
    return this.screen(UITreasureHunt).collectionPage.collectionGroup[0];
  }
}
