import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse } from '#frame/screens/notices';
import { GameItemData } from '#frame/types/GameItemData';
import { BoxType, GameItemType } from '#frame/types/GameItemType';
import { GameItemManager } from '#items/GameItemManager';
import { giveForVideo } from '#items/giveForVideo';
import { box_weapon_info } from '#tables/box_weapon_info';
import { box_weapon_jf_info } from '#tables/box_weapon_jf_info';
import { SweepBoxDataManager } from './SweepBoxDataManager';

/** What the player does with his online chests. */

/** Chests as an item; their kinds begin with the bronze one. */
const chests = (kind: BoxType, count: number) => GameItemData.of(GameItemType.BronzeBox + kind, 0, count);
const CHESTS_FOR_VIDEO = 5;

/** Opens all chests of a kind; production, which may have stood still, goes on. */
export function openChests(kind: BoxType): boolean {
  const store = SweepBoxDataManager.getInstance();
  if (!store.canOpenBox(kind)) return refuse('UISweepBox_n_10');
  const count = store.getBoxCount(kind);
  const loot = store.getOpenBoxAward(kind, count);
  store.addIntegral(box_weapon_info.row(kind + 1).Box_jf * count);
  store.UseBox(kind, count);
  store.UpdateOutGetBox();
  GameItemManager.instance.AddGameItems(loot, true);
  return true;
}

/** The next step of the ladder of points. */
export const pointsStep = () => box_weapon_jf_info.row(SweepBoxDataManager.getInstance().getRoundID());

/** Takes the chest of that step. */
export function claimPointsChest(): boolean {
  const store = SweepBoxDataManager.getInstance();
  const { Integration, BoxType: kind } = pointsStep();
  if (!store.useIntegral(Integration)) return refuse('UISweepBox_n_11');
  store.addRoundID();
  GameItemManager.instance.AddGameItem(chests(kind, 1), true);
  return true;
}

/** Only bronze chests come for videos. */
export function chestsForVideo(kind: BoxType, done: () => void): boolean {
  const store = SweepBoxDataManager.getInstance();
  if (kind !== BoxType.BronzeBox) return refuse('UISweepBox_n_14');
  const offer = {
    placement: VideoType.ad_sweep_box,
    gift: chests(BoxType.BronzeBox, CHESTS_FOR_VIDEO),
    flight: null,
    timesLeft: store.adBoxMaxCount - store.Data.adBoxCount,
    noneLeft: 'UISweepBox_n_15',
    count: () => store.addAdBoxCount(),
  };
  return giveForVideo(offer, done);
}
