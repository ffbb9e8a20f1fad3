import { beforeEach, describe, expect, it } from 'vitest';
import type { TaskItem } from '#features/tasks/screens/TaskItem';
import { UITaskPopup } from '#features/tasks/screens/UITaskPopup';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { TaskType } from '#features/tasks/TaskType';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import type { HeadlessGame } from '#headless';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { openGrownGame } from '#tests/hub/screens/grownGame';
import { answer, show, tapBeside } from '#tests/player';

let game: HeadlessGame;
let popup: UITaskPopup;
const tasks = () => TaskDataManager.getInstance();
const names = () => popup.taskList.map(({ taskName }) => taskName.text);
const row = (name: string): TaskItem => popup.taskList.find(({ taskName }) => taskName.text.startsWith(name))!;

beforeEach(async () => {
  game = await openGrownGame();
  tasks().AddTaskDayProgress(TaskType.ConsumeGold, 1200);
  tasks().AddDayLiveness(20);
  popup = await show(game, UITaskPopup);
});

it('a finished task gives its activity once, and steps back behind the others', async () => {
  expect([names()[0], popup.liveness.text]).toEqual(['Consume 1000 copper coins', '20']);
  const [first] = popup.taskList;
  expect(first.red.active).toBe(true);
  game.press(first.confirm.node);
  game.press(first.confirm.node);
  expect([names().at(-1), popup.liveness.text, popup.taskList.at(-1)!.alreadyReceived.active]).toEqual([
    'Consume 1000 copper coins',
    '40',
    true,
  ]);
  const [milestone, next] = popup.awardGroup;
  expect([milestone.red.active, next.red.active]).toEqual([true, false]);
  game.press(milestone.node);
  await game.run(0.5);
  tapBeside(game);
  await game.run(0.2);
  expect([PlayerDataManager.getInstance().Data.gold, milestone.red.active, milestone.tick.active]).toEqual([
    300,
    false,
    true,
  ]);
  game.press(next.node);
  expect(await answer(game)).toBe('Insufficient activity, unable to claim rewards');
});

it('a task that is finished while the list is looked at can be claimed where it stands', async () => {
  const order = names();
  const signIn = row('Complete daily check-in');
  expect(signIn.red.active).toBe(false);
  tasks().AddTaskProgress(TaskType.DailySignIn);
  await game.run(1.1);
  expect([signIn.red.active, signIn.scheduleLabel.text, names()]).toEqual([true, '1/1', order]);
});

it('tasks of the week have their own activity', async () => {
  game.press(popup.toggleFather[1].node);
  await game.run(0.1);
  expect([popup.liveness.text, names()[0], popup.resetTime.text]).toEqual([
    '0',
    'Complete daily check-in 4 times',
    '4 days until reset',
  ]);
});

describe('a task that is not finished leads to', () => {
  const open = () =>
    ['UITaskPopup', 'UISignPopup', 'UIShoppingMall', 'UIRoleEquip', 'UICampsite', 'UIMainPanel', 'UIDiamond'].filter(
      screen => vell.gui.get(UIID[screen as 'UIMain'])?.activeInTree,
    );
  it.each([
    ['Complete daily check-in', ['UISignPopup'], 'UISignPopup'],
    ['Open 10 Weapon', ['UIShoppingMall'], 'UIShoppingMall'],
    ['Challenge the Abyss', ['UICampsite'], 'UICampsite'],
    ['Consume 100 Luoyang', ['UICampsite'], 'UICampsite'],
    ['Consume 100 Stamina', ['UIMainPanel'], 'UIMainPanel'],
    ['Watch any advertisement', ['UITaskPopup', 'UIDiamond'], 'UIDiamond'],
  ])('%s: %s, where a finger points', async (name, screens, place) => {
    popup.scrollView.scrollTo(120 * names().findIndex(task => task.startsWith(name)));
    game.press(row(name).confirm.node);
    await game.run(1.5);
    expect(open()).toEqual(screens);
    const { hint } = vell.gui.get(UIID[place as 'UIMain'])!.getComponent(place as 'UIMainPanel');
    expect(hint.finger.node.activeInTree).toBe(true);
  });

  it('nothing, where there is only to wait', async () => {
    game.press(row('Accumulated').confirm.node);
    expect([await answer(game), open()]).toEqual(['Task not completed, unable to claim reward', ['UITaskPopup']]);
  });
});

describe('the chest', () => {
  const weapons = () => RoleEquipDataManager.getInstance().GetAllWeapons().length;

  it('opens for a video, one at a time, four times a day', async () => {
    game.host.videos = 'left';
    game.press(popup.activate.node);
    await game.run(1);
    expect([weapons(), popup.residueCount.text]).toEqual([0, '(4/4)']);
    game.host.videos = 'watched';
    for (const left of [3, 2, 1, 0]) {
      game.press(popup.activate.node);
      game.press(popup.activate.node);
      await game.run(1.5);
      tapBeside(game);
      await game.run(0.2);
      expect([weapons(), popup.residueCount.text]).toEqual([4 - left, `(${left}/4)`]);
    }
    expect([popup.activate.node.active, popup.unGet.active]).toEqual([false, true]);
  });
});
