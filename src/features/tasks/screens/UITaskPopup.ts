import { ProgressBar } from '#engine/controls/ProgressBar';
import { ScrollView } from '#engine/controls/ScrollView';
import { Node, type Point } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import {
  chestsLeftToday,
  drawFromChest,
  openTaskChest,
  taskChestForVideo,
  taskChestOdds,
} from '#features/tasks/taskChest';
import { countForgottenSignIn, tasksInOrder } from '#features/tasks/tasks';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import type { GameItemData } from '#frame/types/GameItemData';
import { TimeUtil } from '#frame/util/TimeUtil';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fillRows } from '#frame/widgets/fillRows';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { backToMainPanel, closeHub } from '#hub/hubBelow';
import { GameItemManager } from '#items/GameItemManager';
import { isBeingRewarded } from '#items/isBeingRewarded';
import { task_gift_info } from '#tables/task_gift_info';
import type { task_info } from '#tables/task_info';
import { TaskAwardItem } from './TaskAwardItem';
import { TaskItem } from './TaskItem';
import { setOutFor } from './taskRoads';

/** What the tables call the two kinds of tasks, and what the screen does. */
const PERIODS = [
  { type: 1, activity: 'dayLiveness', tasksName: 'UITaskPopup_n_4', activityName: 'UITaskPopup_n_3' },
  { type: 2, activity: 'weekLiveness', tasksName: 'UITaskPopup_n_6', activityName: 'UITaskPopup_n_5' },
] as const;

/** Seconds until a button that has changed under the finger leads away. */
const SETTLE = 0.5;

