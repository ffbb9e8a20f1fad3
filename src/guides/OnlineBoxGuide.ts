import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { UISweepBox } from '#features/onlineChests/screens/UISweepBox';
import { UIID } from '#frame/screens/UIID';
import { BoxType } from '#frame/types/GameItemType';
import { UIMainPanel } from '#hub/mainPanel/UIMainPanel';
import { GuideBace, type Step } from './GuideBace';

/** Points enough for the first better chest. */
const FIRST_PRIZE = 10;

/** Chests that come with time: one is opened, its points bring a better one, and that is opened, too. */
export class OnlineBoxGuide extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.showHeroAndTip(),
    () => this.pointAt(this.screen(UIMainPanel).onlineBox),
    () => {
      const chests = SweepBoxDataManager.getInstance();
      if (chests.getBoxCount(BoxType.BronzeBox) <= 0) chests.AddBox(BoxType.BronzeBox, 1);
      this.waitFor(() => this.screen(UIMainPanel).onlineBox.click(), UIID.UISweepBox);
    },

    () => this.pointAt(this.screen(UISweepBox).openAward),
    ...this.unpack(() => {
      SweepBoxDataManager.getInstance().addIntegral(FIRST_PRIZE);
      this.screen(UISweepBox).OpenBoxAward();
    }),
    () => this.showHeroAndTip(),
    () => this.pointAt(this.screen(UISweepBox).getAward),
    ...this.unpack(() => this.screen(UISweepBox).GetBoxAward()),

    () => this.pointAt(this.screen(UISweepBox).boxGroup[BoxType.SilverBox]),
    () => {
      this.screen(UISweepBox).boxGroup[BoxType.SilverBox].onClickBox();
      this.pointAt(this.screen(UISweepBox).openAward);
    },
    ...this.unpack(() => this.screen(UISweepBox).OpenBoxAward()),
    () => this.showHeroAndTip(),
    () => this.pointAt(this.screen(UISweepBox).close),
    () => {
      const panel = this.find(UIMainPanel);
      this.screen(UISweepBox).Hide();
      this.nextStep();
      // It was open all the time, and has more to tell.
      panel?.showPopup();
    },
  ];

  /** These rewards lead on twice: when they appear, and when they have been seen. */
  private unpack(press: Step): Step[] {
    return [() => this.waitForReward(press), () => this.standBack(UIID.UIAwardPopup)];
  }
}
