import { Component } from '#engine/Component';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { activityFor, claimTask } from '#features/tasks/tasks';
import { text } from '#frame/language/text';
import { refuse } from '#frame/screens/notices';
import type { GameItemData } from '#frame/types/GameItemData';
import { FormatTool } from '#frame/util/FormatTool';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import type { task_info } from '#tables/task_info';
import type { UITaskPopup } from './UITaskPopup';

const NOWHERE = 0;

/** A task with its progress. Its button takes the activity for it, or leads to where there is something to do. */
export class TaskItem extends Component.links({
  taskName: Label,
  /** Activity that it gives. */
  integralNumber: Label,
  scheduleBar: ProgressBar,
  scheduleLabel: Label,
  confirm: ButtonExt,
  confirmSprite: Sprite,
  getLabel: Label,
  red: Node,
  alreadyReceived: Node,
}) {
  private task!: task_info;
  private screen!: UITaskPopup;

  /** How far the player is with a task, as it counts. */
  static GetTaskProgress(task: task_info): number {
    return TaskDataManager.getInstance().progressOf(task);
  }

  override start(): void {
    this.confirm.onClick(() => this.OnConfirmClick());
  }

  SetData(task: task_info, screen: UITaskPopup): void {
    this.task = task;
    this.screen = screen;
    this.refresh();
  }

  refresh(): void {
    const { task } = this;
    const tasks = TaskDataManager.getInstance();
    const progress = TaskItem.GetTaskProgress(task);
    this.taskName.text = FormatTool.FormatString(text(task.Des), task.Param0, task.Param1, task.Param2);
    this.integralNumber.text = task.Gift_sl;
    this.scheduleBar.value = progress / Number(task.Param0);
    this.scheduleLabel.text = `${progress}/${task.Param0}`;

    const isDone = tasks.isTaskDone(task);
    const isClaimed = tasks.isTaskClaimed(task);
    const leadsSomewhere = task.Go !== NOWHERE;
    this.alreadyReceived.active = isClaimed;
    this.confirm.node.active = !isClaimed;
    this.red.active = isDone && !isClaimed;
    this.getLabel.text = text(isDone ? 'TaskItem_n_2' : leadsSomewhere ? 'TaskItem_n_4' : 'TaskItem_n_3');
    this.confirmSprite.picture = `Texture/Common/kit/button_${isDone ? 'jade' : leadsSomewhere ? 'violet' : 'grey'}`;
  }

  OnConfirmClick(): void {
    const { task, screen } = this;
    if (TaskDataManager.getInstance().isTaskDone(task)) {
      if (!claimTask(task)) return;
      screen.flyActivity(this.integralNumber.node.worldPosition, task.Gift_sl);
      screen.UpdateTask();
    } else if (task.Go === NOWHERE) refuse('TaskItem_n_5');
    else this.GoToTask();
  }

  GoToTask(): void {
    this.screen.setOut(this.task.Go);
  }

  GetTaskAaward(): GameItemData {
    return activityFor(this.task);
  }

  /** Whether it is among the claimed ones. */
  IsTaskGet(claimed: readonly number[]): boolean {
    return claimed.includes(this.task.ID);
  }
}
