import { LoginManager } from '#frame/loginAndVideos/LoginManager';
import { QuickSDKManager } from '#frame/loginAndVideos/QuickSDKManager';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { UIConfigData } from '#frame/screens/UIConfigData';
import { UIID } from '#frame/screens/UIID';
import type { UILoad } from '#frame/screens/UILoad';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { HUB_MUSIC } from '#hub/mainPanel/UIMainPanel';
import { currentHero, currentPlace } from '#hub/scenery/current';
import { propIcon } from '#items/icons';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { prop_dj_info } from '#tables/prop_dj_info';
import { attempt } from './attempt';
import { openHub } from './openHub';
import { prepareRecords } from './prepareRecords';
import { USER } from './user';

/** Seconds between the login and the first screen. */
const BREATH = 0.5;
/** Seconds after the loading screen in which the first screen has the network for itself. */
const AHEAD = 5;

/** What happens behind the loading screen once the whole game is there. */
export async function toFirstScreen(bar: UILoad): Promise<void> {
  await new Promise<void>(done => LoginManager.StartLogin(done));
  bar.addTargetProgress();
  vell.storage.setUser(USER);
  vell.storage.set('account', USER);
  vell.message.dispatchEvent(GameEvent.LoginSuccess);
  bar.addTargetProgress();
  attempt(reportPlayer);
  const player = PlayerDataManager.getInstance();
  const { isOpenHint } = player.Data;
  if (isOpenHint) bring([UIID.UIMainPanel, UIID.UISwitch].map(screen => UIConfigData[screen].prefab));

  await new Promise<void>(done => vell.timer.scheduleOnce(done, BREATH, 'real'));
  if (player.Data.IsNewPlayer) player.setNewPlayerStatus(false);
  prepareRecords();
  vell.audio.expectMusic(Const.AudiosBG + HUB_MUSIC);
  if (isOpenHint) attempt(() => bring([currentPlace(), currentHero()]));

  const leaveLoading = () => {
    vell.gui.remove(UIID.UILoad);
    SDKManager.loadAD();
    vell.timer.scheduleOnce(bringMore, AHEAD, 'real');
  };
  if (isOpenHint) openHub(() => bar.addTargetProgress(), leaveLoading);
  else vell.gui.open(UIID.UIHint, undefined, { onAdded: leaveLoading });
}

/** What the hub shows is on its way before anybody needs it: while records are looked through, and while the doors shut. */
function bring(prefabs: string[]): void {
  const ignore = () => {};
  for (const prefab of prefabs) vell.res.make(prefab, ignore, ignore);
}

/** No reward shall come without its picture, and no word in two fonts. */
function bringMore(): void {
  const items = prop_dj_info.getAll().filter(row => row.Icon !== '');
  vell.res.load(items.map(propIcon), () => {});
  void vell.language.loadFont('all');
}

function reportPlayer(): void {
  vell.ledger.reportHero();
  QuickSDKManager.customEvent('login');
}
