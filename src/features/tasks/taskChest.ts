import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse } from '#frame/screens/notices';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { RandomExtension } from '#frame/util/RandomExtension';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { reveal } from '#items/reveal';
import { showAwards } from '#items/showAwards';
import { task_box_info } from '#tables/task_box_info';
import { TaskDataManager } from './TaskDataManager';

/** The task chest: a weapon for a video, four times a day, and one of the four is at least as good as promised. */

const QUALITIES = [1, 2, 3, 4, 5, 6] as const;

/** Seconds that it takes to open. */
const SHOW = 0.8;

export function chestsLeftToday(): number {
  const tasks = TaskDataManager.getInstance();
  return Math.max(tasks.MaxBoxAwardCount - tasks.Data.getBoxAwardCount, 0);
}

/** `begun` runs when the video was watched and the chest opens, `done` when what was in it is seen. */
export function taskChestForVideo(done: () => void, failed: () => void, begun: () => void = () => {}): boolean {
  if (chestsLeftToday() === 0) return refuse('UITaskPopup_n_10');
  const open = () => {
    begun();
    openTaskChest(done);
  };
  SDKManager.showVideo(VideoType.task_box_award, open, failed);
  return true;
}

/** Opens a chest for nothing, even when none is left. */
export function openTaskChest(done: () => void): void {
  const weapons = drawFromChest();
  TaskDataManager.getInstance().AddBoxAwardId();
  GameItemManager.instance.AddGameItems(weapons);
  reveal(SHOW, () => {
    showAwards(weapons);
    done();
  });
}

/** The row with the odds: it follows the hero's lives and levels. */
export function taskChestOdds(): task_box_info {
  const hero = RoleDataManager.getInstance();
  const level = hero.GetRoleLevel();
  const isFor = ({ LV_zs, LV_min, LV_max }: task_box_info) =>
    hero.Data.reincarnationCount >= LV_zs && LV_min <= level && level <= LV_max;
  const rows = task_box_info.getAll();
  const fitting = rows.findLast(isFor);
  if (!fitting) vell.log.error('没有找到对应的宝箱数据');
  return fitting ?? rows.at(-1)!;
}

export function drawFromChest(): GameItemData[] {
  const odds = taskChestOdds();
  const quality = keepPromise(odds, RandomExtension.GetRandomIndex(QUALITIES.map(q => odds[`Type_${q}`])) + 1);
  const gift = vell.random.getRandomInt(0, odds.Gift_lx.length);
  const [type, id, count] = [odds.Gift_lx[gift], odds.Gift_ID[gift], odds.Gift_n[gift]];
  const isMade = type === GameItemType.Weapon && id === -1;
  return Array.from({ length: odds.Gift_c }, () =>
    isMade ? GameItemManager.instance.GetWeaponOrMagicByQuality(quality) : GameItemData.of(type, id, count),
  );
}

/** If none of the others was as good as promised, the last chest of the day is. */
function keepPromise({ Type_b: promised }: task_box_info, drawn: number): number {
  const tasks = TaskDataManager.getInstance();
  if (tasks.Data.isDayGuarantee) return drawn;
  const isLast = tasks.Data.getBoxAwardCount + 1 === tasks.MaxBoxAwardCount;
  if (drawn !== promised && !isLast) return drawn;
  tasks.SetDayGuarantee(true);
  return promised;
}
