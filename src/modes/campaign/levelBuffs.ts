import { fill } from '#engine/fill';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse } from '#frame/screens/notices';
import { openScreen } from '#frame/screens/openScreen';
import { vell } from '#frame/vell';
import { gk_buff_info } from '#tables/gk_buff_info';
import { LevelBuffParam } from './LevelBuffParam';
import { LevelSelectionDataManager } from './LevelSelectionDataManager';

/** The two seats of the level map, each with a buff for the next battles. `done` runs when a seat has changed. */

/** What a seat shows: the buff at work there, else the one on offer, which stays until it is taken or a battle is won. */
export function buffOnSeat(seat: number): LevelBuffParam | null {
  const map = LevelSelectionDataManager.getInstance();
  const shown = map.GetActivatedBuffByPosition(seat) ?? map.GetSavedBuffInfo(seat);
  if (shown) return shown;
  const drawn = map.GetRandomBuffByPosition(seat);
  map.SetSavedBuffInfo(seat, drawn);
  return drawn;
}

/** Milliseconds until the buff of a seat is free. */
export function seatRest({ Seat, Time }: gk_buff_info): number {
  const ranOut = LevelSelectionDataManager.getInstance().GetBuffCountDownByPosition(Seat);
  return ranOut === null ? 0 : Math.max(1000 * Time - (vell.timer.getClientTime() - ranOut), 0);
}

/** Takes a buff; while its seat rests a video is shown for it. */
export function takeBuff(row: gk_buff_info, done: () => void): boolean {
  if (LevelSelectionDataManager.getInstance().IsBuffActivated(row.ID)) return refuse('LevelPropItem_n_3');
  if (seatRest(row) <= 0) activate(row, done);
  else {
    SDKManager.showVideo(VideoType.buff_quick_cooling, () => {
      LevelSelectionDataManager.getInstance().ClearBuffCountDownByPosition(row.Seat);
      activate(row, done);
    });
  }
  return true;
}

function activate({ ID, Type, Time_level, Seat }: gk_buff_info, done: () => void): void {
  const map = LevelSelectionDataManager.getInstance();
  map.AddActivatedBuff(fill(new LevelBuffParam(), { buffId: ID, buffType: Type, buffRounds: Time_level }));
  map.AddActivatedBuffCount(Type);
  map.SetSavedBuffInfo(Seat, null);
  done();
}

/** Announces the next kind of buff that has opened; answers whether there was one. */
export function announceBuff(): boolean {
  const map = LevelSelectionDataManager.getInstance();
  const opened = map.GetUnlockedBuffIds().find(buff => !map.IsBuffFloated(buff));
  if (opened === undefined) return false;
  const { Type } = gk_buff_info.row(opened);
  for (const row of gk_buff_info.getAll()) if (row.Type === Type) map.AddFloatedBuff(row.ID);
  openScreen('UIFunctionUnlock', screen => screen.UpdateBuffItem(opened));
  return true;
}