/** The tasks of the day and of the week, the rewards for being active, and a chest for a video. */
export class UITaskPopup extends GameComponent.links({
  toggleFather: [ToggleExt] as const,
  taskName: Label,
  scrollView: ScrollView,
  itemGroup: Node,
  liveness: Label,
  livenessName: Label,
  scheduleBar: ProgressBar,
  awardGroup: [TaskAwardItem] as const,
  /** Until there are new tasks. */
  resetTime: Label,
  boxIcon: Puppet,
  boxDes: Label,
  activate: ButtonExt,
  residueCount: Label,
  /** Says that the chests of the day are gone. */
  unGet: Node,
  close: ButtonExt,
}) {
  private selectIndex = 0;
  /** The tasks of the chosen period in their order, and the rewards for being active. */
  private taskDataList: readonly task_info[] = [];
  private taskGiftList: readonly task_gift_info[] = [];
  private isGettingAward = false;
  private isSettling = false;

  override onEnable(): void {
    countForgottenSignIn();
    this.selectIndex = 0;
    this.toggleFather[0].setOn(true);
    this.UpdateUI();
    this.scrollView.scrollTo(0);
    this.UpdateTime();
    goOnHere(GuideType.TaskGuide);
    closeHub();
  }

  override onDisable(): void {
    this.unschedule(this.keepUp);
  }

  override start(): void {
    this.toggleFather.forEach((toggle, i) => {
      toggle.initIndex(i, index => this.OnToggleClick(index));
    });
    this.activate.onClick(() => this.GetBoxAward());
    this.close.onClick(() => this.Hide());
  }

  OnToggleClick(index: number): void {
    if (index === this.selectIndex) return;
    this.selectIndex = index;
    this.UpdateTask();
    this.scrollView.scrollTo(0);
  }

  Hide(): void {
    backToMainPanel(UIID.UITaskPopup);
  }

  /** When the player goes elsewhere, the hub is there already. */
  CloseTask(): void {
    vell.gui.remove(UIID.UITaskPopup);
  }

  // ---- tasks -------------------------------------------------------------------------------------------------------

  /** The rows that are shown, in their order. */
  get taskList(): TaskItem[] {
    return this.itemGroup.children.filter(row => row.active).map(row => row.getComponent(TaskItem)!);
  }

  UpdateUI(): void {
    this.UpdateTask();
    this.UpdateUpBox();
  }

  UpdateTask(): void {
    this.UpdateTaskData();
    this.UpdateTaskItem();
    this.UpdateLiveness();
    this.RefreshResetTime();
  }

  UpdateTaskData(): void {
    const { type } = PERIODS[this.selectIndex];
    this.taskDataList = tasksInOrder(type);
    this.taskGiftList = task_gift_info.getAll().filter(({ Type }) => Type === type);
  }

  UpdateTaskItem(): void {
    fillRows(this.itemGroup, this.taskDataList, `${Const.Prefab_UI_Task}TaskItem`, (row, task) =>
      row.getComponent(TaskItem)!.SetData(task, this),
    );
  }

  UpdateLiveness(): void {
    const { activity, tasksName, activityName } = PERIODS[this.selectIndex];
    const points = TaskDataManager.getInstance().Data[activity];
    this.taskGiftList.forEach((row, i) => this.awardGroup[i].UpdateData(row));
    this.taskName.text = text(tasksName);
    this.livenessName.text = text(activityName);
    this.liveness.text = points;
    this.scheduleBar.value = points / this.taskGiftList.at(-1)!.Active;
  }

  /** A task was claimed, and its points fly to the others. The next one takes its place: who taps twice doesn't mean that. */
  flyActivity(from: Point, points: number): void {
    this.isSettling = true;
    this.scheduleOnce(this.settle, SETTLE);
    const prefab = `${Const.Prefab_UI_FlyToItem}livenessFlyItem`;
    const goal = this.liveness.node.worldPosition;
    GameItemManager.instance.showSkillItem(from, goal, prefab, this.node.parent!, undefined, points);
  }

  /** Leads the player to where he can do a task. */
  setOut(goal: number): void {
    if (!this.isSettling && setOutFor(goal)) this.CloseTask();
  }

  private readonly settle = (): void => {
    this.isSettling = false;
  };

  /** Time goes on, and videos over this screen count for tasks, too. Every row stays where it is, under the finger. */
  private readonly keepUp = (): void => {
    this.RefreshResetTime();
    for (const row of this.taskList) row.refresh();
  };

  UpdateTime(): void {
    this.schedule(this.keepUp, 1);
  }

  RefreshResetTime(): void {
    const isDay = this.selectIndex === 0;
    const left = isDay ? TimeUtil.countdown(TimeUtil.getTomorrowRefreshTime()) : TimeUtil.getDaysToNextWeek();
    this.resetTime.text = phrase(left, text(isDay ? 'UITaskPopup_n_2' : 'UITaskPopup_n_1'));
  }

  // ---- the chest ---------------------------------------------------------------------------------------------------

  GetBoxAward(): void {
    if (this.isGettingAward || isBeingRewarded()) return;
    this.isGettingAward = true;
    const failed = () => {
      this.isGettingAward = false;
    };
    if (!taskChestForVideo(this.opened, failed, () => this.boxIcon.play('box_2'))) failed();
  }

  /** Without a video, for the guide. */
  BoxAward(): void {
    this.boxIcon.play('box_2');
    openTaskChest(this.opened);
  }

  private readonly opened = (): void => {
    this.isGettingAward = false;
    vell.audio.playEffect(`${Const.Audios}box`);
    this.UpdateUI();
  };

  /** Draws what is in a chest. */
  GetBoxGameItemData(): GameItemData[] {
    return drawFromChest();
  }

  UpdateUpBox(): void {
    const left = chestsLeftToday();
    this.boxIcon.play(left > 0 ? 'box_g' : 'box_1', { loop: true });
    this.activate.node.active = left > 0;
    this.unGet.active = left === 0;
    this.residueCount.text = `(${left}/${TaskDataManager.getInstance().MaxBoxAwardCount})`;
    const promised = taskChestOdds().Type_b;
    const items = GameItemManager.instance;
    this.boxDes.color = items.GetQualityColor(promised);
    this.boxDes.text = text('UITaskPopup_n_8') + items.GetQualityName(promised) + text('UITaskPopup_n_9');
  }
}
