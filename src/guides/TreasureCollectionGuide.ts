import { CollectionDataManager } from '#features/tomb/CollectionDataManager';
import type { CollectionInfo } from '#features/tomb/CollectionInfo';
import type { CollectionItem } from '#features/tomb/screens/CollectionItem';
import type { TreasureHuntAward } from '#features/tomb/screens/TreasureHuntAward';
import { UICollectionPopup } from '#features/tomb/screens/UICollectionPopup';
import { UITreasureHunt } from '#features/tomb/screens/UITreasureHunt';
import { UIID } from '#frame/screens/UIID';
import { GuideBace, type Step } from './GuideBace';

/** The Seven Star Sword, the first of the treasures. */
const SWORD = 1;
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

    // Whoever has fed the sword before knows all that follows.
    () => (this.sword.collectionLevel > 1 ? this.finishGuide() : this.showHeroAndTip()),
    () => this.pointAt(this.screen(UITreasureHunt).toggleGroup[TREASURES]),
    () => {
      this.screen(UITreasureHunt).toggleGroup[TREASURES].setOn(true);
      this.showHeroAndTip();
    },
    () => (this.sword.isActive ? this.skip(1) : this.pointAt(this.treasure)),
    () => {
      this.treasure.OnClick();
      this.nextStep();
    },
    () => this.pointAt(this.treasure),
    () => this.waitFor(() => this.treasure.OnClick(), UIID.UICollectionPopup),

    () => this.showHeroAndTip(),
    // The first layer may hold too few stones for a level: then he only hears what they bring.
    () => (this.canFeed ? this.pointAt(this.screen(UICollectionPopup).giveGift) : this.skip(3)),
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

  private get sword(): CollectionInfo {
    return CollectionDataManager.getInstance().GetCollectionInfo(SWORD);
  }

  private get canFeed(): boolean {
    return CollectionDataManager.getInstance().CanTreasureUpgrade(SWORD);
  }
}
