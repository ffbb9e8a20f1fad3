import type { TaskItem } from '#features/tasks/screens/TaskItem';
import { UITaskPopup } from '#features/tasks/screens/UITaskPopup';
import { UIID } from '#frame/screens/UIID';
import { UIMainPanel } from '#hub/mainPanel/UIMainPanel';
import { GuideBace, type Step } from './GuideBace';

/** Tasks, and a first chest from them. */
export class TaskGuide extends GuideBace {
  protected readonly actionList: Step[] = [
    () => this.showHeroAndTip(),
    () => this.pointAt(this.screen(UIMainPanel).task),
    () => this.waitFor(() => this.screen(UIMainPanel).task.click(), UIID.UITaskPopup),
    () => {
      if (this.doneTask) this.after(0.5, () => this.pointAt(this.doneTask!.confirm));
      else this.nextStep();
    },
    () => {
      this.doneTask?.OnConfirmClick();
      this.nextStep();
    },
    () => this.pointAt(this.screen(UITaskPopup).activate),
    () => this.waitForReward(() => this.screen(UITaskPopup).BoxAward()),
    () => this.showHeroAndTip(),
    () => this.pointAt(this.screen(UITaskPopup).close),
    () => {
      this.screen(UITaskPopup).Hide();
      this.nextStep();
    },
  ];

  /** The button of any other task would lead away from here. */
  private get doneTask(): TaskItem | undefined {
    return this.screen(UITaskPopup).taskList.find(({ red }) => red.active);
  }
}
